/*
 * Renders the original total, up to three discounts, and a last line with the item count and the
 * amount. Lines whose amount is missing or 0 are left out, but the last line is always there.
 * Whether it shows paidAmt or needPayAmt depends on timeline.paidTime alone.
 */
import { Text, View } from 'react-native';
import { PaidPrice } from '@/components/order/paid-price';
import { Fact, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import type { TradeOrder } from '@/services/types/trade/orders';
import { createStyle } from '@/utils/theme';

/** Shows the discounts and the amount paid or due. */
export function OrderPrice({ order }: { order: TradeOrder }) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const { displaySkuAmt, timeline, needPayAmt, paidAmt } = order;
  // Pairs of label and amount. The label is also the React key, so the three texts must differ in
  // each language. A minus sign is put before the formatted amount, so discounts must arrive as
  // positive numbers.
  const discounts = [
    [
      formatMessage({ id: 'trade.order.PlatformOffer', defaultMessage: '平台优惠' }),
      order.platformDiscountAmt,
    ],
    [
      formatMessage({ id: 'orders.detail.coupons', defaultMessage: '优惠券' }),
      order.platformCouponDiscountAmt,
    ],
    [formatMessage({ id: 'trade.order.giftCart', defaultMessage: '礼品卡' }), order.benefitDiscount],
  ] as const;
  // The count falls back from skuTotalCount to the number of order lines, and then to 0.
  return (
    <Section>
      {displaySkuAmt ? (
        <Fact
          label={formatMessage({
            id: 'trade.cart.priceDetailModal.originalPriceLabel',
            defaultMessage: '商品总价',
          })}
        >
          {formatPriceNumber({ price: displaySkuAmt })}
        </Fact>
      ) : null}
      {discounts.map(([label, amount]) =>
        amount ? <Fact key={label} label={label}>{`-${formatPriceNumber({ price: amount })}`}</Fact> : null,
      )}
      <View style={styles.total}>
        <Text style={styles.count}>
          {formatMessage(
            { id: 'orders.detail.paidFor', defaultMessage: '共{count}件，实付：' },
            { count: order.skuTotalCount ?? order.tradeOrderLineList?.length ?? 0 },
          )}
        </Text>
        <PaidPrice cash={timeline?.paidTime ? paidAmt : needPayAmt} size={18} bold />
      </View>
    </Section>
  );
}

const styles = createStyle({
  total: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end' },
  count: { text: 'note' },
});
