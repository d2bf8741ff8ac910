/*
 * Shows the coupon row of the refund page and opens the dialog for choosing one. The parent owns
 * both the offered and the chosen coupons; only the dialog's visibility is kept here. A choice
 * goes straight to `handleCouponChange`, and the row changes when the parent passes the new list.
 */
import { useState } from 'react';
import { CouponSelectModal } from '@/components/flight/coupon/coupon-select-modal';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { Line, Sum } from '../refund-amount-parts';
import type { OfferedCoupon } from './refund-requests';

interface CouponSectionProps {
  couponList: OfferedCoupon[];
  /** The chosen coupon, or an empty list. */
  selectedCouponList: OfferedCoupon[];
  handleCouponChange: (coupons: OfferedCoupon[]) => void;
}

/** The row for choosing a coupon that lowers the fee. Hidden without coupons. */
export function CouponSection({ couponList, selectedCouponList, handleCouponChange }: CouponSectionProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  // Has to stay below the hooks, since React needs the same hooks in every render, also when the
  // list becomes empty.
  if (!couponList.length) return null;
  // Reads the first chosen coupon. An empty list falls back to `{}` and then to 0 for both
  // amounts, so the row shows the offer. A coupon with only 50 in cash gives 50 and 0, and the row
  // shows the sum.
  const [{ couponCash: cash = 0, couponPoint: point = 0 } = {}] =
    selectedCouponList as Partial<OfferedCoupon>[];
  return (
    <>
      <Line
        title={formatMessage({ id: 'flights.confirm.coupon', defaultMessage: '优惠券' })}
        value={
          cash > 0 || point > 0 ? (
            <Sum cash={cash} point={point} />
          ) : (
            <FormattedMessage
              id="tickets.confirm.chooseCoupon"
              defaultMessage="选我，可优惠退票费！"
              style={styles.offer}
            />
          )
        }
        onPress={() => setIsOpen(true)}
      />
      <CouponSelectModal
        isRefund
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
  // Leaves room for the label at large font sizes.
  offer: { text: 'body', maxWidth: '60%', color: '$noticeText', textAlign: 'right' },
});
