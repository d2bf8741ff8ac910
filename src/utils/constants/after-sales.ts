import type { CodeTable } from './code-table';

export const APPLY_TYPE = {
  SALE_RETURN: { code: 0, desc: '退货退款', value: 'SALE_RETURN' },
  SALE_EXCHANGE: { code: 1, desc: '换货', value: 'SALE_EXCHANGE' },
  SALE_REFUND: { code: 2, desc: '仅退款', value: 'SALE_REFUND' },
  SALE_CANCEL_BEFORE_SHIP: { code: 3, desc: '发货前取消', value: 'SALE_CANCEL_BEFORE_SHIP' },
} as const;

/** The reasons that a buyer can give. */
export const AFTERSALES_APPLY_REASON_TYPE: CodeTable = {
  COMMODITY_DAMAGED: '货品破损',
  COMMODITY_DELIVERY_MISMATCH: '货品发错',
  COMMODITY_QUALITY_PROBLEM: '商品质量问题',
  COMMODITY_ITEM_MISMATCH: '货品与商品描述不一致',
  COMMODITY_MISSING: '缺货少货',
  OTHER: '其它',
  STOCK_OUT_COMPENSATION: '缺货补差',
  WEIGHING_COMPENSATION: '称重补差',
  UN_DELIVERY_REFUND: '未发货退款',
  REFUND_DURING_SALE: '销售期内退款',
  REFUND_WITHIN_EXCHANGE_PERIOD: '兑换期内退款',
  REFUND_FOR_PRODUCT_EXPIRE: '产品到期退款',
  REFUND_ONLY: '仅退款',
};

/** The reasons that an application can have. */
export const AFTERSALES_REASON_TYPE: CodeTable = {
  ...AFTERSALES_APPLY_REASON_TYPE,
  SERVICE_OVER_DUE: '服务到期',
};
