/*
 * Turns the route parameters into an order number and an item number, loads that part of the order
 * and lays it out as a scrolling column of sections with the actions below it. Loading states and
 * a missing order are handled by `RecordView`, so `Order` runs with a loaded order. The `refresh`
 * of the loaded record is handed down to the banner, the extras and the actions, and a change made
 * there thus reloads the data that the whole page is drawn from.
 */
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { OrderScroll } from '@/components/order/order-scroll';
import { NoticeBox } from '@/components/page/notice-box';
import { NoOrder } from '@/components/ticket-order/no-order';
import { OrderFlightActions } from '@/components/ticket-order/order-flight-actions';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { AnclProduct } from '@/services/types/flight/ancillaries';
import type { FlightOrder } from '@/services/types/flight/orders';
import { findOwnPayment, isDue } from '@/utils/payments/payment-rules';
import { DeductionSection } from '../deduction-section';
import { journeysOf } from '../journeys';
import { getOrderAmount } from '../order-amounts';
import { OrderInfoSection } from '../order-info-section';
import { BuyOtherProductSection } from './buy-other-product-section';
import { ContactSection, ReminderSection, TravelTips } from './notes';
import { OrderAnclProductSection } from './order-ancl-product-section';
import { getOrderedExtras } from './ordered-extras';
import { StatusSection } from './status-section';
import { TravelSection } from './travel-section';
import { useOrderItem } from './use-order-item';

export const params = { orderNo: needed(text), itemId: needed(text), from: text };

/** Shows one part of a ticket order: flights, tickets, extras, amounts and actions. */
export default function OrderFlightDetail() {
  const { formatMessage } = useIntl();
  // `from` decides where the back button leads: 'orderList' pops this screen, while another value
  // or none returns to 'Orders' with the flight tab selected.
  const { orderNo, itemId, from } = useRouteParams(params);
  // Stays undefined unless both numbers are non-empty. The same value guards the rendering below,
  // where it is spread into `Order` as its two number props.
  const part = orderNo && itemId ? { orderNo, itemId } : undefined;
  const { order, extras } = useOrderItem(part);
  return (
    <PageContainer
      title={formatMessage({ id: 'trade.order.orderDetails', defaultMessage: '订单详情' })}
      onLeftClick={() =>
        from === 'orderList'
          ? NavigationService.goBack()
          : NavigationService.returnTo('Orders', { tab: 'flight' })
      }
    >
      <RecordView record={order} notFound={reason => <NoOrder reason={reason} />}>
        {detail => part && <Order {...part} order={detail} extras={extras} record={order} />}
      </RecordView>
    </PageContainer>
  );
}

interface OrderProps {
  orderNo: string;
  itemId: string;
  order: FlightOrder;
  /** Extras on offer for its flights. */
  extras: AnclProduct[];
  /**
   * The loading state around `order`, needed for scrolling and refetching. Its type is taken from
   * the hook, so it follows changes there.
   */
  record: ReturnType<typeof useOrderItem>['order'];
}

function Order({ orderNo, itemId, order, extras, record }: OrderProps) {
  const { refresh } = record;
  // `itemInfo` is also spread into the actions at the end, before the explicit props, so that
  // `orderStatus`, `payStatus` and the others win over fields of the same name. Without it there
  // is no banner and no notice about changes.
  const { itemInfo = {}, passengers } = order;
  const { status, createReason, payValidityTime, isCn } = itemInfo;
  // May be undefined. The amount is shown only if `payPrice` is known, because a missing price
  // must not appear as zero. For the actions, a due payment counts as `payStatus` 0 whatever its
  // own field holds; otherwise that field is passed on. The actions also learn whether there is
  // more than one journey: one flight out and one back make two, so the flag is true.
  const payment = findOwnPayment(order, { itemId });
  return (
    <>
      <OrderScroll record={record}>
        {status ? (
          <StatusSection status={status} payValidityTime={payValidityTime} refreshData={refresh} />
        ) : null}
        <TravelSection order={order} />
        <OrderAnclProductSection ancls={getOrderedExtras(order)} orderNo={orderNo} refresh={refresh} />
        <DeductionSection order={order} />
        <BuyOtherProductSection order={order} extras={extras} orderNo={orderNo} itemId={itemId} />
        <ContactSection contact={order.orderContact} />
        <OrderInfoSection
          orderNo={orderNo}
          itemId={itemId}
          totalPrice={payment?.payPrice === undefined ? undefined : getOrderAmount(payment)}
          createTime={itemInfo.createTime}
        />
        <ReminderSection reminder={order.reminder} />
        <TravelTips isInter={isCn === '0'} />
      </OrderScroll>
      {createReason === 'EXCHANGE' ? (
        <NoticeBox>
          <FormattedMessage
            id="tickets.detail.changedOnce"
            defaultMessage="已改期订单如需再次变更请联系Korvana在线客服或拨打400-855-0137客服热线。"
          />
        </NoticeBox>
      ) : null}
      <OrderFlightActions
        {...itemInfo}
        orderStatus={status}
        orderNo={orderNo}
        itemId={itemId}
        payStatus={isDue(payment) ? 0 : payment?.payStatus}
        totalPrice={payment?.payPrice}
        isTransferOrReturn={journeysOf(order).length > 1}
        passengers={passengers}
        refreshData={refresh}
        footer
      />
    </>
  );
}
