/*
 * Runs the app against a simulated back end and simulated payment apps, and checks the way from
 * the cashier to the result. `openCashier` leads to an unpaid order; a test then presses pay and
 * looks at the screen and at `world.payments`. `reportPayment` tells the back end that money has
 * arrived, apart from what the app reports through `finish`, so the two can disagree.
 */
import type { World } from '@backend/world';
import { HOST, reportPayment } from '@test/backend';
import { holdPaymentApp, removePaymentApps } from '@test/payment-app';
import { expectScreen, press, pressUntil, returnToApp, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { PayChannel, PayMent } from '@/platform/payment';
import type { OrderCreateResult } from '@/services/types/trade/checkout';

/** Loads an address in the web page. */
async function show(url: string) {
  const page = await waitFor(() => screen.UNSAFE_getByType('WebView' as never));
  await act(async () => fireEvent(page, 'loadStart', { nativeEvent: { url } }));
}

// Undoes the spies on `PayMent`. A mocked `checkSupport` would otherwise leave the following tests
// without payment apps.
afterEach(() => jest.restoreAllMocks());

/** Lin's latest unpaid order, from two shops. */
function findBill(world: World) {
  const contract = world.accounts[0]?.mallOrders.find(order => order.contract.id === 70_100)?.contract;
  const bill = contract?.bills[0];
  if (!contract || !bill) throw new Error('There is nothing to pay');
  return { contract, bill };
}

/**
 * Opens the cashier and waits until the pay button is there. `pay` presses it without waiting, so
 * two calls in a row make a double tap.
 */
async function openCashier() {
  const world = await renderApp({ loggedIn: true });
  const { contract, bill } = findBill(world);
  const order = { contractId: contract.id, tradeId: bill.payUniqueKey };
  await open('Cashier', order);
  const button = await screen.findByRole('button', { name: /^确定支付/ });
  return { world, bill, order, button, pay: () => fireEvent.press(button) };
}

const states = ({ payments }: World) => payments.map(({ payStatus }) => payStatus);

it('charges the shown amount once, and going back never leads to paying again', async () => {
  const paymentApp = holdPaymentApp();
  const { world, bill, button, pay } = await openCashier();
  expect(button).toHaveAccessibleName(`确定支付¥${(bill.cents / 100).toFixed(2)}`);
  pay();
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  await wait(1500);
  // By now the payment app is open and `step` is set, so the button is disabled and this press
  // must do nothing.
  pay();
  await wait(500);
  expect(world.payments).toMatchObject([{ cash: bill.cents / 100, payStatus: '0' }]);

  // Some apps report a failure although the payment succeeded.
  await reportPayment(paymentApp.opened[0]?.get('payOrderNo'));
  // After this report the cashier tries to close the payment. The back end refuses because the
  // payment succeeded, and the result screen then shows it as paid.
  await paymentApp.finish('failed');
  await screen.findByText('支付成功');
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

const NUMBER = expect.stringMatching(/^M\d+$/);
/**
 * Alipay receives one signed string, whereas the other apps receive the payment's fields as an
 * object.
 */
const SIGN = { sign: expect.stringMatching(/^payOrderNo=M\d+&sign=/) };
const FIELDS = { payOrderNo: NUMBER, nonceStr: expect.any(String) };
it.each([
  ['支付宝', 'ALIPAY_APP', PayChannel.AliPay, SIGN],
  ['花呗支付', 'X_PAY_ALIPAY_HB_APP', PayChannel.AliPay, SIGN],
  ['微信支付', 'WECHATPAY_APP', PayChannel.WechatPay, FIELDS],
  ['云闪付', 'UNIONPAY_APP', PayChannel.UnionPay, FIELDS],
])('pays with %s in its own app, and only once', async (name, payChannel, app, order) => {
  // A promise that doesn't settle acts like an app that stays open, so neither a result screen nor
  // a closing request interferes.
  const pay = jest.spyOn(PayMent, 'pay').mockReturnValue(new Promise(() => {}));
  const { bill, ...cashier } = await openCashier();
  const sent = watch('first-pay');
  // Alipay is already selected as the first channel, and pressing it would deselect it.
  if (name !== '支付宝') await press(name);
  cashier.pay();
  await waitFor(() => expect(pay.mock.calls).toEqual([[app, order]]));
  expect(sent).toEqual([
    { payChannel, paymentOrderId: bill.paymentOrderId, contractId: String(cashier.order.contractId) },
  ]);
});

it('shows a payment that arrives late, and then its order', async () => {
  const paymentApp = holdPaymentApp();
  const { world, bill, pay } = await openCashier();
  await press('云闪付');
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  // The app reports success before the back end knows of it, so the result screen shows the
  // payment as pending and polls until `reportPayment` settles it.
  await paymentApp.finish('paid');
  await screen.findByText('支付中');
  await reportPayment(paymentApp.opened[0]?.get('payOrderNo'));
  await screen.findByText('支付成功');
  const { contract } = findBill(world);
  for (const text of [`金额¥${(bill.cents / 100).toFixed(2)}`, contract.code, '云闪付'])
    screen.getByText(text);
  await press('查看订单');
  await expectScreen('OrderDetail', { orderId: contract.orders[0]?.id });
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

it('starts no payment without the app of the chosen channel', async () => {
  // For WeChat a missing app stops `handlePay` before a payment is created. A missing Alipay app
  // would lead to its web page instead.
  jest.spyOn(PayMent, 'checkSupport').mockResolvedValue({ isInstall: false });
  const { world, pay } = await openCashier();
  await press('微信支付');
  pay();
  await screen.findByText('您尚未安装微信，请重新选择支付方式');
  await expectScreen('Cashier');
  expect(world.payments).toEqual([]);
});

it('goes back without a payment when the group is full', async () => {
  const paymentApp = holdPaymentApp();
  const { pay } = await openCashier();
  // The error comes inside a successful answer, so it reaches the check of `payment.error` and not
  // the `catch`.
  watch('first-pay', { change: () => Response.json({ success: true, data: { error: 'GROUP_FULL' } }) });
  pay();
  await screen.findByText('当前拼团人数已满，请重新开团');
  await press('确定');
  await expectScreen('Home');
  expect(paymentApp.opened).toEqual([]);
});

it('disables paying while no channel is selected', async () => {
  await openCashier();
  // Pressing the selected channel deselects it. Without a channel the amount is 0, hence ¥0.00 in
  // the button's name.
  fireEvent.press(await screen.findByRole('radio', { name: '支付宝', checked: true }));
  expect(screen.getByRole('button', { name: '确定支付¥0.00' })).toBeDisabled();
});

it('shows the current time left when the user leaves', async () => {
  const { world, bill, order } = await openCashier();
  // Set after the cashier has loaded, so the question can know it only from a new request. About
  // 100 seconds are left: 100 / 60 is 1.67, which rounds to 2. The text stays the same while at
  // least 90 seconds are left.
  bill.until = Date.now() + 100_000;
  await press('返回');
  await screen.findByText(/^您的订单在2分内未支付将被取消/);
  await press('确定离开');
  await expectScreen('Home');

  await open('Cashier', order);
  await screen.findByText(/^确定支付/);
  await press('返回');
  await press('继续支付');
  // The order is closed while the cashier is open. The refresh on going back is then refused for
  // good, and the way to the orders appears in place of the question.
  findBill(world).contract.closedAt = Date.now();
  await press('返回');
  await screen.findByText('查看订单');
});

it.each(['cancelled', 'failed'] as const)('closes a %s payment before starting another', async outcome => {
  const paymentApp = holdPaymentApp();
  const { world, order, pay } = await openCashier();
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  await paymentApp.finish(outcome);
  await screen.findByText('支付失败');
  expect(states(world)).toEqual(['3']);

  await open('Cashier', order);
  await press('微信支付');
  await press(/^确定支付/);
  await paymentApp.pay();
  await screen.findByText('支付成功');
  expect(world.payments).toMatchObject([
    { payStatus: '3', payChannel: 'ALIPAY_APP' },
    { payStatus: '1', payChannel: 'WECHATPAY_APP' },
  ]);
});

it('keeps the cashier open while a cancelled payment can not be closed, and closes it before the next', async () => {
  const paymentApp = holdPaymentApp();
  const { world, pay } = await openCashier();
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  // A failure to close that can be retried is thrown on, so the cashier stays instead of showing a
  // result for a payment that may still take money.
  world.mood.failing = 'close-record';
  await paymentApp.finish('cancelled');
  await screen.findByText('系统繁忙，请稍后重试');
  await expectScreen('Cashier');
  world.mood.failing = '';
  await wait(1000);
  pay();
  await screen.findByText(/继续支付有重复支付风险/);
  await press('确定');
  await waitFor(() => expect(paymentApp.opened).toHaveLength(2));
  expect(states(world)).toEqual(['3', '0']);
});

/** Pays again while the payment app is still open. */
async function payAgain() {
  const paymentApp = holdPaymentApp();
  const { world, order, pay } = await openCashier();
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  // The user returns to this app while the payment app is still open.
  await act(async () => NavigationService.pop());
  // The reopened cashier has a fresh `step`, so its button isn't blocked by the app that is still
  // open. The question therefore can't depend on that state. It is still unanswered when this
  // function returns.
  await open('Cashier', order);
  await press(/^确定支付/);
  await screen.findByText(/继续支付有重复支付风险/);
  return { paymentApp, world };
}

it('asks before paying again while another app may still pay, and then closes that payment', async () => {
  const { paymentApp, world } = await payAgain();
  expect(world.payments).toHaveLength(1);
  await press('确定');
  await waitFor(() => expect(paymentApp.opened).toHaveLength(2));
  expect(states(world)).toEqual(['3', '0']);
});

it('charges nothing more when the earlier payment arrives during the question', async () => {
  const { paymentApp, world } = await payAgain();
  await reportPayment(paymentApp.opened[0]?.get('payOrderNo'));
  // The money arrived while the question was open, so confirming must not create a second payment:
  // the list still has one, now paid.
  await press('确定');
  await screen.findByText('支付成功');
  expect(states(world)).toEqual(['1']);
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

it('leads to the orders when the order was cancelled on another phone', async () => {
  const paymentApp = holdPaymentApp();
  const { world, pay } = await openCashier();
  findBill(world).contract.closedAt = Date.now();
  pay();
  await press('查看订单');
  await expectScreen('Orders', { tab: 'shop' });
  expect([paymentApp.opened, world.payments]).toEqual([[], []]);
});

it('a payment that never started doesn’t block the next one', async () => {
  removePaymentApps();
  const { world, pay } = await openCashier();
  pay();
  await screen.findByText('支付未能开始，请重试或选择其他支付方式');
  const paymentApp = holdPaymentApp();
  await wait(1000);
  // No question comes up this time, as the payment that didn't start was closed at once and can't
  // take money.
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  expect(states(world)).toEqual(['3', '0']);
});

it('shows an error when the back end returns no payment', async () => {
  const { pay } = await openCashier();
  // An answer without data is read as an empty payment. Its Alipay order string is missing, so
  // `handOver` returns undefined and the attempt counts as not started.
  watch('first-pay', { change: () => Response.json({ success: true }) });
  pay();
  await screen.findByText('支付未能开始，请重试或选择其他支付方式');
});

it('opens no payment app when the user has left, or when earlier payments can’t be checked', async () => {
  const paymentApp = holdPaymentApp();
  const { world, pay } = await openCashier();
  // While the check of earlier payments fails, no new payment may be created, since an earlier one
  // could still take money.
  world.mood.failing = 'secondary-pay';
  pay();
  await wait(1200);
  expect(world.payments).toEqual([]);
  Object.assign(world.mood, { failing: '', delay: 500 });
  pay();
  await wait(750);
  await act(async () => NavigationService.pop());
  // The user left while the requests were under way. The payment was still created, so it has to
  // be closed, and its app must not open.
  await waitFor(() => expect(states(world)).toEqual(['3']));
  expect(paymentApp.opened).toEqual([]);
});

it('without the Alipay app, users pay on its web page, which ends on our own page', async () => {
  jest.spyOn(PayMent, 'checkSupport').mockResolvedValue({ isInstall: false });
  const { world, pay } = await openCashier();
  pay();
  await expectScreen('WebPage');
  expect(world.payments).toMatchObject([{ payChannel: 'ALIPAY_WAP' }]);
  // The path matches that of an end page, but the site is another one, so the web page must stay
  // open.
  await show('https://pay.test/payresult');
  await expectScreen('WebPage');
  await reportPayment(world.payments[0]?.payOrderNo);
  // One of our own pages ends the web payment. Its `status=failed` has no effect: the back end
  // knows of the money, and the result says paid.
  await show(`${HOST}/pages/payresult?status=failed`);
  await screen.findByText('支付成功');
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

it('offers the web page of Alipay when there is no other channel', async () => {
  const world = await renderApp({ loggedIn: true });
  const { contract, bill } = findBill(world);
  const channels = [{ payProductCode: 'ALIPAY_WAP', payAmount: bill.cents / 100 }];
  rewrite('/cashier', (name, value) => (name === 'cashierChannelTOList' ? channels : value));
  await open('Cashier', { contractId: contract.id, tradeId: bill.payUniqueKey });
  await press(/^确定支付/);
  await expectScreen('WebPage');
});

it('lets users who return without a result pay again, and finds the first payment if it succeeded', async () => {
  const paymentApp = holdPaymentApp();
  const { pay } = await openCashier();
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  await returnToApp();
  // The app gave no result, but returning to this one makes the button usable again. The question
  // shows that the first payment still counts as open.
  await pressUntil(/^确定支付/, () => screen.getByText(/继续支付有重复支付风险/));
  await reportPayment(paymentApp.opened[0]?.get('payOrderNo'));
  await returnToApp();
  await screen.findByText('支付成功');
});

it('finds a payment made on a web page that was closed too early', async () => {
  jest.spyOn(PayMent, 'checkSupport').mockResolvedValue({ isInstall: false });
  const { world, pay } = await openCashier();
  pay();
  await expectScreen('WebPage');
  await reportPayment(world.payments[0]?.payOrderNo);
  await act(async () => NavigationService.pop());
  await screen.findByText('支付成功');
});

it('a free order whose payment has failed isn’t shown as paid', async () => {
  const { order } = await openCashier();
  // A free order can still have a payment record, and the record's failed status then wins over
  // `free`.
  rewrite('pay-result', (name, value) => (name === 'paymentRecord' ? { recordStatus: 'PAY_FAILED' } : value));
  await open('Checkout', { ...order, free: {} as OrderCreateResult });
  await screen.findByText('支付失败');
});

it.each([
  [
    'a group purchase to its group',
    70_803,
    '查看拼团',
    'GroupDetail',
    { orderLineId: 70_804, groupId: 60_011 },
  ],
  ['a flight product to its own page', 74_053, '查看订单', 'RandomOrderDetail', { orderId: 74_053 }],
])('leads from the payment of %s', async (_, orderId, button, screenName, params) => {
  const world = await renderApp({ loggedIn: true });
  // Finds the contract by the id of its order, but opens the result with the contract's first
  // bill. The group's button also needs that bill to be paid, because `getNextButton` returns
  // nothing for an unpaid group purchase.
  const contract = world.accounts[0]?.mallOrders.find(({ id }) => id === orderId)?.contract;
  await open('Checkout', { contractId: contract?.id, tradeId: contract?.bills[0]?.payUniqueKey });
  await press(button);
  await expectScreen(screenName, params);
});

it('takes the payment status from the back end, never from a link', async () => {
  const world = await renderApp({ loggedIn: true });
  const { contract, bill } = findBill(world);
  // Without an answer the status stays pending and the polling goes on, whatever the link says.
  world.mood.failing = 'pay-result';
  await open({ path: `/checkout?contractId=${contract.id}&tradeId=${bill.payUniqueKey}&status=success` });
  await screen.findByText('支付中');
  world.mood.failing = '';
  await screen.findByText('支付失败');
  await open({ path: '/checkout?status=success' });
  await press('查看订单');
  await expectScreen('Orders', { tab: 'shop' });
});
