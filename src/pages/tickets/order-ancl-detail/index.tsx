/*
 * Shows one purchase of extras made for a ticket order. The load joins two sources: the purchase
 * record, for its creation time and actions, and the ticket order, from which the purchase's own
 * extras and payment are picked. One status is derived from all these extras and drives the
 * banner, the countdown and the actions. The same refresh function is handed to the banner and the
 * actions, so both can reload the record.
 */
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { OrderScroll } from '@/components/order/order-scroll';
import type { Tone } from '@/components/page/state';
import { StatusBanner } from '@/components/page/status-banner';
import { payBeforeOf, statusOfExtras } from '@/components/ticket-order/extras-order';
import { NoOrder } from '@/components/ticket-order/no-order';
import { OrderAnclActions } from '@/components/ticket-order/order-ancl-actions';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { fetchAnclList, getFlightOrderDetail } from '@/services/flight/orders';
import type { AnclProductStatus } from '@/services/types/flight/orders';
import { ORDER_ANCL_PRODUCT_STATUS_MAP } from '@/utils/constants/ancillaries';
import { useRecord } from '@/utils/hooks/use-record';
import { findPayment } from '@/utils/payments/payment-rules';
import { createStyle } from '@/utils/theme';
import { DeductionSection } from '../deduction-section';
import { OrderInfoSection } from '../order-info-section';
import { useTimeLeft } from '../use-time-left';
import { getBoughtExtras } from './bought-extras';
import { OrderAnclProductSection } from './order-ancl-product-section';

interface Numbers {
  /** Of the ticket order. */
  orderNo: string;
  /** Of the purchase of extras. */
  anclOrderId: string;
}

/** Loads the purchase, and the ticket order with its passengers and flights. */
async function load({ orderNo, anclOrderId }: Numbers) {
  // The requests don't depend on each other and run together; if one fails, the whole load fails.
  // One row is enough, as the list is filtered by the purchase's number.
  const [{ data }, order] = await Promise.all([
    fetchAnclList({ reqData: { anclOrderId }, pageNo: 1, pageSize: 1 }),
    getFlightOrderDetail({ orderNo }),
  ]);
  // The order may hold extras of several purchases, so it is narrowed down to this one.
  const bought = order ? getBoughtExtras(order, anclOrderId) : [];
  const payment = order && findPayment(order, { anclOrderId });
  // The extras decide whether there is something to show. With extras but an empty list, purchase
  // is undefined, and the page then appears without creation time and actions.
  return bought.length ? { purchase: data[0], bought, payment } : undefined;
}

export const params = { orderNo: needed(text), anclOrderId: needed(text), from: text };

/** Shows extras that were bought after the booking. */
export default function OrderAnclDetail() {
  const { formatMessage } = useIntl();
  const { orderNo, anclOrderId, from } = useRouteParams(params);
  // Without both numbers there are no arguments to load with, so undefined is passed instead.
  const record = useRecord(load, orderNo && anclOrderId ? { orderNo, anclOrderId } : undefined, {
    isOnShow: true,
  });
  // From the order list, going back is enough. From elsewhere, the user is led to the orders page
  // with its tab for extras.
  return (
    <PageContainer
      title={formatMessage({ id: 'trade.order.orderDetails', defaultMessage: '订单详情' })}
      onLeftClick={() =>
        from === 'orderList'
          ? NavigationService.goBack()
          : NavigationService.returnTo('Orders', { tab: 'extraService' })
      }
    >
      <RecordView record={record} notFound={reason => <NoOrder reason={reason} />}>
        {detail => <Purchase {...detail} orderNo={orderNo ?? ''} record={record} />}
      </RecordView>
    </PageContainer>
  );
}

/**
 * The props follow the result of the load, which is spread into the component, so a field added
 * there arrives here without further typing.
 */
interface PurchaseProps extends NonNullable<Awaited<ReturnType<typeof load>>> {
  orderNo: string;
  record: { refetching: boolean; refresh: () => void };
}

function Purchase({ purchase, bought, payment, orderNo, record }: PurchaseProps) {
  const { refresh } = record;
  // The statuses are collected across all passengers and flights, so the banner speaks for the
  // purchase as a whole.
  const status = statusOfExtras(bought.flatMap(({ extras }) => extras.map(({ status }) => status)));
  return (
    <>
      <OrderScroll record={record}>
        <StatusSection status={status} payBefore={payBeforeOf(purchase?.createTime)} refreshData={refresh} />
        <OrderAnclProductSection bought={bought} price={payment?.payPrice ?? 0} />
        <DeductionSection order={{ orderPayInfos: payment && [payment] }} />
        <OrderInfoSection orderNo={orderNo} createTime={purchase?.createTime} />
      </OrderScroll>
      {purchase ? <OrderAnclActions order={purchase} orderStatus={status} refresh={refresh} footer /> : null}
    </>
  );
}

/**
 * Statuses not listed here get the waiting tone.
 */
const TONES: Partial<Record<AnclProductStatus, Tone>> = {
  TICKETED: 'done',
  CANCELLED: 'over',
  REFUND: 'over',
};

interface StatusSectionProps {
  status?: AnclProductStatus;
  payBefore?: number;
  refreshData: () => void;
}

function StatusSection({ status, payBefore, refreshData }: StatusSectionProps) {
  const { formatMessage } = useIntl();
  // The hook must run on every render, so for a status other than BOOKED it gets undefined instead
  // of a deadline.
  const timeLeft = useTimeLeft(status === 'BOOKED' ? payBefore : undefined, refreshData);
  // A missing status is treated like BOOKED, which has no entry above and so ends up as waiting.
  const tone = TONES[status ?? 'BOOKED'] ?? 'waiting';
  const over = formatMessage({ id: 'tickets.detail.over', defaultMessage: '本次订单已结束' });
  return (
    <StatusBanner
      tone={tone}
      title={status && ORDER_ANCL_PRODUCT_STATUS_MAP[status]?.()}
      text={status === 'BOOKED' ? timeLeft : tone === 'over' ? over : undefined}
      style={styles.banner}
    />
  );
}

const styles = createStyle({ banner: { justifyContent: 'center', minHeight: 108 } });
