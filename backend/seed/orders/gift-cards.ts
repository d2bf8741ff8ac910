import type { GiftCardRecord } from '@/services/types/promotion';
import type { GiftCard, GiftCardEntry } from '@/services/types/trade/checkout';
import { DAY } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';

/** A gift card. The first user who enters its code owns it. */
export interface OwnedCard {
  id: number;
  secret: string;
  /** Id of the user. */
  ownerId?: number;
  /** Initial value in cents. `left` is the balance. */
  value: number;
  left: number;
  from: number;
  until: number;
  /** Latest first. */
  records: GiftCardRecord[];
}

/** Pays an order with the card. A negative amount is a refund and can be used for at least a month. */
export function payWith(card: OwnedCard, cents: number, eventId: string, createdAt = Date.now()) {
  card.left -= cents;
  if (cents < 0) card.until = Math.max(card.until, createdAt + 30 * DAY);
  card.records.unshift({
    id: card.id * 100 + card.records.length,
    eventId,
    createdAt,
    type: cents > 0 ? 1 : 2,
    delta: Math.abs(cents) / 100,
    remain: card.left / 100,
  });
}

export const isUsable = ({ left, until }: OwnedCard, now = Date.now()) => left > 0 && now < until;

const card = (
  id: number,
  [value, left]: [number, number],
  daysAgo: number,
  more: Partial<OwnedCard> = {},
): OwnedCard => ({
  id,
  secret: `KV${id}${(id * 7919) % 100_000}`,
  value: value * 100,
  left: left * 100,
  from: Date.now() - daysAgo * DAY,
  until: Date.now() + (3 * 365 - daysAgo) * DAY,
  records: [],
  ...more,
});

/** Adds past payments to a card. */
function used(owned: OwnedCard, ...payments: [yuan: number, eventId: string, daysAgo: number][]) {
  for (const [yuan, eventId, daysAgo] of payments)
    payWith(owned, yuan * 100, eventId, Date.now() - daysAgo * DAY);
  return owned;
}

/** Lin has two valid cards, a used one and an expired one. The last card can be added with "KORVANA2026". */
export const createCards = (): OwnedCard[] => [
  card(57_001, [100, 100], 12, { ownerId: 1001 }),
  used(
    card(57_002, [500, 500], 200, { ownerId: 1001 }),
    [199, 'BBC2026060811', 190],
    [-59, 'BBC2026060811', 186],
    [268, 'BBC2026081902', 120],
    [56, 'BBC2026101407', 64],
  ),
  used(card(57_003, [200, 200], 420, { ownerId: 1001 }), [200, 'BBC2025112403', 390]),
  card(57_004, [50, 50], 3 * 365 + 20, { ownerId: 1001 }),
  card(57_005, [200, 200], 1, { secret: 'KORVANA2026' }),
];

/** Creates a newly bought card. */
export const issueCard = (id: number, cents: number, secret: string) =>
  card(id, [cents / 100, cents / 100], 0, { secret });

export function toGiftCard({ id, value, left, from, until }: OwnedCard, used = 0): GiftCard {
  return {
    id,
    resourceId: `8866 ${String(id)
      .padStart(8, '0')
      .replace(/(?=.{4}$)/, ' ')}`,
    display: { details: { discount: value / 100 } },
    available: left / 100,
    currentUse: used / 100,
    activity: {
      id: id + 1000,
      shopId: 5001,
      startAt: from,
      expiredAt: until,
      checked: used > 0,
      extra: bilingual(
        { useRemark: '商城全部商品，礼品卡除外' },
        { useRemark: 'Everything in the mall except gift cards' },
      ),
    },
  };
}

export const toCardEntry = (owned: OwnedCard, used?: number): GiftCardEntry => {
  const { available, currentUse, ...card } = toGiftCard(owned, used);
  return { benefitId: card.id, ...card, benefitUsageInfo: { available, currentUse } };
};
