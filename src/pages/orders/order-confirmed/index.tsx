/*
 * Ends the receipt flow with a success banner, a button to the home page and recommended items.
 * Drawing doesn't wait for the order: the banner appears at once, and the answer only adds the
 * button for a comment. If the request is finally refused and there is no order, the page instead
 * shows the reason, with `refresh` offered as the way to try again.
 */
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { OfferRetry } from '@/app/shell/start-over';
import { getMallOrder } from '@/components/order/mall-order';
import { SeeOrders } from '@/components/order/see-orders';
import { StatusBanner } from '@/components/page/status-banner';
import { RecommendItems } from '@/components/product/recommend-items';
import { PageScroll } from '@/components/scroll/page-scroll';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';

export const params = { orderId: needed(text) };

/** Shown once all parcels have been received. */
export default function OrderConfirmed() {
  // The hooks of this component all run above the early return, because React needs the same hooks
  // in the same order on each render.
  const { formatMessage } = useIntl();
  const { orderId } = useRouteParams(params);
  const {
    answer: order,
    error,
    refresh,
  } = useRecord(getMallOrder, orderId ? { tradeOrderId: orderId } : undefined, {
    hasToast: true,
  });
  // Undefined while the order is loading or if it has no operation list, which hides the button
  // just as false does. Whether a comment is possible is thus decided by the operations the order
  // comes with.
  const canComment = order?.operationList?.some(({ operation }) => operation === 'comment');
  const title = formatMessage({ id: 'trade.order.confirmed', defaultMessage: '确认收货' });
  // A final refusal means that the order doesn't exist.
  if (!order && error?.refusal === 'final') {
    // An order that is at hand wins over an error, so this is reached only without one. Errors
    // that aren't final fall through to the success page, which then lacks the comment button.
    return (
      <PageContainer title={title}>
        <OfferRetry value={refresh}>
          <SeeOrders reason={error.message} />
        </OfferRetry>
      </PageContainer>
    );
  }
  return (
    <PageContainer title={title}>
      <PageScroll contentStyle={styles.content}>
        <StatusBanner
          sideways
          tone="done"
          title={formatMessage({ id: 'trade.order.confirmReceivedSuccess', defaultMessage: '收货成功' })}
          text={formatMessage({
            id: 'trade.order.evaluateShoppingExperience',
            defaultMessage: '去评价一下本次的购物体验吧～',
          })}
        >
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
        </StatusBanner>
        <RecommendItems pageType="payResult" />
      </PageScroll>
    </PageContainer>
  );
}

/**
 * Two buttons of at least 120 with a gap of 12 need a width of 252; where there is less, the
 * second one wraps to a new line.
 */
const styles = createStyle({
  content: { gap: 25, padding: 12, paddingBottom: 24 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 12 },
  button: { minWidth: 120 },
});
