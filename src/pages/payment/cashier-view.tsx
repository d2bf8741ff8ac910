import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { RowBox } from '@/components/form/row-box';
import { Icon } from '@/components/icon/icon';
import { CommonImage } from '@/components/image/common-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar } from '@/components/page/foot-bar';
import { FormatFee } from '@/components/price/format-fee';
import { FormattedMessage, translate, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { inert } from '@/kit/inert';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { now } from '@/platform/china-time';
import { NavigationService } from '@/platform/navigation';
import { MINUTE } from '@/utils/constants/durations';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { createStyle } from '@/utils/theme';
import type { PaymentChannel } from './channel';
import { CountDownLine } from './count-down-line';

type Look = Pick<PaymentChannel<never>, 'name' | 'logo' | 'picture'>;

interface CashierViewProps {
  /** In yuan. */
  amount: number;
  /** The time by which the order must be paid. */
  deadline?: number;
  /** The time to pay is over. The user can only open the order. */
  isOver: boolean;
  onShowOrder: () => void;
  /** By code, in display order. */
  channels: [code: string, look: Look][];
  chosen?: string;
  /** Called without a code when the user deselects the channel. */
  onChoose: (code?: string) => void;
  /** A payment app is starting or open. Until it returns, no other payment can start. */
  step?: 'starting' | 'paying';
  onPay: () => void;
  /** Shown below the channels. */
  more?: ReactNode;
  /** Shown above the button. */
  notice?: ReactNode;
}

/** The amount due, and the payment channels to choose from. */
export function CashierView({
  amount,
  deadline,
  isOver,
  onShowOrder,
  channels,
  chosen,
  onChoose,
  step,
  onPay,
  more,
  notice,
}: CashierViewProps) {
  const { formatMessage, formatPriceNumber } = useIntl();
  // Otherwise the second tap of a double tap would undo the first.
  const toggle = useOneTap((code: string) => onChoose(code === chosen ? undefined : code), 200);
  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <CommonImage source={require('@/images/pay/shouyintai.png')} style={styles.picture} />
        <FormatFee fee={amount} size={24} sideSize={16} style={styles.amount} />
        {isOver ? (
          <FormattedMessage
            id="payment.expired"
            defaultMessage="订单超时已过期，请重新下单"
            style={styles.expired}
          />
        ) : null}
        {deadline && !isOver ? <CountDownLine until={deadline} style={styles.countDown} /> : null}
        <View
          role="radiogroup"
          aria-label={formatMessage({ id: 'trade.payResult.payMethod', defaultMessage: '支付平台' })}
          style={styles.card}
        >
          {channels.map(([code, look], index) => (
            <ChannelRow
              key={code}
              {...look}
              isFirst={index === 0}
              isChosen={code === chosen}
              onPress={() => toggle(code)}
            />
          ))}
        </View>
        {more}
      </ScrollView>
      {notice ? <ScrollView style={styles.notice}>{notice}</ScrollView> : null}
      <FootBar>
        {isOver && !step ? (
          <Button onPress={onShowOrder}>
            {formatMessage({ id: 'trade.payResult.lookOrder', defaultMessage: '查看订单' })}
          </Button>
        ) : (
          <Button type="primary" disabled={!chosen || !!step} loading={!!step} onPress={onPay}>
            {formatMessage(
              { id: 'trade.pay.confirmPay', defaultMessage: '确定支付{amount}' },
              { amount: formatPriceNumber({ price: amount }) },
            )}
          </Button>
        )}
      </FootBar>
      <Loading toast visible={step === 'starting'} allowGoBack={false} />
    </>
  );
}

interface ChannelRowProps extends Look {
  isFirst: boolean;
  isChosen: boolean;
  onPress: () => void;
}

const ChannelRow = ({ name, logo, picture, isFirst, isChosen, onPress }: ChannelRowProps) => (
  <PressArea
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.row, !isFirst && styles.line]}
  >
    {logo ? <Icon type={logo} size={24} /> : null}
    {picture ? <CommonImage source={picture} style={styles.logo} /> : null}
    <Text numberOfLines={1} style={styles.name}>
      {name()}
    </Text>
    <View {...inert(true)}>
      <RowBox checked={isChosen} onChange={onPress} accessibilityLabel="" />
    </View>
  </PressArea>
);

/** Asks for confirmation before leaving a cashier. An unknown `deadline` counts as half an hour away. */
export function askToLeave(deadline = now() + 30 * MINUTE) {
  const left = deadline - now();
  const leave = () => NavigationService.pop();
  if (left < 1000) {
    errorModal(
      translate('common.modal.tipTitle', '提示'),
      translate('payment.expired', '订单超时已过期，请重新下单'),
      leave,
    );
    return;
  }
  showConfirmDialog(
    translate('trade.pay.confirmTitle', '确认离开支付？'),
    translate('trade.pay.confirmContent', '您的订单在{expireDuration}分内未支付将被取消，请尽快完成支付', {
      // Rounds up to seconds first, because a moment has passed since the answer: 90 seconds still count as 2
      // minutes.
      expireDuration: Math.round(Math.ceil(left / 1000) / 60),
    }),
    undefined,
    {
      cancelText: translate('payment.leave', '确定离开'),
      onCancel: leave,
      okText: translate('trade.pay.cancelModal.onText', '继续支付'),
      activeOk: true,
    },
  );
}

const styles = createStyle({
  page: { flex: 1 },
  // Leaves room for the channels at large font sizes.
  notice: { flexGrow: 0, maxHeight: '30%' },
  content: { alignItems: 'center', paddingTop: 40, paddingHorizontal: 12, paddingBottom: 24 },
  picture: { width: 68, height: 40 },
  amount: { marginTop: 12 },
  countDown: { color: '$primaryColor' },
  expired: { text: 'small', marginTop: 4, color: '$primaryColorRed' },
  card: {
    alignSelf: 'stretch',
    marginTop: 24,
    borderRadius: '$radius_common',
    overflow: 'hidden',
    backgroundColor: '$white',
  },
  row: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: 12 },
  line: { borderTopWidth: 1, borderColor: '$colorBorder' },
  logo: { width: 24, height: 24 },
  name: { text: 'body', flex: 1, marginHorizontal: 8 },
});
