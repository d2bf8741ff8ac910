/*
 * Turns the codes of after-sales orders into what the user reads: the names of types, the state of
 * an order with its tone, and the tip for a step in its history. The texts are functions, so they
 * are translated when called and not at import. `stateOf` and `getStatusTip` lead to the two
 * private tables, and both return `undefined` if nothing fits, so callers must allow for that.
 */
import type { StateInfo } from '@/components/page/state';
import { translate } from '@/i18n/intl';
import type { ReverseOrder, ReverseStatus, ReverseType } from '@/services/types/trade/after-sales';
import type { CodeTable } from '@/utils/constants/code-table';

/** Names of the types of after-sales orders. */
export const REVERSE_TYPE_MAP: Record<ReverseType, () => string> = {
  SALE_CANCEL_AFTER_PAID: () => translate('trade.afterSales.type.salesCancel', '支付后取消'),
  SALE_REFUND: () => translate('trade.afterSales.type.refund', '仅退款'),
  SALE_RETURN: () => translate('trade.afterSales.type.return', '退货'),
  SALE_EXCHANGE: () => translate('trade.afterSales.type.replace', '换货'),
  PURCHASE_RETURN: () => translate('trade.afterSales.type.purchaseReturn', '采购退货'),
  SALE_REISSUE: () => translate('trade.afterSales.type.reissue', '补发'),
  SALE_CANCEL_BEFORE_SHIP: () => translate('trade.afterSales.type.beforeShip', '发货前取消'),
};

/**
 * Named because several states share each text: two wait for the buyer to confirm, three count as
 * completed and two as cancelled.
 */
const toConfirm = () => translate('trade.afterSales.helper.buyerConfirm', '待买家确认收货');
const completed = () => translate('trade.afterSales.helper.aftersalesCompletion', '售后完成');
const cancelled = () => translate('trade.afterSales.helper.afterSaleCancel', '售后取消');

// biome-ignore format: a table reads best with a line for each state
const AS_STATUS_MAP: Record<ReverseStatus, StateInfo> = {
  AS_APPLIED: { name: () => translate('trade.afterSales.helper.submitApplication', '提交申请'), tone: 'waiting' },
  WAITING_FOR_AUDIT_BY_SELLER: { name: () => translate('trade.afterSales.helper.pendingMerchantReview', '待商家审核'), tone: 'waiting' },
  WAITING_FOR_BUYER_RETURN: { name: () => translate('trade.afterSales.helper.returned', '待退回货物'), tone: 'waiting' },
  WAITING_FOR_QC_DONE: { name: () => translate('trade.afterSales.helper.pendingInspection', '待商家验货'), tone: 'waiting' },
  WAITING_FOR_REFUND: { name: () => translate('trade.afterSales.helper.pendingRefund', '待卖家退款'), tone: 'waiting' },
  WAITING_FOR_SELLER_SHIP: { name: () => translate('trade.afterSales.helper.merchantExchange', '待商家换货'), tone: 'waiting' },
  WAITING_FOR_BUYER_CONFIRMED: { name: toConfirm, tone: 'waiting' },
  BUYER_RECEIVING: { name: toConfirm, tone: 'waiting' },
  REFUND_PENDING: { name: () => translate('trade.afterSales.helper.refundProcessing', '退款处理中'), tone: 'waiting' },
  REFUND_FAIL: { name: () => translate('trade.afterSales.helper.refundFailed', '退款失败'), tone: 'undone' },
  REFUND_DONE: { name: completed, tone: 'done' },
  REVERSE_DONE: { name: completed, tone: 'done' },
  REQUEST_DONE: { name: completed, tone: 'done' },
  REVERSE_CANCELED: { name: cancelled, tone: 'over' },
  REVERSE_CLOSE: { name: cancelled, tone: 'over' },
  REVERSE_REFUSE: { name: () => translate('orders.case.refused', '售后拒绝'), tone: 'over' },
};

/**
 * Used for a reissue only. The table's text for the same status speaks of an exchange, but a
 * reissue just sends goods.
 */
const toSend: StateInfo = {
  name: () => translate('trade.afterSales.helper.merchantDelivery', '待商家发货'),
  tone: 'waiting',
};

/**
 * The exception has to be tested before the table is read. With the status
 * WAITING_FOR_SELLER_SHIP, a SALE_REISSUE gives '待商家发货' and a SALE_EXCHANGE gives '待商家换货'. An
 * order without a status gives `undefined`.
 */
export const stateOf = ({ reverseTradeOrderType, reverseTradeOrderStatus: status }: ReverseOrder) =>
  reverseTradeOrderType === 'SALE_REISSUE' && status === 'WAITING_FOR_SELLER_SHIP'
    ? toSend
    : status
      ? AS_STATUS_MAP[status]
      : undefined;

/**
 * Forms the second half of a key in the table of tips, so a new state needs entries there to show
 * any text.
 */
export type StepState = 'process' | 'finish' | 'error';

/**
 * These texts serve more than one key. For most of them, a step reads the same while it is under
 * way and once it is finished.
 */
const submitted = () => translate('trade.afterSales.tip.submitApplication', '提交售后申请，待商家审核');
const sentBack = () => translate('trade.afterSales.tip.deliver', '买家已发货，待商家验货');
const inspected = () => translate('trade.afterSales.tip.inspectionCompleted', '商家验货完成');
const sent = () => translate('trade.afterSales.tip.buyerConfirm', '商家已发货，待买家收货');
const done = () => translate('trade.afterSales.tip.aftersalesComplete', '您的售后已完成');

/** Descriptions of events, by step and state. */
const AS_STATUS_TIPS: CodeTable<(() => string) | undefined> = {
  APPLY_process: submitted,
  APPLY_finish: submitted,
  AUDIT_process: submitted,
  // The audit changes its text with the outcome. While under way it still shows the text of the
  // application.
  AUDIT_finish: () => translate('trade.afterSales.tip.returned', '商家已同意售后申请'),
  AUDIT_error: () => translate('trade.afterSales.tip.refuse', '商家已拒绝售后申请'),
  RETURN_process: sentBack,
  RETURN_finish: sentBack,
  QC_process: inspected,
  QC_finish: inspected,
  // An error has a tip only for AUDIT, QC, REFUND, REVERSE_CANCELED and REVOKE. RETURN_error, for
  // example, finds nothing.
  QC_error: () => translate('trade.afterSales.tip.inspectionFailed', '商家验货未通过'),
  SHIP_process: sent,
  SHIP_finish: sent,
  // There is no entry for RECEIVE_process, so a receipt still under way has no tip.
  RECEIVE_finish: () => translate('trade.afterSales.tip.received', '买家已收货'),
  REFUND_process: () => translate('trade.afterSales.tip.pendingRefund', '等待商家退款'),
  REFUND_finish: done,
  REFUND_error: () => translate('trade.afterSales.tip.refundFailed', '抱歉，退款失败'),
  REVERSE_DONE_finish: done,
  // This step and REVOKE exist only as errors. A caller that omits the state looks for
  // REVOKE_finish and gets `undefined`.
  REVERSE_CANCELED_error: () => translate('trade.afterSales.tip.afterSaleCancel', '售后已关闭'),
  REVOKE_error: () => translate('trade.afterSales.tip.revoke', '买家撤回申请，售后已关闭'),
};

/**
 * Joins step and state to a key: 'AUDIT' with 'error' reads AUDIT_error, and 'QC' alone reads
 * QC_finish. The optional call turns a missing key into `undefined` instead of throwing.
 */
export const getStatusTip = (key: string, state: StepState = 'finish') =>
  AS_STATUS_TIPS[`${key}_${state}`]?.();
