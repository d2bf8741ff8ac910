import { Text, View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import { createStyle } from '@/utils/theme';

interface LeftItemProps {
  data: FlightOrderCoupon;
  isRefund?: boolean;
}

/** What a coupon is worth, and from which amount on. */
export function LeftItem({ data: { productType, discount }, isRefund }: LeftItemProps) {
  const { formatMessage, formatPriceNumber, locale } = useIntl();
  const fee = Number(discount?.discountValue?.fee ?? 0);
  const threshold = Number(discount?.discountThresholds?.[0]?.thresholdValue ?? 0);
  const percent = Math.round(100 - fee * 10);

  function worth() {
    if (discount?.discountMethodDict !== 'DISCOUNT') {
      const amount = formatPriceNumber({ price: fee, isPrefix: false, needComma: false, isSimple: true });
      return (
        <>
          <Text style={styles.sign}>{formatMessage({ id: 'flights.price.sign', defaultMessage: '￥' })}</Text>
          {amount}
        </>
      );
    }
    if (isRefund && productType === 'RETURN_TICKET')
      return formatMessage(
        { id: 'flights.coupon.refundFee', defaultMessage: '退票手续费{fee}折优惠券' },
        { fee, percent },
      );
    if (fee === 0) return formatMessage({ id: 'flights.coupon.voucher', defaultMessage: '兑换券' });
    return formatMessage(
      { id: 'flights.fare.discount', defaultMessage: '{discount}折' },
      { discount: fee, percent },
    );
  }

  return (
    <View style={styles.item}>
      <Text style={styles.worth}>{worth()}</Text>
      <Text numberOfLines={2} style={styles.threshold}>
        {threshold === 0
          ? formatMessage({ id: 'common.couponItem.threshold', defaultMessage: '无金额门槛' })
          : formatMessage(
              { id: 'common.couponItem.overAmount', defaultMessage: '满{fee}可用' },
              {
                fee: formatPriceNumber({ price: threshold, isPrefix: locale !== 'zh-CN', needComma: false }),
              },
            )}
      </Text>
    </View>
  );
}

const styles = createStyle({
  item: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 8,
    paddingHorizontal: 12,
  },
  worth: { color: '#E8590C', fontSize: 24, fontWeight: '500', lineHeight: 32 },
  sign: { fontSize: 14 },
  threshold: { text: 'note' },
});
