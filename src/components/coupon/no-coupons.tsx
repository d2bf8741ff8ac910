import { Empty } from '@/app/shell/empty';
import { FormattedMessage } from '@/i18n/intl';

/** In a sheet where one could be chosen. */
export const NoCoupons = () => (
  <Empty
    imgOpt={{ img: require('@/images/coupon/empty.png'), width: 120, height: 120 }}
    emptyLabel={
      <FormattedMessage id="trade.preorder.couponSelectModal.noCouponTip" defaultMessage="暂无优惠券" />
    }
  />
);
