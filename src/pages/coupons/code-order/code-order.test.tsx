/*
 * Covers codes that are exchanged for coupons, from the pure checks of a row to whole orders. The
 * first tests call `problemOf` and `withResult` directly. The others type codes into the rendered
 * app, then compare the requests sent, the coupons in the simulated account and the screen that
 * opens. Several of them repeat a press or lose a response, to prove that a code is redeemed just
 * once.
 */
import { expectScreen, press, pressNth, pressTwice, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { RequestError } from '@/services/request-error';
import { type CodeRow, problemOf, withResult } from './codes';

const MESSAGES = { invalid: 'invalid', elsewhere: 'elsewhere', channel: 'DOUYIN', wrongChannel: 'others' };
/**
 * Has 14 characters. The table below uses the same code without its last character as the one that
 * is too short.
 */
const TEXT = 'DY2026SANYA001';
const skus = [{ skuName: '昆明' }];

// Each row adds one more condition. Without `found` the lookup is still running, which is no
// problem yet. An empty result and a final refusal both count as invalid, but a busy server keeps
// its own message, because the code may be fine. The last code contains spaces and a line break
// and is still valid with its 14 characters.
test.each<[string, Omit<CodeRow, 'id'>, string | undefined]>([
  ['too short', { text: 'DY2026SANYA00' }, 'invalid'],
  ['being looked up', { text: TEXT }, undefined],
  ['unknown', { text: TEXT, found: {} }, 'invalid'],
  ['refused', { text: TEXT, found: { error: new RequestError('', '', 'no', 'final') } }, 'invalid'],
  ['not answered', { text: TEXT, found: { error: new RequestError('', '', 'busy', 'busy') } }, 'busy'],
  ['from another seller', { text: TEXT, found: { scope: { skus, channels: ['TMALL'] } } }, 'others'],
  ['for another product', { text: TEXT, found: { scope: { skus: [], channels: ['DOUYIN'] } } }, 'elsewhere'],
  ['valid', { text: 'DY20 26SA NYA0 01\n', found: { scope: { skus, channels: ['DOUYIN'] } } }, undefined],
])('a code that is %s', (_, row, problem) => {
  // The id plays no part in these cases, so the table omits it and a fixed one is added here.
  expect(problemOf({ id: 1, ...row }, MESSAGES)).toBe(problem);
});

// Lookups can finish after the user has typed on, so a result must match the row's text as well as
// its id.
test('ignores the response for a code that has changed since', () => {
  // The same id as the row that was looked up, but with a code ending in 2 instead of 1.
  const rows = [{ id: 1, text: 'DY2026SANYA002' }];
  // The rows come back unchanged: the places found for the old code aren't attached to the new
  // one.
  expect(withResult(rows, { id: 1, text: TEXT }, { scope: { skus } })).toEqual(rows);
});

// Follows one code to a paid order. On the way it removes a row and presses the button twice.
test('redeems a code once and opens its order', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  await open('CouponExchangeDouyin');
  await type('请输入抖音发放的券码', 'DY2026XIAN0001');
  await press('添加券码');
  // Fills the second field, so that the removal of the first can be told from a removal of the
  // last.
  fireEvent.changeText(screen.getAllByPlaceholderText('请输入抖音发放的券码')[1] as never, TEXT);
  // The remaining row must keep its own text, which the next line checks.
  await pressNth('移除券码', 0);
  screen.getByDisplayValue(TEXT);
  await screen.findByText('始发地：昆明');
  // The second press must not redeem the code again. The account is expected to hold exactly one
  // coupon afterwards.
  await pressTwice('去兑换');
  await expectScreen('PreOrderV2', { saleType: 'COUPON_EXCHANGE' });
  expect(accounts[0]?.mallCoupons.filter(({ name }) => name === 'mysteryCode')).toHaveLength(1);

  // Doesn't offer coupons that cover only a part of the price.
  await press('林晓航');
  await waitFor(() => expect(screen.getByRole('checkbox', { name: '林晓航' })).toBeChecked());
  await press(/^平台优惠券/);
  await press('盲盒飞行家兑换券');
  expect(screen.queryByText('盲盒每人立减50')).toBeNull();
  await press('确定');
  await screen.findAllByText('¥0.00');
  await press('同意以上条款');
  await press('提交订单');
  await screen.findByText('支付成功');
  // Receiving the coupon isn't enough: paying for the order must also have used it up.
  expect(accounts[0]?.mallCoupons.find(({ name }) => name === 'mysteryCode')?.status).toBe('USE');
});

