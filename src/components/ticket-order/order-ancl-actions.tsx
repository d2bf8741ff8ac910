import { differenceInHours } from 'date-fns/differenceInHours';
import { translate } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { momentOf, now } from '@/platform/china-time';
import { NavigationService } from '@/platform/navigation';
import { cancelAnclOrder } from '@/services/flight/orders';
import type { AnclOrder, AnclOrderLine, AnclProductStatus } from '@/services/types/flight/orders';
import { inOrders, sendOnce } from '@/utils/send-once';
import { type OrderButton, OrderButtons } from '../order/order-buttons';
import { useOrderChange } from '../order/use-order-change';
import { useIsTimeOver } from '../order/use-time-to-pay';
import { isUpgrade, payBeforeOf, REFUND_HOURS } from './extras-order';
import { useAnclRefundModal } from './use-ancl-refund-modal';

interface OrderAnclActionsProps {
  order: AnclOrder;
  orderStatus?: AnclProductStatus;
  /** Refetches the order after a change. */
  refresh?: () => void;
  /** Shows the buttons in a `FootBar` instead of a card. */
  footer?: boolean;
}

/** Action buttons of an order of extras. */
export function OrderAnclActions({ order, orderStatus, refresh, footer }: OrderAnclActionsProps) {
  const { orderNo, anclOrderId, anclProducts = [] } = order;
  const [change, isChanging] = useOrderChange({ staysOpenOnFailure: true });
  const { openModal, isRefunding } = useAnclRefundModal();
  const isOver = useIsTimeOver(orderStatus === 'BOOKED' ? payBeforeOf(order.createTime) : undefined);

  function pay() {
    const flightIds = [...new Set(anclProducts.flatMap(({ flightId }) => flightId ?? []))];
    NavigationService.navigate('ConfirmOrder', { orderNo, anclOrderId, flightIds });
  }
  const cancel = () =>
    change({
      question: translate('tickets.ask.cancelExtras', '确定要取消辅营订单吗？'),
      no: translate('orders.ask.keep', '取消'),
      yes: translate('orders.ask.drop', '确定'),
      success: translate('tickets.done.cancelled', '取消成功'),
      reload: refresh,
      async send() {
        const { resultCode, msg } = await sendOnce(
          () => cancelAnclOrder({ anclOrderId }),
          inOrders('extraService'),
        );
        return { isDone: resultCode === 200, reason: msg };
      },
    });

  const buttons: OrderButton[] = [];
  if (orderStatus === 'BOOKED') {
    if (!isOver) {
      buttons.push({ label: translate('tickets.action.pay', '立即支付'), type: 'primary', onPress: pay });
    }
    buttons.push({ label: translate('tickets.action.cancel', '取消订单'), onPress: cancel });
  } else if (orderStatus === 'TICKETED' && isRefundable(anclProducts[0])) {
    buttons.push({
      label: translate('tickets.action.refundExtras', '单独退订'),
      onPress: () => openModal({ item: order, orderNo, refresh }),
    });
  }
  return (
    <>
      <OrderButtons buttons={buttons} footer={footer} />
      <Loading toast visible={isChanging || isRefunding} />
    </>
  );
}

function isRefundable({ productType, journey }: AnclOrderLine = {}) {
  const hours = REFUND_HOURS[productType ?? ''];
  if (hours === undefined) return !isUpgrade(productType);
  const departure = momentOf(journey?.departureTime);
  return Number.isNaN(departure) || differenceInHours(departure, now()) >= hours;
}
