import { Empty } from '@/app/shell/empty';
import { FormattedMessage } from '@/i18n/intl';

export const NoCoupons = ({ size = 120 }) => (
  <Empty
    imgOpt={{ img: require('@/images/coupon/empty.png'), width: size, height: size }}
    emptyLabel={
      <FormattedMessage id="trade.preorder.couponSelectModal.noCouponTip" defaultMessage="暂无优惠券" />
    }
  />
);
