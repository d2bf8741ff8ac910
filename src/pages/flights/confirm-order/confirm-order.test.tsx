/*
 * Drives the order confirmation screen like a user, against a simulated backend whose `world` can
 * be prepared, changed and inspected. The tests cover points, coupons and vouchers, the amounts
 * handed to the cashier or paid without it, and orders that can't be paid because they are
 * expired, settled or not loaded. Most of them open an order, press through the screen by its
 * visible texts, then compare the navigation parameters, the sent requests or the recorded
 * payments.
 */
import { addExtras } from '@backend/seed/tickets/extras';
import type { World } from '@backend/world';
import { advanceMinutes } from '@test/backend';
import { expectScreen, press, pressTwice, pressUntil, returnToApp } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { standIns } from '@test/stand-ins';
import { rewrite, watchTickets } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import '@/platform/payment-stand-in';
import { sumYuan } from '@/utils/numbers';

const lin = (world: World) => world.accounts[0] as World['accounts'][number];
/**
 * Returns the live order of the world, so changes made to it in `prepare` reach the app. A wrong
 * number fails at once with a clear message.
 */
const orderOf = (world: World, orderNo: string) => {
  const order = lin(world).ticketOrders.find(each => each.orderNo === orderNo);
  if (!order) throw new Error(`no order ${orderNo}`);
  return order;
};

/** Lin's paid tickets to Sanya, with unpaid baggage for ¥88 that she added later. */
const PAID_TRIP = 'KV7003';
/**
 * Looks the record up anew at each call. Extras added in a test come last, so it then means those
 * and no longer the original baggage.
 */
const lastRecord = (world: World) => orderOf(world, PAID_TRIP).orderPayInfos.at(-1);
const openExtras = (world: World) =>
  open('ConfirmOrder', { orderNo: PAID_TRIP, anclOrderId: lastRecord(world)?.anclOrderId });

// A hundred points are worth ¥1, so ¥88 takes 8800 points. The discounts must read ¥88 or ¥30 and
// never their sum.
test('points and a coupon replace each other, and points pay the full price once, after the right password', async () => {
  const world = await renderApp({ loggedIn: true });
  await openExtras(world);
  // The row's text changes with the state, so each call says what it expects to find: an
  // invitation to choose, or a note that points are in use.
  const chooseCoupon = async (row: RegExp) => {
    await press(row);
    await press('行李额立减券');
    await press('确定');
    await screen.findByText('-￥30');
  };
  await chooseCoupon(/请选择优惠券/);
  await press('-￥30');
  await press('不使用');
  await chooseCoupon(/请选择优惠券/);
  await screen.findByText('本单积分使用上限8800积分, 最多抵扣¥88');
  await press('积分抵扣');
  const password = await screen.findByLabelText('积分支付密码');
  // A wrong password comes first, to show that the field stays open for another try.
  fireEvent.changeText(password, '258037');
  await screen.findByText('密码校验失败，请重新输入');
  fireEvent.changeText(password, '258036');
  await screen.findByText('已优惠¥88');
  await chooseCoupon(/已使用积分抵扣/);
  await screen.findByText('已优惠¥30');
  // Switching back to points asks for no password, as the right one has been entered before.
  await press('积分抵扣');
  await screen.findByText('已优惠¥88');

  const sent = watchTickets('zeroPay');
  const pay = await screen.findByRole('button', { name: '立即支付' });
  // Two presses without waiting in between, so the second arrives before the screen can show that
  // payment has begun. Exactly one payment may result.
  fireEvent.press(pay);
  fireEvent.press(pay);
  await expectScreen('TktCheckout', { tradeId: PAID_TRIP });
  // Read only now, as the payment may have changed the record.
  const { payOrderNo, anclOrderId } = lastRecord(world) ?? {};
  await expectScreen('TktCheckout', { payOrderNo, anclOrderId });
  expect(lastRecord(world)).toMatchObject({ payStatus: '1', usePointAmt: 8800 });
  expect(world.payments).toHaveLength(1);
  // Nothing is left to pay in cash, so the request goes out directly, with the points in full and
  // their password.
  expect(sent).toEqual([
    {
      orderId: PAID_TRIP,
      anclOrderId,
      amount: 88,
      cash: 0,
      point: 8800,
      pointPassword: lin(world).pointPassword,
      payway: 'point',
      payChannel: 'point',
    },
  ]);

  // A second visit offers no second payment.
  await openExtras(world);
  await screen.findByText('该订单没有待支付的款项');
  expect(screen.queryByText('立即支付')).toBeNull();
});

