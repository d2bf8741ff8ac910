import type { PromotionSettings } from '@/services/types/item-detail';
import { DAY, MINUTE } from '@/utils/constants/durations';

/** What lowers the price of an item itself. Times are in milliseconds, amounts in yuan. */
export interface Promotion {
  playType: 'SECKILL' | 'STRAIGHT_DOWN' | 'GROUP_PURCHASING' | 'PRESELL';
  startAt: number;
  endAt: number;
  /** Its page announces it from then on. */
  announcedAt?: number;
  /** Until the start it sells at its ordinary price. */
  sellsBefore?: boolean;
  /** How many pieces of each variant are sold at this price. */
  pieces: number;
  /** How many people buy together, strangers too. */
  people?: number;
  isForFriends?: boolean;
  /** Of a pre-sale: what is paid at once for each piece. Without it all is. */
  deposit?: number;
  /** When the rest is due. */
  balanceFrom: number;
  balanceUntil: number;
  /** Days from the payment to the delivery, or its date. */
  deliveryDays?: number;
  deliveredAt: number;
}

/** A promotion that runs now, or starts in so many minutes. */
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

/** The id of an item's promotion, and of what it gives. */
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
