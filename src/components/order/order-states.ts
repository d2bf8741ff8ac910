/*
 * Translates the status of an order into what the buyer sees: a name, a tone and, for some, a tip
 * and a picture. `orderStateOf` looks in the pick-up table first if the buyer collects the goods,
 * then in the general table, and ends with a fallback for a status that neither contains. The
 * entries are built once by `state` when the module loads, but their texts are functions, so
 * translation waits until they are called. Parcels have a separate, smaller table at the end.
 */
import type { ImageSourcePropType } from 'react-native';
import { translate } from '@/i18n/intl';
import type { OrderStatus, TradeOrder } from '@/services/types/trade/orders';
import { ORDER_DELIVERY_METHOD } from '@/utils/constants/trade';
import type { StateInfo, StateTable, Tone } from '../page/state';

/**
 * The tip and the picture are optional, so code that shows a state must cope with either one
 * missing.
 */
interface OrderState extends StateInfo {
  /** Explains the status to the buyer. */
  tip?: () => string;
  picture?: ImageSourcePropType;
}

/**
 * The paths are written out because the React Native bundler resolves `require` statically; a path
 * put together at run time would not be found. The keys double as the allowed picture names of
 * `state`.
 */
const PICTURES = {
  unpaid: require('@/images/order/not-paid.png'),
  paid: require('@/images/order/paid.png'),
  packing: require('@/images/order/warehouse.png'),
  partlySent: require('@/images/order/part-shipped.png'),
  sent: require('@/images/order/shipped.png'),
  partlyDone: require('@/images/order/part-confirmed.png'),
  done: require('@/images/order/confirmed.png'),
  over: require('@/images/order/cancelled.png'),
};

/**
 * The arguments are positional, so an entry passes undefined to skip one: 'TICKET_REFUNDED' does
 * so twice to reach the tone. With a name alone the result has the tone 'waiting' and neither tip
 * nor picture. The `&&` keeps an omitted picture undefined instead of using it as a key.
 */
const state = (
  name: () => string,
  picture?: keyof typeof PICTURES,
  tip?: () => string,
  tone: Tone = 'waiting',
): OrderState => ({ name, tone, tip, picture: picture && PICTURES[picture] });

/**
 * Shared by the steps before dispatch, including 'UN_DELIVERY' in the pick-up table, so a new
 * wording must fit all of them.
 */
const packingTip = () => translate('orders.tip.packing', '稍安勿躁，包裹正在分拣中…');
/**
 * For goods on their way. 'PARTIAL_RECEIVED' has its own wording, because there only the remaining
 * parcels are still coming.
 */
const sentTip = () => translate('orders.tip.sent', '包裹正在飞奔而来');
/**
 * Used where there is nothing to announce about the parcel, such as cancellations,
 * 'PENDING_REFUND' and 'PENDING_USE'.
 */
const feedbackTip = () => translate('orders.tip.tellUs', '任何意见和建议，都欢迎联系我们');
/**
 * Belongs to 'PENDING_SELF_DELIVER' in both tables, but to 'UN_RECEIVED' only for pick-up; a sent
 * order in that state gets `sentTip`.
 */
const readyTip = () => translate('orders.tip.toPickUp', '包裹分拣完成，等待买家到店取货');
/**
 * Serves the entries that have a tip but no name as well as the fallback for a status without an
 * entry.
 */
const unknown = () => translate('common.helper.orderUnknownStatus', '未知状态');