// The order owes ¥88 for the old baggage and ¥320 for the new. Each visit may deal only with the
// record that it was opened for.
test('of two unpaid extras the opened one is paid, without the other’s coupon and with points limited to its price', async () => {
  const world = await renderApp({
    loggedIn: true,
    prepare(fresh) {
      // The balance of 10,000 points lies between the two prices: more than the 8800 for the first
      // extras, less than the 32,000 for the second. So the price limits the points once and the
      // balance once.
      Object.assign(lin(fresh).member.pointAccount ?? {}, { availableAmt: 10_000 });
      const order = orderOf(fresh, PAID_TRIP);
      const { passengerId } = order.passengers[0]?.passengerInfo ?? {};
      const anclProducts = [{ productCode: 'XL20', flightNo: 'QZ6022', count: 2 }];
      addExtras(order, { passengers: [{ passengerId, anclProducts }] }, { nextId: () => 9001 });
    },
  });
  await open('ConfirmOrder', { orderNo: PAID_TRIP, anclOrderId: '720302' });
  await screen.findByText('本单积分使用上限8800积分, 最多抵扣¥88');
  await press(/请选择优惠券/);
  await press('行李额立减券');
  await press('确定');
  await screen.findByText('-￥30');
  // Opens the newly added extras, now the last record. The coupon chosen a moment ago for the
  // other ones must not follow.
  await openExtras(world);
  await screen.findByText('¥320');
  await press('积分抵扣');
  fireEvent.changeText(await screen.findByLabelText('积分支付密码'), '258036');
  await screen.findByText('已优惠¥100');
  await press('立即支付');
  // Used for waiting here and again below, where the pay button is pressed until the cashier
  // opens.
  const isAtCashier = () => expect(NavigationService.getCurrentNav()?.name).toBe('TktCashier');
  await waitFor(isAtCashier);
  const payment = NavigationService.getParams();
  // 10,000 points take ¥100 off ¥320, which leaves ¥220 in cash. The coupon list has to be empty.
  expect(payment).toEqual({
    orderNo: PAID_TRIP,
    anclOrderId: '900102',
    price: {
      amount: 320,
      cash: 220,
      couponIds: [],
      point: 10_000,
      pointPassword: lin(world).pointPassword,
    },
  });

  // The first attempt has fixed the points.
  standIns.payment.pay = () => new Promise(() => {});
  await press(/^确定支付/);
  await waitFor(() => expect(world.payments).toMatchObject([{ cash: 220, anclOrderId: '900102' }]));
  await act(async () => NavigationService.pop());
  await screen.findByText('本单已使用10000积分, 抵扣¥100');
  // The second attempt must carry the very same parameters, password included, though nothing has
  // been typed again.
  await pressUntil('立即支付', isAtCashier);
  expect(NavigationService.getParams()).toEqual(payment);
});

