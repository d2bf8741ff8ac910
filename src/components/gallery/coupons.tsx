/*
 * Shows coupons to receive, coupons in each stage of use, and one in an order that it doesn't fit.
 * Two helpers build the data: `worth` makes the discount with its conditions, and `coupon` wraps
 * it in a member's coupon whose defaults a caller can replace.
 */
import { Section, useSay } from '@/kit/gallery/parts';
import { now } from '@/platform/china-time';
import type { Coupon, MemberCoupon } from '@/services/types/coupon';
import { DAY } from '@/utils/constants/durations';
import { CouponItem } from '../coupon/coupon-item';

export const title = 'Coupons';

export default function CouponsStory() {
  const say = useSay();

  // The conditions are a JSON text inside the object, not a nested object. worth(0) has no
  // conditions and gives {"conditions":[]}.
  const worth = (value: number, ...conditions: { left: string; right: string }[]) => ({
    discountContents: [
      { discount: { fee: { value: { value } } }, useCondition: JSON.stringify({ conditions }) },
    ],
  });
  const over99 = worth(10, { left: 'AMOUNT', right: '99' });
  // `more` replaces fields of the inner coupon only, never the outer id or discount. The default
  // period runs from a day ago to 30 days ahead. The expired example ends DAY / 2 ago, so its end
  // still lies after its start.
  const coupon = (more: Coupon, discount: MemberCoupon['discount'] = over99): MemberCoupon => ({
    id: 9001,
    discount,
    coupon: {
      id: 9001,
      couponName: say('满99减10', '¥10 off ¥99'),
      businessType: 'NORMAL',
      couponTypeDict: 'CASH',
      startTime: now() - DAY,
      endTime: now() + 30 * DAY,
      ...more,
    },
  });
  // Valid for a number of days instead of a fixed period, though the default start and end times
  // stay in the data.
  const offered: Coupon = { durationTypeDict: 'FIXDAY', intervalDays: 0, validDays: 7 };
  // Two conditions in one discount: an amount of 200 and a quantity of 2.
  const rate = worth(8.8, { left: 'AMOUNT', right: '200' }, { left: 'QUANTITY', right: '2' });

  return (
    <>
      <Section name="to receive, in a list of benefits">
        <CouponItem
          data={coupon({ ...offered, couponTypeDict: 'DISCOUNT' }, rate)}
          needReceive
          bgType="normal"
        />
        <CouponItem
          data={coupon({ ...offered, notes: say('每人一张', 'One each') })}
          needReceive
          isApply
          bgType="apply"
        />
      </Section>
      <Section name="usable, not valid yet, used, expired">
        <CouponItem data={coupon({ couponStatus: 'NOTUSE' })} />
        <CouponItem data={coupon({ couponStatus: 'NOTUSE', startTime: now() + DAY })} />
        <CouponItem data={coupon({ couponStatus: 'USE' })} />
        <CouponItem data={coupon({ couponStatus: 'NOTUSE', endTime: now() - DAY / 2 })} />
      </Section>
      <Section name="in an order that it isn't valid for">
        <CouponItem data={coupon({ productType: 'MEALS' }, worth(0))} bgType="normal" showReason />
      </Section>
    </>
  );
}