// Tries three second codes beside the same first one: a duplicate, one for another product and one
// for the same product.
test('redeems several codes for one order, but only for the same product', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  // Collects the bodies of the redeeming requests, so that the end of this part can show which
  // attempts reached the server.
  const sent = watch('batchReceiveCoupon');
  await open('CouponExchangeDouyin');
  const typeCode = (index: number, code: string) =>
    fireEvent.changeText(screen.getAllByPlaceholderText('请输入抖音发放的券码')[index] as never, code);
  await screen.findByPlaceholderText('请输入抖音发放的券码');
  typeCode(0, TEXT);
  await press('添加券码');
  // Waits until both rows show their places. With one lookup still open, the button's behaviour
  // would depend on timing.
  const typeSecond = async (code: string) => {
    typeCode(1, code);
    await waitFor(() => expect(screen.getAllByText('始发地：昆明')).toHaveLength(2));
  };
  await typeSecond(TEXT);
  await press('去兑换');
  await screen.findByText('请勿重复输入抖音发放的券码');
  await press('确定');
  await typeSecond('DY2026XIAN0001');
  await pressUntil('去兑换', () => screen.getByText('这些券码适用的产品不同，请分别兑换'));
  await press('确定');
  // The mixed codes were sent, but no coupon may have been received, or the codes would be lost to
  // separate orders.
  expect(accounts[0]?.mallCoupons.map(({ name }) => name)).not.toContain('mysteryCode');
  await typeSecond('DY2026SANYA002');
  await pressUntil('去兑换', () => expect(NavigationService.getCurrentNav()?.name).toBe('PreOrderV2'));
  // Two requests for three attempts: the duplicate was stopped before anything was sent.
  expect(sent).toEqual([
    { couponCodes: [TEXT, 'DY2026XIAN0001'] },
    { couponCodes: [TEXT, 'DY2026SANYA002'] },
  ]);
  expect(NavigationService.getParams()).toMatchObject({
    purchase: { orderLineList: [{ shopSkuId: 3_080_101, businessType: 'RANDOM_PRODUCT' }] },
  });

  await press('林晓航');
  await waitFor(() => expect(screen.getByRole('checkbox', { name: '林晓航' })).toBeChecked());
  // A second traveller, so that the order needs both coupons.
  await press('周屿');
  await screen.findAllByText('¥396.00');
  await press('同意以上条款');
  await press('提交订单');
  // A product from a code can't be paid with money, so the order is refused as long as an amount
  // is due.
  await screen.findByText(/^券码兑换的商品不可使用现金购买/);
  await pressNth('确定', -1);
  await press(/^平台优惠券/);
  // The coupons have the same name and are told apart by position. Both have to be ticked to bring
  // the total from ¥396.00 to ¥0.00.
  for (const index of [0, 1]) await pressNth('盲盒飞行家兑换券', index, 'checkbox');
  await press('确定');
  await screen.findAllByText('¥0.00');
  await press('提交订单');
  await screen.findByText('支付成功');
  // Counts used coupons only, which proves that the order consumed both and not just one.
  const used = accounts[0]?.mallCoupons.filter(({ status }) => status === 'USE');
  expect(used?.map(({ name }) => name)).toEqual(['mysteryCode', 'mysteryCode']);
});

// Uses the screen for flight passes, which takes another kind of code and passes the received
// coupon on to the order.
test('selects the coupon of a flight pass in its order', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  // The pattern matches the lookup and the redemption, so `sent` also shows their order.
  const sent = watch(/queryEffectScopes|batch-receive/);
  await open('CouponExchangeFlyfreely');
  // Typed with spaces. Both requests below must contain the code without them.
  await type('请输入有效的券码', 'KVPASS 2026 0001');
  await screen.findByText('全国版');
  await press('去兑换');
  await expectScreen('PreOrderV2');
  expect(sent).toEqual([
    { couponCode: 'KVPASS20260001' },
    { couponCodes: ['KVPASS20260001'], bizType: 'FLY_FREELY_RECEIVE' },
  ]);
  // The coupon's id is created during the test, so it is read from the account to compare it with
  // the one chosen in the order.
  const [coupon] = accounts[0]?.mallCoupons ?? [];
  expect(coupon?.name).toBe('passCode');
  expect(NavigationService.getParams()).toEqual({
    purchase: {
      tradeType: 'bbc',
      orderSource: 'PRODUCT_DETAIL_PAGE',
      orderLineList: [{ shopSkuId: 3_080_301, tradeQty: 1, orderedQty: 1, businessType: 'FLY_FREELY' }],
    },
    coupons: {
      chosenPlatformCoupon: [{ couponId: coupon?.id }],
      noUsePlatformCoupon: false,
      chosenShopCouponList: [],
    },
    saleType: 'DIRECT_SALE',
  });
  // The discount shows that the order has applied the coupon it was given, without the user
  // selecting it.
  await screen.findByText(/-¥2,999/);
});

