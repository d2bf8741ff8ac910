import type { PromotionSettings } from '@/services/types/item-detail';
import { DAY, MINUTE } from '@/utils/constants/durations';

/** A promotion of a single item. Times are in milliseconds, amounts in yuan. */
export interface Promotion {
  playType: 'SECKILL' | 'STRAIGHT_DOWN' | 'GROUP_PURCHASING' | 'PRESELL';
  startAt: number;
  endAt: number;
  /** Announced on the item page from this time. */
  announcedAt?: number;
  /** Sold at the normal price until it starts. */
  sellsBefore?: boolean;
  /** Number of pieces per variant at this price. */
  pieces: number;
  /** Number of buyers in a group. */
  people?: number;
  isForFriends?: boolean;
  /** Deposit per piece of a pre-sale. Without it, the whole price is due at once. */
  deposit?: number;
  /** Period for paying the balance. */
  balanceFrom: number;
  balanceUntil: number;
  /** Days from payment to delivery. `deliveredAt` is a fixed date instead. */
  deliveryDays?: number;
  deliveredAt: number;
}

/** Creates a promotion that runs now or starts in `startsIn` minutes. */
export function promotion(
  playType: Promotion['playType'],
  { startsIn, ...more }: Partial<Promotion> & { startsIn?: number } = {},
): Promotion {
  const now = Date.now();
  const startAt = startsIn ? now + startsIn * MINUTE : now - 2 * DAY;
  const endAt = now + 12 * DAY;
  return {
    playType,
    startAt,
    endAt,
    announcedAt: startsIn ? now - DAY : undefined,
    pieces: 60,
    balanceFrom: endAt,
    balanceUntil: endAt + 2 * DAY,
    deliveredAt: endAt + 20 * DAY,
    ...more,
  };
}

export const promotionIdOf = (itemId: number) => 700_000 + itemId;
export const benefitIdOf = (itemId: number) => 800_000 + itemId;

export function settingsOf(itemId: number, skuIds: number[], promotion: Promotion): PromotionSettings {
  const { playType, announcedAt, sellsBefore, deposit, isForFriends } = promotion;
  const isPresale = playType === 'PRESELL';
  return {
    benefitId: benefitIdOf(itemId),
    preHeatingStartTime: announcedAt,
    limitPreHeat: !!sellsBefore,
    isPasserbyGroup: playType === 'GROUP_PURCHASING' ? !isForFriends : undefined,
    ...(isPresale && {
      preSellPayTypeDict: deposit ? 'DEPOSIT_PAYMENT' : 'FULL_PAYMENT',
      preSellProductList: deposit
        ? skuIds.map(id => ({ skuId: String(id), preSellDeposit: { value: deposit } }))
        : undefined,
      balancePaymentStartTime: promotion.balanceFrom,
      balancePaymentEndTime: promotion.balanceUntil,
      deliveryTimeTypeDict: promotion.deliveryDays ? 'RELATIVE_TIME' : 'ABSOLUTE_TIME',
      deliveryDay: promotion.deliveryDays,
      deliveryTime: promotion.deliveredAt,
    }),
  };
}
