/*
 * Tests the coupon screens in the rendered app: exchanging codes, listing by status, details,
 * reloading, the coupon centre, paging, and where a coupon leads when it is used. The tests
 * arrange the account in `prepare`, and bend single answers with `rewrite` where the seed lacks a
 * case. Several give list entries other ids than their coupons, to catch code that mixes up the
 * two.
 */
import { receive } from '@backend/seed/mall/coupons';
import { expectScreen, press, pressNth, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, REFUSAL, refuseRequests, rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { RefreshControl } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import type { Coupon } from '@/services/types/coupon';
import { DAY } from '@/utils/constants/durations';

// Replaces the clipboard, so that the copied texts can be read from the calls of the mock.
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

test('exchanges codes for coupons, one after a correction', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  await open('MyCoupon');
  await screen.findByText('已领取(15)');
  await press('兑换优惠券');
  const exchange = async (code: string) => {
    // The button ignores presses that follow each other too fast.
    await wait(600);
    await type('请输入优惠券兑换码', code);
    await press('兑换');
    await press('确定');
  };
  // A wrong code has to leave the text in the field for a correction.
  await exchange('TRIP2025');
  await screen.findByText('兑换码错误，请核对后重试');
  screen.getByDisplayValue('TRIP2025');
  // Gives a mistaken success dialog time to show up, as the check for its absence would otherwise
  // pass too early.
  await wait(100);
  expect(screen.queryByText('兑换成功')).toBeNull();
  // The spaces around the code are intended: it must be accepted nevertheless.
  await exchange(' TRIP2026 ');
  await press('继续兑换');
  await waitFor(() => expect(screen.getByPlaceholderText('请输入优惠券兑换码')).toHaveDisplayValue(''));
  await exchange('COFFEE2026');
  await press('查看列表');
  await expectScreen('MyCoupon');
  // 15 coupons at the start and two successful exchanges make 17; the refused code adds none.
  await screen.findByText('已领取(17)');
  await screen.findByText('咖啡专享券');
  // Going back must lead to the home screen, which shows that neither the exchange screen nor a
  // second list was left in the history.
  await act(async () => NavigationService.goBack());
  await expectScreen('Home');
  // New coupons are put in front, so the last one exchanged comes first.
  expect(accounts[0]?.mallCoupons.slice(0, 2).map(({ name }) => name)).toEqual(['coffee', 'welcome']);
  await open('CouponDetail', { id: String(accounts[0]?.mallCoupons[1]?.id) });
  await screen.findByText('TRIP2026');
});

test('lists the coupons by their status, and shows the chosen one', async () => {
  await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      if (!lin) return;
      // Without flight coupons the counts depend on nothing but the five coupons below: two
      // received, two used, one expired.
      lin.flightCoupons = [];
      const states = ['NOTUSE', 'PART_USE', 'USE', 'FREEZE', 'INVALID'] as const;
      const names = ['over99', 'local', 'travel', 'coffee', 'makers'] as const;
      lin.mallCoupons = names.map((name, index) => ({
        ...receive(index + 1, name),
        status: states[index] ?? 'NOTUSE',
      }));
    },
  });
  // An entry of the list may have another id than its coupon.
  rewrite('pagingMemberCoupon', (name, value) =>
    name === 'data' && Array.isArray(value) ? value.map((entry, id) => ({ ...entry, id })) : value,
  );
  await open('MyCoupon');
  const coupons = ['满99减10', '云岭风物满58减8', '旗舰店满300减40', '咖啡专享券', '手艺人95折'];
  // Filters the full list of names by what is on the screen, so a coupon that shows up under the
  // wrong tab fails the check too. The order on the screen isn't compared.
  const expectCoupons = (...shown: string[]) =>
    waitFor(() => expect(coupons.filter(name => screen.queryByText(name))).toEqual(shown));
  await expectCoupons('满99减10', '云岭风物满58减8');
  await press('已使用(2)');
  await expectCoupons('旗舰店满300减40', '咖啡专享券');
  await press('已失效(1)');
  await expectCoupons('手艺人95折');
  await press('已领取(2)');
  await expectCoupons('满99减10', '云岭风物满58减8');
  await pressNth('查看更多', 1);
  // The second coupon has the id 2, while its rewritten list entry has the id 1. Opening 2 proves
  // that the coupon's id is used.
  await expectScreen('CouponDetail', { id: 2 });
  for (const fact of ['现金券', '¥8', '满58.00可用', '部分已使用']) await screen.findByText(fact);
});

