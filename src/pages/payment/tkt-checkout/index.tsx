import { useEffect } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, text, useRouteParams } from '@/app/shell/route-params';
import { showTicketOrder } from '@/components/ticket-order/show-ticket-order';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { NavigationService } from '@/platform/navigation';
import type { BookedOrder } from '@/services/types/flight/booking';
import { PAYMENT_RESULT_STATUS, TKT_PAY_CHANNEL_NAME } from '@/utils/constants/payment';
import { round } from '@/utils/numbers';
import { PaymentOutcome } from '../payment-outcome';
import { useTicketPayment } from './use-ticket-payment';

/** The payment status in the address is ignored, because anybody can write a link. */
export const params = {
  tradeId: text,
  payOrderNo: text,
  itemId: text,
  anclOrderId: text,
  /** The same two ids, under the names that payment sites use. */
  mchOrderNo: text,
  payOrderId: text,
  /** The booking, if it was free. */
  free: handedOver<BookedOrder>(),
  /** The status that the payment app reported. */
  reported: handedOver<{ status: string }>(),
};
type Params = ReturnType<typeof useRouteParams<typeof params>>;

/** Shows the result of paying for tickets, or for extras. */
export default function TktCheckout() {
  const payment = useRouteParams(params);
  // Remounts if the open screen gets another payment.
  return <Result key={JSON.stringify(payment)} {...payment} />;
}

function Result({
  tradeId,
  payOrderNo,
  itemId,
  anclOrderId,
  mchOrderNo,
  payOrderId,
  free,
  reported,
}: Params) {
  const { formatMessage } = useIntl();
  const asked = mchOrderNo || tradeId;
  const { status, payment, orderInfo, loading } = useTicketPayment({
    orderNo: asked,
    payOrderNo: payOrderId || payOrderNo,
    itemId,
    anclOrderId,
    isFree: !!free,
    hasFailed: reported?.status === PAYMENT_RESULT_STATUS.FAILED,
  });
  const orderNo = orderInfo?.orderNo ?? asked;

  useEffect(() => {
    // Going back must not lead to a button that pays again.
    if (status === PAYMENT_RESULT_STATUS.SUCCESS)
      NavigationService.dropFromStack(['ConfirmOrder', 'TktCashier']);
  }, [status]);

  function showOrder() {
    showTicketOrder({
      orderNo,
      itemId: itemId ?? payment?.itemId,
      anclOrderId: anclOrderId ?? payment?.anclOrderId,
    });
  }

  const { payPrice = 0, couponAmt = 0, pointDiscountAmt = 0 } = payment ?? {};
  const paid = round(payPrice - couponAmt - pointDiscountAmt, 2);
  const channel = TKT_PAY_CHANNEL_NAME[payment?.payDetails?.[0]?.payType ?? ''];

  return (
    <PageContainer title={formatMessage({ id: 'trade.payResult.trackTitle', defaultMessage: '支付结果' })}>
      {loading ? (
        <Loading toast visible />
      ) : (
        <PaymentOutcome
          status={status}
          paid={paid}
          number={orderNo}
          time={payment?.payTime}
          channel={channel && formatMessage(channel)}
          next={{
            text: formatMessage({ id: 'trade.payResult.lookOrder', defaultMessage: '查看订单' }),
            onPress: showOrder,
          }}
        />
      )}
    </PageContainer>
  );
}
