import { addExtras } from '@backend/seed/tickets/extras';
import type { TicketOrder } from '@backend/seed/tickets/records';
import type { World } from '@backend/world';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { reportPayment } from '@test/backend';
import { holdPaymentApp, removePaymentApps } from '@test/payment-app';
import { expectScreen, logInAs, press, pressUntil, returnToApp, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watchTickets } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addSeconds } from 'date-fns/addSeconds';
import { format } from 'date-fns/format';
import { NavigationService } from '@/platform/navigation';
import { FORMAT } from '@/utils/constants/formats';

/** An unpaid order of Lin's. */
function findUnpaid(world: World) {
  for (const order of world.accounts[0]?.ticketOrders ?? []) {
    const payment = order.orderPayInfos.find(({ payStatus }) => payStatus === '0');
    if (payment) return { order, payment };
  }
  throw new Error('everything is paid');
}

async function openCashier() {
  const world = await renderApp({ loggedIn: true });
  const { order, payment } = findUnpaid(world);
  const { orderNo, itemId } = order;
  const params = { orderNo, itemId, price: { amount: payment.payPrice } };
  await open('ConfirmOrder', { orderNo });
  await open('TktCashier', params);
  const button = await screen.findByRole('button', { name: /^确定支付/ });
  return { world, order, payment, params, pay: () => fireEvent.press(button) };
}

