/*
 * Lists the member's coupons under three tabs by status, with the number of coupons in each title.
 * Two requests feed the screen: one for the counts, one for the pages of the open tab. A change of
 * tab replaces the filter of the second, and `refetchTogether` joins both for reloading, so that
 * the titles and the list stay in step.
 */
import { HeaderButton } from '@/app/shell/header-button';
import { PageContainer } from '@/app/shell/page-container';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import { NavigationService } from '@/platform/navigation';
import {
  postApiCouponWebCouponPagingMemberCoupon,
  postApiCouponWebCouponQueryMemberCouponInfo,
} from '@/services/coupon';
import type { MemberCouponInfo, MemberCouponQuery } from '@/services/types/coupon';
import type { PageQuery } from '@/services/types/query';
import { usePagination } from '@/utils/hooks/use-pagination';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { CouponList } from '../coupon-list';
import { refetchTogether } from '../refetch-together';

/**
 * Ties a title to the filter for the list and to the matching number, so the two must cover the
 * same statuses.
 */
interface Tab {
  title: MessageDescriptor;
  couponStatus: MemberCouponQuery['couponStatus'];
  count: (counts: MemberCouponInfo) => number;
}

/**
 * The order matters: `onChange` reports a position, which is looked up here.
 */
const TABS: Tab[] = [
  {
    title: { id: 'member.coupon.received', defaultMessage: '已领取' },
    couponStatus: { values: ['NOTUSE', 'PART_USE'], type: 'Collection' },
    count: ({ availableQty = 0 }) => availableQty,
  },
  {
    title: { id: 'member.coupon.used', defaultMessage: '已使用' },
    couponStatus: { values: ['USE', 'FREEZE'], type: 'Collection' },
    // Frozen coupons are listed with the used ones, so both numbers are added: one used and one
    // frozen coupon give 2. A missing number counts as 0.
    count: ({ usedQty = 0, freezeQty = 0 }) => usedQty + freezeQty,
  },
  {
    title: { id: 'member.coupon.expired', defaultMessage: '已失效' },
    couponStatus: { value: 'INVALID', type: 'One' },
    count: ({ invalidQty = 0 }) => invalidQty,
  },
];

/**
 * Puts the flat paging arguments into the nested form of the request: page 2 becomes `{ page: {
 * no: 2, size: 10 } }`. All other arguments pass through as filters, which is how the status of
 * the tab gets in.
 */
const getCoupons = ({ pageNo = 1, pageSize = 10, ...filters }: PageQuery & Partial<MemberCouponQuery>) =>
  postApiCouponWebCouponPagingMemberCoupon({
    ...filters,
    queryParams: { page: { no: pageNo, size: pageSize } },
  });

export default function MyCoupon() {
  const { formatMessage } = useIntl();
  // Until the counts have arrived, the titles appear without brackets instead of showing a
  // misleading 0.
  const counts = useRecord(postApiCouponWebCouponQueryMemberCouponInfo, {}, { hasToast: true });
  // The list loads with these statuses before any tab is pressed, so they must stay the same as
  // those of the first entry in `TABS`.
  const coupons = usePagination({
    getData: getCoupons,
    initArgs: { couponStatus: { values: ['NOTUSE', 'PART_USE'] } },
  });
  return (
    <PageContainer
      title={formatMessage({ id: 'member.coupon.myCoupon', defaultMessage: '我的优惠券' })}
      rightContent={
        <HeaderButton isSecondary onPress={() => NavigationService.navigate('CouponExchange')}>
          {formatMessage({ id: 'member.coupon.exchangeCoupon', defaultMessage: '兑换优惠券' })}
        </HeaderButton>
      }
      headerStyle={styles.white}
    >
      <Tabs
        tabs={TABS.map(({ title, count }) => ({
          title: `${formatMessage(title)}${counts.answer ? `(${count(counts.answer)})` : ''}`,
        }))}
        onChange={index => coupons.setArgs({ couponStatus: TABS[index]?.couponStatus })}
        style={styles.white}
        styles={{ h_tabContainer: styles.tab, tabText: styles.tabText }}
      />
      <CouponList pages={refetchTogether(coupons, counts)} />
    </PageContainer>
  );
}

const styles = createStyle({
  white: { backgroundColor: '$white' },
  tab: { flexBasis: 0, paddingVertical: 10 },
  tabText: { fontSize: 15 },
});
