import { sum } from './money';

/**
 * How something was paid, in cents. A point is one cent. Each ticket, extra and order line has its own amounts, so
 * that a refund returns its share of each, minus fees. Coupons are released once everything that they applied to was
 * returned.
 */
export interface PaidAmounts {
  cash: number;
  /** Amount paid by gift cards. */
  cards: number;
  points: number;
}

const mapKinds = (amountOf: (kind: keyof PaidAmounts) => number): PaidAmounts => ({
  cash: amountOf('cash'),
  cards: amountOf('cards'),
  points: amountOf('points'),
});

export const NOTHING = mapKinds(() => 0);

export const addUp = (all: PaidAmounts[]) => mapKinds(kind => sum(all.map(paid => paid[kind])));
export const subtract = (from: PaidAmounts, what: PaidAmounts) => mapKinds(kind => from[kind] - what[kind]);

/** Sum without points. */
export const moneyOf = ({ cash, cards }: PaidAmounts) => cash + cards;

/** Returns the share of some pieces. The last ones get the rounding difference. */
export const partOf = (paid: PaidAmounts, pieces: number, of: number) =>
  mapKinds(kind => (pieces >= of ? paid[kind] : Math.round((paid[kind] * pieces) / of)));

/** Divides a fee: cash first, points last. */
export function splitFee(paid: PaidAmounts, fee: number): PaidAmounts {
  let due = fee;
  return mapKinds(kind => {
    const part = Math.min(due, paid[kind]);
    due -= part;
    return part;
  });
}
