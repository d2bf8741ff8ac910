/*
 * Runs the order page against a simulated back end, from opening a purchase up to the payment
 * screen or the list of orders. A test usually opens the page through `confirm`, works it by its
 * visible texts, and then compares the orders, cards and points in `world` with what the page
 * showed. Requests are recorded with `watch`, altered with `rewrite` and delayed with `holdBack`.
 * Where these are set up after the page has opened, the first price isn't affected, and the
 * requests that they record start with the next one.
 */
import { digest } from '@backend/seed/account';
import { receive } from '@backend/seed/mall/coupons';
import { createSlots, describeSlot } from '@backend/seed/orders/slots';
import type { World } from '@backend/world';
import { advanceMinutes } from '@test/backend';
import { ordersOf } from '@test/ordered';
import { holdPaymentApp } from '@test/payment-app';
import { expectScreen, press, pressNth, pressTwice, pressUntil, returnToApp, type, wait } from '@test/person';
import { buy, openPurchase } from '@test/purchase';
import { open, renderApp } from '@test/render-app';
import { holdBack, REFUSAL, refuseRequests, rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import type { SavedAddress } from '@/services/types/basic';
import type { RenderRequest } from '@/services/types/trade/checkout';

/** A bag for ¥329. Lin has a coupon of ¥40 for it. */
const BAG = buy({ shopSkuId: 3_010_201 });

/**
 * Opens a purchase and waits for the order button, so a test starts on a loaded page. Purchases
 * that can't be ordered at first use `openPurchase` directly.
 */
async function confirm(...purchase: Parameters<typeof openPurchase>) {
  const world = await openPurchase(...purchase);
  await screen.findByRole('button', { name: '提交订单' });
  return world;
}

// Undoes the spies of a test, so that they don't reach the next one.
afterEach(() => jest.restoreAllMocks());

/** In yuan, per order. */
const dueOf = (world: World) => ordersOf(world).map(({ contract }) => (contract.bills[0]?.cents ?? 0) / 100);

// The slow back end leaves time to press the button twice and to go back before the order is
// answered. The page must still be there after the back key, and the payment must open once the
// answer arrives. The payment replaces the order page in the history, so going back from it leads
// to Home.
it('orders what is shown once, and going back never leads to ordering again', async () => {
  const world = await confirm(BAG);
  world.mood.delay = 300;
  await type('选填，请详细说明您的需求', '放门口');
  await pressTwice('提交订单');
  await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
  await expectScreen('PreOrder');
  await expectScreen('Cashier');
  // ¥329 less the coupon of ¥40. The single entry also proves that the second press placed no
  // order.
  expect(dueOf(world)).toEqual([289]);
  expect(ordersOf(world)[0]?.note).toBe('放门口');
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

// Opens a second order page over the first one. The price in points appears only with the second
// purchase, so waiting for it keeps the check for the missing note from passing too early.
it('clears the note written for another purchase', async () => {
  await confirm(BAG);
  await type('选填，请详细说明您的需求', '放门口');
  await open('MyCoupon');
  await open('PreOrder', { purchase: buy({ shopSkuId: 3_020_701 }) });
  await screen.findAllByText('3,900积分');
  expect(screen.queryByDisplayValue('放门口')).toBeNull();
});

it.each(['PreOrder', 'PreOrderV2'] as const)('leads from %s to the cart without a purchase', async name => {
  await renderApp({ loggedIn: true });
  await open(name);
  await expectScreen('Cart');
});

// In both cases the order exists in the back end, but the app can't know it. It must lead to the
// list of orders rather than let the user order again.
it.each([
  ['the answer is lost', { lost: true }, /^网络连接中断/],
  ['the answer is empty', { change: () => new Response('{"success":true}') }, /^暂未收到结果/],
])('leads to the orders when %s', async (_, fault, words) => {
  const world = await confirm(BAG);
  // The returned function lets the held answer through. Until then the app waits for its answer,
  // although the back end already has the order.
  const answer = holdBack('/order/create');
  const sent = watch('/order/create', fault);
  // Now the purchase limit refuses a second order, which doesn't tell whether the first one was placed.
  Object.assign(world.items.find(({ id }) => id === 30102) ?? {}, { most: 1 });
  await pressTwice('提交订单');
  await waitFor(() => expect(ordersOf(world)).toHaveLength(1));
  // The price is requested again while the order is still unanswered.
  await returnToApp();
  // Gives the new price time to arrive. Without the wait, the missing text would prove nothing,
  // because the refusal might just not have been shown yet.
  await wait(300);
  expect(screen.queryByText(/每人限购/)).toBeNull();
  await answer();
  await screen.findByText(words);
  await wait(300);
  expect(screen.queryByText(/每人限购/)).toBeNull();
  await press('查看订单');
  await expectScreen('Orders', { tab: 'shop' });
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
  // One request and one order of ¥289, so neither the second press nor the price refresh sent
  // another one.
  expect([sent.length, dueOf(world)]).toEqual([1, [289]]);
});

// The price rises from ¥329 to ¥339 behind the page. The first press must order nothing, and the
// new total, 339 - 40 = 299, must be visible before an order at that price succeeds.
it('orders nothing at a price that wasn’t shown', async () => {
  const world = await confirm(BAG);
  Object.assign(world.items.find(({ id }) => id === 30102) ?? {}, { price: 339 });
  await press('提交订单');
  await screen.findByText('商品价格或优惠已变动，请重新确认订单');
  await press('关闭');
  await screen.findAllByText('¥299.00');
  await pressUntil('提交订单', () => expect(ordersOf(world)).toHaveLength(1));
  await expectScreen('Cashier');
  expect(dueOf(world)).toEqual([299]);
});

// Choosing another address requests the price, which fails. The button stays disabled because the
// last price belongs to the old address.
it('orders nothing while the price is unknown', async () => {
  const world = await confirm(BAG);
  world.mood.failing = 'order/render';
  await press(/^林建国/);
  await press(/^林晓航/);
  const submit = screen.getByRole('button', { name: '提交订单' });
  await waitFor(() => expect(screen.getByText('系统繁忙，请稍后重试')).toBeTruthy());
  expect(submit).toBeDisabled();
  world.mood.failing = '';
  // Pressing the message requests the price again with the choice that failed. `useRendering`
  // stores a choice before it sends the request, and keeps it after an error that can be retried,
  // so the order goes to 林晓航 without choosing him again.
  await press('系统繁忙，请稍后重试');
  await waitFor(() => expect(submit).toBeEnabled());
  await press('提交订单');
  await expectScreen('Cashier');
  expect(ordersOf(world)[0]?.contract.address?.receiverName).toBe('林晓航');
});

// Returning to the app requests the price with unchanged choices. There is no new choice to drop,
// so `useRendering` passes the refusal on, and the page shows it as a button that requests the
// price again.
it('requests the price again when the user presses the reason of a refusal', async () => {
  await confirm(BAG);
  await type('选填，请详细说明您的需求', '放门口');
  const accept = refuseRequests('order/render');
  await returnToApp();
  const reason = await screen.findByRole('button', { name: REFUSAL });
  expect(screen.getByRole('button', { name: '提交订单' })).toBeDisabled();
  accept();
  fireEvent.press(reason);
  await pressUntil('提交订单', () => expect(NavigationService.getCurrentNav()?.name).toBe('Cashier'));
});

// The address list fails from the start, but the price answer still names an address, so the page
// can be used. Loading the list again must not rebuild the page, or the note would be lost.
it('keeps the note while the addresses load again after a failure', async () => {
  const prepare = ({ mood }: World) => Object.assign(mood, { failing: 'address/list' });
  const { mood } = await confirm(BAG, { prepare });
  await type('选填，请详细说明您的需求', '放门口');
  mood.failing = '';
  await press(/^林建国/);
  await screen.findByText('林晓航');
  // `getByDisplayValue` throws if nothing matches, so this line is the check itself.
  screen.getByDisplayValue('放门口');
});

// The new address is added in the back end while the page is open. The refused list must be
// requested again when the user opens the address book, or 王小明 would stay missing.
it('offers a new address although the list was refused once', async () => {
  const { accounts } = await confirm(BAG);
  const [lin] = accounts;
  lin?.addresses.push({ ...lin.addresses[1], id: 49_001, receiverName: '王小明' } as SavedAddress);
  const accept = refuseRequests('address/list');
  await returnToApp();
  await screen.findByText(REFUSAL);
  accept();
  await press(/^林建国/);
  await screen.findByText('王小明');
});

// The back end refuses the removal of the coupon for good. `useRendering` then prices the last
// accepted choices again, and the next choice must build on those and not on the refused one.
it('drops a choice that the back end refuses', async () => {
  const world = await confirm(BAG);
  // The callback reads the list that `watch` is still returning, which is why its result type is
  // written out: TypeScript couldn't infer it from a value that refers to itself. It refuses
  // whenever the latest request asks for no shop coupon.
  const asked = watch<{ chosenShopCouponList?: { noUseShopCoupon?: boolean }[] }>('order/render', {
    change: (answer): Response =>
      asked.at(-1)?.chosenShopCouponList?.[0]?.noUseShopCoupon
        ? new Response('{"success":false,"message":"优惠券状态异常"}')
        : answer,
  });
  await press(/^店铺优惠券/);
  fireEvent.press(await screen.findByRole('checkbox', { name: '旗舰店满300减40' }));
  await screen.findByText('优惠券状态异常');
  await press(/^林建国/);
  await press(/^林晓航/);
  await pressUntil('提交订单', () => expect(ordersOf(world)).toHaveLength(1));
  // 329 - 40 = 289: the coupon is still used, while the address chosen after the refusal was
  // accepted.
  expect(dueOf(world)).toEqual([289]);
  expect(ordersOf(world)[0]?.contract.address?.receiverName).toBe('林晓航');
});

// The refused request shows its reason, and `useRendering` then prices the old choices again,
// which fails for the same reason. That second request runs through `quietly`, so the text must
// not appear a third time.
it('shows only once that the goods are gone', async () => {
  const world = await confirm(BAG);
  world.items = world.items.filter(({ id }) => id !== 30102);
  await press(/^林建国/);
  await press(/^林晓航/);
  await waitFor(() => expect(screen.getAllByText('商品不存在')).toHaveLength(2));
  // One of them stays above the button.
  await wait(300);
  expect(screen.getAllByText('商品不存在')).toHaveLength(2);
});

// Removes the coupon first, so the cards have the full ¥329 to cover. A later price request for
// the cards must not bring the coupon back, which would make the total ¥153 instead of ¥193.
it('never reapplies a removed coupon, and uses gift cards only for what they cover', async () => {
  const world = await confirm(BAG);
  await press(/^店铺优惠券/);
  fireEvent.press(await screen.findByRole('checkbox', { name: '旗舰店满300减40' }));
  await waitFor(() => expect(screen.queryByText('-¥40.00')).toBeNull());
  await press(/^礼品卡/);
  await pressNth(/^卡号/, 0, 'checkbox');
  await screen.findByText(/^本次使用/);
  await press('确定');
  await screen.findByText('已选1张');
  // Adds the second card later, deselects it and selects it again.
  await press(/^礼品卡/);
  await expectScreen('SelectCard');
  // Each press toggles the second card: selected, deselected, selected. The count of cards in use
  // must follow each answer, while the first card stays chosen throughout.
  for (const used of [2, 1, 2]) {
    await pressNth(/^卡号/, 1, 'checkbox');
    await waitFor(() => expect(screen.getAllByText(/^本次使用/)).toHaveLength(used));
  }
  await press('确定');
  await screen.findAllByText('¥193.00');
  await press('提交订单');
  await expectScreen('Cashier');
  expect(dueOf(world)).toEqual([193]);
  // The two cards cover 329 - 193 = ¥136 and are both used up.
  expect(world.giftCards.slice(0, 2).map(({ left }) => left)).toEqual([0, 0]);
});

// The answer to the binding is lost although the back end has bound the card. The list must
// therefore show it as a third card, and the card chosen before must stay selected.
it('pays with a gift card whose binding got no answer, with one chosen before, and with money for the rest', async () => {
  const paymentApp = holdPaymentApp();
  const world = await confirm(BAG);
  watch('/card/exchange', { lost: true });
  await press(/^礼品卡/);
  await pressNth(/^卡号/, 1, 'checkbox');
  await screen.findByText(/^本次使用/);
  await type('请输入卡密绑定礼品卡', ' KORVANA2026 ');
  await press('绑定');
  await screen.findByText(/^是否将当前礼品卡绑定到本账户/);
  // The page behind the dialog has a 确定 button too. The last match is the one in the dialog.
  await pressNth('确定', -1);
  await waitFor(() => expect(screen.getAllByRole('checkbox', { name: /^卡号/ })).toHaveLength(3));
  await pressNth(/^卡号/, 2, 'checkbox');
  await waitFor(() => expect(screen.getAllByText(/^本次使用/)).toHaveLength(2));
  await press('确定');
  // 329 - 40 = ¥289 after the coupon. The cards pay 36 + 200 = ¥236 of it, which leaves ¥53 for
  // the payment app.
  await screen.findAllByText('¥53.00');
  await press('提交订单');
  await press('确定支付¥53.00');
  await paymentApp.pay();
  await screen.findByText('金额¥53.00');
  await press('查看订单');
  await screen.findByText('-¥236.00');
  expect(world.payments.map(({ cash }) => cash)).toEqual([53]);
  expect(world.giftCards.find(({ secret }) => secret === 'KORVANA2026')?.left).toBe(0);
});

// A price in points makes `useSubmitOrder` ask for the password first. A wrong one must leave the
// sheet open and order nothing. The right one sends the order without another press of the button.
it('asks for the password before points are spent, and orders with it at once', async () => {
  const world = await confirm(buy({ shopSkuId: 3_020_701 }));
  await press('提交订单');
  fireEvent.changeText(await screen.findByLabelText('积分支付密码'), '111111');
  await screen.findByText('密码校验失败，请重新输入');
  expect(ordersOf(world)).toEqual([]);
  // If no money is due, there may be no payment record.
  rewrite('pay-result/query', { paymentRecord: undefined });
  fireEvent.changeText(await screen.findByLabelText('积分支付密码'), '258036');
  await screen.findByText('支付成功');
  expect(dueOf(world)).toEqual([0]);
  // 12,860 - 3,900 = 8,960 points are left, and no money is due.
  expect(world.accounts[0]?.member.pointAccount?.availableAmt).toBe(12_860 - 3900);
});

// Both the price and the password check are held, and the price is released first. It equals the
// one the user agreed to, so the agreement must still hold when the check succeeds.
it('orders at once when only a price refresh came during the password check', async () => {
  await confirm(buy({ shopSkuId: 3_020_701 }));
  const price = holdBack('order/render');
  const check = holdBack('checkPaymentSecret');
  await press('提交订单');
  await returnToApp();
  fireEvent.changeText(await screen.findByLabelText('积分支付密码'), '258036');
  await price();
  await wait(300);
  await check();
  await expectScreen('Checkout');
});

// Each case changes what the user would get while the password sheet is open: 4,900 points instead
// of 3,900, or another address. The right password alone must then not place the order.
it.each([
  [
    'for more points',
    ({ items }: World) => Object.assign(items.find(({ id }) => id === 30207) ?? {}, { pointPrc: 4900 }),
    '4,900积分',
  ],
  [
    'to another address',
    // Without its default address, the address book offers the one before it.
    ({ accounts: [lin] }: World) => lin?.addresses.splice(1, 1),
    '林晓航',
  ],
])('orders nothing %s than shown before the password was entered', async (_, change, shown) => {
  const world = await confirm(buy({ shopSkuId: 3_020_701 }));
  await press('提交订单');
  change(world);
  await returnToApp();
  await screen.findAllByText(shown);
  fireEvent.changeText(await screen.findByLabelText('积分支付密码'), '258036');
  await screen.findByText('未提交成功，请重新提交');
  await waitFor(() => expect(screen.queryByLabelText('积分支付密码')).toBeNull());
  expect(dueOf(world)).toEqual([]);
  // The password was stored before the agreement was found to be broken, so this press orders at
  // once, without opening the sheet again, and at the terms now shown.
  await press('提交订单');
  await expectScreen('Checkout');
});

// The member has no password when the page opens and gets one before the button is pressed. The
// page must use the current state, or it would offer to set a password that already exists.
it('asks for a password set on another phone instead of a new one', async () => {
  const setPassword = (isSet: boolean, { accounts: [lin] }: World) =>
    Object.assign(lin?.member ?? {}, { payPassword: isSet });
  const world = await confirm(buy({ shopSkuId: 3_020_701 }), {
    prepare: world => setPassword(false, world),
  });
  setPassword(true, world);
  await press('提交订单');
  await screen.findByLabelText('积分支付密码');
});

// Two failures in a row: first the password check, then the order itself. Each time the same
// digits must be accepted again, so the field has to be emptied after a failure.
it('accepts the same password again after a failed check or order', async () => {
  const world = await confirm(buy({ shopSkuId: 3_020_701 }));
  world.mood.failing = 'checkPaymentSecret';
  await press('提交订单');
  fireEvent.changeText(await screen.findByLabelText('积分支付密码'), '258036');
  await screen.findByText('系统繁忙，请稍后重试');
  world.mood.failing = '';
  await waitFor(() => expect(screen.getByLabelText('积分支付密码')).toHaveProp('value', ''));
  world.mood.failing = 'order/create';
  fireEvent.changeText(screen.getByLabelText('积分支付密码'), '258036');
  // The password may have been changed on another phone, so the next order asks for it again.
  await waitFor(() => expect(screen.queryByLabelText('积分支付密码')).toBeNull());
  await pressUntil('提交订单', () => screen.getByLabelText('积分支付密码'));
  world.mood.failing = '';
  // An order that follows another one too fast is ignored.
  await wait(500);
  fireEvent.changeText(screen.getByLabelText('积分支付密码'), '258036');
  await screen.findByText('支付成功');
});

// The account starts without a password, so the sheet offers to set one. The code is read from the
// messages that the simulated back end has sent.
it('lets a member without a password for points set one, and orders with it at once', async () => {
  const world = await confirm(buy({ shopSkuId: 3_020_701 }), {
    prepare({ accounts: [lin] }) {
      Object.assign(lin?.member ?? {}, { payPassword: false });
      Object.assign(lin ?? {}, { pointPassword: undefined });
    },
  });
  await press('提交订单');
  await pressUntil('获取验证码', () => screen.getByText('验证码发送成功'));
  await type('短信验证码', world.sms.at(-1)?.code ?? '');
  await type('请设置支付密码', '135790');
  const sent = watch('/order/create');
  await press('提交');
  await expectScreen('Checkout');
  // The order carries the digest of the new password, and the back end has stored the same digest.
  // The user doesn't have to enter the password a second time.
  expect(sent).toMatchObject([{ pointPassword: digest('135790') }]);
  expect(world.accounts[0]?.pointPassword).toBe(digest('135790'));
  await screen.findByText('支付成功');
});

// The back key closes the sheet while the check is unanswered. The check then succeeds, but its
// late answer must not place an order that the user has turned away from.
it('orders nothing when the user goes back during the password check', async () => {
  const world = await confirm(buy({ shopSkuId: 3_020_701 }));
  await press('提交订单');
  const release = holdBack('checkPaymentSecret');
  fireEvent.changeText(await screen.findByLabelText('积分支付密码'), '258036');
  await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
  await waitFor(() => expect(screen.queryByText('验证密码')).toBeNull());
  await release();
  await wait(500);
  expect(ordersOf(world)).toHaveLength(0);
});

it('uses the shown number of points, even while their field has the focus', async () => {
  // The first price offers no points and a later one does. The page must therefore add the choice
  // of points when a new answer allows it, not only when it opens.
  let isOffered = false;
  const world = await confirm(BAG, {
    prepare: () => {
      // An empty list in place of `canUsePoints` hides the points until `isOffered` is set. The
      // flag is read for each answer, so the same replacement serves both phases.
      rewrite('order/render', (name, value) => (name === 'canUsePoints' && !isOffered ? [] : value));
    },
  });
  // Choosing the other address requests a new price, which now offers points.
  isOffered = true;
  await press(/^林建国/);
  fireEvent.press((await screen.findAllByRole('radio'))[1] as never);
  await screen.findByText('未使用积分');
  await press(/^积分抵扣/);
  fireEvent.changeText(await screen.findByLabelText('积分支付密码'), '258036');
  await press('自定义使用积分数量');
  await press('提交');
  await screen.findByText(/^使用100积分/);
  await press(/^积分抵扣/);
  // 1,500 points are worth ¥15, as 100 points are worth ¥1. The field still has the focus when the
  // button is pressed, so the number must count without leaving the field first.
  fireEvent.changeText(await screen.findByDisplayValue('100'), '1500');
  await press('提交');
  await screen.findByText('使用1500积分 -¥15.00');
  // Closing the sheet discards the choice.
  await press(/^积分抵扣/);
  await press('暂不使用积分');
  await press('关闭');
  await wait(500);
  await press(/^积分抵扣/);
  await screen.findByDisplayValue('1500');
  // The number is kept while no points are used.
  await press('暂不使用积分');
  await press('提交');
  await screen.findByText('未使用积分');
  await press(/^积分抵扣/);
  await press('自定义使用积分数量');
  await screen.findByDisplayValue('1500');
  await press('提交');
  await screen.findByText('使用1500积分 -¥15.00');
  const sent = watch('/order/create');
  await press('提交订单');
  await expectScreen('Cashier');
  expect(sent).toMatchObject([{ usedPointNum: 1500, pointPassword: digest('258036') }]);
  // 329 - 40 - 15 = ¥274. The order must contain both the number and the digest of the password
  // entered earlier.
  expect(dueOf(world)).toEqual([274]);
});

// The first order uses 100 points and is never paid. They are gone from the balance all the same,
// so the next purchase must show 12,860 - 100 = 12,760 and not the number known before.
it('shows how many points are left after an unpaid order', async () => {
  await confirm(BAG);
  // The password is asked for on each newly opened order page, so both rounds go through the same
  // steps.
  async function choosePoints() {
    await press(/^积分抵扣/);
    fireEvent.changeText(await screen.findByLabelText('积分支付密码'), '258036');
    await press('自定义使用积分数量');
  }
  await choosePoints();
  await screen.findByText(/剩余可用积分12860分/);
  await press('提交');
  await screen.findByText(/^使用100积分/);
  await press('提交订单');
  await expectScreen('Cashier');
  await open('PreOrder', { purchase: BAG });
  await choosePoints();
  await screen.findByText(/剩余可用积分12760分/);
});

// Points and coupons of the mall exclude each other, while the shop's coupon of ¥40 stays in use
// throughout. At first the better mall coupon saves ¥30: 329 - 40 - 30 = 259.
it('replaces a coupon of the mall by points and these by another coupon, and orders with the last choice', async () => {
  const world = await confirm(BAG, {
    prepare: ({ accounts: [lin] }) =>
      lin?.mallCoupons.push(receive(52_002, 'welcome'), receive(52_003, 'thanks')),
  });
  await screen.findAllByText('¥259.00');
  await press(/^积分抵扣/);
  await screen.findByText(/^积分和优惠券不能叠加使用，如您选择使用积分/);
  await press('确定');
  fireEvent.changeText(await screen.findByLabelText('积分支付密码'), '258036');
  await press('自定义使用积分数量');
  await press('提交');
  // The mall coupon is gone and 100 points save ¥1: 329 - 40 - 1 = 288.
  await screen.findAllByText('¥288.00');
  await press(/^平台优惠券/);
  await screen.findByText(/^积分和优惠券不能叠加使用，如您选择使用优惠券/);
  await press('确定');
  await press('回馈券');
  // The other mall coupon saves ¥15 and the points are dropped: 329 - 40 - 15 = 274.
  await screen.findAllByText('¥274.00');
  await press('提交订单');
  await expectScreen('Cashier');
  expect(dueOf(world)).toEqual([274]);
  expect(ordersOf(world)[0]?.contract.coupons.sort()).toEqual([51_003, 52_003]);
  // The balance is untouched, so the points chosen in between were not spent.
  expect(world.accounts[0]?.member.pointAccount?.availableAmt).toBe(12_860);
});

// The first choice is answered 800 ms late, after the second one. If the late answer counted, the
// page would fall back to 林晓航 and order to the wrong address.
it('shows the latest of two choices, even if the first is answered later', async () => {
  const world = await confirm(BAG);
  const asked = watch('order/render', {
    async change(answer) {
      if (asked.length === 1) await new Promise(resolve => setTimeout(resolve, 800));
      return answer;
    },
  });
  // The array is evaluated from left to right, so the address book is opened before its entries
  // are looked up.
  const [, addresses] = [await press(/^林建国/), await screen.findAllByRole('radio')];
  fireEvent.press(addresses[1] as never);
  // Longer than the delay of 30 ms in `useRendering`. Otherwise the two choices would be merged
  // into one request, and no answer could be late.
  await wait(100);
  // Screen readers can press it while the page loads.
  fireEvent.press(screen.getByRole('button', { name: /^林建国/ }));
  fireEvent.press((await screen.findAllByRole('radio'))[0] as never);
  // Waits until the delayed first answer has certainly arrived, so that the order below would
  // reveal its effect.
  await wait(1200);
  await press('提交订单');
  await expectScreen('Cashier');
  expect(ordersOf(world)[0]?.contract.address?.receiverName).toBe('林建国');
});

// The chosen address is deleted in the back end just before the order. After the refusal, the
// address book must show one entry, and after the last address is deleted too, the page must ask
// for a new one.
it('offers the current addresses, including changes on another phone', async () => {
  const { accounts } = await confirm(BAG);
  const [lin] = accounts;
  await press(/^林建国/);
  await press(/^林晓航/);
  await wait(500);
  if (lin) lin.addresses = lin.addresses.filter(({ receiverName }) => receiverName !== '林晓航');
  await press('提交订单');
  await screen.findByText('所选收货地址已不存在，请重新选择');
  await press('关闭');
  await press(/^林建国/);
  await waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(1));
  if (lin) lin.addresses = [];
  await returnToApp();
  await screen.findByText('请填写收货地址');
});

// Returning twice brings two answers with the same reason. `useCanBuy` closes the dialog of the
// previous answer before it shows the next, so the text must be found once and not twice.
it('shows only once that something is sold out', async () => {
  const world = await confirm(BAG);
  Object.assign(world.sold, { 3010201: 999 });
  await returnToApp();
  await screen.findByText(/”已售罄$/);
  await returnToApp();
  await wait(1000);
  await waitFor(() => expect(screen.getAllByText(/”已售罄$/)).toHaveLength(1));
});

// The first answer comes back without an address. `useAddress` then shows the first saved one,
// 林建国, and requests the price again for it, so that the price and the shown address belong
// together.
it('prices a purchase for the shown address, even if the back end has chosen none', async () => {
  await confirm(BAG);
  const asked = watch<{ selectedAddress?: { receiverName?: string } }>('order/render', {
    async change(answer) {
      // Read before the body is awaited, because the next request may be added to the list in the
      // meantime.
      const isFirst = asked.length === 1;
      // `JSON.parse` removes a property when its reviver returns undefined, at any depth of the
      // answer.
      const drop = (name: string, value: unknown) =>
        isFirst && name === 'selectedAddress' ? undefined : value;
      return new Response(JSON.stringify(JSON.parse(await answer.text(), drop)), answer);
    },
  });
  await press(/^林建国/);
  fireEvent.press((await screen.findAllByRole('radio'))[1] as never);
  await waitFor(() => expect(asked).toHaveLength(2));
  expect(asked[1]?.selectedAddress?.receiverName).toBe('林建国');
});

// The back end names a region as the address although none is saved. `useAddress` ignores it,
// because it has no receiver, and the order must stop with a message before anything is sent.
it('asks for an address if none is saved, even if the back end names the delivery region', async () => {
  await confirm(BAG, {
    prepare: ({ accounts: [lin] }) => Object.assign(lin ?? {}, { addresses: [] }),
  });
  const selectedAddress = { districtList: [{ districtName: '杭州市', districtLevel: 2 }] };
  const asked = rewrite('order/render', (name, value) =>
    name === 'renderTradeContractRspVO' ? { ...(value as object), selectedAddress } : value,
  );
  await returnToApp();
  await waitFor(() => expect(asked).toHaveLength(1));
  await wait(500);
  screen.getByText('请填写收货地址');
  const sent = watch('order/create');
  await press('提交订单');
  await screen.findByText('请填写收货地址信息');
  expect(sent).toHaveLength(0);
});

// `certificationIntercept` leads to the identity form because the member isn't verified.
// Afterwards the same purchase must be open again and can be ordered with a second press.
it('orders goods from abroad after an identity check on the way', async () => {
  const mobile = '13900001001';
  const foreign = buy({ shopSkuId: 3_070_401 }, { tradeType: 'cbe' });
  const world = await confirm(foreign, {
    // Removes the verification and stores a valid code in advance, so the form can be completed
    // without requesting one.
    prepare({ accounts: [lin], sms }) {
      Object.assign(lin?.member ?? {}, { verifyStatus: 'UNVERIFIED', memberVerifyDO: undefined });
      sms.push({ mobile, code: '123456', validUntil: Date.now() + 60_000 });
    },
  });
  await press('提交订单');
  await expectScreen('CreateCertification');
  const [name, number] = await screen.findAllByPlaceholderText('请输入');
  fireEvent.changeText(name as never, '林晓航');
  fireEvent.changeText(number as never, '11010519491231002x');
  await type('短信验证码', '123456');
  await press('确定');
  await expectScreen('PreOrder', { purchase: foreign });
  await press('提交订单');
  await expectScreen('Cashier');
  expect(ordersOf(world)).toHaveLength(1);
});

it('notifies the chosen number when the balance of a pre-sale is due, which gift cards can pay', async () => {
  const world = await confirm(buy({ shopSkuId: 3_020_101, campaignId: 730_201 }));
  await press(/^尾款通知手机号/);
  await screen.findByDisplayValue('13900001001');
  await type('请输入手机号', '13900001002');
  await press('确定');
  await screen.findByText('13900001002');
  // The rules of the pre-sale must be accepted before the order.
  fireEvent.press(screen.getByRole('checkbox'));
  await press('提交订单');
  await expectScreen('Cashier');
  const contract = ordersOf(world)[0]?.contract;
  expect(contract?.presaleMobile).toBe('13900001002');

  // A pre-sale has two bills. Marking the deposit as paid and starting the balance now takes the
  // order to its second payment without waiting.
  const [deposit, balance] = contract?.bills ?? [];
  Object.assign(deposit ?? {}, { paidAt: Date.now() });
  Object.assign(balance ?? {}, { from: Date.now() });
  await act(async () => NavigationService.pop());
  // With the id of a contract instead of a purchase, the page pays the balance of the existing
  // order. The order count below must therefore stay at 1.
  await open('PreOrder', { tradeContractId: String(contract?.id) });
  await press(/^礼品卡/);
  await pressNth(/^卡号/, 1, 'checkbox');
  await screen.findByText(/^本次使用/);
  await press('确定');
  await screen.findByText('已选1张');
  await press('支付尾款');
  await expectScreen('Cashier', { tradeId: balance?.payUniqueKey, contractId: contract?.id });
  // ¥599 without the deposit of ¥100, the shop's coupon of ¥40 and the card's balance of ¥36.
  await screen.findByRole('button', { name: '确定支付¥423.00' });
  expect(ordersOf(world)).toHaveLength(1);
  expect(contract?.cards).toEqual([{ id: 57_002, cents: 3600 }]);
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

// Paying a balance creates no order whose arrival could be checked. After a lost answer, the page
// must still lead to the orders, and must send the request only once.
it('leads to the orders when the answer to the balance of a pre-sale is lost', async () => {
  const world = await renderApp({ loggedIn: true });
  const contract = world.accounts[0]?.mallOrders.find(({ id }) => id === 70_603)?.contract;
  await open('PreOrder', { tradeContractId: contract?.id });
  const sent = watch('update/presale', { lost: true });
  await press('支付尾款');
  await press('查看订单');
  await expectScreen('Orders', { tab: 'shop' });
  expect(sent).toHaveLength(1);
  expect(contract?.bills[1]).toMatchObject({ isStarted: true });
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

it('leads to the address book when the goods can’t be delivered to the default address', async () => {
  // Moves the default address to a region the goods aren't delivered to. It uses `openPurchase`,
  // because a dialog about the address comes before any order.
  const world = await openPurchase(buy({ shopSkuId: 3_030_701 }), {
    prepare: ({ accounts: [lin] }) =>
      Object.assign(lin?.addresses[1]?.districtList?.[0] ?? {}, { id: 650_000, name: '新疆维吾尔自治区' }),
  });
  await screen.findByText(/无法配送到该地址$/);
  // The dialog offers the address book, opened with the current address marked. Choosing 林晓航
  // prices the purchase again, and only then can it be ordered.
  await press('切换地址');
  await expectScreen('SelectAddress', { selectedId: 40_002, addressType: 'bbc' });
  await press(/^林晓航/);
  await pressUntil('提交订单', () => expect(ordersOf(world)).toHaveLength(1));
  await expectScreen('Cashier');
  expect(ordersOf(world)[0]?.contract.address?.id).toBe(40_001);
});

// Covers two refusals. The second purchase in the same group is refused because of the unpaid
// order, and its dialog leads to the orders. The goods that are sold out leave only the way back.
it('joins the chosen group once, and leads back when something is sold out', async () => {
  const group = buy(
    { shopSkuId: 3_020_201, campaignId: 730_202 },
    { isGroupPurchasing: true, groupPurchasingId: 60_002 },
  );
  const world = await confirm(group);
  fireEvent.press(screen.getByRole('checkbox'));
  await press('提交订单');
  await expectScreen('Cashier');
  expect(ordersOf(world)[0]?.contract.groupId).toBe(60_002);
  await open('PreOrder', { purchase: group });
  await screen.findByText('您有该团的待付款订单，请先完成支付');
  await press('查看订单列表');
  await expectScreen('Orders', { tab: 'shop' });
  await open('PreOrder', { purchase: buy({ shopSkuId: 3_031_201 }) });
  await screen.findByText(/已售罄$/);
  // The button of the dialog, not that of the page.
  await pressNth('返回', -1);
  // The list of orders took the place of the refused page, so going back from the next one ends
  // there.
  await expectScreen('Orders');
  expect(ordersOf(world)).toHaveLength(1);
});

// Starts with a delivery, then switches to pickup. Each has its own time, the pickup needs a
// mobile number, and no address is required although none is saved.
it('orders a pickup with the chosen time and mobile number, and without an address', async () => {
  const world = await confirm(buy({ shopSkuId: 3_040_401 }, { tradeType: 'o2o' }), {
    prepare: ({ accounts: [lin] }) => {
      Object.assign(lin ?? {}, { addresses: [] });
      rewrite('order/render', { immediateDeliveryTime: {} });
    },
  });
  await press('请填写收货地址');
  await press('新建地址');
  await expectScreen('CreateAddress', { addressType: 'o2o' });
  await act(async () => NavigationService.pop());
  // Waiting for 请选择 makes sure that no time is chosen yet. After the switch to pickup, this also
  // proves that the delivery time wasn't taken over. Slots of tomorrow don't depend on the hour at
  // which the test runs.
  const chooseTime = async (label: RegExp, time: string) => {
    await screen.findByText('请选择');
    for (const name of [label, '明天', time, '确定']) await press(name);
    await screen.findByText(`明天 ${time}`);
  };
  await chooseTime(/^配送时间/, '12:00-13:00');
  await press('到店自提');
  await chooseTime(/^自提时间/, '11:00-12:00');
  screen.getByDisplayValue('13900001001');
  await type('请输入手机号', '1390000');
  fireEvent.press(screen.getByRole('checkbox'));
  await press('提交订单');
  await screen.findByText('请输入正确的手机号');
  // The country code, the spaces and the dashes must be removed: the order below contains just the
  // 11 digits.
  await type('请输入手机号', '+86 139-0000-1002');
  const sent = watch('/order/create');
  await press('提交订单');
  await expectScreen('Cashier');
  const [order] = ordersOf(world);
  const line = { shopSkuId: 3_040_401, sellerId: 5103, tradeQty: 1 };
  // Compares the whole request, so an address or an unexpected field would fail the test.
  expect(sent).toEqual([
    {
      id: order?.contract.id,
      tradeSource: { channel: { channelCode: 'B2C' }, touchPoint: { touchPointCode: 'Android' } },
      chosenShopCouponList: [],
      benefitParams: [],
      buyerSelectedInvoiceList: [],
      usedPointNum: 0,
      pickupPhone: '13900001002',
      tradeOrderReqList: [
        { shopId: 5003, sellerId: 5103, fulfillmentType: 'SITE_PICK_UP', tradeOrderLineReqList: [line] },
      ],
    },
  ]);
  expect(order?.contract).toMatchObject({ isPickedUp: true, pickupPhone: '13900001002' });
  // The request above contains no time. The back end knows it from the price requests made when it
  // was chosen.
  expect(order?.slot).toMatch(/ 11:00-12:00$/);
});

// For a pickup the back end returns no address. The page must remember 王小明 anyway and show him
// again after the switch back to delivery, instead of the default address.
it('keeps the chosen address while the user looks at the pickup', async () => {
  await confirm(buy({ shopSkuId: 3_040_401 }, { tradeType: 'o2o' }), {
    prepare: ({ accounts: [lin] }) =>
      lin?.addresses.push({ ...lin.addresses[2], id: 49_002, receiverName: '王小明' } as SavedAddress),
  });
  const asked = watch<RenderRequest>('order/render', {
    async change(answer) {
      const isPickedUp = asked.at(-1)?.fulfillmentType === 'SITE_PICK_UP';
      const drop = (name: string, value: unknown) =>
        isPickedUp && name === 'selectedAddress' ? undefined : value;
      return new Response(JSON.stringify(JSON.parse(await answer.text(), drop)), answer);
    },
  });
  await press(/^林晓航/);
  await press(/^王小明/);
  await screen.findByRole('button', { name: /^王小明/ });
  await press('到店自提');
  await screen.findByText('自提时间');
  await press('商家配送');
  await screen.findByText('配送时间');
  screen.getByRole('button', { name: /^王小明/ });
});

// Both shops are in one purchase, but each gets its own time and note. The times are chosen one
// after the other, and waiting for each to appear keeps the second choice from overtaking the
// first.
it('orders from each shop with its own delivery time and note', async () => {
  const orderLineList = [3_040_401, 3_031_301].map(shopSkuId => ({ shopSkuId, tradeQty: 1, orderedQty: 1 }));
  const world = await confirm(
    { tradeType: 'o2o', orderSource: 'CART_NORMAL', orderLineList },
    {
      prepare: ({ accounts: [lin] }) =>
        lin?.addresses.push({ ...lin.addresses[2], id: 49_002, receiverName: '王小明' } as SavedAddress),
    },
  );
  await press(/^林晓航/);
  await press(/^王小明/);
  await screen.findByRole('button', { name: /^王小明/ });
  for (const [index, time] of ['11:00-12:00', '12:00-13:00'].entries()) {
    await pressNth(/^配送时间/, index);
    await press('明天');
    await press(time);
    await press('确定');
    await screen.findByText(`明天 ${time}`);
  }
  const notes = screen.getAllByPlaceholderText('选填，请详细说明您的需求');
  for (const [index, note] of ['红色包装', '放门口'].entries())
    fireEvent.changeText(notes[index] as never, note);
  fireEvent.press(screen.getByRole('checkbox'));
  await press('提交订单');
  await expectScreen('Cashier');
  // There is one order per shop. The last 11 characters of a slot are its hours, such as
  // 11:00-12:00.
  expect(ordersOf(world).map(({ note, slot }) => [note, slot?.slice(-11)])).toEqual([
    ['红色包装', '11:00-12:00'],
    ['放门口', '12:00-13:00'],
  ]);
  expect(ordersOf(world)[0]?.contract.address?.id).toBe(49_002);
});

// Removing the second coupon must keep the first one removed, so the latest request lists one shop
// without a coupon after the first round and two after the second.
it('removes the coupons of two shops', async () => {
  const orderLineList = [3_010_201, 3_000_101].map(shopSkuId => ({ shopSkuId, tradeQty: 1, orderedQty: 1 }));
  await confirm({ tradeType: 'bbc', orderSource: 'CART_NORMAL', orderLineList });
  const asked = watch<{ chosenShopCouponList: { noUseShopCoupon: boolean }[] }>('order/render');
  const removed = () => asked.at(-1)?.chosenShopCouponList.filter(({ noUseShopCoupon }) => noUseShopCoupon);
  for (const [index, name] of ['旗舰店满300减40', '云岭风物满58减8'].entries()) {
    await pressNth(/^店铺优惠券/, index);
    await press(name);
    await waitFor(() => expect(removed()).toHaveLength(index + 1));
  }
});

// Makes every kind of choice once and compares the full requests. `chosen` is shared by the last
// price request and the order, which proves that what is ordered is what was priced.
it('orders with the chosen address, coupons and gift card, and the note to the second shop', async () => {
  const orderLineList = [3_010_201, 3_000_101].map(shopSkuId => ({ shopSkuId, tradeQty: 2, orderedQty: 2 }));
  // Without a chosen address, the item's page prices the purchase for a region.
  const locationList = { districtList: [{ id: 530_000, level: 1, name: '云南省' }] };
  const purchase = { tradeType: 'bbc', orderSource: 'CART_NORMAL', orderLineList, locationList } as const;
  const world = await confirm(purchase, {
    prepare: ({ accounts: [lin] }) =>
      lin?.mallCoupons.push(receive(52_001, 'travel'), receive(52_002, 'welcome'), receive(52_003, 'thanks')),
  });
  const asked = watch<RenderRequest>('order/render');
  await press(/^林建国/);
  await press(/^林晓航/);
  await screen.findByRole('button', { name: /^林晓航/ });
  await pressNth(/^店铺优惠券/, 0);
  // Two coupons have the same name. The second one is 52_001, and it must appear by that id in the
  // requests below.
  await pressNth('旗舰店满300减40', 1, 'checkbox');
  await waitFor(() => expect(asked).toHaveLength(2));
  // Another coupon of the mall may save more now.
  expect(asked[1]).toMatchObject({ chosenPlatformCoupon: null, noUsePlatformCoupon: false });
  await press(/^平台优惠券/);
  await press('回馈券');
  await screen.findByText('-¥15.00');
  await press(/^礼品卡/);
  await pressNth(/^卡号/, 1, 'checkbox');
  await screen.findByText(/^本次使用/);
  await press('确定');
  await screen.findByText('已选1张');
  fireEvent.changeText(screen.getAllByPlaceholderText('选填，请详细说明您的需求')[1] as never, '放门口');
  const sent = watch('/order/create');
  await press('提交订单');
  await expectScreen('Cashier');
  // Checks only the id and the receiver, because the address has more fields that don't matter
  // here.
  const selectedAddress = expect.objectContaining({ id: 40_001, receiverName: '林晓航' });
  const chosen = {
    tradeSource: { channel: { channelCode: 'B2C' }, touchPoint: { touchPointCode: 'Android' } },
    chosenPlatformCoupon: [{ couponId: 52_003 }],
    noUsePlatformCoupon: false,
    chosenShopCouponList: [
      { shop: { id: 5001 }, noUseShopCoupon: false, chosenBenefit: { couponId: 52_001 } },
      { shop: { id: 5002 }, noUseShopCoupon: false, chosenBenefit: { couponId: 51_002 } },
    ],
    benefitParams: [{ activityId: 58_002, benefitId: 57_002, shopId: 5001, benefitType: 'SHOPPING_CARD' }],
    buyerSelectedInvoiceList: [],
    selectedAddress,
  };
  // The last price request. Points that aren't used are null here but 0 in the order, and only
  // this request contains the type of trade and the delivery times.
  expect(asked.at(-1)).toEqual({
    ...chosen,
    orderSource: 'CART_NORMAL',
    tradeType: 'NORMAL_SALE_B2C',
    enablePointDeduction: false,
    usedPointNum: null,
    extraParam: { currentPromotionType: 'card' },
    renderTradeOrderLineReqVO: orderLineList,
    fulfillmentType: 'SITE_SHIPPING',
    shopExpectedDeliveryTime: null,
  });
  const { contract } = ordersOf(world)[0] ?? {};
  const shipped = { fulfillmentType: 'SITE_SHIPPING' };
  // The note belongs to the second shop alone, so the entry of the first one has no `remark`.
  expect(sent).toEqual([
    {
      ...chosen,
      id: contract?.id,
      usedPointNum: 0,
      pickupPhone: null,
      tradeOrderReqList: [
        {
          ...shipped,
          shopId: 5001,
          sellerId: 5101,
          tradeOrderLineReqList: [{ shopSkuId: 3_010_201, sellerId: 5101, tradeQty: 2 }],
        },
        {
          ...shipped,
          shopId: 5002,
          sellerId: 5102,
          remark: '放门口',
          tradeOrderLineReqList: [{ shopSkuId: 3_000_101, sellerId: 5102, tradeQty: 2 }],
        },
      ],
    },
  ]);
  await expectScreen('Cashier', { contractId: contract?.id, tradeId: contract?.bills[0]?.payUniqueKey });
});

// The first answer after the choice holds a reason but no price. `useRendering` then keeps the
// last price and takes over just the reason, so the page stays usable while the dialog explains
// the refusal.
it('shows why a delivery time isn’t possible', async () => {
  await confirm(buy({ shopSkuId: 3_040_401 }, { tradeType: 'o2o' }));
  const data = { buyCanBuyTO: { canBuy: false, reason: '该时段已约满' } };
  const asked: unknown[] = watch('order/render', {
    change: answer => (asked.length > 1 ? answer : new Response(JSON.stringify({ success: true, data }))),
  });
  await press(/^配送时间/);
  await pressNth(/^\d\d:00-\d\d:00$/, -1, 'radio');
  await press('确定');
  await screen.findByText('该时段已约满');
});

it.each(['the earliest time', 'a chosen time'])(
  'chooses a later delivery time when %s has passed on the page',
  async which => {
    const world = await confirm(buy({ shopSkuId: 3_040_401 }, { tradeType: 'o2o' }));
    await screen.findByText(/^最早送达/);
    if (which === 'a chosen time') {
      await press(/^配送时间/);
      const times = await screen.findAllByRole(/radio|button/, { name: /^\d\d:00-\d\d:00$/ });
      fireEvent.press(times.at(-1) as never);
      await press('确定');
      await waitFor(() => expect(screen.queryByText(/^最早送达/)).toBeNull());
    }
    // Two days, so every time offered when the page opened has passed.
    advanceMinutes(2 * 24 * 60);
    await returnToApp();
    // In the second case this text had disappeared with the choice. Its return shows that the page
    // has replaced the chosen time by the earliest one.
    await screen.findByText(/^最早送达/);
    await waitFor(() => expect(screen.getByRole('checkbox')).toBeEnabled());
    fireEvent.press(screen.getByRole('checkbox'));
    await pressUntil('提交订单', () => expect(ordersOf(world)).toHaveLength(1));
    // Computed after the clock has moved, so it is the first slot that can be chosen now. The
    // order must contain this one.
    const earliest = createSlots().find(({ enable }) => enable);
    expect(ordersOf(world)[0]?.slot).toBe(earliest && describeSlot(earliest));
  },
);
