import { useEffect } from 'react';
import { type ImageRequireSource, Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { text, useRouteParams } from '@/app/shell/route-params';
import { CommonImage } from '@/components/image/common-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { NavigationService } from '@/platform/navigation';
import { PAYMENT_RESULT_STATUS, TKT_PAY_CHANNEL_NAME } from '@/utils/constants/payment';
import { round } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { showTicketOrder } from '../show-ticket-order';
import { useTicketPayment } from './use-ticket-payment';

const { SUCCESS, PENDING, FAILED } = PAYMENT_RESULT_STATUS;

/** What an address says of the payment's state decides nothing: anybody can write one. */
export const params = {
  tradeId: text,
  payOrderNo: text,
  itemId: text,
  anclOrderId: text,
  /** The same two numbers, as payment sites name them. */
  mchOrderNo: text,
  payOrderId: text,
};
type Params = { [Name in keyof typeof params]?: string };

/** How the payment of tickets, or of extras for them, has ended. */
export default function TktCheckout() {
  const payment = useRouteParams(params);
  // A move to this screen while it is open brings another payment.
  return <Result key={JSON.stringify(payment)} {...payment} />;
}

interface Look extends MessageDescriptor {
  picture: ImageRequireSource;
}

const LOOKS: Record<typeof SUCCESS | typeof PENDING | typeof FAILED, Look> = {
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

function Result({ tradeId, payOrderNo, itemId, anclOrderId, mchOrderNo, payOrderId }: Params) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const asked = mchOrderNo || tradeId;
  const { status, payment, orderInfo, loading } = useTicketPayment({
    orderNo: asked,
    payOrderNo: payOrderId || payOrderNo,
    itemId,
    anclOrderId,
  });
  const orderNo = orderInfo?.orderNo ?? asked;

  useEffect(() => {
    // No way back may lead to a button that pays again.
    if (status === SUCCESS) NavigationService.dropFromStack(['ConfirmOrder', 'TktCashier']);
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
  const { picture, ...label } = LOOKS[status];
  const channel = TKT_PAY_CHANNEL_NAME[payment?.payDetails?.[0]?.payType ?? ''];
  const rows = [
    [formatMessage({ id: 'trade.payResult.tradeNumber', defaultMessage: '交易单号' }), orderNo],
    [formatMessage({ id: 'trade.payResult.paymentTime', defaultMessage: '支付时间' }), payment?.payTime],
    [
      formatMessage({ id: 'trade.payResult.payMethod', defaultMessage: '支付平台' }),
      channel && formatMessage(channel),
    ],
  ];

  return (
    <PageContainer title={formatMessage({ id: 'trade.payResult.trackTitle', defaultMessage: '支付结果' })}>
      {loading ? (
        <Loading toast visible />
      ) : (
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
            <Button onPress={showOrder} style={styles.button} textStyle={styles.buttonText}>
              {formatMessage({ id: 'trade.payResult.lookOrder', defaultMessage: '查看订单' })}
            </Button>
            <Button
              type="primary"
              onPress={() => NavigationService.navigate('Home')}
              style={[styles.button, styles.home]}
              textStyle={styles.homeText}
            >
              {formatMessage({ id: 'trade.payResult.backToHome', defaultMessage: '返回首页' })}
            </Button>
          </View>
          <View style={styles.card}>
            <FormattedMessage
              id="trade.order.orderDetails"
              defaultMessage="订单详情"
              role="heading"
              style={styles.heading}
            />
            {rows.map(([name, value]) =>
              value ? (
                <View key={name} style={styles.row}>
                  <Text style={styles.name}>{name}</Text>
                  <Text selectable style={styles.value}>
                    {value}
                  </Text>
                </View>
              ) : null,
            )}
          </View>
        </ScrollView>
      )}
    </PageContainer>
  );
}

const styles = createStyle({
  content: { paddingTop: 50, paddingHorizontal: 12 },
  state: { alignItems: 'center' },
  picture: { width: 98, height: 98 },
  label: { text: 'heading', marginTop: 8 },
  note: { text: 'note', marginTop: 4, textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 12, marginTop: 12 },
  button: {
    minWidth: 100,
    height: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '$colorBtnBorder',
    borderRadius: 30,
    backgroundColor: '$white',
  },
  buttonText: { text: 'quiet' },
  home: { borderColor: '$primaryColor', backgroundColor: '$primaryColor' },
  homeText: { text: 'body', color: '$white' },
  card: {
    marginTop: 40,
    marginBottom: 16,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '$white',
  },
  heading: { text: 'title', marginTop: 12, marginBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 24, minHeight: 32, paddingVertical: 6 },
  name: { text: 'body', color: '$colorTextAssist' },
  value: { text: 'body', flex: 1, textAlign: 'right' },
});
