import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { translate } from '@/i18n/intl';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { useTimeToPay } from './use-time-to-pay';

interface OrderHeadProps {
  tag?: ReactNode;
  /** Such as the order's number or its owner. */
  title?: string;
  /** Status of the order. */
  children?: ReactNode;
}

/** Header of an order's card. */
export const OrderHead = ({ tag, title, children }: OrderHeadProps) => (
  <View style={styles.header}>
    {tag}
    <Text numberOfLines={2} maxFontSizeMultiplier={1.3} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

export type TimeLeft = Record<'h' | 'm' | 's', string>;

interface PayTipProps {
  until: number;
  onEnd: () => void;
  /** Formats the text. By default the text for tickets, which leaves out zero hours. */
  formatText?: (left: TimeLeft) => string;
}

/** Countdown until an unpaid order closes. */
export function PayTip({ until, onEnd, formatText = ticketCountdownText }: PayTipProps) {
  const { leftTime, leftTimeFormat } = useTimeToPay(until, onEnd);
  if (!leftTime) return null;
  return (
    <View style={styles.tip}>
      <Icon type="information" size="xxs" color={themes.$noticeText} />
      <Text style={styles.tipText}>{formatText(leftTimeFormat)}</Text>
    </View>
  );
}

const ticketCountdownText = (left: TimeLeft) =>
  translate('tickets.order.closesIn', '订单将在{time}后被超时关闭，建议尽快付款', {
    time:
      left.h === '00'
        ? translate('tickets.order.minutes', '{m}分{s}秒', left)
        : translate('tickets.order.hours', '{h}时{m}分{s}秒', left),
  });

const styles = createStyle({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    paddingHorizontal: 12,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  title: { text: 'body', flex: 1 },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 32,
    paddingHorizontal: 12,
    backgroundColor: '$noticeBackground',
  },
  tipText: { text: 'small', flex: 1, color: '$noticeText', fontVariant: ['tabular-nums'] },
});
