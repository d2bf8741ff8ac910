export const CAMPAIGN_SUB_TYPE = {
  presale: 'PRESELL',
  seckill: 'SECKILL',
  groupPurchasing: 'GROUP_PURCHASING',
  straightDown: 'STRAIGHT_DOWN',
  freeGift: 'FULL_GIFT',
  exchange: 'PROMOTION_EXCHANGE',
  fullDeduction: 'FULL_DEDUCTION',
  fullOff: 'FULL_OFF',
  coupon: 'COUPON',
  fixedPrice: 'COMPOSE_FIXED_PRICE',
} as const;

/** What a promotion gives once its condition is met. */
export const ACTIVITY_KEY_TYPE = {
  deduction: 'deduction',
  percent: 'percent.discount',
  fixedPrice: 'fixed.price',
  composeFixedDiscount: 'compose.fixed.discount',
  composeFixedPrice: 'compose.fixed.price',
  freeGift: 'emit.free.gift',
  exchange: 'emit.exchange',
  fullRebate: 'full.rebate',
  fullNoPercent: 'full.no.percent',
  fullNoFixedPrice: 'full.no.fixedPrice',
  fullNoFixedDeduction: 'full.no.deduction',
} as const;

/** Why the cart opens the item search. */
export const ACTIVITY_STYLE_MAP = { COUPON: 'coupon', GETHER_ORDER: 'getherOrder' } as const;

/** Whether the buyer chooses a gift or gets all of them. */
export const GIFT_SEND_TYPE = { customerChoose: 'USER_CHOICE', systemChoose: 'ALL' } as const;

export const PRESALE_TYPE = { deposit: 'DEPOSIT_PAYMENT', payAll: 'FULL_PAYMENT' } as const;

export const GROUP_PURCHASING_STATUS = {
  success: 'SUCCESS',
  expired: 'EXPIRED',
  ongoing: 'PROCESS',
  cancel: 'CANCEL',
} as const;
