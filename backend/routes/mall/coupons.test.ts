import { ask, logIn, startBackend } from '@test/backend';
import { couponOf } from '../../seed/mall/coupons';

test('only certified members can claim coupons of their campaigns', async () => {
  const [, chen] = startBackend().accounts;
  await logIn(chen?.user.mobile);
  const receipt = { couponID: couponOf('coffee').id, promotionCampaignID: 8102 };
  const receive = () => ask('/api/promotion/web/coupon/receiveCampaignCoupon', receipt);
  Object.assign(chen ?? {}, { mallCoupons: [] });
  expect(await receive()).toBe('coupon.certified');
  Object.assign(chen?.member ?? {}, { verifyStatus: 'SUCCESS' });
  expect(await receive()).toBe(true);
});
