export const TRADE_TYPE = {
  o2o: 'NORMAL_SALE_O2O',
  b2c: 'NORMAL_SALE_B2C',
  cbe: 'NORMAL_SALE_CBE',
  b2b: 'NORMAL_SALE_B2B',
  purchase: 'NORMAL_PURCHASE',
} as const;

export const ORDER_CHANNEL_B2C = 'B2C';

/** Where the user opened the order confirmation from. */
export const ORDER_SOURCE = { pdp: 'PRODUCT_DETAIL_PAGE', cart: 'CART_NORMAL', live: 'LIVE_NORMAL' } as const;

export const BENEFIT_TYPE = { card: 'SHOPPING_CARD', point: 'MEMBER_POINTS' } as const;

/** The benefit that the user changed last. */
export const OPERATION_PROMOTION_TYPE = { coupon: 'coupon', card: 'card', point: 'point' } as const;

export const ORDER_DELIVERY_METHOD = { online: 'SITE_SHIPPING', pickup: 'SITE_PICK_UP' } as const;

export const TRADE_ORDER_LINE_BUSINESS_TYPE = {
  normal: 'NORMAL',
  gift: 'GIFT',
  exchange: 'EXCHANGE',
} as const;

export const ORDER_LINE_BIZ_TYPE = TRADE_ORDER_LINE_BUSINESS_TYPE;
