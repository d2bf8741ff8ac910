/*
 * Drives the purchase screen as a user would, against a simulated back end whose `world` holds the
 * accounts, sessions and orders. Most tests open a purchase, choose passengers, wait until the
 * screen shows the result and then look at the stored orders or at the requests collected by
 * `watch`. A watcher sees requests from the moment it is set up, so its place among the steps
 * decides what it counts. `rewrite` and `world.mood` change or fail the answers midway. The table
 * at the end calls `findMissing` directly, without a screen.
 */
import { receive } from '@backend/seed/mall/coupons';
import type { World } from '@backend/world';
import { ordersOf } from '@test/ordered';
import { expectScreen, press, pressNth, pressTwice, pressUntil, returnToApp, type, wait } from '@test/person';
import { buy, openPurchase } from '@test/purchase';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import type { ProductRule } from '@/services/types/exchange';
import type { RenderRequest } from '@/services/types/trade/checkout';
import { refetchScreen } from '@/utils/hooks/use-refetch';
import type { Choices } from '../preorder/choices';
import { findMissing } from './passenger-rules';

/**
 * The prices below rest on these three products. A box costs ¥299 for each passenger, so two
 * passengers make ¥598. The pass has a rule about its passengers, and the membership needs none at
 * all.
 */
const BOX = { shopSkuId: 3_081_301, businessType: 'RANDOM_PRODUCT' };
const PASS = { shopSkuId: 3_080_303, businessType: 'FLY_FREELY' };
const PLUS = { shopSkuId: 3_081_401, businessType: 'PLUS_MEMBER' };

/**
 * Resolves to the world, so a test can go on changing the back end after the screen is open.
 * `prepare` gets the same world for what must be in place from the start, such as extra coupons or
 * a failing request.
 */
const confirm = (line: typeof BOX, prepare?: (world: World) => void) =>
  openPurchase(buy(line), { screen: 'PreOrderV2', prepare });
/**
 * Waits for the text and accepts several matches, since an amount can appear more than once on the
 * screen. It must be awaited, or the test goes on with the old price.
 */
const priceIs = (price: string) => screen.findAllByText(price);
/**
 * Looks the button up at the moment of the call and throws if it isn't there, so wait for the
 * screen first.
 */
const submit = () => screen.getByRole('button', { name: '提交订单' });