// The odd price of ¥45.1 would reveal errors of binary fractions in the sums.
test('a voucher covers a meal to the cent, and stays chosen after a visit to the cashier', async () => {
  const world = await renderApp({
    loggedIn: true,
    prepare(fresh) {
      const { passengers, orderPayInfos } = orderOf(fresh, 'KV7001');
      // The meal's price and the order's payments have to change together. Rounding whole tenths
      // keeps the sum exact: 100 becomes 1001 / 10 = 100.1.
      Object.assign(passengers[0]?.tickets[0]?.orderAnclProducts[0] ?? {}, { salePrice: 45.1 });
      for (const payment of orderPayInfos) payment.payPrice = Math.round(payment.payPrice * 10 + 1) / 10;
    },
  });
  const { itemId, orderPayInfos } = orderOf(world, 'KV7001');
  const amount = orderPayInfos[0]?.payPrice ?? 0;
  await open('ConfirmOrder', { orderNo: 'KV7001', itemId, from: 'fillinOrder' });
  await press(/请选择优惠券/);
  await screen.findByText('生日机票立减券');
  // It would be used up without a discount.
  expect(screen.queryByText('退票无忧券')).toBeNull();
  await press('餐食兑换券');
  await press('确定');
  await screen.findByText('-￥45.1');
  await press('立即支付');
  // `amount` stays the full price, while `cash` is what remains after the voucher.
  await expectScreen('TktCashier', {
    price: { amount, cash: sumYuan(amount, -45.1), couponIds: [61003] },
    itemId,
  });
  standIns.payment.pay = () => new Promise(() => {});
  await press(/^确定支付/);
  // Counts in tenths to avoid fractions: an amount of 100.1 gives 1001 - 451 = 550, so ¥55.
  await waitFor(() => expect(world.payments).toMatchObject([{ cash: Math.round(amount * 10 - 451) / 10 }]));
  await act(async () => NavigationService.pop());
  await screen.findByText('-￥45.1');
  // Leaving an unpaid order first shows how long it can still be paid, with a way to go on paying.
  await pressTwice('返回');
  await screen.findByText(/您的订单在12分内未支付将被取消/);
  await press('继续支付');
});

// The baggage is repriced to ¥30, exactly the coupon's value, so that no cash remains.
test('a coupon that covers the full price of baggage pays for it without the cashier', async () => {
  const world = await renderApp({
    loggedIn: true,
    // The record and its products must agree on the price. Only products with the record's
    // `anclOrderId` are changed, which leaves other extras of the order alone.
    prepare(fresh) {
      const record = lastRecord(fresh);
      Object.assign(record ?? {}, { payPrice: 30 });
      for (const { tickets } of orderOf(fresh, PAID_TRIP).passengers)
        for (const product of tickets.flatMap(({ orderAnclProducts }) => orderAnclProducts))
          if (product.anclOrderId === record?.anclOrderId) product.salePrice = 30;
    },
  });
  const sent = watchTickets('zeroPay');
  await openExtras(world);
  await press(/请选择优惠券/);
  await press('行李额立减券');
  await press('确定');
  await screen.findByText('-￥30');
  await press('立即支付');
  await expectScreen('TktCheckout', { tradeId: PAID_TRIP });
  // The way of paying is named after the coupons here, and no points or password are sent.
  expect(sent).toEqual([
    {
      orderId: PAID_TRIP,
      anclOrderId: lastRecord(world)?.anclOrderId,
      amount: 30,
      cash: 0,
      payway: 'coupons',
      payChannel: 'coupons',
      couponIds: [61004],
    },
  ]);
});

// The coupon is spent only after the cashier has opened, so the cashier still holds a choice that
// was valid when it was made. Payment must then fail with a message, and the order screen must
// drop the coupon.
test('a coupon used by another order meanwhile is removed', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('ConfirmOrder', { orderNo: 'KV7001' });
  await press(/请选择优惠券/);
  await press('生日机票立减券');
  await press('确定');
  await screen.findByText('-￥50');
  await press('立即支付');
  await expectScreen('TktCashier');
  // All coupons are marked as used, so the screen can't offer another one in its place.
  for (const coupon of lin(world).flightCoupons) coupon.couponOwnerStatus = 'USE';
  await press(/^确定支付/);
  await screen.findByText('优惠券不可用，请重新选择');
  await act(async () => NavigationService.pop());
  await screen.findByText('暂无可用优惠券');
});