/** States of mall orders. CANCELED means that the cancellation is in progress, CANCELLED that it is done. */
// biome-ignore format: one line per state is easier to read
const STATES: Partial<Record<OrderStatus, OrderState>> = {
  PENDING_PAY: state(() => translate('orders.state.toPay', '待付款'), 'unpaid', () => translate('orders.tip.toPay', '请尽快支付，超时订单将自动关闭')),
  PAY_PENDING: state(() => translate('orders.state.paying', '支付中'), undefined, () => translate('orders.tip.paying', '订单正在支付中')),
  PENDING_DEPOSIT: state(() => translate('orders.state.depositDue', '待支付订金')),
  PENDING_BALANCE: state(() => translate('orders.state.balanceDue', '待支付尾款')),
  GROUPING: state(() => translate('orders.state.grouping', '待成团')),
  GROUP_EXPIRED: state(() => translate('orders.state.groupExpired', '拼团过期'), undefined, () => translate('orders.tip.groupExpired', '拼团活动已过期')),

  UN_DELIVERY: state(() => translate('orders.state.toSend', '待发货'), 'paid', packingTip),
  PENDING_RECEIVE_ORDER: state(() => translate('orders.state.toAccept', '待接单'), 'packing', () => translate('orders.tip.toAccept', '正在等待商家接单')),
  PENDING_PICK: state(() => translate('orders.state.toPack', '待拣货'), 'packing', packingTip),
  PICKING: state(() => translate('orders.state.packing', '拣货中'), 'packing', packingTip),
  PENDING_CARRIER_ACCEPT: state(() => translate('orders.state.callingRider', '待骑手接单'), undefined, () => translate('orders.tip.callingRider', '裹已打包完成，正在呼叫骑手')),
  PENDING_CARRIER_PICK: state(() => translate('orders.state.riderComing', '待骑手取货'), undefined, () => translate('orders.tip.riderComing', '骑手已接单，等待骑手到店取货')),
  PENDING_DELIVER: state(() => translate('orders.state.toDeliver', '待商家配送'), 'packing', () => translate('orders.tip.toDeliver', '包裹已打包完成，等待商家配送')),
  WAIT_CUSTOMS_CLEARANCE: state(() => translate('orders.state.toClear', '待清关'), undefined, () => translate('orders.tip.toClear', '您的包裹信息正在等待海关检验')),
  CUSTOMS_CLEARANCE: state(() => translate('orders.state.clearing', '清关中'), undefined, () => translate('orders.tip.clearing', '您的包裹正在清关，请耐心等待')),
  CUSTOMS_CLEARANCE_SUCCESS: state(() => translate('orders.state.cleared', '清关成功')),
  CUSTOMS_CLEARANCE_FAILED: state(() => translate('orders.state.notCleared', '清关失败'), undefined, () => translate('orders.tip.notCleared', '您的包裹清关失败，我们将为您发起退款')),

  CARRIER_DELIVERING: state(() => translate('orders.state.riding', '待骑手配送'), undefined, () => translate('orders.tip.riding', '骑手已取货，等待骑手配送')),
  DELIVERING: state(() => translate('orders.state.delivering', '配送中'), 'partlySent', sentTip),
  PARTIAL_DELIVERY: state(() => translate('orders.state.partlySent', '部分发货'), 'partlySent', sentTip),
  UN_RECEIVED: state(() => translate('order.status.UN_RECEIVED', '待收货'), 'sent', sentTip),
  PARTIAL_RECEIVED: state(() => translate('orders.state.partlyReceived', '部分收货'), 'partlyDone', () => translate('orders.tip.restSent', '剩余包裹正在飞奔而来')),
  403: state(() => translate('orders.state.pickedUp', '已提货')),
  PENDING_USE: state(() => translate('order.status.TO_BE_USED', '待使用'), 'sent', feedbackTip),
  TO_BE_USED: state(() => translate('order.status.TO_BE_USED', '待使用')),
  COMPLETE: state(() => translate('order.status.COMPLETE', '已完成'), 'done', () => translate('orders.tip.done', '订单已完成，感谢您的支持'), 'done'),

  TO_BE_OPENED: state(() => translate('order.status.TO_BE_OPENED', '待开启')),
  TO_BE_EXCHANGED: state(() => translate('order.status.TO_BE_EXCHANGED', '未兑换')),
  EXCHANGE_PAYING: state(() => translate('order.status.EXCHANGE_PAYING', '兑换支付中')),
  EXCHANGE_TICKETING: state(() => translate('order.status.EXCHANGE_TICKETING', '兑换出票中')),
  ISSUE_FAILED: state(() => translate('orders.state.issueFailed', '出票失败')),
  EXPIRED: state(() => translate('orders.state.expired', '已到期')),

  REVERSING: state(() => translate('orders.state.reversing', '售后处理中'), undefined, () => translate('orders.tip.reversing', '售后中, 请稍候')),
  506: state(() => translate('order.status.REFUNDING', '退款中')),
  REFUNDING: state(() => translate('order.status.REFUNDING', '退款中')),
  REFUNDING_CHANGE: state(() => translate('orders.state.changing', '退改中')),
  PARTCHANGED: state(() => translate('order.status.PARTCHANGED', '部分退票')),
  TICKET_REFUNDED: state(() => translate('order.status.TICKET_REFUNDED', '已退票'), undefined, undefined, 'undone'),

  CANCELED: state(() => translate('orders.state.cancelling', '取消中'), undefined, feedbackTip),
  CANCEL_ALL: state(() => translate('order.status.CANCEL', '已取消'), undefined, feedbackTip),
  CANCELLED: state(() => translate('order.status.CANCEL', '已取消')),
  CLOSED: state(() => translate('order.status.CLOSED', '已关闭'), 'over', () => translate('orders.tip.closed', '订单已关闭'), 'over'),
  504: state(() => translate('orders.state.deleted', '订单已删除')),

  // These have a tip, but no name.
  CANCEL_SOME: state(unknown, undefined, feedbackTip),
  PENDING_REFUND: state(unknown, undefined, feedbackTip),
  PENDING_SELF_DELIVER: state(unknown, 'sent', readyTip),
};

