/*
 * Turns the countdown of `useTimeToPay` into one translated message, leaving out the hours when
 * there are none.
 */
import { useTimeToPay } from '@/components/order/use-time-to-pay';
import { useIntl } from '@/i18n/intl';

/** Formats the time left to pay, such as "剩余9分30秒自动关闭". */
export function useTimeLeft(until: number | undefined, onEnd: () => void): string {
  const { formatMessage } = useIntl();
  const { leftTimeFormat } = useTimeToPay(until, onEnd);
  // Compares padded text, not a number: a bare '0' would select the longer message.
  return leftTimeFormat.h === '00'
    ? formatMessage(
        { id: 'tickets.detail.minutesLeft', defaultMessage: '剩余{m}分{s}秒自动关闭' },
        leftTimeFormat,
      )
    : formatMessage(
        { id: 'tickets.detail.hoursLeft', defaultMessage: '剩余{h}时{m}分{s}秒自动关闭' },
        leftTimeFormat,
      );
}
