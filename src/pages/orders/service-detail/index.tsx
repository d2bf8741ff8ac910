/*
 * Shows the next unused code of an order as a barcode and as text, with the remaining uses and the
 * expiry date. useOrderCodes loads the order from the route's orderId, and NextCode picks the code
 * with codesOf. The order is fetched again on return, so a code that was used in the meantime
 * gives way to the next one.
 */
import { Text, View } from 'react-native';
import { HeaderButton } from '@/app/shell/header-button';
import { PageContainer } from '@/app/shell/page-container';
import { useRouteParams } from '@/app/shell/route-params';
import { RNBarcode } from '@/components/barcode/barcode';
import { OrderScroll } from '@/components/order/order-scroll';
import { OrderView } from '@/components/order/order-view';
import { ShopDetail } from '@/components/order/shop-detail';
import { Fact, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { TradeOrder } from '@/services/types/trade/orders';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';
import { codesOf, params, useOrderCodes } from '../use-order-codes';

export { params } from '../use-order-codes';

/** Shows the code that a shop scans before providing the service. */
export default function ServiceDetail() {
  const { formatMessage } = useIntl();
  // Needed here just for the link to the usage records, since useOrderCodes reads the same
  // parameter itself. Without an id the link is left out.
  const { orderId } = useRouteParams(params);
  const order = useOrderCodes();
  return (
    <PageContainer
      title={formatMessage({ id: 'order.service.detailTitle', defaultMessage: '券码信息' })}
      rightContent={
        orderId ? (
          <HeaderButton onPress={() => NavigationService.navigate('VoucherUsage', { orderId })}>
            {formatMessage({ id: 'order.service.usingRecord', defaultMessage: '使用记录' })}
          </HeaderButton>
        ) : undefined
      }
    >
      <OrderView record={order}>
        {detail => (
          <OrderScroll record={order}>
            <ShopDetail shop={detail.shop} />
            <NextCode order={detail} />
          </OrderScroll>
        )}
      </OrderView>
    </PageContainer>
  );
}

function NextCode({ order }: { order: TradeOrder }) {
  const { formatMessage } = useIntl();
  // A missing count is treated as 0, which hides the barcode and is also the number shown below.
  const { serviceRemainingTimes = 0 } = order;
  // Takes the first code not marked as used, in the order of the list: if the first of three is
  // used, the second is shown. If all are used or there are none, this is undefined. The barcode
  // needs both a code and a remaining use, whereas the two facts below are shown in either case.
  const next = codesOf(order).find(({ isUsed }) => !isUsed);
  return (
    <Section>
      {serviceRemainingTimes && next ? (
        <View style={styles.code}>
          <RNBarcode value={next.couponCode} size={200} />
          <Text selectable style={styles.number}>
            {next.couponCode}
          </Text>
        </View>
      ) : null}
      <Fact label={formatMessage({ id: 'order.service.available', defaultMessage: '可用次数' })}>
        {formatMessage(
          { id: 'order.service.remainTimes', defaultMessage: '剩余 {serviceRemainingTimes} 次' },
          { serviceRemainingTimes },
        )}
      </Fact>
      <Fact label={formatMessage({ id: 'order.service.expireTime', defaultMessage: '有效期至' })}>
        {formatDate(next?.expirationTime)}
      </Fact>
    </Section>
  );
}

const styles = createStyle({
  code: { alignItems: 'center', gap: 12, paddingVertical: 12 },
  number: { text: 'heading', letterSpacing: 1 },
});
