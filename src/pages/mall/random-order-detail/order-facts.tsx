/*
 * Renders the facts of one order from the TradeOrder it is given and fetches nothing itself. The
 * order code, the snapshot entry, the order time and ExchangeFacts are rendered whatever the state
 * of the order. The other rows depend on values derived one from the other: isPaid decides whether
 * there is a payment, and the payment gives the channel and the serial number.
 */
import { ExchangeFacts } from '@/components/order/order-notes';
import { TradeSnapshotEntry } from '@/components/order/trade-snapshot-entry';
import { Fact, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import type { TradeOrder } from '@/services/types/trade/orders';
import { PAY_CHANNEL } from '@/utils/constants/payment';
import { formatDate } from '@/utils/dates';

/** Shows the order's numbers, dates, payment and remaining exchanges. */
export function OrderFacts({ order }: { order: TradeOrder }) {
  const { formatMessage } = useIntl();
  const { id, orderCode, ticketOrderNo, ticketOrderStatus, timeline = {}, paymentRecord, paidAmt } = order;
  // Needs both a time and an amount other than zero. An order with a paidTime and a paidAmt of 0
  // counts as unpaid here, so its payment rows are left out.
  const isPaid = !!timeline.paidTime && !!paidAmt;
  const payment = isPaid ? paymentRecord?.[0] : undefined;
  // The entries are functions, called at render. A code without an entry gives undefined, which
  // drops the row.
  const channel = PAY_CHANNEL[payment?.payProductCode ?? '']?.();
  return (
    <Section title={formatMessage({ id: 'trade.order.OrderInformation', defaultMessage: '订单信息' })}>
      <Fact
        label={formatMessage({ id: 'trade.order.orderNumber', defaultMessage: '订单编号' })}
        copy={orderCode}
      />
      {ticketOrderStatus === 'TICKETED' ? (
        <Fact
          label={formatMessage({ id: 'orders.detail.ticketOrder', defaultMessage: '已兑换订单' })}
          copy={ticketOrderNo}
        />
      ) : null}
      <TradeSnapshotEntry tradeOrderId={id} />
      <Fact label={formatMessage({ id: 'orders.detail.orderedAt', defaultMessage: '下单时间' })}>
        {formatDate(timeline.orderedTime)}
      </Fact>
      {channel ? (
        <Fact label={formatMessage({ id: 'trade.order.PaymentMethod', defaultMessage: '支付方式' })}>
          {channel}
        </Fact>
      ) : null}
      {payment?.gatewaySerialNo ? (
        <Fact label={formatMessage({ id: 'orders.detail.serialNo', defaultMessage: '支付流水单号' })}>
          {payment.gatewaySerialNo}
        </Fact>
      ) : null}
      {isPaid ? (
        <Fact label={formatMessage({ id: 'trade.order.PaymentTime', defaultMessage: '支付时间' })}>
          {formatDate(timeline.paidTime)}
        </Fact>
      ) : null}
      <ExchangeFacts order={order} />
    </Section>
  );
}
