import { PageContainer } from '@/app/shell/page-container';
import { useIntl } from '@/i18n/intl';
import { now } from '@/platform/china-time';
import { postApiCouponWebCouponPagingAvailableCoupon } from '@/services/coupon';
import type { PageQuery } from '@/services/types/query';
import { usePagination } from '@/utils/hooks/use-pagination';
import { CouponList } from '../coupon-list';

/** Returns the cash and discount coupons that are still available. */
const getOffers = ({ pageNo = 1, pageSize = 10 }: PageQuery) =>
  postApiCouponWebCouponPagingAvailableCoupon({
    queryParams: { page: { no: pageNo, size: pageSize } },
    coupon: { lastQty: { operator: 'GT', value: 0 } },
    couponTypeDict: { values: ['CASH', 'DISCOUNT'] },
  });

/** Lists the coupons that any user can receive. */
export default function CouponCenter() {
  const { formatMessage } = useIntl();
  const offers = usePagination({ getData: getOffers });
  const open = offers.rows.filter(({ endTime }) => !endTime || now() < endTime);
  // The list is complete when it has `total` rows, so hidden coupons don't count.
  const total = offers.total - (offers.rows.length - open.length);
  return (
    <PageContainer title={formatMessage({ id: 'member.coupon.center', defaultMessage: '卡券中心' })}>
      <CouponList pages={{ ...offers, rows: open, total }} needReceive inCouponCenter />
    </PageContainer>
  );
}
