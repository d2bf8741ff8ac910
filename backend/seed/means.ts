import { sum } from './money';

/**
 * How something was paid, in cents. A point is one cent. Each ticket, extra and order line has its own amounts, so
 * that a refund returns its share of each, minus fees. Coupons are released once everything that they applied to was
 * returned.
 */
export interface Means {
  cash: number;
  /** Amount paid by gift cards. */
  cards: number;
  points: number;
}

const each = (amountOf: (kind: keyof Means) => number): Means => ({
  cash: amountOf('cash'),
  cards: amountOf('cards'),
  points: amountOf('points'),
});

export const NOTHING = each(() => 0);

export const addUp = (all: Means[]) => each(kind => sum(all.map(means => means[kind])));
export const subtract = (from: Means, what: Means) => each(kind => from[kind] - what[kind]);

/** Sum without points. */
export const moneyOf = ({ cash, cards }: Means) => cash + cards;

/** Returns the share of some pieces. The last ones get the rounding difference. */
export const partOf = (means: Means, pieces: number, of: number) =>
  each(kind => (pieces >= of ? means[kind] : Math.round((means[kind] * pieces) / of)));

/** Divides a fee: cash first, points last. */
export function feeFrom(means: Means, fee: number): Means {
  let due = fee;
  return each(kind => {
    const part = Math.min(due, means[kind]);
    due -= part;
    return part;
  });
}
