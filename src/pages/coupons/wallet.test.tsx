/*
 * Plays through the coupon and gift card screens as a user would, and compares what the screen
 * shows with the state of a simulated backend. Each test renders its own app and may prepare the
 * accounts first, then change the backend while the app runs. Helpers that alter, delay, refuse or
 * record requests are set up before the step whose requests they concern. Waiting for a text
 * before the next step keeps presses from running ahead of the loading.
 */
import { holdPaymentApp } from '@test/payment-app';
import { expectScreen, logInAs, press, pressNth, pressUntil, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, REFUSAL, refuseRequests, rewrite, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

test('pays with a coupon from the coupon centre and a new gift card', async () => {
  const paymentApp = holdPaymentApp();
  const { accounts, giftCards } = await renderApp({
    loggedIn: true,
    // Starts with no coupons and no owned gift cards, so that the exact counts and lists below can
    // contain nothing but what this test adds. Cards without an owner stay, because one of them is
    // bound later.
    prepare(world) {
      const [lin] = world.accounts;
      if (lin) lin.mallCoupons = [];
      world.giftCards = world.giftCards.filter(({ ownerId }) => !ownerId);
    },
  });
  await open('CouponCenter');
  await screen.findByText('旗舰店满300减40');
  // The buttons are in the order of the offers.
  await pressNth('立即领取', 4);
  await screen.findByText('领取成功');
  await open('ShoppingCard');
  // The spaces are deliberate input: the code must be accepted as `KORVANA2026`, the way a user
  // may copy it from a printed card.
  await type('请输入卡密绑定礼品卡', 'KORV ANA2 026');
  await press('绑定');
  await press('确定');
  await screen.findByText('可使用(1)');
  await screen.findByText(/^卡号/);

  await open('PreOrder', {
    purchase: {
      tradeType: 'bbc',
      orderSource: 'PRODUCT_DETAIL_PAGE',
      orderLineList: [{ shopSkuId: 3_010_201, tradeQty: 1 }],
    },
  });
  // The coupon is already included in this amount. The gift card then pays 200 of the 289, which
  // leaves 89 for the payment app.
  await screen.findAllByText('¥289.00');
  await press(/^礼品卡/);
  fireEvent.press(await screen.findByRole('checkbox', { name: /^卡号/ }));
  await screen.findByText(/^本次使用/);
  await press('确定');
  await screen.findAllByText('¥89.00');
  await press('提交订单');
  await press(/^确定支付/);
  await paymentApp.pay();
  await screen.findByText('支付成功');
  // The coupon must be marked as used and the card emptied on the backend too, not just on the
  // screen.
  expect(accounts[0]?.mallCoupons).toMatchObject([{ name: 'travel', status: 'USE' }]);
  expect(giftCards[0]?.left).toBe(0);

  await open('MyCoupon');
  await press(/^已使用/);
  await screen.findByText('旗舰店满300减40');
  await open('ShoppingCard');
  // The emptied card moves from the usable to the unusable tab, hence 0 here and 1 there.
  await screen.findByText('可使用(0)');
  await press('不可使用(1)');
  await screen.findByText('¥0.00');
  await press('查看使用详情');
  await expectScreen('ShoppingCardRecord');
  await screen.findByText('-¥200.00');
});

// The last two columns go to `open` as screen and parameters. The campaign id differs in type on
// purpose, text for the first row and a number for the second, and `toEqual` below tells them
// apart.
test.each([
  ['a campaign', '8101', 'CouponActivity', { promotionId: '8101' }],
  ['a list of benefits', 8201, 'ApplyCoupon', { campaignId: '8201' }],
] as const)(
  'receives a coupon of %s, even if the user could only be loaded after the press',
  async (_, promotionCampaignID, ...target) => {
    const world = await renderApp({
      loggedIn: true,
      prepare({ mood, accounts: [lin] }) {
        // The request for the user fails while the page loads and works again just before the
        // press, so the press itself has to obtain the user id 1001 that the request contains.
        mood.failing = 'current-user';
        if (lin) lin.mallCoupons = [];
      },
    });
    // Only the page knows the campaign of its coupons.
    rewrite('ByPromotionId', { promotionCampaignID: undefined });
    const sent = watch('receiveCampaignCoupon');
    await open(...(target as Parameters<typeof open>));
    const [, second] = await screen.findAllByRole('button', { name: '立即领取' });
    world.mood.failing = '';
    fireEvent.press(second as never);
    await screen.findByText('领取成功');
    expect(sent).toEqual([{ userID: 1001, couponID: 9003, promotionCampaignID }]);
    expect(world.accounts[0]?.mallCoupons).toMatchObject([{ name: 'twelveOff' }]);
  },
);

test('after the login, a visitor receives the campaign’s coupons that are still missing', async () => {
  const world = await renderApp();
  // Waits until the numbers of open and received coupons match. Together they stay at four: 4 and
  // 0, then 3 and 1, then 2 and 2. Inside this helper `open` is a number and hides the imported
  // function.
  const counts = (open: number, received: number) =>
    waitFor(() => {
      expect(screen.getAllByText('立即领取')).toHaveLength(open);
      expect(screen.queryAllByText('去查看')).toHaveLength(received);
    });
  await open('CouponActivity', { promotionId: '8101' });
  await counts(4, 0);
  await pressNth('立即领取', 1);
  await expectScreen('Login');
  await logInAs(world);
  await expectScreen('CouponActivity', { promotionId: '8101' });
  await counts(3, 1);
  // From here the backend refuses to hand out coupons until `accept` is called. The refusal must
  // appear without a message of success.
  const accept = refuseRequests('receiveCampaignCoupon');
  await pressNth('立即领取', 0);
  await screen.findByText(REFUSAL);
  expect(screen.queryByText('领取成功')).toBeNull();
  accept();
  await pressUntil('立即领取', () => screen.getByText('领取成功'), 1);
  await counts(2, 2);
  expect(world.accounts[0]?.mallCoupons.map(({ name }) => name).slice(0, 2)).toEqual(['twelveOff', 'over99']);
  await pressNth('去查看', 0);
  await expectScreen('MyCoupon');
});

test.each([
  ['8103', '活动未开始，敬请期待！'],
  ['8104', '活动已结束，敬请期待惊喜活动'],
])('campaign %s has no coupons, and says why', async (promotionId, reason) => {
  await renderApp();
  await open('CouponActivity', { promotionId });
  await screen.findByText(reason);
});

// The columns are the screen, parameters for which no record exists, the explanation, the button
// and the list it opens.
test.each([
  ['CouponDetail', { id: '7' }, '优惠券不存在', '我的优惠券', 'MyCoupon'],
  ['CouponActivity', { promotionId: '7' }, '活动不存在', '卡券中心', 'CouponCenter'],
  ['PostersDetail', { id: '7' }, '海报不存在', '海报分享', 'Posters'],
] as const)('%s offers the list if its record is missing', async (name, params, reason, button, target) => {
  await renderApp({ loggedIn: true });
  await open(name, params as never);
  await screen.findByText(reason);
  await press(button);
  await expectScreen(target);
});

test('a coupon for certified members leads others to the certification', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    // The fallback to an empty object satisfies the type checker if there is no account; the
    // change would then have no effect.
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.member ?? {}, { verifyStatus: 'UNVERIFIED' }),
  });
  await open('CouponActivity', { promotionId: '8102' });
  await press('立即领取');
  await screen.findByText('未认证会员无法领券，快去认证吧~');
  expect(accounts[0]?.mallCoupons.map(({ name }) => name)).not.toContain('coffee');
  await press('去认证');
  await expectScreen('CreateCertification');

  // The certification succeeds on the backend without any step in the app. Opening the campaign
  // again and pressing must be enough, without a new login.
  Object.assign(accounts[0]?.member ?? {}, { verifyStatus: 'SUCCESS' });
  await open('CouponActivity', { promotionId: '8102' });
  await press('立即领取');
  await press('去查看');
  await expectScreen('MyCoupon');
  expect(accounts[0]?.mallCoupons[0]?.name).toBe('coffee');
});

