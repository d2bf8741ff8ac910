/*
 * Holds the codes of extra services and of their order status, with translated labels, and builds
 * option lists from them. The labels stay functions in the lists too, so whoever shows an option
 * has to call its `title`.
 */
import { translate } from '@/i18n/intl';
import { type CodeTable, codes } from './code-table';

/** Types of extra services, such as XL for checked baggage, CS for meals, BX for insurance and XXS for the lounge. */
export const ANCL_TYPE = codes(
  'XL',
  'CS',
  'BX',
  'XLJS',
  'XCDJS',
  'XXS',
  'JCKG',
  'JSJ',
  'STXL',
  'JHSC',
  'DJKSC',
  'MP',
);

/**
 * JCKG, JSJ and STXL have no row here, so looking them up gives undefined.
 */
export const ORDER_ANCL_PRODUCT_MAP: CodeTable<() => string> = {
  BX: () => translate('flights.extra.BX', '保险'),
  CS: () => translate('flights.extra.CS', '餐食'),
  XL: () => translate('flights.extra.XL', '托运行李'),
  XLJS: () => translate('flights.extra.XLJS', '行李寄送'),
  XCDJS: () => translate('flights.extra.XCDJS', '行程单邮寄'),
  JHSC: () => translate('flights.extra.JHSC', '机会升舱'),
  DJKSC: () => translate('flights.extra.DJKSC', '登机口升舱'),
  MP: () => translate('flights.extra.MP', '产品'),
  XXS: () => translate('flights.extra.XXS', '贵宾室'),
};

/**
 * `satisfies` checks the rows but keeps the exact keys, which lets the list below index the table
 * without a possible undefined.
 */
export const ORDER_ANCL_PRODUCT_STATUS_MAP = {
  BOOKED: () => translate('tickets.extra.BOOKED', '待支付'),
  PAID: () => translate('tickets.extra.PAID', '已购买'),
  TICKETED: () => translate('tickets.extra.TICKETED', '已完成'),
  REFUND: () => translate('tickets.extra.REFUND', '已退订'),
  CANCELLED: () => translate('tickets.extra.CANCELLED', '已取消'),
  VOID: () => translate('tickets.extra.VOID', '已作废'),
  USED: () => translate('tickets.extra.USED', '已使用'),
  PARTCHANGED: () => translate('tickets.extra.PARTCHANGED', '部分退改'),
} satisfies CodeTable<() => string>;

/**
 * The array sets the order of the options. VOID and USED have labels but aren't offered.
 */
export const PRODUCT_STATUS_OPTIONS = (
  ['BOOKED', 'PAID', 'TICKETED', 'PARTCHANGED', 'REFUND', 'CANCELLED'] as const
).map(key => ({ key, title: ORDER_ANCL_PRODUCT_STATUS_MAP[key] }));

/**
 * Baggage has a shorter label here than in `ORDER_ANCL_PRODUCT_MAP`: "行李" instead of "托运行李".
 */
export const PRODUCT_TYPE_OPTIONS = [
  { key: ANCL_TYPE.XL, title: () => translate('tickets.extra.baggage', '行李') },
  { key: ANCL_TYPE.CS, title: () => translate('flights.extra.CS', '餐食') },
];
