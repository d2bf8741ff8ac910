import { useEffect } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { useIntl } from '@/i18n/intl';
import { postApiCouponWebCouponPagingAvailableCoupon } from '@/services/coupon';
import type { PageQuery } from '@/services/types/query';
import { now } from '@/utils/china-time';
import { usePagination } from '@/utils/hooks/use-pagination';
import { CouponList } from '../coupon-list';

/** Coupons that lower a price, as long as there are any. */
const getOffers = ({ pageNo = 1, pageSize = 10 }: PageQuery) =>
  postApiCouponWebCouponPagingAvailableCoupon({
    queryParams: { page: { no: pageNo, size: pageSize } },
    coupon: { lastQty: { operator: 'GT', value: 0 } },
    couponTypeDict: { values: ['CASH', 'DISCOUNT'] },
  });

/** Where everybody finds coupons to receive. */
export default function CouponCenter() {
  const { formatMessage } = useIntl();
  const offers = usePagination({ getData: getOffers });
  const { rows, total, loading, error, loadMore } = offers;
  const open = rows.filter(({ endTime }) => !endTime || now() < endTime);

  // Pages of coupons that are over leave nothing to scroll.
  const goesOn = !open.length && !loading && !error && total > rows.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each page
  useEffect(() => {
    if (goesOn) loadMore();
  }, [goesOn, rows.length]);

  const pages = {
    ...offers,
    rows: open,
    total: total - (rows.length - open.length),
    loading: loading || goesOn,
  };
  return (
    <PageContainer title={formatMessage({ id: 'member.coupon.center', defaultMessage: '卡券中心' })}>
      <CouponList pages={pages} needReceive inCouponCenter />
    </PageContainer>
  );
}