test('shows the details of a used coupon from the second page, and copies its numbers', async () => {
  await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      if (!lin) return;
      lin.flightCoupons = [];
      lin.mallCoupons = [];
      // Twelve used coupons, 601 to 612, exceed a page of ten: the last two have to come from the
      // second page.
      for (let id = 601; id <= 612; id++)
        lin.mallCoupons.push({ ...receive(id, 'twelveOff'), status: 'USE' });
      // An unused coupon, which must not be counted among the used ones.
      lin.mallCoupons.push(receive(613, 'over99'));
      const [order] = lin.mallOrders;
      // Links an order with a known code to coupon 612, so that its details have an order number
      // to show.
      if (order) Object.assign(order, { code: 'M1' }).contract.coupons = [612];
    },
  });
  rewrite('queryCouponDetail', (name, value) =>
    name === 'data' ? { ...(value as object), couponCode: 'TRIP2026', outerOrderNo: 'DY77' } : value,
  );
  await open('MyCoupon');
  await press('已使用(12)');
  await screen.findByText('608');
  const contentOffset = { x: 0, y: 800 };
  // Scrolling down makes the list load its second page, without which 612 would never appear.
  fireEvent.scroll(screen.getByText('608'), { nativeEvent: { contentOffset } });
  await screen.findByText('612');
  await pressNth('查看更多', -1);
  await expectScreen('CouponDetail', { id: 612 });
  for (const fact of ['折扣券', '8.8折', '满200.00可用且满2件可用', '已使用', 'M1'])
    await screen.findByText(fact);
  // The details have four copy buttons. The expected calls follow their order: coupon id, code,
  // order, outer order.
  for (const index of [0, 1, 2, 3]) await pressNth('复制', index);
  await waitFor(() =>
    expect(jest.mocked(setStringAsync).mock.calls).toEqual([['612'], ['TRIP2026'], ['M1'], ['DY77']]),
  );
});

test('a retry and a pull load the counts together with the coupons', async () => {
  const { mood, accounts } = await renderApp({ loggedIn: true });
  // This text occurs in the names of both requests, the one for the counts and the one for the
  // list, so both fail together.
  mood.failing = 'MemberCoupon';
  await open('MyCoupon');
  await screen.findAllByText('系统繁忙，请稍后重试');
  mood.failing = '';
  await press('重试');
  await screen.findByText('已领取(15)');
  await screen.findByText('满99减10');
  // Added behind the app's back, so it can't appear before a reload. Both the list and the count
  // have to change, from 15 to 16.
  accounts[0]?.mallCoupons.unshift(receive(1, 'coffee'));
  // Calls the handler of the last `RefreshControl` in the tree directly instead of imitating the
  // gesture.
  await act(async () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());
  await screen.findByText('咖啡专享券');
  await screen.findByText('已领取(16)');
});

test('receives a coupon from the coupon centre, which shows no expired ones', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const sent = watch('memberReceiveCoupon');
  // An offer may have another id than its coupon.
  rewrite('pagingAvailableCoupon', (name, value) => {
    if (name === 'coupon') return { ...(value as object), id: 1 };
    if (name !== 'data' || !Array.isArray(value)) return value;
    // The first offer ended half a day ago, the second ends in half a day and the third in a day
    // and a half. So the first button on the screen belongs to the second offer.
    return value.map((offer, id) => ({ ...offer, id, endTime: Date.now() + (id - 0.5) * DAY }));
  });
  const accept = refuseRequests('memberReceiveCoupon');
  await open('CouponCenter');
  await pressNth('立即领取', 0);
  await screen.findByText(REFUSAL);
  // The refusal must not be followed by a success message. The next check makes sure that the
  // expired offer is hidden.
  expect(screen.queryByText('领取成功')).toBeNull();
  expect(screen.queryByText('满99减10')).toBeNull();
  accept();
  await pressNth('立即领取', 1);
  await screen.findByText('领取成功');
  // Neither of the rewritten ids, 1 for the coupon or the position for the offer, may be sent.
  expect(sent).toEqual([{ couponId: 9003 }]);
  expect(accounts[0]?.mallCoupons[0]?.name).toBe('twelveOff');
  await open('MyCoupon');
  await screen.findByText('已领取(16)');
});