// Each row replaces the order's payments with a list that doesn't plainly point to the tickets, or
// with none at all. The screen has to show the full amount all the same.
test.each([
  ['names an order of extras, too', [{ itemId: '700101', anclOrderId: '1', payStatus: '0' }]],
  ['does not say what it is for', [{ payStatus: '0' }]],
  ['is not listed yet', undefined],
])('tickets are paid together with their extras when the payment %s', async (_, payments) => {
  const world = await renderApp({ loggedIn: true });
  // Taken from the world, as the replaced payments carry no price that the screen could show.
  const due = orderOf(world, 'KV7001').orderPayInfos[0]?.payPrice;
  rewrite('/order/detail', (name, value) => (name === 'orderPayInfos' ? payments : value));
  await open('ConfirmOrder', { orderNo: 'KV7001', itemId: '700101' });
  // The screen groups thousands, so 1234 has to be looked for as ¥1,234.
  await screen.findByText(`¥${due?.toLocaleString('en-US')}`);
});

test('leaving an expired order tells the user to book again', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const { itemId } = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7001') ?? {};
  const late: Record<string, string> = { payValidityTime: '2026-01-01 08:00:00', payStatus: '3' };
  // Replaces just the two fields named in `late` and passes every other value through.
  rewrite('/order/detail', (name, value) => late[name] ?? value);
  await open('ConfirmOrder', { orderNo: 'KV7001', itemId, from: 'fillinOrder' });
  await screen.findByText('该订单没有待支付的款项');
  await press('返回');
  await screen.findByText('订单超时已过期，请重新下单');
});

// The order is still payable when the question appears and expires while it is open. A "yes" given
// afterwards must not lead to the cashier.
test('an order that expires behind the question about discounted trips can’t be paid', async () => {
  await renderApp({ loggedIn: true });
  rewrite('/order/detail', { promoCode: 'AREAPKX50' });
  await open('ConfirmOrder', { orderNo: 'KV7001', itemId: '700101' });
  await press('立即支付');
  await screen.findByText(/扣减往返折扣机票使用次数/);
  // Moves the clock past the time left for paying; returning to the app then makes the screen
  // notice it.
  const clock = advanceMinutes(15);
  await returnToApp();
  await screen.findByText('该订单没有待支付的款项');
  clock.mockRestore();
  await press('去支付');
  // The question closes, but the user stays on this screen.
  await waitFor(() => expect(screen.queryByText(/扣减往返折扣机票使用次数/)).toBeNull());
  await expectScreen('ConfirmOrder');
});

// The trip still has unpaid baggage, but the screen is opened for the tickets by `itemId`, so that
// debt is not offered here.
test('an order paid after a failed attempt can’t be paid again, but looked at', async () => {
  await renderApp({ loggedIn: true });
  await open('ConfirmOrder', { orderNo: PAID_TRIP, itemId: '700301' });
  await screen.findByText('该订单没有待支付的款项');
  await press('查看订单');
  await expectScreen('OrderFlightDetail', { orderNo: PAID_TRIP, itemId: '700301' });
});

// While loading fails, there is only the error and no pay button; a successful retry brings the
// button back.
test('an order can’t be paid before it has loaded', async () => {
  const world = await renderApp({ loggedIn: true });
  world.mood = { ...world.mood, failing: 'order/detail' };
  await openExtras(world);
  await screen.findByText('系统繁忙，请稍后重试');
  expect(screen.queryByText('立即支付')).toBeNull();
  world.mood = { ...world.mood, failing: '' };
  await pressUntil('重试', () => screen.getByText('立即支付'));
});

// The limit for points appears even without the account, so the failure comes to light only when
// the switch is pressed.
test('the points switch says so when the member’s account can’t be loaded', async () => {
  const failing = 'profile/get';
  const world = await renderApp({ loggedIn: true, prepare: fresh => Object.assign(fresh.mood, { failing }) });
  await openExtras(world);
  await screen.findByText('本单积分使用上限8800积分, 最多抵扣¥88');
  await press('积分抵扣');
  await screen.findByText('账号信息加载失败');
  world.mood.failing = '';
  // Pressing the switch again is enough to recover; the screen needn't be reopened.
  await press('积分抵扣');
  await screen.findByLabelText('积分支付密码');
});
