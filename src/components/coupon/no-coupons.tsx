/*
 * Fills the place of an empty coupon list with a picture and a short text; `size` sets both width
 * and height, so the picture's box stays square.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { FormattedMessage } from '@/i18n/intl';

interface NoCouponsProps {
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export const NoCoupons = ({ size = 120, style }: NoCouponsProps) => (
  <Empty
    imgOpt={{ img: require('@/images/coupon/empty.png'), width: size, height: size }}
    emptyLabel={
      <FormattedMessage id="trade.preorder.couponSelectModal.noCouponTip" defaultMessage="暂无优惠券" />
    }
    style={style}
  />
);
