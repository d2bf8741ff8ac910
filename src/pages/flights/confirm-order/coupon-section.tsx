/*
 * Shows the coupon row of the order page and opens the modal in which a coupon is picked. The
 * selection, the amount and the loading state come from the parent; the component itself keeps
 * only whether the modal is open. A pick goes back through `handleCouponChange`, and the parent's
 * new props then change the text of the row.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { retryText } from '@/app/shell/load-failed';
import { CouponSelectModal } from '@/components/flight/coupon/coupon-select-modal';
import { Row } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import type { RequestError } from '@/services/request-error';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import { createStyle } from '@/utils/theme';

interface CouponSectionProps {
  /** Undefined while loading. */
  couponList?: FlightOrderCoupon[];
  selectedCouponList: FlightOrderCoupon[];
  handleCouponChange: (coupons: FlightOrderCoupon[]) => void;
  /**
   * The row shows this amount in red when it is above 0 and points are not in use.
   */
  couponAmount: number;
  isUsePoint: boolean;
  /** An earlier payment attempt has fixed the coupon. */
  isSecondPay: boolean;
  /** Set when the coupons could not be loaded. */
  error?: RequestError;
  onRetry: () => void;
}

/** The row for choosing a coupon. */
export function CouponSection({
  couponList,
  selectedCouponList,
  handleCouponChange,
  couponAmount,
  isUsePoint,
  isSecondPay,
  error,
  onRetry,
}: CouponSectionProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);

  // Picks the text of the row, and the first match wins. The error must come before the check for
  // a missing list, or a failed load without a list would read as still loading. Points come
  // before the amount, because the two deductions can't be combined.
  function state() {
    if (error) return retryText(error);
    if (!couponList) return formatMessage({ id: 'flights.confirm.loading', defaultMessage: '加载中...' });
    if (isUsePoint)
      return formatMessage({ id: 'flights.confirm.byPoints', defaultMessage: '已使用积分抵扣' });
    if (couponAmount > 0)
      return `-${formatMessage({ id: 'flights.price.sign', defaultMessage: '￥' })}${couponAmount}`;
    return couponList.length > 0
      ? formatMessage({ id: 'flights.confirm.chooseCoupon', defaultMessage: '请选择优惠券' })
      : formatMessage({ id: 'flights.confirm.noCoupon', defaultMessage: '暂无可用优惠券' });
  }

  // The same press has three outcomes: nothing once an earlier payment has fixed the coupon,
  // another load after an error, and otherwise the modal.
  return (
    <>
      <Row
        label={formatMessage({ id: 'flights.confirm.coupon', defaultMessage: '优惠券' })}
        value={<Text style={couponAmount > 0 && !isUsePoint ? styles.saved : styles.state}>{state()}</Text>}
        onPress={isSecondPay ? undefined : error ? onRetry : () => setIsOpen(true)}
      />
      <CouponSelectModal
        visible={isOpen}
        couponList={couponList}
        selectedCouponList={selectedCouponList}
        handleOk={handleCouponChange}
        handleClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = createStyle({
  state: { text: 'quiet', flexShrink: 1, textAlign: 'right' },
  saved: { text: 'title', color: '$primaryColorRed' },
});
