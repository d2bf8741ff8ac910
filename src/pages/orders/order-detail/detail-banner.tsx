/*
 * Turns the state of an order into a coloured banner with a title, notes and perhaps a picture.
 * `orderStateOf` supplies the name, tone, tip and picture, while `displayStatus` selects the notes
 * written here. The countdown comes from `useTimeToPay`, which receives the deadline and the
 * caller's `onTimeUp`. Each note has its own condition, so several can appear together.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, Text, View } from 'react-native';
import type { MallOrder } from '@/components/order/mall-order';
import { BalanceTime } from '@/components/order/order-notes';
import { orderStateOf } from '@/components/order/order-states';
import { useTimeToPay } from '@/components/order/use-time-to-pay';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle, themes } from '@/utils/theme';

interface DetailBannerProps {
  order: MallOrder;
  /** Called when the time to pay has run out. */
  onTimeUp: () => void;
}

/** Banner with the status of an order. */
export function DetailBanner({ order, onTimeUp }: DetailBannerProps) {
  const { displayStatus, payBefore, tradeOrderLineList = [] } = order;
  const state = orderStateOf(order);
  // Only the tone `over` makes the gradient grey. An order without a known state keeps the theme
  // colour and gets the fallback title.
  const isOver = state?.tone === 'over';
  const isUnpaid = displayStatus === 'PENDING_PAY' || displayStatus === 'PENDING_DEPOSIT';
  // The countdown takes the place of the state's tip. An unpaid order without a deadline has no
  // countdown and shows the tip, if there is one. A due balance doesn't count as unpaid here,
  // because PENDING_BALANCE has its own note from `BalanceTime`.
  const showsTimeToPay = isUnpaid && !!payBefore;
  // Called on each render whatever the status, since a hook mustn't sit behind a condition.
  // `showsTimeToPay` decides only whether the result is drawn.
  const { leftTimeFormat } = useTimeToPay(payBefore, onTimeUp);
  return (
    <LinearGradient
      colors={isOver ? ['#8C8C8C', '#BFBFBF'] : [themes.$primaryColor, '#4A68C4']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.banner}
    >
      <View style={styles.words}>
        <Text role="heading" style={styles.title}>
          {state?.name() ?? (
            <FormattedMessage id="common.helper.orderUnknownStatus" defaultMessage="未知状态" />
          )}
        </Text>
        {displayStatus === 'GROUPING' ? (
          <FormattedMessage
            id="trade.order.detail.pendingGrouping"
            defaultMessage="等待订单成团"
            style={styles.text}
          />
        ) : null}
        {showsTimeToPay ? (
          <FormattedMessage
            id="trade.order.detail.payDeadLineTip"
            defaultMessage="{h}时{m}分{s}秒后将自动关闭订单，请尽快付款"
            values={leftTimeFormat}
            style={styles.text}
          />
        ) : null}
        {displayStatus === 'PENDING_PAY' && tradeOrderLineList[0]?.businessType === 'PLUS_MEMBER' ? (
          <FormattedMessage
            id="orders.detail.plusOffers"
            defaultMessage="如需选择其他优惠方案，请您重新下单并选择心仪的优惠方案。"
            style={styles.text}
          />
        ) : null}
        {state?.tip && !showsTimeToPay ? <Text style={styles.text}>{state.tip()}</Text> : null}
        {displayStatus === 'PENDING_BALANCE' ? (
          <Text style={styles.text}>
            <BalanceTime order={order} />
          </Text>
        ) : null}
      </View>
      {state?.picture ? <Image source={state.picture} style={styles.picture} /> : null}
    </LinearGradient>
  );
}

/**
 * With paddings of 12 and 47, the minimum height of 113 leaves 54 for the content, which sits
 * above the middle. Tabular figures are equally wide, so the countdown doesn't shift sideways as
 * its digits change.
 */
const styles = createStyle({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 113,
    paddingHorizontal: 20,
    paddingTop: 12,
    paddingBottom: 47,
  },
  words: { flex: 1, gap: 4 },
  title: { text: 'figure', color: '$white' },
  text: { text: 'small', color: '$white', fontVariant: ['tabular-nums'] },
  picture: { width: 80, height: 80 },
});
