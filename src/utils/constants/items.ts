import { translate } from '@/i18n/intl';

export const ITEM_BUSINESS_TYPE_DICT = {
  normal: 'NORMAL',
  weight: 'WEIGH',
  actualGiftCard: 'ACTUAL_GIFT_CARD',
  electronicGiftCard: 'ELECTRONIC_GIFT_CARD',
  payingMember: 'PAYING_MEMBER',
  service: 'SERVICE',
  random: 'RANDOM_PRODUCT',
  luckyBag: 'LUCKY_BAG',
  flyFreely: 'FLY_FREELY',
  newRandom: 'NEW_RANDOM_PRODUCT',
} as const;

/** Types of items that are bought for named passengers and exchanged for flight tickets later. */
export const ExchangeProductType: readonly string[] = [
  ITEM_BUSINESS_TYPE_DICT.random,
  ITEM_BUSINESS_TYPE_DICT.newRandom,
  ITEM_BUSINESS_TYPE_DICT.luckyBag,
  ITEM_BUSINESS_TYPE_DICT.flyFreely,
];

export const ITEM_COMMERCE_TYPE_DICT = {
  normal: 'GENERAL_COMMERCE',
  crossBonded: 'CROSS_BORDER_COMMERCE_BONDED',
  crossPost: 'CROSS_BORDER_COMMERCE_POST',
} as const;

export const SHOP_TYPE = { o2o: 'O2O', b2c: 'B2C', bbc: 'BBC', pos: 'POS' } as const;

/** Search filters. One with `showNumber` is only shown if that list of the search result contains its `key`. */
export const SEARCH_SERVE_ITEM_LIST = [
  {
    fieldName: 'inStock',
    key: true,
    title: () => translate('member.search.onlyLookHaveGoods', '仅看有货'),
  },
  {
    fieldName: 'shopType',
    showNumber: 'shopTypes',
    key: SHOP_TYPE.o2o,
    title: () => translate('member.search.theDayOf', '当日达'),
  },
  {
    fieldName: 'commerceType',
    showNumber: 'commerceTypes',
    key: ITEM_COMMERCE_TYPE_DICT.crossBonded,
    title: () => translate('member.search.crossBorderShopping', '跨境购'),
  },
] as const;
