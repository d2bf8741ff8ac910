import { useEffect, useRef } from 'react';
import { useIntl } from '@/i18n/intl';
import { onAppReturn } from '@/platform/app-return';
import { useReturn } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { quietly } from '@/services/quietly';
import { PAY_CHANNEL_ENUM, PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import { showConfirmDialog } from '@/utils/dialogs';
import { findEarlierPayment, isOpenPayment, type OpenPayment } from '@/utils/payments/open-payments';

const { SUCCESS, PENDING } = PAYMENT_RESULT_STATUS;

/**
 * Finds out whether a user who left the web cashier or this screen early has paid. On return it asks the back
 * end, or the user in case of Bestpay. The payment stays open until the order says how it ended.
 */
export function useLeftPayment(showResult: (status: string, payOrderNo?: string) => void) {
  const { formatMessage } = useIntl();
  const open = useRef<{ channel: string; payment: OpenPayment }>(undefined);

  async function find(payment: OpenPayment) {
    const earlier = await quietly(() => findEarlierPayment(payment)).catch(() => undefined);
    if (earlier?.status === SUCCESS) showResult(SUCCESS, earlier.payOrderNo);
  }
  // Some payment apps return without a result.
  const findOpen = usePersistFn(() => open.current && find(open.current.payment));
  useEffect(() => onAppReturn(findOpen), []);

  useReturn(async () => {
    const { channel, payment } = open.current ?? {};
    open.current = undefined;
    if (!payment) return;
    if (channel !== PAY_CHANNEL_ENUM.BT_H5) return find(payment);
    // The result screen may already have shown how the payment ended.
    if (!(await isOpenPayment(payment))) return;
    showConfirmDialog(
      formatMessage({ id: 'payment.question.title', defaultMessage: '支付提示' }),
      formatMessage({ id: 'payment.question.text', defaultMessage: '请确认是否已完成支付' }),
      () => showResult(PENDING, payment.payOrderNo),
      {
        cancelText: formatMessage({ id: 'payment.question.no', defaultMessage: '未完成支付' }),
        okText: formatMessage({ id: 'payment.question.yes', defaultMessage: '已完成支付' }),
        activeOk: true,
      },
    );
  });

  return (channel: string, payment: OpenPayment) => {
    open.current = { channel, payment };
  };
}