it('orders a box for each passenger, once, with a coupon for each', async () => {
  const world = await confirm(BOX, ({ accounts: [lin] }) =>
    lin?.mallCoupons.push(receive(52_001, 'mystery')),
  );
  await press('林晓航');
  // The next passenger is pressed only once this choice shows, so the party grows one by one.
  await waitFor(() => expect(screen.getByRole('checkbox', { name: '林晓航' })).toBeChecked());
  await press('周屿');
  await priceIs('¥598.00');
  await press(/^平台优惠券/);
  // With one of these coupons taken, the one for ¥20 can't be added, so two different kinds don't
  // mix.
  await pressNth('盲盒每人立减50', 1, 'checkbox');
  expect(screen.getByRole('checkbox', { name: '盲盒尝鲜立减20' })).toBeDisabled();
  // One coupon for two passengers is refused with a message, and the list stays open for the
  // second coupon.
  await press('确定');
  await screen.findByText('勾选券的数量必须与乘机人数量保持一致');
  await pressNth('盲盒每人立减50', 2, 'checkbox');
  await press('确定');
  // Two coupons of ¥50 take ¥100 off: 598 - 100 = 498.
  await priceIs('¥498.00');
  await press(/^联系人/);
  await press('13708710268');
  await screen.findByText('周屿 13708710268');
  expect(submit()).toBeDisabled();
  await press('同意以上条款');
  // The slow answer keeps the first order pending while the second press arrives. Without the
  // delay the test could pass even if two presses made two orders.
  world.mood.delay = 200;
  await pressTwice('提交订单');
  await expectScreen('Cashier');
  const [order, ...others] = ordersOf(world);
  // There is exactly one order, and its bill is in cents: ¥498.00 is 49,800.
  expect([others.length, order?.contract.bills[0]?.cents]).toEqual([0, 49_800]);
  expect(order?.flight?.passengers.map(({ name }) => name)).toEqual(['林晓航', '周屿']);
  expect(order?.flight?.contact?.contactName).toBe('周屿');
  expect(order?.contract.coupons).toEqual([51_005, 52_001]);
  // Going back from the cashier leads home, not to the form of an order that already exists.
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

it('keeps the coupons when only a passenger’s details change, but not for fewer passengers', async () => {
  await confirm(BOX);
  await press('林晓航');
  await waitFor(() => expect(screen.getByRole('checkbox', { name: '林晓航' })).toBeChecked());
  await press('周屿');
  await priceIs('¥598.00');
  // Presses each matching coupon, which turns its state around: the first call takes both, the
  // second takes them off and the third takes them again.
  const toggleCoupons = async () => {
    await press(/^平台优惠券/);
    for (const coupon of await screen.findAllByRole('checkbox', { name: '盲盒每人立减50' }))
      fireEvent.press(coupon);
    await press('确定');
  };
  await toggleCoupons();
  await priceIs('¥498.00');
  await toggleCoupons();
  // The old price has to disappear first. Otherwise the next wait for ¥498.00 could be met by the
  // price from before.
  await waitFor(() => expect(screen.queryAllByText('¥498.00')).toEqual([]));
  await toggleCoupons();
  await priceIs('¥498.00');
  const asked = watch<Choices>('order/render');
  await press('编辑 周屿');
  fireEvent.changeText(await screen.findByLabelText('手机号码'), '13812345678');
  await press('确定');
  await press('我已知晓');
  await expectScreen('PreOrderV2');
  // The other passenger is in the request too, so this asks only that the edited one is among
  // them.
  const changed = expect.arrayContaining([expect.objectContaining({ mobile: '13812345678' })]);
  await waitFor(() => expect(asked).toContainEqual(expect.objectContaining({ selectedPassengers: changed })));
  await priceIs('¥498.00');
  // Confirming the same passengers changes nothing.
  const repeated = watch('order/render');
  await press('更多');
  await press('确定');
  // Nothing on the screen tells that no request was sent, so this leaves time for an unwanted one
  // to show up.
  await wait(100);
  expect(repeated).toEqual([]);

  // Two coupons no longer fit one passenger, so the choice is dropped as a whole and the user has
  // to choose again.
  await press('删除 周屿');
  await screen.findByText('修改乘机人后需重新选择优惠券');
  await press('确定');
  await screen.findByText('请选择优惠券');
});

it('uses points beside a coupon, and none once the user declines them', async () => {
  await renderApp({ loggedIn: true });
  const points: Record<string, unknown> = {
    memberPointsIsVisible: true,
    canUsePoints: [500],
    usedPointNum: 500,
    pointDiscountTotalAmt: 5,
  };
  // The values are read for each answer, so changing `points` later changes the answers that
  // follow. `in` also finds keys set to undefined, which lets a field be taken out of the answer.
  rewrite('order/render', (name, value) => (name in points ? points[name] : value));
  await open('PreOrderV2', { purchase: buy(BOX), isWish: true });
  const asked = watch<RenderRequest>('order/render');
  await press('林晓航');
  await waitFor(() => expect(screen.getByRole('checkbox', { name: '林晓航' })).toBeChecked());
  await press(/^平台优惠券/);
  await press('盲盒尝鲜立减20');
  await press('确定');
  // Taking a coupon causes a new request, and only the latest one shows whether coupon, points and
  // wish are sent together.
  await waitFor(() => expect(asked.at(-1)?.chosenPlatformCoupon).toHaveLength(1));
  expect(asked.at(-1)).toMatchObject({
    enablePointDeduction: true,
    usedPointNum: 500,
    enableWish: true,
  });

  // Declining happens in the password dialog, and the password typed before it must not count as
  // consent.
  await press(/^积分抵扣/);
  fireEvent.changeText(await screen.findByLabelText('积分支付密码'), '258036');
  await press('暂不使用积分');
  // The back end leaves out fields without a value. For a moment no points can be used.
  Object.assign(points, {
    usedPointNum: undefined,
    pointDiscountTotalAmt: undefined,
    canUsePoints: undefined,
  });
  await press('提交');
  await screen.findByText('暂不可用');
  // Another passenger causes a new request, which shows that the refusal of points outlasts the
  // change.
  await press('周屿');
  await waitFor(() => expect(asked.at(-1)?.selectedPassengers).toHaveLength(2));
  expect(asked.at(-1)?.enablePointDeduction).toBe(false);
});

it('drops a passenger removed on another phone, even while the list is open', async () => {
  const world = await confirm(BOX);
  await press('更多');
  await screen.findByText('选择乘机人');
  for (const name of ['林晓航', '周屿']) await pressNth(name, -1, 'checkbox');
  await press('确定');
  await priceIs('¥598.00');
  await press('更多');
  await screen.findByText('选择乘机人');
  const [account] = world.accounts;
  // The passenger is taken out of the account itself, as another device would do it. The app
  // learns of it only when it loads the list again on return.
  if (account) account.passengers = account.passengers.filter(({ name }) => name !== '周屿');
  await returnToApp();
  await waitFor(() => expect(screen.queryByText('周屿')).toBeNull());
  const asked = watch('order/render');
  // The removed passenger was still ticked when the list was opened. Confirming must send only the
  // one who is left, so the price falls from ¥598 to ¥299.
  await press('确定');
  await waitFor(() => expect(asked.at(-1)).toMatchObject({ selectedPassengers: [{ name: '林晓航' }] }));
  await priceIs('¥299.00');
});

it('leads to the orders when the answer to an order is lost', async () => {
  const world = await confirm(BOX);
  await press('林晓航');
  await waitFor(() => expect(screen.getByRole('checkbox', { name: '林晓航' })).toBeChecked());
  await press('同意以上条款');
  // The back end still creates the order, but the app gets no answer. It can't tell whether the
  // order exists, so sending it again could make a second one.
  watch('/order/create', { lost: true });
  await press('提交订单');
  await press('查看订单');
  await expectScreen('Orders', { tab: 'shop' });
  // The order was made although the app never heard of it.
  expect(ordersOf(world)).toHaveLength(1);
});

it('drops a passenger deleted on another phone after the order is refused', async () => {
  const world = await confirm(BOX);
  await press('林晓航');
  await waitFor(() => expect(screen.getByRole('checkbox', { name: '林晓航' })).toBeChecked());
  await press('周屿');
  await priceIs('¥598.00');
  await press('同意以上条款');
  const [lin] = world.accounts;
  // The app isn't told of the deletion here, so it submits both passengers and learns of the
  // change from the refusal.
  if (lin) lin.passengers = lin.passengers.filter(({ name }) => name !== '周屿');
  await press('提交订单');
  await press('关闭');
  await priceIs('¥299.00');
  await pressUntil('提交订单', () => expectScreen('Cashier'));
  expect(ordersOf(world)[0]?.flight?.passengers).toHaveLength(1);
});

it('keeps showing the purchase when a passenger is refused', async () => {
  await confirm(BOX);
  await press('林晓航');
  await waitFor(() => expect(screen.getByRole('checkbox', { name: '林晓航' })).toBeChecked());
  const refusal = { buyCanBuyTO: { canBuy: false, reason: '周屿不能购买', operation: '1' } };
  // A request is in `asked` before its answer is changed, so the length is 1 for the first answer,
  // which becomes a refusal. From the second on, answers pass through as they are.
  const asked: unknown[] = watch('order/render', {
    change: answer =>
      asked.length > 1 ? answer : new Response(JSON.stringify({ success: true, data: refusal }), answer),
  });
  await press('周屿');
  await screen.findByText('周屿不能购买');
  // The dialog hides the page behind it from queries by role, so hidden elements have to be
  // included to see that the purchase is still there.
  expect(screen.getByRole('checkbox', { name: '林晓航', includeHiddenElements: true })).toBeChecked();
  await press('确定');
  await waitFor(() => expect(asked).toHaveLength(2));
  // The retry goes out without the refused passenger, which brings the price back to ¥299.
  expect(asked[1]).toMatchObject({ selectedPassengers: [{ name: '林晓航' }] });
  await priceIs('¥299.00');
});

it('lets the user remove a passenger who is refused repeatedly', async () => {
  await confirm(BOX);
  await press('林晓航');
  await waitFor(() => expect(screen.getByRole('checkbox', { name: '林晓航' })).toBeChecked());
  const refusal = { canBuy: false, reason: '每人限购1件', operation: '1' };
  let isRefused = true;
  // `isRefused` is read for each answer, so the retry is refused as well, until the test sets it
  // to false.
  rewrite('order/render', (name, value) => (name === 'buyCanBuyTO' && isRefused ? refusal : value));
  await press('周屿');
  await screen.findByText('每人限购1件');
  const asked = watch('order/render');
  await press('确定');
  await waitFor(() => expect(asked).toHaveLength(1));
  // The retry gets the same reason again. The pause gives the dialog time to reappear, which would
  // trap the user in a loop of confirming.
  await wait(500);
  expect(screen.queryByText('每人限购1件')).toBeNull();
  isRefused = false;
  // The refused passenger is still on the page and can be removed by hand.
  await press('删除 周屿');
  await priceIs('¥299.00');
});

it('shows the reason instead of an order of ¥0 if the first answer is a refusal', async () => {
  await renderApp({ loggedIn: true });
  const data = { buyCanBuyTO: { canBuy: false, reason: '已售罄', operation: '1' } };
  let isSoldOut = true;
  const asked = watch('order/render', {
    // With no earlier answer, there is no purchase to keep showing, so the page itself has to give
    // the reason.
    change: answer => (isSoldOut ? new Response(JSON.stringify({ success: true, data }), answer) : answer),
  });
  await open('PreOrderV2', { purchase: buy(BOX) });
  await press('确定');
  // One request comes from opening the screen and one from confirming the dialog.
  await waitFor(() => expect(asked).toHaveLength(2));
  // The second refusal has the same reason, so it stands on the page once and not in a dialog as
  // well.
  await waitFor(() => expect(screen.getAllByText('已售罄')).toHaveLength(1));
  expect(screen.queryByText(/合计/)).toBeNull();
  isSoldOut = false;
  await press('重试');
  await priceIs('¥299.00');
});

it('retries only once when a passenger is refused for a new reason each time', async () => {
  await confirm(BOX);
  await press('周屿');
  let times = 0;
  // Only the refusal field raises the counter, so each answer has a new reason: 余票1张, then 余票2张.
  // Comparing reasons can't end the retries here; something else has to.
  rewrite('order/render', (name, value) =>
    name === 'buyCanBuyTO' ? { canBuy: false, reason: `余票${++times}张`, operation: '1' } : value,
  );
  await screen.findByText('余票1张');
  await press('确定');
  await screen.findByText('余票2张');
  // Watching starts after the retry, so the empty list means that confirming the second refusal
  // sends nothing more.
  const asked = watch('order/render');
  await press('确定');
  await wait(500);
  expect(asked).toEqual([]);
});

it('prices the confirmed passengers after another change has failed', async () => {
  const world = await confirm(BOX);
  await press('林晓航');
  await waitFor(() => expect(screen.getByRole('checkbox', { name: '林晓航' })).toBeChecked());
  await press('周屿');
  await priceIs('¥598.00');
  world.mood.failing = 'order/render';
  await press('删除 周屿');
  await screen.findAllByText('系统繁忙，请稍后重试');
  world.mood.failing = '';
  const asked = watch('order/render');
  await press('更多');
  await press('确定');
  // The removal failed, so both passengers are still confirmed. The pattern demands exactly one
  // request with two passengers, and `{}` stands for whoever comes first.
  await waitFor(() => expect(asked).toMatchObject([{ selectedPassengers: [{}, { name: '周屿' }] }]));
});

it('orders nothing when the price changes behind the terms', async () => {
  const world = await confirm(PLUS);
  fireEvent.press(await screen.findByRole('checkbox'));
  await press('提交订单');
  await screen.findByText('好的，继续');
  // The amount changes while the terms are open, and returning to the app loads it. The user
  // agreed to the earlier price, so accepting the terms now must not place an order.
  rewrite('order/render', { needPayAmt: 399 });
  await returnToApp();
  await screen.findAllByText('399');
  await press('好的，继续');
  await screen.findByText('未提交成功，请重新提交');
  expect(ordersOf(world)).toEqual([]);
});

it('starts fresh with each purchase, even while another one is open', async () => {
  await confirm(BOX);
  await press('林晓航');
  await waitFor(() => expect(screen.getByRole('checkbox', { name: '林晓航' })).toBeChecked());
  await press('同意以上条款');
  await open('MyCoupon');
  // The box stays open beneath, with a passenger chosen and its terms accepted. Neither may carry
  // over to the pass.
  await open('PreOrderV2', { purchase: buy({ ...PASS, shopSkuId: 3_080_301 }) });
  // The best coupon is applied before a passenger is chosen.
  await screen.findByText('-¥100.00');
  for (const name of ['林晓航', '同意以上条款'])
    expect(await screen.findByRole(/^(checkbox|switch)$/, { name })).not.toBeChecked();
});

it('sells no pass before its rule has loaded and its notice was read', async () => {
  // The rule fails from the first request on. Without it the app can't know how many passengers
  // the pass needs, so there is no button to submit.
  const world = await confirm(PASS, ({ mood }) => {
    mood.failing = 'query-product-rule';
  });
  await screen.findByRole('button', { name: '重试' });
  expect(screen.queryByText('提交订单')).toBeNull();
  world.mood.failing = '';
  await press('重试');
  // One passenger is chosen without a press, and the pass takes two: 2 - 1 = 1 is still open.
  await screen.findByText('还需选择1名乘机人');
  await press('同意以上条款');
  await waitFor(() =>
    expect(screen.getByRole(/^(checkbox|switch)$/, { name: '同意以上条款' })).toBeChecked(),
  );
  // Accepting the terms isn't enough while a passenger is missing.
  expect(submit()).toBeDisabled();
  await press('周亦安');
  await waitFor(() => expect(submit()).toBeEnabled());
  // The pass is for two.
  await press('周屿');
  // Opens the notice and waits for its countdown. The button can't be pressed while seconds are
  // shown, so a press before that would do nothing.
  const readNotice = async () => {
    await pressUntil('提交订单', () => screen.getByText(/^我已阅读\(\ds\)$/));
    const read = screen.getByRole('button', { name: /^我已阅读/ });
    expect(read).toBeDisabled();
    await waitFor(() => expect(read).toBeEnabled());
  };
  await readNotice();
  // The child's record changes on another phone meanwhile.
  const passengers = world.accounts[0]?.passengers ?? [];
  // Changes a detail but not who flies, so comparing ids alone wouldn't notice it.
  Object.assign(passengers.find(({ name }) => name === '周亦安') ?? {}, { certificateNo: 'E1' });
  await returnToApp();
  await screen.findByText(/E1$/);
  const sent = watch('order/create');
  // The notice was opened for the old details, so this press must send no order, and the notice
  // has to be read again.
  await press('我已阅读');
  await wait(300);
  expect(sent).toEqual([]);

  await readNotice();
  await press('我已阅读');
  await expectScreen('Cashier');
  // One pass is for both of them.
  const [order] = ordersOf(world);
  expect(order?.lines.map(({ quantity }) => quantity)).toEqual([1]);
  expect(order?.flight?.passengers.map(({ name }) => name)).toEqual(['林晓航', '周亦安']);
});

it('pays for a pass with the coupon of the redeemed code, not with an earlier one', async () => {
  await renderApp({
    loggedIn: true,
    // Both coupons are of the same kind. Only the id tells the redeemed one, 52_002, from the
    // earlier one.
    prepare: ({ accounts: [lin] }) =>
      lin?.mallCoupons.push(receive(52_001, 'passCode'), receive(52_002, 'passCode')),
  });
  const asked = watch('order/render');
  const coupons = { chosenPlatformCoupon: [{ couponId: 52_002 }], noUsePlatformCoupon: false };
  await open('PreOrderV2', { purchase: buy({ ...PASS, shopSkuId: 3_080_301 }), coupons });
  await press('林晓航');
  // Waits for a request with both the coupon and the passenger, since choosing a passenger must
  // not swap the coupon for another.
  await waitFor(() =>
    expect(asked.at(-1)).toMatchObject({ ...coupons, selectedPassengers: [{ name: '林晓航' }] }),
  );
  await priceIs('-¥2,999.00');
});

it('offers another coupon for a pass once the first is taken off', async () => {
  await confirm({ ...PASS, shopSkuId: 3_080_301 }, ({ accounts }) => {
    accounts[0]?.mallCoupons.push(receive(1, 'passCode'));
  });
  // The best coupon is already in use.
  await priceIs('-¥2,999.00');
  // Within this test, this name hides the imported `open`, which opens screens.
  const open = () => press(/^平台优惠券/);
  // A function, so that each call looks at the list as it is then.
  const other = () => screen.findByRole('checkbox', { name: '次卡满1000减100' });
  await open();
  expect(await other()).toBeDisabled();
  // Pressing the chosen coupon takes it off, and the page asks for a choice without a further
  // confirmation.
  await press('随心飞兑换券');
  await priceIs('请选择优惠券');
  await open();
  expect(await other()).toBeEnabled();
});

it('keeps a partner’s code until it is switched off, and spends it once', async () => {
  const world = await confirm(PLUS);
  await press('是否使用京东兑换码支付');
  await type('请输入京东兑换码', 'JD2026 PLUS01');
  // The code is priced when the field loses focus, not while it is typed.
  fireEvent(screen.getByPlaceholderText('请输入京东兑换码'), 'blur');
  await priceIs('¥0.00');
  await press('是否使用京东兑换码支付');
  await waitFor(() => expect(screen.queryByText('¥0.00')).toBeNull());
  // Switching back on brings the price to zero without typing the code again, so switching off
  // only sets it aside.
  await press('是否使用京东兑换码支付');
  await priceIs('¥0.00');
  fireEvent.press(screen.getByText('《购买协议》'));
  await expectScreen('Article');
  // Reading the agreement and coming back must not lose the code either.
  await act(async () => NavigationService.pop());
  await waitFor(() => expect(submit()).toBeOnTheScreen());
  fireEvent.press(await screen.findByRole('checkbox'));
  await waitFor(() => expect(submit()).toBeEnabled());
  await priceIs('¥0.00');
  await press('提交订单');
  await press('好的，继续');
  await expectScreen('Checkout');
  // Only another code is left, so the used one was spent once, although it was typed with a space.
  expect(world.partnerCodes).toEqual(['JD2026PLUS02']);
});

it('updates the price once a refused code is corrected or switched off', async () => {
  await confirm(PLUS);
  await press('是否使用京东兑换码支付');
  const enter = async (code: string) => {
    await type('请输入京东兑换码', code);
    fireEvent(screen.getByPlaceholderText('请输入京东兑换码'), 'blur');
  };
  await enter('JD2026PLUS01');
  await priceIs('¥0.00');
  // One character short, the code is refused. Entering the full one again has to clear the error
  // and bring back the terms.
  await enter('JD2026PLUS0');
  await screen.findAllByText(/兑换码无效/);
  await enter('JD2026PLUS01');
  await waitFor(() => expect(screen.getByRole('checkbox')).toBeOnTheScreen());
  await enter('JD2026PLUS0');
  await screen.findAllByText(/兑换码无效/);
  await press('是否使用京东兑换码支付');
  await priceIs('¥299.00');
  fireEvent.press(await screen.findByRole('checkbox'));
  // The refused code is still in the field, but once it is switched off it must not block the
  // order.
  await waitFor(() => expect(submit()).toBeEnabled());
});

it('orders nothing before the price includes a code that is still being typed', async () => {
  const world = await confirm(PLUS);
  await press('是否使用京东兑换码支付');
  await type('请输入京东兑换码', 'JD2026PLUS01');
  fireEvent.press(await screen.findByRole('checkbox'));
  // The field hasn't lost focus yet, so the code has no price. This press only brings the price up
  // to date: no terms appear and nothing is ordered.
  await press('提交订单');
  await priceIs('¥0.00');
  expect(screen.queryByText('好的，继续')).toBeNull();
  expect(ordersOf(world)).toEqual([]);
});

it('asks users who aren’t verified for the identity check first, also for another purchase', async () => {
  await confirm(BOX, ({ accounts }) => {
    if (accounts[0]) accounts[0].member.verifyStatus = undefined;
  });
  await screen.findByText('去认证');
  // A notification leads to the orders, and from there to the next purchase.
  await open('Orders', {});
  await open('PreOrderV2', { purchase: buy(PLUS) });
  await press('去认证');
  await expectScreen('CreateCertification');
});

it('asks for no identity check after the session has expired', async () => {
  const { sessions } = await confirm(BOX);
  await press('林晓航');
  await waitFor(() => expect(screen.getByRole('checkbox', { name: '林晓航' })).toBeChecked());
  // Ends the session on the back end only, so the app finds out with its next request. Missing
  // details about the member then mean a lost login, not a member who isn't verified.
  sessions.clear();
  await act(async () => refetchScreen());
  await wait(500);
  expect(screen.queryByText('去认证')).toBeNull();
});

/**
 * Only the type matters to the counts, so these passengers need no id or name.
 */
const [adult, child] = [{ passengerType: 'ADT' }, { passengerType: 'CHD' }] as const;
const contact = { selectedContact: { contactName: '林晓航' } };
/**
 * Two passengers of whom exactly one is a child, so each limit can be broken on its own.
 */
const family: ProductRule = { passengerCount: 2, childCountMin: 1, childCountMax: 1 };
// An empty rule gives a count of 0, which skips the checks of number and children. With only a
// count of 2, up to two children are allowed. Three passengers for two give 2 - 3 = -1, and the
// number is reported before the children. The membership is no flight, so even an empty party
// lacks nothing.
test.each<[string | undefined, string, Choices['selectedPassengers'], ProductRule]>([
  ['请添加乘机人', 'RANDOM_PRODUCT', [], {}],
  [undefined, 'RANDOM_PRODUCT', [adult, adult, child], {}],
  [undefined, 'FLY_FREELY', [adult, child], {}],
  [undefined, 'FLY_FREELY', [adult, child], { passengerCount: 2 }],
  ['还需选择1名乘机人', 'FLY_FREELY', [adult], family],
  ['乘机人中须包含1名儿童', 'FLY_FREELY', [adult, adult], family],
  ['乘机人中最多包含1名儿童', 'FLY_FREELY', [child, child], family],
  ['最多选择2名乘机人', 'FLY_FREELY', [adult, adult, child], family],
  [undefined, 'FLY_FREELY', [adult, child], family],
  [undefined, 'PLUS_MEMBER', [], {}],
])('says "%s" of a %s', (missing, type, selectedPassengers, rule) => {
  // A contact is present in each case, so a missing one can't hide the result for the passengers.
  expect(findMissing({ selectedPassengers, ...contact }, type, rule)).toBe(missing);
});
