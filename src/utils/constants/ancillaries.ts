import { type CodeTable, codes } from './code-table';

/** The extra services: XL is checked baggage, CS meals, BX insurance, XXS the lounge. */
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

export const ORDER_ANCL_PRODUCT_MAP: CodeTable = {
  BX: '保险',
  CS: '餐食',
  XL: '托运行李',
  XLJS: '行李寄送',
  XCDJS: '行程单邮寄',
  JHSC: '机会升舱',
  DJKSC: '登机口升舱',
  MP: '产品',
  XXS: '贵宾室',
};

export const ORDER_ANCL_PRODUCT_STATUS_MAP: CodeTable = {
  BOOKED: '待支付',
  PAID: '已购买',
  TICKETED: '已完成',
  REFUND: '已退订',
  CANCELLED: '已取消',
  VOID: '已作废',
  USED: '已使用',
  PARTCHANGED: '部分退改',
};

export const PRODUCT_STATUS_OPTIONS = [
  { title: '待支付', key: 'BOOKED' },
  { title: '已购买', key: 'PAID' },
  { title: '已完成', key: 'TICKETED' },
  { title: '部分退改', key: 'PARTCHANGED' },
  { title: '已退订', key: 'REFUND' },
  { title: '已取消', key: 'CANCELLED' },
] as const;

export const PRODUCT_TYPE_OPTIONS = [
  { title: '行李', key: ANCL_TYPE.XL },
  { title: '餐食', key: ANCL_TYPE.CS },
] as const;