it('charges once, however slow the payment app is, and going back never leads to paying again', async () => {
  const paymentApp = holdPaymentApp();
  const { world, payment, pay } = await openCashier();
  pay();
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  await wait(1500);
  pay();
  await wait(500);
  expect(world.payments).toMatchObject([{ cash: payment.payPrice, payStatus: '0' }]);

  // Some apps report a failure although the payment succeeded.
  await reportPayment(paymentApp.opened[0]?.get('payOrderNo'));
  await paymentApp.finish('failed');
  await screen.findByText('支付成功');
  expect(payment).toMatchObject({ payStatus: '1' });
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

it('shows a reported failure, which the back end may never hear of, until the money arrives after all', async () => {
  const paymentApp = holdPaymentApp();
  const { pay } = await openCashier();
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  await paymentApp.finish('failed');
  await screen.findByText('支付失败');
  await reportPayment(paymentApp.opened[0]?.get('payOrderNo'));
  await screen.findByText('支付成功');
});

it('charges the chosen points, and the rest in money through a channel of the longer list', async () => {
  const paymentApp = holdPaymentApp();
  const { world, payment, params } = await openCashier();
  const pointPassword = world.accounts[0]?.pointPassword;
  const cash = payment.payPrice - 10;
  await open('TktCashier', { ...params, price: { ...params.price, cash, point: 1000, pointPassword } });
  const sent = watchTickets('/order/pay');
  await press('展示更多支付方式');
  await press('微信支付');
  await press(`确定支付¥${cash.toFixed(2)}`);
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  const { orderNo: orderId, itemId } = params;
  const order = { orderId, itemId, amount: payment.payPrice, cash, point: 1000, pointPassword };
  expect(sent).toEqual([{ ...order, payway: 'online', payChannel: 'WX_APP' }]);
  expect(world.payments).toMatchObject([{ cash }]);
  expect(payment).toMatchObject({ usePointAmt: 1000 });
  const payOrderNo = paymentApp.opened[0]?.get('payOrderNo');
  await paymentApp.pay();
  await expectScreen('TktCheckout', { tradeId: orderId, payOrderNo });
  await screen.findByText(`金额¥${cash.toFixed(2)}`);
  await press('查看订单');
  await expectScreen('OrderFlightDetail', { orderNo: orderId, itemId });
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

it('asks whether a payment with Bestpay was made, which returns no result', async () => {
  const { world, params, pay } = await openCashier();
  await press('翼支付');
  pay();
  await expectScreen('WebPage');
  await act(async () => NavigationService.pop());
  await press('未完成支付');
  await expectScreen('TktCashier');
  await pressUntil(/^确定支付/, () => screen.getByText('仍要支付'));
  await press('仍要支付');
  await expectScreen('WebPage');
  await act(async () => NavigationService.pop());
  await press('已完成支付');
  const { payOrderNo } = world.payments[1] ?? {};
  await expectScreen('TktCheckout', { tradeId: params.orderNo, itemId: params.itemId, payOrderNo });
  await screen.findByText('支付中');
  await reportPayment(payOrderNo);
  await screen.findByText('支付成功');
});

it('after a login, the order asks for the password for the points again', async () => {
  const { world, params } = await openCashier();
  await act(async () => NavigationService.pop());
  world.sessions.clear();
  await open('TktCashier', { ...params, price: { ...params.price, point: 1000, pointPassword: '1' } });
  await expectScreen('Login');
  await logInAs(world);
  await expectScreen('OrderFlightDetail');
});

it('a link can’t set the price or the discount of an order', async () => {
  const { params } = await openCashier();
  const order = `orderNo=${params.orderNo}&itemId=${params.itemId}`;
  await open({ path: `/tkt-cashier?${order}&amount=2&cash=1&couponIds=61003&price=2` });
  await expectScreen('OrderFlightDetail');
});

it('offers no payment after the deadline', async () => {
  const { params } = await openCashier();
  const payValidityTime = format(addSeconds(new Date(), 2), FORMAT.dTime);
  await open('TktCashier', { ...params, price: { ...params.price, payValidityTime } });
  await screen.findByText('订单超时已过期，请重新下单');
  expect(screen.queryByRole('button', { name: /^确定支付/ })).toBeNull();
  await press('查看订单');
  await expectScreen('OrderFlightDetail', { orderNo: params.orderNo, itemId: params.itemId });
});

it('a payment that never started doesn’t block the next one', async () => {
  removePaymentApps();
  const { world, pay } = await openCashier();
  pay();
  await screen.findByText('支付未能开始，请重试或选择其他支付方式');
  const paymentApp = holdPaymentApp();
  await wait(1000);
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  expect(world.payments).toHaveLength(2);
});

it('opens no payment app when the user has left before the answer came', async () => {
  const paymentApp = holdPaymentApp();
  const { world, pay } = await openCashier();
  world.mood.delay = 800;
  pay();
  await act(async () => NavigationService.pop());
  await waitFor(() => expect(world.payments).toHaveLength(1));
  await wait(500);
  expect(paymentApp.opened).toEqual([]);
});

it('asks before charging an order that may already be paid, even if the phone is full', async () => {
  const { setItem } = AsyncStorage;
  AsyncStorage.setItem = () => Promise.reject(new Error('database or disk is full'));
  const paymentApp = holdPaymentApp();
  const { world, payment, params, pay } = await openCashier();
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  // The user returns to this app while the payment app is still open.
  await act(async () => NavigationService.pop());
  await open('TktCashier', params);
  await press(/^确定支付/);
  await screen.findByText('上一笔支付的结果还在确认中，再次支付可能会重复扣款');
  expect(world.payments).toHaveLength(1);
  await reportPayment(payment.payOrderNo);
  await press('查看支付结果');
  await screen.findByText('支付成功');
  AsyncStorage.setItem = setItem;
});

it('shows the result on return from a screen opened during the payment', async () => {
  const paymentApp = holdPaymentApp();
  const { pay } = await openCashier();
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  await open('Orders', {});
  await paymentApp.pay();
  await act(async () => NavigationService.pop());
  await screen.findByText('支付成功');
});

it('keeps every payment open until the order says how it ended', async () => {
  const { world, params, pay } = await openCashier();
  await press('易宝网银支付');
  pay();
  await expectScreen('WebPage');
  await act(async () => NavigationService.pop());
  await wait(1000);

  // Another payment is started anyway, and cancelled.
  const paymentApp = holdPaymentApp();
  await press('支付宝');
  await press(/^确定支付/);
  await press('仍要支付');
  await waitFor(() => expect(screen.queryByText('仍要支付')).toBeNull());
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  await paymentApp.finish('cancelled');
  await screen.findByText('支付失败');

  await open('TktCashier', params);
  await press(/^确定支付/);
  await screen.findByText('上一笔支付的结果还在确认中，再次支付可能会重复扣款');
  await reportPayment(world.payments[0]?.payOrderNo);
  await press('查看支付结果');
  await screen.findByText('支付成功');
  expect(world.payments).toHaveLength(2);
});

it('pays for the opened purchase, not for an abandoned one at the same price', async () => {
  const paymentApp = holdPaymentApp();
  const world = await renderApp({ loggedIn: true });
  const order = world.accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7003');
  const { passengerId } = order?.passengers[0]?.passengerInfo ?? {};
  const buyBaggage = (number: number) =>
    addExtras(
      order as TicketOrder,
      {
        passengers: [{ passengerId, anclProducts: [{ productCode: 'XL10', flightNo: 'QZ6022', count: 1 }] }],
      },
      { nextId: () => number },
    );
  for (const number of [8001, 8002, 8003]) buyBaggage(number);
  for (const [index, anclOrderId] of ['800102', '800202'].entries()) {
    await open('ConfirmOrder', { orderNo: 'KV7003', anclOrderId });
    await pressUntil('立即支付', () => expectScreen('TktCashier', { anclOrderId }));
    await pressUntil(/^确定支付/, () => expect(paymentApp.opened).toHaveLength(index + 1));
  }
  await paymentApp.pay();
  await screen.findByText('支付成功');
  const paid = order?.orderPayInfos.slice(-3).map(({ payStatus }) => payStatus);
  expect(paid).toEqual(['0', '1', '0']);
  await press('查看订单');
  await expectScreen('OrderAnclDetail', { orderNo: 'KV7003', anclOrderId: '800202' });
});

it('lets users who return without a result pay again, and finds the first payment if it succeeded', async () => {
  const paymentApp = holdPaymentApp();
  const { pay } = await openCashier();
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  await returnToApp();
  await pressUntil(/^确定支付/, () => screen.getByText('上一笔支付的结果还在确认中，再次支付可能会重复扣款'));
  await reportPayment(paymentApp.opened[0]?.get('payOrderNo'));
  await returnToApp();
  await screen.findByText('支付成功');
});

it('shows the result of the second payment although the first one returns its result late', async () => {
  const first = holdPaymentApp();
  const { pay } = await openCashier();
  pay();
  await waitFor(() => expect(first.opened).toHaveLength(1));
  await returnToApp();
  const second = holdPaymentApp();
  await pressUntil(/^确定支付/, () => screen.getByText('仍要支付'));
  await press('仍要支付');
  await waitFor(() => expect(second.opened).toHaveLength(1));
  await first.finish('cancelled');
  await second.pay();
  await screen.findByText('支付成功');
});

it('finds a payment made on a web page that was closed too early', async () => {
  const { world, pay } = await openCashier();
  await press('易宝网银支付');
  pay();
  await expectScreen('WebPage');
  await reportPayment(world.payments[0]?.payOrderNo);
  await act(async () => NavigationService.pop());
  await screen.findByText('支付成功');
});

it('starts no second payment when the result of the first one failed to load', async () => {
  const { world, pay } = await openCashier();
  await press('易宝网银支付');
  pay();
  await expectScreen('WebPage');
  world.mood.failing = 'order/detail';
  await act(async () => NavigationService.pop());
  await wait(1000);
  await press(/^确定支付/);
  await screen.findByText('系统繁忙，请稍后重试');
  await reportPayment(world.payments[0]?.payOrderNo);
  world.mood.failing = '';
  await pressUntil(/^确定支付/, () => screen.getByText('支付成功'));
  expect(world.payments).toHaveLength(1);
});

it('takes the payment status from the back end, never from an address, and then closes the cashier below', async () => {
  const { world, order } = await openCashier();
  world.mood.failing = 'order/detail';
  const { payOrderNo } = Object.assign(findUnpaid(world).payment, { payOrderNo: 'P1' });
  const result = { tradeId: order.orderNo, payOrderNo, state: '2', status: 'success' };
  await open('TktCheckout', result);
  await screen.findByText('支付中');
  world.mood.failing = '';
  findUnpaid(world).payment.payStatus = '1';
  await screen.findByText('支付成功');
  await act(async () => NavigationService.pop());
  await expectScreen('Home');

  // Payment sites use their own names for the order and its payment.
  await open({ path: `/tkt-checkout?mchOrderNo=${order.orderNo}&payOrderId=P1` });
  await screen.findByText('支付成功');
  await press('查看订单');
  await expectScreen('OrderFlightDetail', { orderNo: order.orderNo });
});

it("doesn't mistake another purchase's payment for a cancelled one", async () => {
  const paymentApp = holdPaymentApp();
  const { order, pay } = await openCashier();
  order.orderPayInfos.unshift({ anclOrderId: 'free', payStatus: '1', payPrice: 0 });
  pay();
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  await paymentApp.finish('cancelled');
  await screen.findByText('支付失败');
});
