import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { Icon } from '@/components/icon/icon';
import { getMallOrder } from '@/components/order/mall-order';
import { SeeOrders } from '@/components/order/see-orders';
import { RecommendItems } from '@/components/product/recommend-items';
import { PageScroll } from '@/components/scroll/page-scroll';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';

export const params = { orderId: needed(text) };

/** Everything has arrived. */
export default function OrderConfirmed() {
  const { formatMessage } = useIntl();
  const { orderId } = useRouteParams(params);
  const { answer: order, error } = useRecord(getMallOrder, orderId ? { tradeOrderId: orderId } : undefined);
  const canComment = order?.operationList?.some(({ operation }) => operation === 'comment');
  const title = formatMessage({ id: 'trade.order.confirmed', defaultMessage: '确认收货' });
  // Nothing has arrived of an order that doesn't exist.
  if (error?.refusal === 'final') {
    return (
      <PageContainer title={title}>
        <SeeOrders reason={error.message} />
      </PageContainer>
    );
  }
  return (
    <PageContainer title={title}>
      <PageScroll contentStyle={styles.content}>
        <LinearGradient
          colors={['#27AA5B', '#62CE60']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.banner}
        >
          <View style={styles.line}>
            <Icon type="finish" size={22} color="#fff" />
            <FormattedMessage
              id="trade.order.confirmReceivedSuccess"
              defaultMessage="收货成功"
              style={styles.title}
            />
          </View>
          <FormattedMessage
            id="trade.order.evaluateShoppingExperience"
            defaultMessage="去评价一下本次的购物体验吧～"
            style={styles.text}
          />
          <View style={styles.buttons}>
            <Button
              type="ghost"
              capsule
              onPress={() => NavigationService.navigate('Home')}
              style={styles.button}
            >
              {formatMessage({ id: 'trade.payResult.backToHome', defaultMessage: '返回首页' })}
            </Button>
            {canComment ? (
              <Button
                type="ghost"
                capsule
                onPress={() => NavigationService.navigate('CreateComment', { orderId })}
                style={styles.button}
              >
                {formatMessage({ id: 'trade.order.immediateEvaluation', defaultMessage: '立即评价' })}
              </Button>
            ) : null}
          </View>
        </LinearGradient>
        <RecommendItems pageType="payResult" wrapStyle={styles.items} />
      </PageScroll>
    </PageContainer>
  );
}

const styles = createStyle({
  content: { gap: 25, paddingBottom: 24 },
  banner: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 28 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { text: 'figure', color: '$white' },
  text: { text: 'body', color: '$white' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12, marginTop: 12 },
  button: { minWidth: 120 },
  items: { paddingHorizontal: 12 },
});
