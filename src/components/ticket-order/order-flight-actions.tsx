import { FormattedMessage, translate } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { momentOf } from '@/platform/china-time';
import { NavigationService } from '@/platform/navigation';
import { applyRefund, cancelOrder } from '@/services/flight/orders';
import type { FlightOrderItem, OrderPassenger } from '@/services/types/flight/orders';
import { inOrders, sendOnce } from '@/utils/send-once';
import { createStyle } from '@/utils/theme';
import { type OrderButton, OrderButtons } from '../order/order-buttons';
import { type OrderChange, useOrderChange } from '../order/use-order-change';
import { useIsTimeOver } from '../order/use-time-to-pay';

type OrderFacts = Pick<
  FlightOrderItem,
  'payStatus' | 'payValidityTime' | 'orderType' | 'createReason' | 'opChangeType' | 'isOldOrder'
>;

interface OrderFlightActionsProps extends OrderFacts {
  orderStatus?: FlightOrderItem['status'];
  orderNo: string;
  itemId: string;
  /** Amount to pay. */
  totalPrice?: number;
  /** Whether there is more than one flight. */
  isTransferOrReturn?: boolean;
  /** If given, changes and refunds require at least one issued ticket. */
  passengers?: Pick<OrderPassenger, 'tickets'>[];
  /** Refetches the order after a change. */
  refreshData?: () => void;
  /** Shows the buttons in a `FootBar` instead of a card. */
  footer?: boolean;
}

/** Buttons to pay, cancel, change or refund a ticket order. */
export function OrderFlightActions(props: OrderFlightActionsProps) {
  const { isOldOrder, footer } = props;
  const [buttons, isChanging] = useOrderButtons(props);
  if (isOldOrder && buttons.length) {
    return (
      <FormattedMessage
        id="tickets.order.openForActions"
        defaultMessage="本单如需操作，请点击进入详情页面"
        style={styles.hint}
      />
    );
  }
  return (
    <>
      <OrderButtons buttons={buttons} footer={footer} />
      <Loading toast visible={isChanging} />
    </>
  );
}

function useOrderButtons(order: OrderFlightActionsProps): [OrderButton[], boolean] {
  const { orderNo, itemId, orderStatus, orderType, passengers = [], refreshData } = order;
  const [change, isChanging] = useOrderChange({ staysOpenOnFailure: true });
  const isOver = useIsTimeOver(orderStatus === 'BOOKED' ? momentOf(order.payValidityTime) : undefined);
  const part = { orderNo, itemId };

  const cancel = () =>
    change({
      question: translate('tickets.ask.cancel', '确定要取消订单吗？'),
      no: translate('orders.ask.keep', '取消'),
      yes: translate('orders.ask.drop', '确定'),
      success: translate('tickets.done.cancelled', '取消成功'),
      reload: refreshData,
      async send() {
        const answer = await sendOnce(() => cancelOrder({ orderId: orderNo }), inOrders('flight'));
        return { isDone: !!answer?.cancel, reason: answer?.failureReason };
      },
    });
  const requestRefund = (words: Pick<OrderChange, 'question' | 'no' | 'yes' | 'success'>) =>
    change({
      ...words,
      reload: refreshData,
      send: async () => ({ isDone: !!(await sendOnce(() => applyRefund(part), inOrders('flight'))) }),
    });

  function buttons(): OrderButton[] {
    switch (orderStatus) {
      case 'BOOKED':
        return [
          { label: translate('tickets.action.cancel', '取消订单'), onPress: cancel },
          ...(Number(order.payStatus) === 0 && !isOver
            ? [
                {
                  label: translate('tickets.action.pay', '立即支付'),
                  type: 'primary' as const,
                  onPress: () => pay(order),
                },
              ]
            : []),
        ];
      case 'PAID':
        if (orderType !== 'ORDER_WAIT') return [];
        return [
          {
            label: translate('tickets.action.leaveWaitlist', '取消候补'),
            onPress: () =>
              requestRefund({
                question: translate('tickets.ask.leaveWaitlist', '确定要取消候补吗？'),
                no: translate('tickets.ask.stayOnWaitlist', '取消'),
                yes: translate('tickets.ask.leave', '确定'),
                success: translate('tickets.done.leftWaitlist', '取消候补成功'),
              }),
          },
        ];
      case 'ISSUE_FAILED':
        return [
          {
            label: translate('tickets.action.getMoneyBack', '申请退款'),
            onPress: () =>
              requestRefund({
                question: translate('tickets.ask.getMoneyBack', '确定要申请退款吗？'),
                yes: translate('tickets.ask.refund', '确定'),
                success: translate('tickets.done.asked', '申请成功'),
              }),
          },
        ];
      case 'TICKETED':
      case 'PARTCHANGED':
      case 'PARTCHANGING': {
        const tickets = passengers.flatMap(passenger => passenger.tickets ?? []);
        const isIssued = !passengers.length || tickets.some(({ status }) => status === 'TICKETED');
        if (orderType === 'PNR_NO_ISSUE' || !isIssued) return [];
        const refund = {
          label: translate('tickets.action.refund', '退票'),
          onPress: () => NavigationService.navigate('RequestRefund', part),
        };
        if (!canReschedule(order)) return [refund];
        return [
          {
            label: translate('tickets.action.change', '改期'),
            onPress: () => NavigationService.navigate('RequestReschedule', part),
          },
          refund,
        ];
      }
      default:
        return [];
    }
  }
  return [buttons(), isChanging];
}

/** `opChangeType` decides. The rule of the app is only a fallback. */
const canReschedule = ({
  opChangeType,
  isTransferOrReturn,
  orderType,
  createReason,
}: OrderFlightActionsProps) =>
  opChangeType
    ? Number(opChangeType) === 1
    : !isTransferOrReturn && orderType !== 'BLIND_BOX' && orderType !== 'DQ' && createReason !== 'EXCHANGE';

/** Exchanged tickets have no extras, so they skip the confirmation, unless it has to calculate a missing price. */
function pay({
  orderNo,
  itemId,
  orderType,
  createReason = '',
  totalPrice,
  payValidityTime,
}: OrderFlightActionsProps) {
  const isExchange = orderType === 'BLIND_BOX' || ['EXCHANGE', 'PNR_EXCHANGE'].includes(createReason);
  if (!isExchange || totalPrice === undefined) {
    NavigationService.navigate('ConfirmOrder', { orderNo, itemId });
  } else if (totalPrice === 0) {
    NavigationService.replace('TktCheckout', { tradeId: orderNo, itemId });
  } else {
    const price = { amount: totalPrice, payValidityTime };
    NavigationService.navigate('TktCashier', { orderNo, itemId, price });
  }
}

const styles = createStyle({
  hint: { text: 'body', padding: 12, color: '$colorTextNote', textAlign: 'right' },
});
