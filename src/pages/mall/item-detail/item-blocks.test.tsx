/*
 * Runs the item page inside the whole app, against a seeded back end, and checks what a user reads
 * and which requests or screens follow a press. A test renders the app, then opens an item from
 * `SHOWCASE`. Responses are rewritten in between, since the page sends its requests on opening.
 * Failures are switched on and off through `mood.failing`, and some tests change the seeded
 * accounts and items directly.
 */
import { receive } from '@backend/seed/mall/coupons';
import { SHOWCASE } from '@backend/seed/mall/showcase';
import { advanceMinutes } from '@test/backend';
import { expectScreen, press, pressNth, pressUntil, returnToApp } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

const openItem = (shopItemId: number) => open('ItemDetail', { shopItemId, shopId: 1 });

/**
 * Matches the offer to retry. As `saysNot` in the table below, it checks that no part of the page
 * failed to load.
 */
const FAILED = /重试/;
// Patterns with `^` and `$` must match a whole text. That keeps a short label such as 送至 from
// matching inside a longer sentence.
test.each<[item: keyof typeof SHOWCASE, says: RegExp[], saysNot: RegExp]>([
  ['seckillSoonOnSale', [/距秒杀开始/, /^当前售价$/], FAILED],
  ['seckillSoon', [/距秒杀开始/], /当前售价/],
  ['presaleWithDeposit', [/^订金$/, /^¥100\.00$/, /¥499\.00 \(/, /付尾款/], FAILED],
  ['presaleInFull', [/^全款$/, /付款后15天发货/], /付尾款/],
  ['points', [/^3,900积分$/, /^\+¥0\.00$/], FAILED],
  ['pointsAndCash', [/^2,000积分$/, /^\+¥49\.00$/], /领券/],
  ['weighed', [/0\.5kg \(0\.5kg起售\)/, /^门店$/], /^送至$/],
  ['foreign', [/由 商家保税仓 发货/, /^新西兰进口$/, /^预计¥24\.39$/], FAILED],
  ['taxIncluded', [/商品已包税/], FAILED],
  ['service', [/购买后365天内有效/, /过期自动退/], /^(送至|运费)$/],
  // The member price is below the reduced one.
  ['priceCut', [/^会员专享价¥679\.00$/, /立省¥20\.00/], FAILED],
  ['gift', [/「赠品商品」/, /用户评论\(23\)/], /^已选$/],
])('the page of %s shows its details', async (item, says, saysNot) => {
  await renderApp();
  await openItem(SHOWCASE[item]);
  for (const words of says) await screen.findByText(words);
  // Checked last: on a page that is still loading, the text would be absent anyway.
  expect(screen.queryByText(saysNot)).toBeNull();
});

test('an item with an unknown price shows none', async () => {
  await renderApp();
  rewrite('shopItem/dynamic', { salePrc: null });
  await openItem(SHOWCASE.plain);
  // The variant row proves that the item has loaded; without this wait, a missing price would mean
  // nothing.
  await screen.findByText('已选');
  expect(screen.queryByText(/^¥0/)).toBeNull();
});

test('a promotion without an end has no countdown', async () => {
  await renderApp();
  rewrite('shopItem/dynamic', { playEndTime: null });
  await openItem(SHOWCASE.priceCut);
  // The promotion itself must be on show first, or the countdown could be missing for want of a
  // promotion.
  await screen.findByText('直降');
  expect(screen.queryByText('距直降结束')).toBeNull();
});

test('goods from an unknown country come from abroad', async () => {
  // The expected words are the English ones, so the language is set before the app starts.
  await renderApp({ stored: { language: 'en-US' } });
  rewrite('shopItem/static', { productOrigin: null });
  await openItem(SHOWCASE.foreign);
  await screen.findByText('From abroad');
});

/**
 * `empty` has markup but no words, so comparing the description with an empty string wouldn't
 * detect it.
 */
const [empty, down] = [{ detail: '<p><br></p>' }, { detail: '<p>加厚羽绒</p>' }];
test.each([
  ['for desktops if that for phones is empty', { wapDetail: [empty], pcDetail: [down] }],
  ['for phones if it starts with an empty paragraph', { wapDetail: [empty, down] }],
])('shows the description %s', async (_, itemDetail) => {
  await renderApp();
  rewrite('shopItem/static', { itemDetail });
  await openItem(SHOWCASE.plain);
  // The description is passed to a WebView as HTML and isn't among the rendered texts, so its
  // `source` prop is read instead.
  await waitFor(() =>
    expect(screen.UNSAFE_getByType('WebView' as never).props.source.html).toContain('加厚羽绒'),
  );
});

test('an empty after-sales policy is shown as such, and requested again only after a failure', async () => {
  const { mood } = await renderApp();
  const sent = rewrite('sale-policy', { afterSalePolicyInfo: '' });
  await openItem(SHOWCASE.plain);
  // Set before the tab is pressed, so that the first request for the policy fails.
  mood.failing = 'sale-policy';
  await press('售后服务');
  await screen.findByRole('button', { name: FAILED });
  mood.failing = '';
  // Leaves the tab and returns twice. The first return loads the policy, the second must show it
  // without a request.
  for (let visits = 0; visits < 2; visits++) {
    await press('规格参数');
    await press('售后服务');
    await screen.findByText('该商品没有售后政策');
  }
  // One request that failed and one that succeeded.
  expect(sent).toHaveLength(2);
});

test('coupons load after the item, may fail to load, and can be claimed one by one or all at once', async () => {
  const world = await renderApp({ loggedIn: true });
  // Only the coupons fail, so the variant row must still appear, next to the error message and
  // without a button to claim.
  world.mood.failing = 'queryCampaignCoupon';
  await openItem(SHOWCASE.plain);
  await screen.findByText('已选');
  await screen.findByText('系统繁忙，请稍后重试');
  expect(screen.queryByText('领券')).toBeNull();

  world.mood.failing = '';
  const [lin] = world.accounts;
  // The account owns this coupon before the page opens, which is why the claim of 9003 is refused
  // further down.
  if (lin) lin.mallCoupons = [receive(1, 'twelveOff')];
  const owned = () => lin?.mallCoupons.map(({ name }) => name);
  await openItem(SHOWCASE.memberPrice);
  // Leaves out the first letter, so names with a small or a capital R both match. The single
  // claims and the one for all coupons are recorded together.
  const sent = watch(/eceiveCampaignCoupon/);
  const claim = async (place: number) => {
    await press('领券');
    await pressNth('立即领取', place);
  };
  await claim(1);
  await screen.findByText('您已领取过该优惠券');
  // Waits for the sheet to go after the refusal, because `claim(2)` starts by opening it again.
  await waitFor(() => expect(screen.queryByText('领取优惠券')).toBeNull());
  expect(screen.queryByText('领取成功')).toBeNull();
  await claim(2);
  await screen.findByText('领取成功');
  expect(owned()).toEqual(['freight', 'twelveOff']);
  await press('关闭');
  await press('一键领券');
  await screen.findByText('成功领取2张');
  // The campaign id is the coupon id plus 1000, so 9003 belongs to campaign 10003.
  const requestFor = (couponID: number) => ({ couponID, promotionCampaignID: 1000 + couponID, userID: 1001 });
  // Claiming all sends one request with a list of four. 9003 and 9004 are owned by then, so 2 are
  // reported as claimed. New coupons are put in front of the older ones.
  expect(sent).toEqual([requestFor(9003), requestFor(9004), [9002, 9003, 9004, 9101].map(requestFor)]);
  expect(owned()).toEqual(['travel', 'over500', 'freight', 'twelveOff']);
  await pressUntil('一键领券', () => screen.getByText('不满足领券条件，领券失败'));
});

test('the price drops when a promotion starts while its page is open', async () => {
  await renderApp({
    prepare({ items }) {
      const seckill = items.find(({ id }) => id === SHOWCASE.seckillSoonOnSale)?.promotion;
      // Near enough for the start to pass while the test waits, but late enough for the page to
      // open with the countdown to it.
      if (seckill) seckill.startAt = Date.now() + 3000;
    },
  });
  await openItem(SHOWCASE.seckillSoonOnSale);
  await screen.findByText('距秒杀开始');
  await screen.findByText('距秒杀结束');
  expect(screen.queryByText('当前售价')).toBeNull();
});

test('shows the new price in points when the user returns after a while', async () => {
  const { items } = await renderApp();
  await openItem(SHOWCASE.points);
  await screen.findByText('3,900积分');
  // Changed only after the old price has been read, so the new one can appear only through a
  // reload.
  Object.assign(items.find(({ id }) => id === SHOWCASE.points) ?? {}, { pointPrc: 4900 });
  // Must come before the return, which otherwise wouldn't follow a long absence.
  advanceMinutes(15);
  await returnToApp();
  await screen.findByText('4,900积分');
});

test('before a promotion, paying members see their own price on the page and on its button', async () => {
  await renderApp({
    loggedIn: true,
    // The account has to be a paying one and the item needs a member price; either alone wouldn't
    // show ¥35.00.
    prepare({ accounts: [lin], items }) {
      Object.assign(lin?.member ?? {}, { isPaid: true });
      Object.assign(items.find(({ id }) => id === SHOWCASE.seckillSoonOnSale) ?? {}, { memberPrc: 35 });
    },
  });
  await openItem(SHOWCASE.seckillSoonOnSale);
  await waitFor(() => expect(screen.getAllByText('¥35.00')).toHaveLength(2));
});

test('a user can join the group of a stranger', async () => {
  await renderApp({ loggedIn: true });
  await openItem(SHOWCASE.group);
  const [, second] = await screen.findAllByRole('button', { name: '去拼单' });
  // If there is no second group, nothing is pressed and the next wait fails.
  if (second) fireEvent.press(second);
  await screen.findByText('参与 云上小满 的拼团');
  await press('关闭');
  await waitFor(() => expect(screen.queryByText('参与 云上小满 的拼团')).toBeNull());
  // The list of all groups.
  await press(/人成团，可直接参与$/);
  // Counts from the end, so it picks the last of the buttons with this name.
  await pressNth('去拼单', -1);
  await screen.findByText('参与 云上小满 的拼团');
  await press('参与拼团');
  await press('拼团购买');
  // The id shows that the order joins the chosen group and doesn't open a new one.
  await expectScreen('PreOrder', { purchase: expect.objectContaining({ groupPurchasingId: 60_002 }) });
});

test('a user can join the group of a friend', async () => {
  await renderApp({ loggedIn: true });
  await open('GroupDetail', { orderLineId: 1, groupId: 60_001 });
  await press('我要参团');
  await expectScreen('ItemDetail');
  // The same words again, this time on the item page, which was opened with the group's
  // invitation.
  await press('我要参团');
  await press('拼团购买');
  await expectScreen('PreOrder', { purchase: expect.objectContaining({ groupPurchasingId: 60_001 }) });
});

test('a group whose organiser has no name shows no title', async () => {
  await renderApp();
  rewrite('group-detail', { name: null });
  await openItem(SHOWCASE.group);
  const [first] = await screen.findAllByRole('button', { name: '去拼单' });
  fireEvent.press(first as never);
  // Wait for the sheet first, as the title is also absent while it is closed.
  await screen.findByText('参与拼团');
  expect(screen.queryByText(/的拼团$/)).toBeNull();
});

test('comments can be filtered, and Back returns to the item', async () => {
  await renderApp();
  await openItem(SHOWCASE.gift);
  await press('查看全部');
  // The count must begin with 1 to 9, so the press waits for a filter that has comments.
  await press(/^追评\([1-9]/);
  await waitFor(() => expect(screen.getAllByText('买家追评').length).toBeGreaterThan(2));
  // The comments replace the page within the same screen, so Back has to close them and not leave
  // the item.
  await press('返回');
  await screen.findByText('「赠品商品」');
});
