/*
 * Maps the name of an operation to its button: label, look, conditions for showing it, and what a
 * press does. Many entries only navigate. Cancelling and postponing hand a description of the
 * change to `context.change`, which asks first and then calls its `send`; exchanges that need a
 * check hand a request to `openAfterCheck`. The table keeps no state: an entry works from the
 * order and the context passed to `run`.
 */
import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import { chekBeforeExchange, getFlyfreelyExchangeInfo } from '@/services/exchange';
import {
  postApiTradeFulfillmentPackagesToPostponeOrder,
  postApiTradeOrderCancel,
  postApiTradeOrderReject,
} from '@/services/trade';
import type { TradeOrder } from '@/services/types/trade/orders';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { ORDER_DELIVERY_METHOD } from '@/utils/constants/trade';
import { showRefusal } from '@/utils/dialogs';
import { isVirtualOrder } from '@/utils/order-texts';
import { inOrders, sendOnce } from '@/utils/send-once';
import type { OrderButton } from './order-buttons';
import type { OrderChange } from './use-order-change';

/** Callbacks that `OrderActions` provides to the operations. */
export interface OperationContext {
  /** Opens the payment, unless the order is already paid. */
  pay: () => void;
  /** Changes the order after a confirmation dialog. */
  change: (change: Omit<OrderChange, 'reload'>) => void;
  /** Shows the related orders, which can only be paid or cancelled together. */
  showRelated: (purpose: 'pay' | 'cancel') => void;
  /**
   * Used by 'buyerApplyReverse' for a whole order. It gets no line, unlike the button under a
   * single order line, which opens 'AsApply' with that line's id.
   */
  chooseReturn: () => void;
  showPickUpCode: () => void;
  /** Opens a blind box or shows its content. */
  openBox: () => void;
  /**
   * Used by 'randomExchange', whereas 'toOpen' uses `openBox`.
   */
  chooseFromBox: () => void;
  /** Sends a request and then runs the function that it resolves to, unless the user has left. */
  openAfterCheck: (look: () => Promise<() => void>) => void;
}

interface OperationInfo {
  /**
   * Gets the order because some wording depends on it, such as paying or cancelling a group
   * together. Being a function, it also translates when called and not when the module loads.
   */
  label: (order: TradeOrder) => string;
  type?: OrderButton['type'];
  /** Restricts the button to the order's page or to lists. */
  place?: 'detail' | 'manage';
  /** Whether to show the button. By default always. */
  isVisible?: (order: TradeOrder) => boolean;
  /**
   * Returns nothing to wait for. Asynchronous work belongs in `change` or `openAfterCheck`.
   */
  run: (order: TradeOrder, context: OperationContext) => void;
}

/** If the response is lost, the user can check the result in the list of orders. */
const once = async (send: () => Promise<unknown>, showError?: (reason: string) => void) => {
  // `isDone` is returned only after `sendOnce` has resolved; if it rejects, the rejection reaches
  // the caller instead.
  await sendOnce(send, inOrders('shop'), { showError });
  return { isDone: true };
};

/**
 * Wraps the request in another function, so that building the dialog's options sends nothing. The
 * request starts only when `send` is called.
 */
const cancel = (send: () => Promise<unknown>) => () =>
  once(send, reason =>
    Toast.info(reason, undefined, () =>
      Toast.info(translate('trade.order.operationFailed', '操作失败请重试！')),
    ),
  );
const cancelled = () => translate('trade.order.OrderCanceledSuccessfully', '订单取消成功');
/**
 * An order without a `fulfillmentType` also counts as sent; only pick-up hides the buttons for
 * postponing and tracking.
 */
const isSent = ({ fulfillmentType }: TradeOrder) => fulfillmentType !== ORDER_DELIVERY_METHOD.pickup;

/**
 * Screens for 'toUse' by business type of the first line. The `undefined` in the value type makes
 * the caller check that there is a screen.
 */
const CODE_SCREENS: Record<string, 'ServiceDetail' | 'Vouchers' | undefined> = {
  [ITEM_BUSINESS_TYPE_DICT.service]: 'ServiceDetail',
  [ITEM_BUSINESS_TYPE_DICT.electronicGiftCard]: 'Vouchers',
};

const exchange = () => translate('orders.action.exchange', '兑换');
/**
 * Shared by the entries at the end of the table that open the same exchange details. `Pick` leaves
 * out `isVisible` and `place`, so these entries add no condition of their own.
 */
const showExchange: Pick<OperationInfo, 'label' | 'type' | 'run'> = {
  label: () => translate('orders.action.showExchange', '查看兑换详情'),
  type: 'primary',
  run: ({ orderCode }) => NavigationService.navigate('LuckybagExchangeDetail', { orderCode }),
};

