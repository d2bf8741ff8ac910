/*
 * Draws an order's codes and dates, its payments and the shipping notice of a pre-sale. Payment
 * rows have two homes: OrderInformation shows the one payment of an ordinary order, and
 * PaymentInfo gives each record of a staged order its own section. The caller's isStaged flag
 * keeps the two apart, and both use the same Payment component. Records are read by position, so
 * their order matters: the first is the deposit of a staged order, and a later one counts as its
 * balance. Payment times come from the timeline, not from the records.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { isPresale } from '@/components/order/order-notes';
import { TradeSnapshotEntry } from '@/components/order/trade-snapshot-entry';
import { NoticeBox } from '@/components/page/notice-box';
import { Fact, Section } from '@/components/page/section';
import { FormattedMessage, translate, useIntl } from '@/i18n/intl';
import type { TradeOrder } from '@/services/types/trade/orders';
import { PAY_CHANNEL } from '@/utils/constants/payment';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';

/**
 * One entry of the order's payments. The list is optional on the order, hence NonNullable.
 */
type PaymentRecord = NonNullable<TradeOrder['paymentRecord']>[number];

/** Shows the numbers and dates of an order. */
export function OrderInformation({ order, isStaged }: { order: TradeOrder; isStaged: boolean }) {
  const { formatMessage } = useIntl();
  // The defaults let an order without a timeline or payments be drawn: the paid and shipped rows
  // drop out, and the row for the creation time stays. A falsy needPayAmt hides the payment rows
  // as well, even if there is a paidTime.
  const { id, orderCode, tradeContractCode, timeline = {}, needPayAmt, paymentRecord = [] } = order;
  return (
    <Section title={formatMessage({ id: 'trade.order.OrderInformation', defaultMessage: '订单信息' })}>
      <Fact
        label={formatMessage({ id: 'trade.order.orderNumber', defaultMessage: '订单编号' })}
        copy={orderCode}
      />
      {isStaged ? null : <TradeSnapshotEntry tradeOrderId={id} />}
      {tradeContractCode && !isStaged ? (
        <Fact
          label={formatMessage({ id: 'orders.detail.contract', defaultMessage: '交易合同号' })}
          copy={tradeContractCode}
        />
      ) : null}
      <Fact label={formatMessage({ id: 'trade.order.createTime', defaultMessage: '创建时间' })}>
        {formatDate(timeline.orderedTime)}
      </Fact>
      {timeline.paidTime && needPayAmt && !isStaged ? (
        <Payment paidAt={timeline.paidTime} record={paymentRecord[0]}>
          {paymentRecord[0]?.gatewaySerialNo ? (
            <Fact label={translate('trade.order.paymentNumber', '支付平台流水单号')}>
              {paymentRecord[0].gatewaySerialNo}
            </Fact>
          ) : null}
        </Payment>
      ) : null}
      {timeline.fulfilledTime && !isStaged ? (
        <Fact label={formatMessage({ id: 'trade.order.fulfillTime', defaultMessage: '发货时间' })}>
          {formatDate(timeline.fulfilledTime)}
        </Fact>
      ) : null}
    </Section>
  );
}

/**
 * The record is optional because an order can have a paid time without a payment record. The time
 * and the method are shown even then.
 */
interface PaymentProps {
  paidAt?: number;
  record?: PaymentRecord;
  /** Row with the payment's number on its platform. */
  children: ReactNode;
}

/** Shows the time and the method of a payment. */
function Payment({ paidAt, record = {}, children }: PaymentProps) {
  // A missing or unlisted product code gives undefined, and the row for the platform is left out.
  // The row for the method doesn't depend on the code, as its text is fixed.
  const channel = PAY_CHANNEL[record.payProductCode ?? '']?.();
  return (
    <>
      <Fact label={translate('trade.order.PaymentTime', '支付时间')}>{formatDate(paidAt)}</Fact>
      <Fact label={translate('trade.order.PaymentMethod', '支付方式')}>
        {translate('trade.order.OnlinePayment', '在线支付')}
      </Fact>
      {channel ? <Fact label={translate('orders.detail.channel', '支付平台')}>{channel}</Fact> : null}
      {children}
    </>
  );
}

/** Some orders have a number as their status. */
const awaitsBalance = (status = '') => status === 'PENDING_BALANCE' || status === '100';

/** Shows both payments of a pre-sale, and when the balance can be paid. */
export function PaymentInfo({ order }: { order: TradeOrder }) {
  const { displayStatus, paymentRecord = [], timeline = {}, preSaleInfo } = order;
  // While the deposit is due, neither sections nor notice appear. Afterwards the index tells the
  // payments apart: 0 is falsy and takes the deposit's label and depositPaidTime, while 1 takes
  // the balance's label and paidTime. With a single record only the deposit's section is drawn.
  if (displayStatus === 'PENDING_DEPOSIT') return null;
  return (
    <>
      {paymentRecord.map((record, index) => (
        <Section
          key={index}
          title={translate('trade.order.paymentInfo', '支付信息')}
          note={
            <Text style={styles.stage}>
              {index
                ? translate('trade.order.finalPayment', '(尾款)')
                : translate('trade.order.depositStage', '(订金)')}
            </Text>
          }
        >
          <Payment paidAt={index ? timeline.paidTime : timeline.depositPaidTime} record={record}>
            <Fact label={translate('trade.order.paySerialNo', '支付平台流水号')}>
              {record.gatewaySerialNo}
            </Fact>
          </Payment>
        </Section>
      ))}
      {awaitsBalance(displayStatus) ? (
        <NoticeBox>
          {formatDate(preSaleInfo?.balancePaymentStartTime)}
          <FormattedMessage
            id="trade.order.PaymentNotification"
            defaultMessage="后开始支付尾款，优惠、运费等均在支付尾款时使用与支付"
          />
        </NoticeBox>
      ) : null}
    </>
  );
}

/** Shows the shipping date of a paid pre-sale. */
export function PresaleShipping({ order }: { order: TradeOrder }) {
  // This runs for ordinary orders too, before the test for a pre-sale, so a missing preSaleInfo
  // must not break the destructuring.
  const { deliveryTimeType, relativeDay, absoluteTime } = order.preSaleInfo ?? {};
  // The notice is tied to a single status, so it disappears by itself once the order moves on.
  if (!isPresale(order) || order.displayStatus !== 'UN_DELIVERY') return null;
  const label = translate('trade.order.detail.presaleTime', '发货时间');
  // RELATIVE_TIME with a relativeDay of 15 gives "当前商品预计15天内发货". ABSOLUTE_TIME puts a formatted
  // date into the sentence instead, and another type leaves the time undefined.
  const time =
    deliveryTimeType === 'RELATIVE_TIME'
      ? translate('trade.order.detail.presaleDeliveryRelativeTime', '当前商品预计{endTime}天内发货', {
          endTime: relativeDay,
        })
      : deliveryTimeType === 'ABSOLUTE_TIME'
        ? translate('trade.order.detail.presaleDeliveryAbsoluteTime', '当前商品预计{endTime}发货', {
            endTime: formatDate(absoluteTime),
          })
        : undefined;
  // Dropping an undefined time before joining leaves the label alone, without a dangling colon.
  return <NoticeBox>{[label, time].filter(Boolean).join(': ')}</NoticeBox>;
}

const styles = createStyle({ stage: { text: 'small', color: '$primaryColor' } });
