import { useAppConfig, useEnv } from '@/app/shell/contexts';
import { loggedInAddress } from '@/app/shell/logged-in-pages';
import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import type { FlightOrderItem } from '@/services/types/flight/orders';
import { FLIGHT_ORDER_STATUS } from '@/utils/constants/ticket-orders';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { round } from '@/utils/numbers';
import { FlightLines, OrderCard, OrderPrice, toMoment } from './order-card';
import { OrderFlightActions } from './order-flight-actions';

interface OrderFilghtItemProps {
  order: FlightOrderItem;
  /** Loads the list anew. */
  refreshData: () => void;
}

/** A ticket order in a list. */
export function OrderFilghtItem({ order, refreshData }: OrderFilghtItemProps) {
  const { orderNo, itemId, status, payValidityTime, goJourneys = [], backJourneys = [] } = order;
  const openOldOrder = useOldOrderPage(order);
  const journeys = [...goJourneys, ...backJourneys];
  if (isUnreadable(order, journeys)) return null;

  const price = priceOf(order);
  return (
    <OrderCard
      tag={kindOf(order)}
      number={translate('tickets.order.itemNo', '子单号：{itemId}', { itemId })}
      status={status}
      statusText={status && FLIGHT_ORDER_STATUS[status]?.()}
      payBefore={toMoment(payValidityTime)}
      onTimeUp={refreshData}
      onPress={() => {
        if (order.isOldOrder) openOldOrder();
        else NavigationService.navigate('OrderFlightDetail', { orderNo, itemId, from: 'orderList' });
      }}
      buttons={
        <OrderFlightActions
          {...order}
          orderStatus={status}
          totalPrice={price}
          isTransferOrReturn={journeys.length > 1}
          refreshData={refreshData}
        />
      }
    >
      {journeys.map(({ flightId, flightNo, orgAirport, dstAirport, departTime, arrivalTime }) => (
        <FlightLines
          key={flightId}
          flightNo={flightNo}
          from={orgAirport?.cityName}
          to={dstAirport?.cityName}
          departTime={departTime}
          arrivalTime={arrivalTime}
        />
      ))}
      <OrderPrice price={price} />
    </OrderCard>
  );
}

/** What the old system sold as a blind box may lack its flights. */
const isUnreadable = (
  { isOldOrder, orderType, createReason }: FlightOrderItem,
  journeys: NonNullable<FlightOrderItem['goJourneys']>,
) =>
  isOldOrder &&
  orderType === 'BLIND_BOX' &&
  (createReason === 'OLD_SYSTEM_BLIND_BOX' ||
    journeys.some(({ orgAirport, dstAirport }) => !orgAirport || !dstAirport));

function kindOf({ orderType, sourceProductCode }: FlightOrderItem) {
  if (orderType === 'ORDER_WAIT') return translate('tickets.order.standby', '候补订单');
  if (orderType !== 'BLIND_BOX') return;
  return sourceProductCode === 'LUCKY_BAG'
    ? translate('tickets.order.luckyBag', '福袋产品')
    : translate('tickets.order.innovative', '创新产品');
}

function priceOf({ payStatus, totalCashPaid = 0, cashPricePay = 0, ticketPrice }: FlightOrderItem) {
  if (Number(payStatus) === 2) return ticketPrice;
  return [0, 1].includes(Number(payStatus)) ? round(totalCashPaid + cashPricePay, 2) : undefined;
}

/** Orders of the old system are web pages there. */
function useOldOrderPage({ orderNo, orderType }: FlightOrderItem) {
  const { url: backend = '' } = useEnv();
  const { oldSystemDomain } = useAppConfig();
  return useOneTap(async () => {
    if (!oldSystemDomain) {
      Toast.info(translate('tickets.order.noPage', '暂时无法查看该订单，请稍后再试'));
      return;
    }
    const number = encodeURIComponent(orderNo);
    const page =
      orderType === 'BLIND_BOX'
        ? `/h5/user/orderControl.html#/blindDetail?orderNo=${number}&isDraw=false`
        : `/h5/ticketorder/spa/orderDetail.html#/ticketDetail?orderNo=${number}`;
    NavigationService.navigate('WebPage', {
      url: await loggedInAddress(oldSystemDomain + page, backend),
      title: translate('trade.order.orderDetails', '订单详情'),
    });
  });
}
