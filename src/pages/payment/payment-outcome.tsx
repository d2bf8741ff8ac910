import { type ImageRequireSource, Text, View } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { Fact, Section } from '@/components/page/section';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import { PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import type { PaymentState } from '@/utils/payments/payment-rules';
import { createStyle } from '@/utils/theme';

const { SUCCESS, PENDING, FAILED } = PAYMENT_RESULT_STATUS;

interface Look extends MessageDescriptor {
  picture: ImageRequireSource;
}

const LOOKS: Record<PaymentState, Look> = {
  [SUCCESS]: {
    picture: require('@/images/pay/success.png'),
    id: 'trade.payment.resultSuccessTip',
    defaultMessage: '支付成功',
  },
  [PENDING]: {
    picture: require('@/images/pay/pending.png'),
    id: 'trade.payment.resultWaitingTip',
    defaultMessage: '支付中',
  },
  [FAILED]: {
    picture: require('@/images/pay/failed.png'),
    id: 'trade.payment.resultFailedTip',
    defaultMessage: '支付失败',
  },
};

interface PaymentOutcomeProps {
  status: PaymentState;
  /** In yuan. */
  paid?: number;
  number?: string;
  time?: string;
  channel?: string;
  /** The button that opens what was paid for. */
  next?: { text: string; onPress: () => void };
}

/** The result of a payment, as far as the back end knows it. */
export function PaymentOutcome({ status, paid, number, time, channel, next }: PaymentOutcomeProps) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const { picture, ...label } = LOOKS[status];
  const rows = [
    [formatMessage({ id: 'trade.payResult.tradeNumber', defaultMessage: '交易单号' }), number],
    [formatMessage({ id: 'trade.payResult.paymentTime', defaultMessage: '支付时间' }), time],
    [formatMessage({ id: 'trade.payResult.payMethod', defaultMessage: '支付平台' }), channel],
  ].filter(([, value]) => value);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View role="status" aria-live="polite" style={styles.state}>
        <CommonImage source={picture} style={styles.picture} />
        <Text style={styles.label}>{formatMessage(label)}</Text>
        {status === PENDING ? (
          <FormattedMessage
            id="payment.checking"
            defaultMessage="正在确认支付结果，请勿重复支付"
            style={styles.note}
          />
        ) : null}
        {paid ? (
          <Text style={styles.note}>
            {formatMessage({ id: 'trade.payResult.amount', defaultMessage: '金额' })}
            {formatPriceNumber({ price: paid })}
          </Text>
        ) : null}
      </View>
      <View style={styles.buttons}>
        {next ? (
          <Button capsule onPress={next.onPress} style={styles.button}>
            {next.text}
          </Button>
        ) : null}
        <Button
          type="primary"
          capsule
          onPress={() => NavigationService.navigate('Home')}
          style={styles.button}
        >
          {formatMessage({ id: 'trade.payResult.backToHome', defaultMessage: '返回首页' })}
        </Button>
      </View>
      {rows.length ? (
        <Section
          title={formatMessage({ id: 'trade.order.orderDetails', defaultMessage: '订单详情' })}
          style={styles.card}
        >
          {rows.map(([name, value]) => (
            <Fact key={name} label={name}>
              {value}
            </Fact>
          ))}
        </Section>
      ) : null}
    </ScrollView>
  );
}

const styles = createStyle({
  content: { paddingTop: 50, paddingHorizontal: 12 },
  state: { alignItems: 'center' },
  picture: { width: 98, height: 98 },
  label: { text: 'heading', marginTop: 8 },
  note: { text: 'note', marginTop: 4, textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 12, marginTop: 12 },
  button: { minWidth: 112 },
  card: { marginTop: 40, marginBottom: 16 },
});
