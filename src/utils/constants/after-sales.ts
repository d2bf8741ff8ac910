/*
 * Maps the reason codes of after-sales requests to translated labels. The table of all reasons
 * spreads the buyer's table and adds to it, so a new reason for buyers appears in both, while one
 * added only to the larger table isn't offered to them.
 */
import { translate } from '@/i18n/intl';
import type { CodeTable } from './code-table';

/** Reasons that a buyer can choose. */
export const AFTERSALES_APPLY_REASON_TYPE: CodeTable<(() => string) | undefined> = {
  // The labels are functions, so they are translated when called and not when the module loads. A
  // code without a row gives undefined, so check the result before calling it.
  COMMODITY_DAMAGED: () => translate('trade.afterSales.commodityDamaged', '货品破损'),
  COMMODITY_DELIVERY_MISMATCH: () => translate('trade.afterSales.commodityDeliveryMismatch', '货品发错'),
  COMMODITY_QUALITY_PROBLEM: () => translate('trade.afterSales.commodityQualityProblem', '商品质量问题'),
  COMMODITY_ITEM_MISMATCH: () => translate('trade.afterSales.commodityItemMismatch', '货品与商品描述不一致'),
  COMMODITY_MISSING: () => translate('trade.afterSales.commodityMissing', '缺货少货'),
  OTHER: () => translate('trade.afterSales.other', '其它'),
  STOCK_OUT_COMPENSATION: () => translate('trade.afterSales.stockOutCompensation', '缺货补差'),
  WEIGHING_COMPENSATION: () => translate('trade.afterSales.weighingCompensation', '称重补差'),
  UN_DELIVERY_REFUND: () => translate('trade.afterSales.unDeliveryRefund', '未发货退款'),
  REFUND_DURING_SALE: () => translate('trade.afterSales.refundDuringSale', '销售期内退款'),
  REFUND_WITHIN_EXCHANGE_PERIOD: () => translate('trade.afterSales.refundBeforeExchange', '兑换期内退款'),
  REFUND_FOR_PRODUCT_EXPIRE: () => translate('trade.afterSales.refundOfExpired', '产品到期退款'),
  REFUND_ONLY: () => translate('trade.afterSales.refundOnly', '仅退款'),
};

/** All reasons, including the ones that only the back end sets. */
export const AFTERSALES_REASON_TYPE: CodeTable<(() => string) | undefined> = {
  ...AFTERSALES_APPLY_REASON_TYPE,
  // Has a label for display, but isn't among the reasons a buyer can choose.
  SERVICE_OVER_DUE: () => translate('trade.afterSales.serviceMaturity', '服务到期'),
};