test('a gift card is added to the other ones after a correction of its code', async () => {
  const { giftCards } = await renderApp({ loggedIn: true });
  await open('ShoppingCard');
  await screen.findByText('可使用(2)');
  await type('请输入卡密绑定礼品卡', 'KORVANA2025');
  await press('绑定');
  await press('确定');
  await screen.findByText('卡密错误，请核对后重试');
  // The rejected code stays in the field, so that the user can correct it instead of typing it
  // again.
  screen.getByDisplayValue('KORVANA2025');
  expect(screen.queryByText(/^绑定成功/)).toBeNull();
  await wait(600);
  await type('请输入卡密绑定礼品卡', 'KORVANA2026');
  await press('绑定');
  await press('确定');
  await screen.findByText(/^绑定成功/);
  await screen.findByText('可使用(3)');
  // All five cards of the backend now belong to the user, while the screen counts just the three
  // usable ones.
  expect(giftCards.map(({ ownerId }) => ownerId)).toEqual([1001, 1001, 1001, 1001, 1001]);
  await pressNth('查看使用详情', 1);
  await expectScreen('ShoppingCardRecord', { id: 57_002 });
  for (const amount of ['-¥56.00', '-¥268.00', /^\+¥59\.00/, '余额¥36.00']) await screen.findByText(amount);
});

test('doesn’t show a missing balance as zero', async () => {
  await renderApp({ loggedIn: true });
  // Runs for the fields of matching responses: `balance` and `remain` are dropped and the others
  // pass unchanged. It has to be in place before the screen loads its cards.
  rewrite('user/card/', (name, value) => (/^(balance|remain)$/.test(name) ? undefined : value));
  await open('ShoppingCard');
  await screen.findByText('可使用(2)');
  await pressNth('查看使用详情', 1);
  // The records must be on the screen first. Without this wait, the check for a missing balance
  // would also pass on a page that is still empty.
  await screen.findAllByText(/^订单号/);
  expect(screen.queryByText(/^余额/)).toBeNull();
});

test('shows gift cards before their counts are loaded', async () => {
  await renderApp({ loggedIn: true });
  // The response with the counts is held until `release`, so the card numbers have to appear
  // without it.
  const release = holdBack('card/summary');
  await open('ShoppingCard');
  await screen.findAllByText(/^卡号/);
  await release();
  await screen.findByText('可使用(2)');
});