/** Actions by `operation`. The back end decides which of them an order has, and their order. */
export const OPERATIONS: Readonly<Record<string, OperationInfo | undefined>> = {
  pay: {
    label: ({ isInGroup }) =>
      isInGroup
        ? translate('trade.order.consolidatedPayment', '合并支付')
        : translate('trade.order.Pay', '支付'),
    type: 'secondary',
    // Hides the button on a closed or cancelled order even if its operations still contain 'pay'.
    isVisible: ({ displayStatus }) => displayStatus !== 'CLOSED' && displayStatus !== 'CANCEL_ALL',
    // An order in a group must not be paid alone, so it leads to the related orders instead of the
    // payment.
    run: ({ isInGroup }, { pay, showRelated }) => (isInGroup ? showRelated('pay') : pay()),
  },
  secondaryPay: {
    label: () => translate('trade.order.secondaryPay', '重新支付'),
    run: (_, { pay }) => pay(),
  },
  payDeposit: {
    label: () => translate('trade.order.payDeposit', '支付订金'),
    type: 'secondary',
    run: (_, { pay }) => pay(),
  },
  payBalance: {
    label: () => translate('trade.order.PayBalance', '支付尾款'),
    type: 'secondary',
    run({ notFirstTime, tradeContractId }, { pay }) {
      // With `notFirstTime` the payment opens at once; otherwise the buyer goes through 'PreOrder'
      // first. `PresaleNote` reads the same flag to decide on its notice.
      if (notFirstTime) pay();
      else NavigationService.navigate('PreOrder', { tradeContractId, orderSource: 'order' });
    },
  },
  buyerCancelBeforePay: {
    label: ({ isInGroup }) =>
      isInGroup
        ? translate('trade.order.MergeCancel', '合并取消')
        : translate('trade.order.CancelOrder', '取消订单'),
    run({ isInGroup, tradeContractId = 0 }, { change, showRelated }) {
      // A group goes to the related orders without a question here. A single unpaid order is
      // cancelled by its contract, while a paid one, in the next entry, is rejected by its order
      // id.
      if (isInGroup) showRelated('cancel');
      else
        change({
          question: translate('trade.order.cancelUnpaidOrder', '确定取消未支付订单?'),
          no: translate('orders.ask.keep', '取消'),
          yes: translate('orders.ask.drop', '确定'),
          send: cancel(() => postApiTradeOrderCancel({ tradeContractId })),
          success: cancelled(),
        });
    },
  },
  buyerCancelAfterPay: {
    label: () => translate('trade.order.CancelOrder', '取消订单'),
    type: 'secondary',
    run: ({ id }, { change }) =>
      change({
        question: translate('orders.ask.cancel', '确定取消订单?'),
        no: translate('orders.ask.keep', '取消'),
        yes: translate('orders.ask.drop', '确定'),
        send: cancel(() => postApiTradeOrderReject({ tradeOrderId: id })),
        success: cancelled(),
      }),
  },

  confirm: {
    label: () => translate('trade.afterSales.confirmReceipt', '确认收货'),
    type: 'secondary',
    run: ({ id }) => NavigationService.navigate('OrderConfirm', { orderId: id }),
  },
  buyerPostponeConfirmDeadline: {
    label: () => translate('trade.order.ExtendedReceipt', '延长收货'),
    isVisible: isSent,
    run: ({ id }, { change }) =>
      change({
        question: translate('trade.order.ExtendedReceipt', '延长收货'),
        remark: translate('trade.order.prolongConfirmationTip', '您确定要延长收货么？'),
        yes: translate('orders.ask.extend', '确定'),
        // There is no `success` text because the message needs the number of days from the
        // response. The toast is therefore shown inside the request, and a failed call never
        // reaches it. If the response is 3, the text ends in "延长天数为3".
        send: () =>
          once(async () => {
            const day = await postApiTradeFulfillmentPackagesToPostponeOrder({ orderId: id });
            Toast.success(
              translate('trade.order.action.SuccessfulPostpone', '延长收货成功,延长天数为{day}', { day }),
            );
          }),
      }),
  },
  checkExpressTrack: {
    label: () => translate('trade.common.viewLogistics', '查看物流'),
    isVisible: isSent,
    run: ({ id, tradeType }) => NavigationService.navigate('OrderLogistics', { orderId: id, tradeType }),
  },
  checkPickUpCode: {
    label: () => translate('trade.order.displayWriteOffCode', '展示核销码'),
    type: 'secondary',
    place: 'detail',
    run: (_, { showPickUpCode }) => showPickUpCode(),
  },
  toUse: {
    label: () => translate('trade.order.actions.toUse', '去使用'),
    type: 'secondary',
    place: 'manage',
    run({ id, tradeOrderLineList = [] }) {
      // Only the first line is looked at. A business type that `CODE_SCREENS` does not list yields
      // no route, and the press then opens nothing.
      const route = CODE_SCREENS[tradeOrderLineList[0]?.shopSku?.businessType ?? ''];
      if (route) NavigationService.navigate(route, { orderId: id });
    },
  },
  inviteToJoinGroup: {
    label: () => translate('trade.groupSkill.inviteGroups', '邀请拼团'),
    type: 'secondary',
    // The nested default lets `groupId` be read as undefined when the order has no group
    // information, instead of throwing.
    run: ({ tradeOrderLineList = [], groupPurchasingAggregationInfo: { groupId } = {} }) =>
      NavigationService.navigate('GroupDetail', { orderLineId: tradeOrderLineList[0]?.id, groupId }),
  },

  comment: {
    label: () => translate('orders.action.review', '评价'),
    type: 'secondary',
    isVisible: ({ bizCode }) => !isVirtualOrder(bizCode),
    run: ({ id }) => NavigationService.navigate('CreateComment', { orderId: id }),
  },
  buyerApplyReverse: {
    label: () => translate('trade.asApply.appleAfterSales', '申请售后'),
    isVisible: ({ itemBusinessType }) => itemBusinessType !== 'JOINT_MEMBER',
    run: (_, { chooseReturn }) => chooseReturn(),
  },
  checkReverseList: {
    label: () => translate('orders.action.followReturn', '售后跟踪'),
    place: 'detail',
    run: ({ orderCode }) => NavigationService.navigate('AfterSales', { orderCode }),
  },
  viewAfterSales: {
    label: () => translate('trade.order.viewAfterSales', '查看售后记录'),
    place: 'detail',
    // Starts a search with the order's code as keyword, whereas 'checkReverseList' passes the code
    // as `orderCode` to another screen.
    run: ({ orderCode }) => NavigationService.navigate('SearchAfterSales', { keyword: orderCode }),
  },

  // Flight products
  toOpen: {
    label: () => translate('orders.action.openBox', '立即查看'),
    type: 'primary',
    run: (_, { openBox }) => openBox(),
  },
  randomExchange: { label: exchange, type: 'primary', run: (_, { chooseFromBox }) => chooseFromBox() },
  luckyBagExchange: {
    label: exchange,
    type: 'primary',
    // The check comes first and only returns what to do next. Navigation and the refusal dialog
    // must stay inside the returned function, because `openAfterCheck` skips that function if the
    // user has left. When `canExchange` is false, the refusal gets the reason from the response
    // and a callback that opens the exchange details.
    run: ({ id, orderCode }, { openAfterCheck }) =>
      openAfterCheck(async () => {
        const { canExchange, msg } = await chekBeforeExchange({ tradeOrderId: id });
        const showDetail = () => NavigationService.navigate('LuckybagExchangeDetail', { orderCode });
        return () =>
          canExchange
            ? NavigationService.navigate('OrderLuckyBagExchange', { orderId: id })
            : showRefusal(msg, showDetail);
      }),
  },
  flyFreelyExchange: {
    label: exchange,
    type: 'primary',
    run: ({ id }, { openAfterCheck }) =>
      openAfterCheck(async () => {
        // The result is not used: the request serves as a gate, and if it rejects, the function
        // that opens the exchange screen is never returned.
        await getFlyfreelyExchangeInfo({ tradeOrderId: id });
        return () => NavigationService.navigate('OrderFlyFreelyExchange', { orderId: id });
      }),
  },
  wishHistory: {
    label: () => translate('orders.action.wishes', '许愿历史'),
    run: ({ id }) => NavigationService.navigate('WishHistory', { tradeOrderId: id }),
  },
  exchangePay: {
    label: () => translate('orders.action.payExchange', '兑换支付'),
    type: 'primary',
    // Opens the flight order made by the exchange, which has its own number and item id, so the
    // order's own `id` is not passed.
    run: ({ ticketOrderNo = '', ticketOrderItemId = '' }) =>
      NavigationService.navigate('OrderFlightDetail', { orderNo: ticketOrderNo, itemId: ticketOrderItemId }),
  },
  viewTicketOrder: showExchange,
  viewLuckyBagExchangeDetail: showExchange,
  viewExchangeDetail: showExchange,
};
