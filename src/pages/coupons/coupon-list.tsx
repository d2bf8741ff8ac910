/*
 * Renders pages of coupons as spaced rows, with a placeholder if there are none. The caller owns
 * the loading and passes it in as `pages`.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { CouponItem } from '@/components/coupon/coupon-item';
import { NoCoupons } from '@/components/coupon/no-coupons';
import { PagedList } from '@/components/list/paged-list';
import type { MemberCoupon } from '@/services/types/coupon';
import { createStyle } from '@/utils/theme';

/**
 * `data` is left out because the list fills it in for each row; a caller that could pass it would
 * override the row's own coupon.
 */
interface CouponListProps extends Omit<ComponentProps<typeof CouponItem>, 'data'> {
  /**
   * Taken from `PagedList` with its item type fixed to `MemberCoupon`, so the two can't drift
   * apart.
   */
  pages: ComponentProps<typeof PagedList<MemberCoupon>>['pages'];
}

/** Paginated list of coupons. Passes its other props to each `CouponItem`. */
export const CouponList = ({ pages, ...itemProps }: CouponListProps) => (
  <PagedList
    pages={pages}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => (
      <View style={styles.row}>
        <CouponItem data={item} {...itemProps} />
      </View>
    )}
    empty={<NoCoupons size={160} style={styles.empty} />}
    contentContainerStyle={styles.list}
  />
);

const styles = createStyle({
  list: { paddingHorizontal: 12 },
  row: { marginTop: 12 },
  empty: { justifyContent: 'flex-start' },
});