// An order needs a product, so a redemption that answers with none leaves the user on this screen
// with an explanation.
test('a redeemed code without a product opens no order', async () => {
  await renderApp({ loggedIn: true });
  // Changes only the response to the redemption. The earlier lookup still finds the pass, so the
  // button can be pressed.
  rewrite('batch-receive-coupon-instance', { skus: [] });
  await open('CouponExchangeFlyfreely');
  await type('请输入有效的券码', 'KVPASS20260001');
  await screen.findByText('全国版');
  await press('去兑换');
  await screen.findByText('该券码不适用于本页面兑换，请前往我的优惠券兑换');
  await expectScreen('CouponExchangeFlyfreely');
});

// Fails at two points, first in the lookup and then in the redemption. The typed code has to
// outlast both.
test('a code survives a failed check and a lost response', async () => {
  const { accounts, mood } = await renderApp({ loggedIn: true });
  const button = () => screen.getByRole('button', { name: '去兑换' });
  mood.failing = 'queryEffectScopes';
  await open('CouponExchangeDouyin');
  await type('请输入抖音发放的券码', TEXT);
  await screen.findByText('系统繁忙，请稍后重试');
  // A code that couldn't be checked isn't treated as valid, though its text is complete.
  expect(button()).toBeDisabled();
  mood.failing = '';
  // Starts the lookup again without any change to the text.
  await press('重试');
  await screen.findByText('始发地：昆明');

  let isLost = true;
  // Throws once the answer exists, so the coupon may already have been received although the app
  // sees a failed connection.
  watch('batchReceiveCoupon', {
    change(answer) {
      if (isLost) throw new TypeError('offline');
      return answer;
    },
  });
  await press('去兑换');
  await press('确定');
  await expectScreen('CouponExchangeDouyin');
  // The code is still in its field, so the user can try again without typing it.
  screen.getByDisplayValue(TEXT);
  isLost = false;
  await pressUntil('去兑换', () => expect(NavigationService.getCurrentNav()?.name).toBe('PreOrderV2'));
  // The retry ends in the order with one coupon in the account, not two.
  expect(accounts[0]?.mallCoupons.filter(({ name }) => name === 'mysteryCode')).toHaveLength(1);
});

// Checks the limit on rows and that one bad code blocks the others.
test('takes up to four codes, which are redeemed only if all are valid', async () => {
  await renderApp({ loggedIn: true });
  await open('CouponExchangeDouyin');
  await screen.findByPlaceholderText('请输入抖音发放的券码');
  const fields = () => screen.getAllByPlaceholderText('请输入抖音发放的券码');
  // Reads the values of all the fields in order, so a check covers both their number and which
  // text survived.
  const texts = () => fields().map(({ props }) => props.value);
  // Repeats the press until the expected number of fields is there, since a new row may not appear
  // at once.
  const add = (count: number) => pressUntil('添加券码', () => expect(fields()).toHaveLength(count));
  fireEvent.changeText(fields()[0] as never, 'DY2026XIAN0001');
  await add(2);
  fireEvent.changeText(fields()[1] as never, TEXT);
  await waitFor(() => expect(screen.getAllByText('始发地：昆明')).toHaveLength(2));
  // Removes the first of two filled rows. The text that stays must be that of the second.
  await pressNth('移除券码', 0);
  await waitFor(() => expect(texts()).toEqual([TEXT]));
  await add(2);
  fireEvent.changeText(fields()[1] as never, 'TM2026SANYA001');
  // The code is known but comes from another channel, so the message differs from that for an
  // invalid code.
  await screen.findByText('券码不是抖音发放的券码');
  // The first code is valid by now, so the second alone keeps the button disabled.
  expect(screen.getByRole('button', { name: '去兑换' })).toBeDisabled();
  fireEvent.changeText(fields()[1] as never, 'DY2026SANYA002');
  await waitFor(() => expect(texts()).toEqual([TEXT, 'DY2026SANYA002']));
  await waitFor(() => expect(screen.getByRole('button', { name: '去兑换' })).toBeEnabled());
  await add(3);
  await add(4);
  // With four rows the button still responds, but with a message instead of a fifth row.
  await pressUntil('添加券码', () => screen.getByText('最多添加4个券码'));
  expect(fields()).toHaveLength(4);
});
