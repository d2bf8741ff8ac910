import { sum } from './money';

/**
 * What something was paid with, in cents. A point is worth one. Each ticket, extra and line of an order keeps its own:
 * whatever comes back brings its part of each, less the fee. A coupon is good again once nothing that it has lowered is
 * left.
 */
export interface Means {
  cash: number;
  /** Of gift cards. */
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

/** What of it is money, wherever that was. */
export const moneyOf = ({ cash, cards }: Means) => cash + cards;

/** What some of the pieces have cost. The last ones take the remainder. */
export const partOf = (means: Means, pieces: number, of: number) =>
  each(kind => (pieces >= of ? means[kind] : Math.round((means[kind] * pieces) / of)));

/** What a fee takes: cash first, and points last. */
export function feeFrom(means: Means, fee: number): Means {
  let due = fee;
  return each(kind => {
    const part = Math.min(due, means[kind]);
    due -= part;
    return part;
  });
}