/**
 * One name for two pick-up states, so that the buyer reads the same text whichever of them the
 * order reports.
 */
const toPickUp = () => translate('orders.state.toPickUp', '待自提');

/** Replaces some states if the buyer picks the goods up. */
const PICK_UP_STATES: typeof STATES = {
  UN_DELIVERY: state(() => translate('orders.state.toPrepare', '待备货'), 'paid', packingTip),
  UN_RECEIVED: state(toPickUp, 'sent', readyTip),
  PENDING_SELF_DELIVER: state(toPickUp, 'sent', readyTip),
};

/**
 * Needed because `STATES` is a `Partial`: the compiler does not complain about a status without an
 * entry. Such an order gets the unknown name in the tone 'waiting', without tip or picture.
 */
const UNKNOWN = state(unknown);

/** Returns undefined for an order without a status. */
export function orderStateOf({
  displayStatus,
  fulfillmentType,
}: Partial<TradeOrder>): OrderState | undefined {
  // Keeps a missing status apart from an unrecognised one, which would get `UNKNOWN`. Callers have
  // to handle undefined.
  if (!displayStatus) return undefined;
  // The pick-up table holds only the states that differ, so a miss is normal and falls through to
  // the general one. For pick-up, 'UN_RECEIVED' gives "待自提", while 'COMPLETE' is not found here
  // and comes from `STATES`.
  const own = fulfillmentType === ORDER_DELIVERY_METHOD.pickup ? PICK_UP_STATES[displayStatus] : undefined;
  // The order of the lookups matters: with `STATES` first, its own 'UN_DELIVERY' and 'UN_RECEIVED'
  // would hide the pick-up versions. The result is the shared table entry and not a copy, so
  // callers must not modify it.
  return own ?? STATES[displayStatus] ?? UNKNOWN;
}

/** States of parcels. */
export const PKG_STATUS_MAP = {
  PICKED: { name: () => translate('orders.parcel.packed', '已拣货'), tone: 'waiting' },
  DELIVERED: { name: () => translate('order.status.UN_RECEIVED', '待收货'), tone: 'waiting' },
  SIGNED: { name: () => translate('orders.parcel.signed', '已签收'), tone: 'waiting' },
} satisfies StateTable;
