/*
 * Shows the state of an order as a coloured banner with a title, a line of text and the rules on
 * ticket validity. The status alone selects the colour, title and text; for a booked order the
 * text is a countdown to the payment deadline, and the order is refetched when that has passed.
 */
import type { Tone } from '@/components/page/state';
import { StatusBanner } from '@/components/page/status-banner';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { momentOf } from '@/platform/china-time';
import type { FlightOrderStatus } from '@/services/types/flight/orders';
import { FLIGHT_ORDER_STATUS } from '@/utils/constants/ticket-orders';
import { createStyle, whiteTextShadow } from '@/utils/theme';
import { useTimeLeft } from '../use-time-left';

interface StatusSectionProps {
  status: FlightOrderStatus;
  /** The payment deadline. */
  payValidityTime?: string;
  /** Refetches the order after the deadline. */
  refreshData: () => void;
}

/**
 * Statuses not listed here, 'BOOKED' among them, fall back to 'waiting' in the banner.
 */
const TONES: Partial<Record<FlightOrderStatus, Tone>> = {
  CANCELLED: 'over',
  REFUND: 'over',
  VOID: 'over',
  ISSUE_FAILED: 'undone',
  TICKETED: 'done',
};

export function StatusSection({ status, payValidityTime, refreshData }: StatusSectionProps) {
  const { formatMessage } = useIntl();
  // The hook runs for each status, as React requires, but gets a deadline only while the order is
  // booked. An undefined deadline means there is nothing to count down.
  const timeLeft = useTimeLeft(status === 'BOOKED' ? momentOf(payValidityTime) : undefined, refreshData);
  // A status without an entry leaves the banner without this line, while the validity rules below
  // it appear regardless.
  const texts: Partial<Record<FlightOrderStatus, string>> = {
    BOOKED: timeLeft,
    CANCELLED: formatMessage({ id: 'tickets.detail.over', defaultMessage: '本次订单已结束' }),
    REFUND: formatMessage({ id: 'tickets.detail.over', defaultMessage: '本次订单已结束' }),
    VOID: formatMessage({ id: 'tickets.detail.void', defaultMessage: '本次订单已作废' }),
    ISSUE_FAILED: formatMessage({
      id: 'tickets.detail.issueFailed',
      defaultMessage: '出票失败，请提交差错退款',
    }),
    TICKETED: formatMessage({ id: 'tickets.detail.issued', defaultMessage: '出票成功，祝您旅途愉快～' }),
  };
  return (
    <StatusBanner
      tone={TONES[status] ?? 'waiting'}
      title={FLIGHT_ORDER_STATUS[status]?.()}
      text={texts[status]}
    >
      <FormattedMessage
        id="tickets.detail.validity"
        defaultMessage="客票有效期除客票另有规定外，客票部分使用时，自首次旅行次日零时起开始计算，一年内有效。客票全部未使用时，自购票次日零时起开始计算，一年内有效；如变更客票且产生新的客票号，从新客票出票次日零时起开始计算，一年内有效。"
        style={styles.rule}
      />
    </StatusBanner>
  );
}

const styles = createStyle({
  rule: { text: 'small', marginTop: 8, color: '$white', ...whiteTextShadow },
});
