/*
 * Renders one card per coupon inside a modal, in the order of the list it is given. It keeps no
 * state of its own: the caller owns `visible` and has to change it in `onClose`. The coupon's own
 * id is the preferred key; the record's `id` steps in when `coupon` or its id is missing.
 */
import { View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { CouponItem } from '@/components/coupon/coupon-item';
import { useIntl } from '@/i18n/intl';
import type { MemberCoupon } from '@/services/types/coupon';
import { createStyle } from '@/utils/theme';

interface CouponSheetProps {
  visible: boolean;
  coupons: MemberCoupon[];
  onClose: () => void;
}

/** Lists coupons that the user can claim. */
export function CouponSheet({ visible, coupons, onClose }: CouponSheetProps) {
  const { formatMessage } = useIntl();
  return (
    <CommonModal
      visible={visible}
      title={formatMessage({ id: 'trade.cart.couponModal.title', defaultMessage: '优惠券' })}
      onClose={onClose}
    >
      <View style={styles.coupons}>
        {coupons.map(offer => (
          <CouponItem key={offer.coupon?.id ?? offer.id} data={offer} needReceive bgType="normal" />
        ))}
      </View>
    </CommonModal>
  );
}

const styles = createStyle({ coupons: { gap: 8, paddingHorizontal: 12, paddingBottom: 16 } });
