import { loggedInAddress } from '@/app/shell/logged-in-pages';
import { translate } from '@/i18n/intl';
import { momentOf } from '@/platform/china-time';
import { NavigationService } from '@/platform/navigation';
import type { FlightOrderItem } from '@/services/types/flight/orders';
import { sumYuan } from '@/utils/numbers';
import { blindBoxPage, useOldSystemPage } from '../order/use-old-system-page';
import { FlightLines, OrderCard, OrderPrice } from './order-card';
import { OrderFlightActions } from './order-flight-actions';
import { ORDER_STATES } from './ticket-states';

interface OrderFilghtItemProps {
  order: FlightOrderItem;
  refreshData: () => void;
}

/** Card of a ticket order in a list. */
export function OrderFilghtItem({ order, refreshData }: OrderFilghtItemProps) {
  const { orderNo, itemId, status, payValidityTime, goJourneys = [], backJourneys = [] } = order;
  const openOldOrder = useOldOrderPage(order);
  const journeys = [...goJourneys, ...backJourneys];
  if (lacksFlightData(order, journeys)) return null;

  const price = priceOf(order);
  return (
    <OrderCard
      tag={kindOf(order)}
      number={translate('tickets.order.itemNo', '子单号：{itemId}', { itemId })}
      state={ORDER_STATES[status ?? '']}
      payBefore={status === 'BOOKED' ? momentOf(payValidityTime) : undefined}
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
          from={orgAirport.cityName}
          to={dstAirport.cityName}
          departTime={departTime}
          arrivalTime={arrivalTime}
        />
      ))}
      <OrderPrice price={price} />
    </OrderCard>
  );
}

/** Blind boxes of the old system may have no flight data. */
const lacksFlightData = (
  { isOldOrder, orderType, createReason }: FlightOrderItem,
  journeys: NonNullable<FlightOrderItem['goJourneys']>,
) =>
  isOldOrder &&
  orderType === 'BLIND_BOX' &&
  (createReason === 'OLD_SYSTEM_BLIND_BOX' ||
    journeys.some(({ orgAirport, dstAirport }) => !orgAirport.cityName || !dstAirport.cityName));

function kindOf({ orderType, sourceProductCode }: FlightOrderItem) {
  if (orderType === 'ORDER_WAIT') return translate('tickets.order.standby', '候补订单');
  if (orderType !== 'BLIND_BOX') return;
  return sourceProductCode === 'LUCKY_BAG'
    ? translate('tickets.order.luckyBag', '福袋产品')
    : translate('tickets.order.innovative', '创新产品');
}

function priceOf({ payStatus, totalCashPaid, cashPricePay, ticketPrice }: FlightOrderItem) {
  if (Number(payStatus) === 2) return ticketPrice;
  // An unknown amount must not show as ¥0.
  if (![0, 1].includes(Number(payStatus)) || (totalCashPaid ?? cashPricePay) === undefined) return;
  return sumYuan(totalCashPaid, cashPricePay);
}

/** Returns a function that opens the web page of an order in the old system. */
function useOldOrderPage({ orderNo, orderType }: FlightOrderItem) {
  const open = useOldSystemPage(loggedInAddress);
  return () =>
    open(
      orderType === 'BLIND_BOX'
        ? blindBoxPage(orderNo)
        : `/h5/ticketorder/spa/orderDetail.html#/ticketDetail?orderNo=${encodeURIComponent(orderNo)}`,
    );
}
