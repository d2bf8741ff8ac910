/*
 * Renders coupons and looks for the words that a user would see on them. A table covers
 * combinations of value, conditions, status and validity, and two further tests cover an unknown
 * status and a visitor who tries to receive a coupon.
 */
import { toOffered } from '@backend/seed/mall/coupons';
import { press } from '@test/person';
import { renderInShell } from '@test/render-in-shell';
import { render, screen } from '@testing-library/react-native';
import type { Coupon } from '@/services/types/coupon';
import { DAY } from '@/utils/constants/durations';
import { CouponItem } from './coupon-item';

/**
 * Read once, so that the periods in all rows relate to the same moment.
 */
const now = Date.now();
/**
 * Began a day ago and lasts another day. Rows override single fields to leave this period, such as
 * an end at `now - 1` for an expired coupon.
 */
const valid = { couponStatus: 'NOTUSE', startTime: now - DAY, endTime: now + DAY } as const;

// A row holds the coupon, its value, the conditions for using it and the expected texts. With the
// type "DISCOUNT", a value of 8.5 is shown as a rate, but 0 as an exchange coupon.
test.each<[Coupon, number, object[], string[]]>([
  [{ ...valid }, 20.5, [], ['￥20.5', '无金额门槛', '立即使用']],
  [
    { ...valid, couponStatus: 'PART_USE', couponTypeDict: 'DISCOUNT' },
    0,
    [
      { left: 'AMOUNT', right: '100' },
      { left: 'QUANTITY', right: '2' },
    ],
    ['兑换券', '满¥100.00且满2件可用', '立即使用'],
  ],
  [{ ...valid, startTime: now + DAY }, 1, [{ left: 'QUANTITY', right: '3' }], ['满3件可用', '暂时无法使用']],
  [{ ...valid, endTime: now - 1 }, 1, [{ left: 'AMOUNT', right: '100' }], ['满100.00可用', '已失效']],
  [{ ...valid, couponStatus: 'FREEZE', couponTypeDict: 'DISCOUNT' }, 8.5, [], ['8.5折', '已使用']],
  [
    { couponTypeDict: 'CASH', extendType: 'DISCOUNT', productType: 'RETURN_TICKET' },
    8,
    [],
    ['退票手续费8折优惠券', '退票券'],
  ],
  [
    { couponStartDate: '2027-01-01 00:00:00', couponEndDate: '2027-02-01 00:00:00' },
    1,
    [],
    ['2027-01-01 00:00～2027-02-01 00:00'],
  ],
  [{ durationTypeDict: 'FIXMONTH', validDateDisplay: '次月1日至31日有效' }, 1, [], ['次月1日至31日有效']],
  [{ durationTypeDict: 'FIXDAY', intervalDays: 2, validDays: 7 }, 1, [], ['领取7天后过期']],
  [{ durationTypeDict: 'FIXDAY', intervalDays: 0, validDays: 7 }, 1, [], ['领取后立即生效，领取7天后过期']],
])('%j shows its value and status', (coupon, value, conditions, words) => {
  // The conditions are a JSON string within the discount, not an object.
  const useCondition = JSON.stringify({ conditions });
  // Contains just the path that `CouponItem` follows to the value, starting at the first entry of
  // `discountContents`.
  const discount = { discountContents: [{ discount: { fee: { value: { value } } }, useCondition }] };
  render(<CouponItem data={{ id: 1, coupon, discount }} />);
  for (const text of words) expect(screen.getByText(text)).toBeTruthy();
  // A validity without dates.
  expect(screen.queryByText('～')).toBeNull();
});

test('a coupon with an unknown status can’t be used', () => {
  // The period is still valid, so the button can only be missing because of the status.
  const coupon = { ...valid, couponStatus: 'GIVEN' as Coupon['couponStatus'] };
  render(<CouponItem data={{ id: 1, coupon }} />);
  expect(screen.queryByText('立即使用')).toBeNull();
});

test('a visitor is asked to log in, and the coupon’s sheet closes', async () => {
  // Reaches the receive button as `onFail`, so being asked to log in counts as a coupon that
  // couldn't be received.
  const onHide = jest.fn();
  const offer = <CouponItem data={toOffered('coffee')} needReceive bgType="normal" onHide={onHide} />;
  // The empty `user` makes this a visitor.
  await renderInShell(offer, { commonData: { user: {} } });
  await press('立即领取');
  await screen.findByText('请登录后再领取优惠券。');
  expect(onHide).toHaveBeenCalledTimes(1);
});