// A second page that lost its filters would mix in unwanted entries, so both requests are compared
// as a whole. For `ApplyCoupon` further fields in `queryParams` are allowed.
test.each([
  [
    'CouponCenter',
    'pagingAvailableCoupon',
    (queryParams: object) => ({
      queryParams,
      coupon: { lastQty: { operator: 'GT', value: 0 } },
      couponTypeDict: { values: ['CASH', 'DISCOUNT'] },
    }),
  ],
  [
    'ApplyCoupon',
    'BenefitCampaignLink',
    (queryParams: object) => [
      { campaign: { id: { value: '8201' } }, queryParams: expect.objectContaining(queryParams) },
    ],
  ],
  [
    'Posters',
    'PagingWeComPosterFunc',
    (queryParams: object) => [{ posterStatus: { value: 'ENABLED' }, queryParams }],
  ],
] as const)('%s asks for the second page like for the first', async (name, address, queryFor) => {
  await renderApp({ loggedIn: true });
  // With a total of 12 and pages of ten, the list has a reason to ask for a second page.
  rewrite(address, { total: 12 });
  const sent = watch(address);
  await open(name, { campaignId: '8201' } as never);
  const query = (no: number) => queryFor({ page: { no, size: 10 } });
  await waitFor(() => expect(sent).toEqual([query(1), query(2)]));
});

// The answer promises 12 coupons but contains no list. Without a stop, the screen could keep
// asking for the rest.
test('shows an empty coupon centre after a single request if the response contains no coupons', async () => {
  await renderApp();
  // Kept before the spy takes its place; the mock passes other requests on to it and would call
  // itself otherwise.
  const send = global.fetch;
  const asked = jest.spyOn(global, 'fetch').mockImplementation(async (input, init) => {
    const url = String(input instanceof Request ? input.url : input);
    const isList = url.includes('pagingAvailableCoupon');
    return isList ? Response.json({ success: true, data: { total: 12 } }) : send(input, init);
  });
  await open('CouponCenter');
  await screen.findByText('暂无优惠券');
  expect(asked.mock.calls.filter(([input]) => String(input).includes('pagingAvailableCoupon'))).toHaveLength(
    1,
  );
});

test('opens the item of a coupon, unless the user has left before it was found', async () => {
  await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) =>
      Object.assign(lin ?? {}, { mallCoupons: [receive(1, 'passCode'), receive(2, 'mysteryCode')] }),
  });
  await open('MyCoupon');
  await pressNth('立即使用', 1);
  await expectScreen('RandomItemDetail', { shopItemId: 30801, shopId: 5001 });
  await open('MyCoupon');
  // Holds the answer back until `answer` is called, so the test can leave the screen while the
  // item is still being looked up.
  const answer = holdBack('shopSku/query');
  await pressNth('立即使用', 0);
  // Otherwise a second coupon could be pressed, and the first answer would decide which item opens.
  await screen.findByTestId('loading-overlay');
  await open('AppSetting');
  await answer();
  // Leaves time for a late navigation, which would show that the answer still has an effect after
  // the user has left.
  await wait(100);
  await expectScreen('AppSetting');
});

test('a coupon for several items opens the mall', async () => {
  await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) =>
      Object.assign(lin ?? {}, { mallCoupons: [receive(1, 'passCode'), receive(2, 'mysteryCode')] }),
  });
  // The two ids belong to different items, so there is no single item to open, and the mall is the
  // common place for both.
  rewrite('pagingMemberCoupon', (name, value) => (name === 'scopeIds' ? [3080101, 3080301] : value));
  await open('MyCoupon');
  await pressNth('立即使用', 1);
  await expectScreen('Market');
});

test('a coupon opens the place where it is valid', async () => {
  await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) =>
      Object.assign(lin ?? {}, {
        mallCoupons: [receive(1, 'over99'), receive(2, 'pass'), receive(3, 'coffee')],
      }),
  });
  // The callback sees nested values one by one. It turns the pass coupon into one for
  // `PLUS_MEMBER`, and limits the coffee coupon to a single id, 3010201, which has to lead to item
  // 30102.
  rewrite('pagingMemberCoupon', (name, value) => {
    if (value === 'FLY_FREELY') return 'PLUS_MEMBER';
    const coupon = value as Coupon;
    return name === 'coupon' && coupon.couponName === '咖啡专享券'
      ? { ...coupon, scopeIds: [3010201] }
      : value;
  });
  // In the order of the coupons on the screen. The first three belong to the coupons prepared
  // above, the fourth to one that the account has outside `mallCoupons`.
  const targets: [screen: string, params?: object][] = [
    ['Market'],
    ['MemberCenter'],
    ['ItemDetail', { shopItemId: 30102, shopId: 5001 }],
    ['FlightSearch'],
  ];
  for (const [index, target] of targets.entries()) {
    await open('MyCoupon');
    await pressNth('立即使用', index);
    await expectScreen(...target);
  }
});
