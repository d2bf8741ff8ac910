import { useRef } from 'react';
import { useIntl } from '@/i18n/intl';
import { useReturn } from '@/platform/navigation';
import { getOrderDetail } from '@/services/flight/flight';
import { quietly } from '@/services/quietly';
import { PAY_CHANNEL_ENUM, PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import { showConfirmDialog } from '@/utils/dialogs';
import { findTicketPayment, resultOfTicketPayment } from '@/utils/payment-polling';
import { getPaymentsInDoubt, setInDoubt } from '../payments-in-doubt';

interface WebCashier {
  orderId: string;
  showResult: (status: string, payOrderNo?: string) => void;
}

/**
 * A web cashier leads to the result by itself, unless people close it first. Whether they have paid by then, the
 * back end is asked, but for Bestpay its customers are.
 */
export function useWebCashier({ orderId, showResult }: WebCashier) {
  const { formatMessage } = useIntl();
  const open = useRef<{ channel: string; payOrderNo?: string }>(undefined);

  useReturn(async () => {
    const { channel, payOrderNo } = open.current ?? {};
    open.current = undefined;
    if (!payOrderNo) return;
    const show = () => showResult(PAYMENT_RESULT_STATUS.PENDING, payOrderNo);
    if (channel === PAY_CHANNEL_ENUM.BT_H5) {
      // The result's screen may have told already how it ended.
      if (!(await getPaymentsInDoubt()).includes(payOrderNo)) return;
      showConfirmDialog(
        formatMessage({ id: 'payment.question.title', defaultMessage: '支付提示' }),
        formatMessage({ id: 'payment.question.text', defaultMessage: '请确认是否已完成支付' }),
        show,
        {
          cancelText: formatMessage({ id: 'payment.question.no', defaultMessage: '未完成支付' }),
          onCancel: () => setInDoubt(payOrderNo, false),
          okText: formatMessage({ id: 'payment.question.yes', defaultMessage: '已完成支付' }),
          activeOk: true,
        },
      );
      return;
    }
    const order = await quietly(() => getOrderDetail({ orderNo: orderId })).catch(() => undefined);
    // Without an answer the money may have left: then whoever pays again is asked first.
    if (!order) return;
    await setInDoubt(payOrderNo, false);
    const payment = findTicketPayment(order.resultData, { payOrderNo });
    if (resultOfTicketPayment(payment) === PAYMENT_RESULT_STATUS.SUCCESS) show();
  });

  return (channel: string, payOrderNo?: string) => {
    open.current = { channel, payOrderNo };
  };
}
