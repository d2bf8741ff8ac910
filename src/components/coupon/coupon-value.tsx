import { Text, View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { percentOff } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';

interface CouponValueProps {
  /** In yuan. For a rate in tenths of the price: 8.5 means 15 % off. Without it only the threshold shows. */
  value?: number;
  isRate?: boolean;
  /** The rate reduces the fee of a refund. */
  isForRefund?: boolean;
  /** Minimum amount of the purchase. */
  fee?: number;
  /** Minimum number of items. */
  quantity?: number;
  /** For a dark background. */
  isLight?: boolean;
}

/** Shows the value of a coupon and the minimum purchase. */
export function CouponValue({
  value,
  isRate,
  isForRefund,
  fee = 0,
  quantity = 0,
  isLight,
}: CouponValueProps) {
  const { formatMessage, formatPriceNumber, locale } = useIntl();
  const light = isLight && styles.light;

  function valueText(amount: number) {
    const percent = percentOff(amount);
    if (!isRate) {
      return (
        <>
          <Text style={styles.sign}>{formatMessage({ id: 'flights.price.sign', defaultMessage: '￥' })}</Text>
          {formatPriceNumber({ price: amount, isPrefix: false, needComma: false, isSimple: true })}
        </>
      );
    }
    if (isForRefund)
      return formatMessage(
        { id: 'flights.coupon.refundFee', defaultMessage: '退票手续费{fee}折优惠券' },
        { fee: amount, percent },
      );
    if (amount === 0) return formatMessage({ id: 'flights.coupon.voucher', defaultMessage: '兑换券' });
    return formatMessage(
      { id: 'flights.fare.discount', defaultMessage: '{discount}折' },
      { discount: amount, percent },
    );
  }

  function thresholdText() {
    const price = (isPrefix: boolean) => formatPriceNumber({ price: fee, isPrefix, needComma: false });
    if (fee && quantity)
      return formatMessage(
        {
          id: 'common.couponItem.overAmountAndQuantity',
          defaultMessage: '满{needFee}且满{needQuantity}件可用',
        },
        { needFee: price(true), needQuantity: quantity },
      );
    if (quantity)
      return formatMessage(
        { id: 'common.couponItem.overQuantity', defaultMessage: '满{quantity}件可用' },
        { quantity },
      );
    if (fee)
      return formatMessage(
        { id: 'common.couponItem.overAmount', defaultMessage: '满{fee}可用' },
        { fee: price(locale !== 'zh-CN') },
      );
    // Don't claim that there is no threshold if it is invalid.
    if (Number.isNaN(fee)) return '';
    return formatMessage({ id: 'common.couponItem.threshold', defaultMessage: '无金额门槛' });
  }

  return (
    <View style={styles.row}>
      {value === undefined ? null : (
        <Text style={[styles.valueText, isRate && styles.rate, light]}>{valueText(value)}</Text>
      )}
      <Text numberOfLines={2} style={[styles.thresholdText, light]}>
        {thresholdText()}
      </Text>
    </View>
  );
}

const styles = createStyle({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 8,
    paddingHorizontal: 12,
  },
  valueText: { text: 'display', color: '$couponWorth', fontSize: 32, lineHeight: 38 },
  rate: { fontSize: 18 },
  sign: { fontSize: 16 },
  thresholdText: { text: 'note' },
  light: { color: '$white' },
});
