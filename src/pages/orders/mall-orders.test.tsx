/*
 * Plays through the order screens as a user would, against a simulated back end that lives in the
 * same process. Each test renders its own app, and may take the returned world to prepare orders
 * or to check what a request has changed there. Such changes, and rewritten answers, have to come
 * before the step that loads the data. Buttons are found by their visible text, and the checks
 * cover the route, the screen and often the requests sent. Steps have to wait for the text of a
 * new screen before they look for something that must be absent, or the check would pass too
 * early.
 */
import { toPackages } from '@backend/seed/orders/views';
import type { World } from '@backend/world';
import { advanceMinutes } from '@test/backend';
import { orderOf } from '@test/ordered';
import { expectScreen, press, pressNth, pressTwice, pressUntil, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { REFUSAL, refuseRequests, rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { RNBarcode } from '@/components/barcode/barcode';
import { NavigationService } from '@/platform/navigation';
import { MINUTE } from '@/utils/constants/durations';
import { formatDate } from '@/utils/dates';

// Records what is copied.
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

/** Waits until the last copied text is the expected one. */
const expectCopy = (text: unknown) =>
  waitFor(() => expect(jest.mocked(setStringAsync).mock.lastCall?.[0]).toEqual(text));

/**
 * `parcel` is an index, so 1 means the second parcel. The number comes from the same conversion
 * that the back end's views provide, and not from a copy in the test.
 */
const trackingNumberOf = (world: World, parcel: number) =>
  toPackages(orderOf(world, 70_403), world)[parcel]?.serviceCode;

/** Checks what a scanner reads from the only barcode on the screen. */
const expectBarcode = (value: string) => expect(screen.UNSAFE_getByType(RNBarcode).props.value).toBe(value);

// Both orders use the same route name with different parameters, so a dialog tied only to the name
// of the screen would stay open over the wrong order.
it('closes the question about an order when its screen shows another order', async () => {
  await renderApp({ loggedIn: true });
  await open('OrderDetail', { orderId: 70_703 });
  await press('取消订单');
  await screen.findByText('确定取消订单?');
  // A notification leads to the orders, and from there to another one.
  await open('Orders', { tab: 'shop' });
  await open('OrderDetail', { orderId: 72_203 });
  // Proves that the second order has loaded, before the old question is expected to be gone.
  await screen.findByText(/^Korvana 787-9 仿真客机模型/);
  await waitFor(() => expect(screen.queryByText('确定取消订单?')).toBeNull());
});

it('confirms the receipt of each parcel once', async () => {
  const world = await renderApp({ loggedIn: true });
  // These are the live objects of the back end, so `signedAt` can be read from them after each
  // confirmation.
  const { parcels } = orderOf(world, 70_403);
  // One of the two pillows wasn't in stock.
  Object.assign(parcels[1]?.lines[0] ?? {}, { deliveredQty: 1 });
  // Has to start before the first confirmation, because the list at the end must contain every
  // request.
  const signed = watch('/to-sign');
  await open('OrderDetail', { orderId: 70_403 });
  await press('确认收货');
  await expectScreen('OrderConfirm');
  await screen.findByText('包裹2');
  // The second parcel shows `x1` only because of the changed `deliveredQty`.
  expect(screen.getAllByText('x1')).toHaveLength(2);
  // Takes the second parcel first, so that a mix-up with the first one can't go unnoticed.
  await pressNth('确认收货', 1);
  // A quick double tap must not confirm twice. A repeated request would appear as an extra entry
  // in `signed` below.
  await pressTwice('确定');
  await waitFor(() => expect(screen.queryByText('包裹2')).toBeNull());
  expect(parcels.map(({ signedAt }) => !!signedAt)).toEqual([false, true]);

  // One parcel is left, so its button is unique. Confirming the last parcel leads on to the next
  // screen, unlike the first confirmation, which stayed here.
  await press('确认收货');
  await pressUntil('确定', () => expectScreen('OrderConfirmed', { orderId: '70403' }));
  // The parcels appear in the order of confirmation, second before first. `toEqual` also fixes the
  // number of requests at two.
  expect(signed).toEqual([parcels[1], parcels[0]].map(parcel => ({ packageId: parcel?.id })));
  await press('立即评价');
  await expectScreen('CreateComment', { orderId: '70403' });
  await press('返回');
  await expectScreen('OrderConfirmed');
  // Goes back without a button, so the state updates need `act`. The screen below then has no
  // parcel left to confirm.
  await act(async () => NavigationService.pop());
  await screen.findByText('暂无包裹信息~');
  await open('OrderConfirmed', { orderId: 70_403 });
  await press('返回首页');
  await expectScreen('Home');
});

it('offers all actions that the back end allows for a parcel, and marks services in it', async () => {
  await renderApp({ loggedIn: true });
  // Maps field names to new values. Fields that aren't listed keep their own value through `??
  // value`.
  const changes: Record<string, unknown> = {
    operationList: [{ operation: 'checkExpressTrack' }],
    businessType: 'SERVICE',
  };
  rewrite('sign/search', (name, value) => changes[name] ?? value);
  await open('OrderConfirm', { orderId: 70_403 });
  await screen.findAllByText('过期自动退');
  await pressNth('查看物流', 0);
  await expectScreen('OrderLogistics', { orderId: 70_403 });
  // Checks that the tracking page lets the user switch to the other parcel, whose item is named in
  // the next line.
  await press('包裹2');
  await screen.findByText('慢回弹记忆棉U型颈枕 可收纳');
});

it('tracks the second of two parcels, even if only the whole parcel has a history', async () => {
  const world = await renderApp({ loggedIn: true });
  // The back end derives the shipments from the payment. With a payment 5.5 minutes ago, the
  // parcels left 2 and 4 minutes after it, which gives them different histories.
  const { contract } = orderOf(world, 70_403);
  // The first parcel left 3.5 minutes ago, the second one 1.5 minutes ago.
  Object.assign(contract.bills[0] ?? {}, { paidAt: Date.now() - 5.5 * MINUTE });
  // Empties the history of every line in a parcel, so that the page has to fall back to the
  // history of the parcel itself.
  rewrite('packages/all/search', (name, value) =>
    name === 'packageLineList' ? (value as object[]).map(line => ({ ...line, logisticsList: [] })) : value,
  );
  await open('OrderDetail', { orderId: 70_403 });
  await press('查看物流');
  await screen.findByText('快件到达【昆明转运中心】');
  await press('包裹2');
  await screen.findByText('慢回弹记忆棉U型颈枕 可收纳');
  // The second parcel has only just been picked up. The transit entry belongs to the first one,
  // and would remain if the page didn't switch histories.
  screen.getByText('商家已发货，快件已由揽收员取走');
  expect(screen.queryByText('快件到达【昆明转运中心】')).toBeNull();
  await press('复制');
  await expectCopy(trackingNumberOf(world, 1));

  // Links name the order like this.
  await open({ path: `/buyer/logistics?sid=${encodeURIComponent('{"tradeOrderId":70503}')}` });
  // The order id is inside JSON in the `sid` parameter, which must be encoded because of its
  // braces and quotes. The item shows that order 70503 was read from it.
  await screen.findByText('新西兰麦卢卡蜂蜜 UMF10+ 250g');
});

it('shows and copies the number of a parcel whose carrier is unknown', async () => {
  const world = await renderApp({ loggedIn: true });
  // An object replaces the named fields everywhere in the answer, without a function as in the
  // tests above.
  rewrite('sign/search', { serviceProvider: null });
  await open('OrderConfirm', { orderId: 70_403 });
  // The number itself is the button. Index 1 picks the one of the second parcel, which is then
  // compared with the back end's.
  await pressNth(/^SF\d+$/, 1);
  await expectCopy(trackingNumberOf(world, 1));
});

it('shows the next code of a service until it is used, and all used ones', async () => {
  const world = await renderApp({ loggedIn: true });
  const { code, lines } = orderOf(world, 71_003);
  // Skips the first code, which is already used in the prepared data. With the last one marked as
  // used too, only the middle code is left.
  const [, next, last] = lines[0]?.codes ?? [];
  Object.assign(last ?? {}, { isUsed: true });
  await open('SearchOrders', { tab: 'shop', keyword: code });
  await press('去使用');
  await expectScreen('ServiceDetail', { orderId: 71_003 });
  // The same page must also be reachable from the details of the order, not only from the list.
  await open('OrderDetail', { orderId: 71_003 });
  await press(/^可用次数/);
  await expectScreen('ServiceDetail', { orderId: 71_003 });
  await screen.findByText('KVS204418881');
  expectBarcode('KVS204418881');
  screen.getByText(formatDate(next?.expirationTime));
  await press('使用记录');
  await screen.findByText('KVS204418873');
  screen.getByText('KVS204418899');
  // The history holds the first and the last code, but not the one that can still be used.
  expect(screen.queryByText('KVS204418881')).toBeNull();
  // Uses up the last free code while the history is open. Going back must load the service again,
  // or the old code would stay on the screen.
  Object.assign(next ?? {}, { isUsed: true });
  await press('返回');
  await screen.findByText('剩余 0 次');
  expect(screen.queryByText(/^KVS/)).toBeNull();
});

it('shows the description and the price of the second item at the time of the order', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('SearchOrders', { tab: 'shop', keyword: orderOf(world, 71_403).code });
  // The list shows the points of the whole order, whereas the snapshot below has to show the price
  // of the second item alone.
  await screen.findByText('5900积分');
  await press(/^有机棉帆布袋/);
  await expectScreen('OrderDetail', { orderId: 71_403 });
  await press(/^交易快照/);
  await screen.findByText('查看交易快照');
  // An index of -1 means the last match, here the snapshot of the second item.
  await pressNth('交易快照', -1);
  await expectScreen('TradeSnapshot');
  await screen.findByText('有机棉帆布袋 云端系列');
  screen.getByText('2000积分');
  screen.getByText('+¥49');
});

it('shows the code for picking up an order, also two days later in the evening', async () => {
  await renderApp({ loggedIn: true });
  // 58 hours are 2 days and 10 hours. The clock moves before the page opens, so the code is
  // requested at the later time.
  advanceMinutes(58 * 60);
  await open('OrderDetail', { orderId: 71_203 });
  await press('展示核销码');
  await screen.findByText('63856557');
  // The barcode must contain the same characters as the text, since either may be used at the
  // counter.
  expectBarcode('63856557');
});

it('finds an order of gift cards, and shows all their codes', async () => {
  const world = await renderApp({ loggedIn: true });
  // Searching by the order's code leaves one order in the list, so the buttons need no index.
  await open('SearchOrders', { tab: 'shop', keyword: orderOf(world, 71_103).code });
  await press('去使用');
  await expectScreen('Vouchers', { orderId: 71_103 });
  await press('返回');
  await press(/^Korvana 飞行礼品卡/);
  await expectScreen('OrderDetail', { orderId: 71_103 });
  await pressNth('复制', 0);
  await expectCopy(orderOf(world, 71_103).code);
  await press('查看券码');
  await expectScreen('Vouchers', { orderId: 71_103 });
  await screen.findByText('KV5700341187');
  screen.getByText('KORVANA2026');
  // The space before the word in the pattern matches it only after other text. Exactly one card
  // has been used.
  expect(screen.getAllByText(/ 已使用$/)).toHaveLength(1);
  // The second copy button must belong to the second card; copying the first code would fail the
  // check.
  await pressNth('复制', 1);
  await expectCopy('KORVANA2026');
});

it('cancels, postpones and opens the chosen orders of the list', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('Orders', { tab: 'shop' });
  /** Presses the second of several buttons, and answers the question. */
  async function pressSecond(name: string, count: number, question: string) {
    // Waits for the exact number of buttons, because the list must have caught up with the
    // previous change before an index is reliable.
    const buttons = await waitFor(() => {
      const found = screen.getAllByRole('button', { name });
      expect(found).toHaveLength(count);
      return found;
    });
    fireEvent.press(buttons[1] as never);
    await screen.findByText(question);
    await press('确定');
  }
  // The buttons appear in this order. The second of three belongs to the unpaid order. Once that
  // is closed, two remain, and the second is the paid one.
  const [deposit, unpaid, paid] = [70_203, 70_303, 70_703].map(id => orderOf(world, id));
  await pressSecond('取消订单', 3, '确定取消未支付订单?');
  await waitFor(() => expect(unpaid?.contract.closedAt).toBeTruthy());
  await pressSecond('取消订单', 2, '确定取消订单?');
  await waitFor(() => expect(paid?.cancelledAt).toBeTruthy());
  // The deposit order always came first in the list, so it shows whether a wrong index was used.
  expect(deposit?.contract.closedAt).toBeUndefined();
  await pressSecond('延长收货', 2, '您确定要延长收货么？');
  await screen.findByText('延长收货成功,延长天数为3');
  // Only the second of the two deliveries is postponed, by the 3 days that the message names.
  expect([70_403, 70_503].map(id => orderOf(world, id).postponed)).toEqual([0, 3]);

  // Each row names a button, its index, and the screen with parameters that it must open. The loop
  // returns to the list every time, so the indexes stay valid.
  for (const [button, index, next, params] of [
    ['查看物流', 1, 'OrderLogistics', { orderId: 70_503 }],
    ['确认收货', 1, 'OrderConfirm', { orderId: 70_503 }],
    ['邀请拼团', 0, 'GroupDetail', { orderLineId: 70_804, groupId: 60_011 }],
    [/^许愿机票/, 0, 'RandomOrderDetail', { orderId: 74_013 }],
  ] as const) {
    await pressNth(button, index);
    await expectScreen(next, params);
    await press('返回');
    await expectScreen('Orders');
  }
  await press(/^丹麦黄油曲奇/);
  await expectScreen('OrderDetail', { orderId: 70_503 });
  await press('查看物流');
  await expectScreen('OrderLogistics', { orderId: 70_503 });
  // The receipt is confirmed on another phone.
  for (const parcel of orderOf(world, 70_503).parcels) parcel.signedAt = Date.now();
  // Going back must refresh the list, since nothing on this phone told it about the receipt. The
  // order then offers a review instead of a confirmation.
  await press('返回');
  await screen.findByRole('button', { name: '评价' });
  expect(screen.queryByRole('button', { name: '确认收货' })).toBeNull();
  await press('评价');
  await expectScreen('CreateComment', { orderId: 70_503 });
});

it('opens the exchanges and wishes of flight products', async () => {
  const world = await renderApp({ loggedIn: true });
  const codeOf = (id: number) => orderOf(world, id).code;
  // The exchanged ticket has an order number of its own. It is found through the code of the mall
  // order that it came from.
  const ticket = world.accounts[0]?.ticketOrders.find(
    ({ itemInfo }) => itemInfo.orderSourceOrderNo === codeOf(74_143),
  );
  const show = (id: number) => open('SearchOrders', { tab: 'shop', keyword: codeOf(id) });
  for (const [id, button, next, params] of [
    [74_043, '许愿历史', 'WishHistory', { tradeOrderId: 74_043 }],
    [74_143, '兑换支付', 'OrderFlightDetail', { orderNo: ticket?.orderNo, itemId: ticket?.itemId }],
    [74_163, '查看兑换详情', 'LuckybagExchangeDetail', { orderCode: codeOf(74_163) }],
    [74_113, '兑换', 'OrderLuckyBagExchange', { orderId: 74_113 }],
    [74_123, '兑换', 'OrderFlyFreelyExchange', { orderId: 74_123 }],
  ] as const) {
    await show(id);
    // The code in the result shows that the new search has finished. Without this wait, the button
    // of the previous order might be pressed.
    await screen.findByText(new RegExp(codeOf(id)));
    await press(button);
    await expectScreen(next, params);
  }
  await show(74_113);
  await screen.findByText(new RegExp(codeOf(74_113)));
  // The time to exchange it ends after the list has loaded.
  Object.assign(orderOf(world, 74_113).flight ?? {}, { until: Date.now() });
  // The list still offers the exchange, so the press itself must find out that the time is over,
  // and lead to the details instead.
  await pressUntil('兑换', () => screen.getByText(/^该福袋已过兑换期/));
  await press('确定');
  await expectScreen('LuckybagExchangeDetail', { orderCode: codeOf(74_113) });
});

it('shows when the balance is due, even if the status of the order is a number', async () => {
  await renderApp({ loggedIn: true });
  // Replaces the status with a number to check that the due time doesn't depend on its being a
  // text.
  rewrite('order/detail', { displayStatus: 100 });
  await open('OrderDetail', { orderId: 70_603 });
  await screen.findByText(/后开始支付尾款/);
});

it('finds the returns of an order by its number', async () => {
  const world = await renderApp({ loggedIn: true });
  // Picks an order with at least one case, so that the expected counts below aren't 0.
  // `findAllByText` would reject without a match.
  const order = world.accounts[0]?.mallOrders.find(({ cases, flight }) => cases.length && !flight);
  await open('OrderDetail', { orderId: order?.id });
  await press('查看售后记录');
  await expectScreen('SearchAfterSales', { keyword: order?.code });
  expect(await screen.findAllByText(/^退款单：/)).toHaveLength(order?.cases.length ?? 0);
  await press('返回');
  // The second way leads to another list, which is filtered by the order's code instead of a
  // keyword. Both must show the same number of cases.
  await press('售后跟踪');
  await expectScreen('AfterSales', { orderCode: order?.code });
  expect(await screen.findAllByText(/^退款单：/)).toHaveLength(order?.cases.length ?? 0);
});

it('opens the list of orders if it is unknown whether a paid one was cancelled', async () => {
  const world = await renderApp({ loggedIn: true });
  // The back end carries out the request, but the app never gets the answer. The last two checks
  // show one request and a cancelled order.
  const rejected = watch('/order/reject', { lost: true });
  await open('OrderDetail', { orderId: 70_703 });
  await press('取消订单');
  await pressTwice('确定');
  // The app can't claim success or failure here, so it offers the list, where the user can see the
  // real state.
  await press('查看订单');
  await expectScreen('Orders', { tab: 'shop' });
  expect(rejected).toHaveLength(1);
  expect(orderOf(world, 70_703).cancelledAt).toBeTruthy();
});

it('shows the reason and asks to try again if an order can’t be cancelled', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('OrderDetail', { orderId: 70_703 });
  await press('取消订单');
  // Set only after the question is open, so that the page itself loads and just the confirmation
  // fails.
  world.mood.failing = 'order/reject';
  await press('确定');
  await screen.findByText('系统繁忙，请稍后重试');
  await screen.findByText('操作失败请重试！');
  // The question closes after the failure, and the order is unchanged, so the user can start again
  // from the button.
  expect(screen.queryByText('确定取消订单?')).toBeNull();
  expect(orderOf(world, 70_703).cancelledAt).toBeUndefined();

  world.mood.failing = '';
  await press('取消订单');
  await press('确定');
  await screen.findByText('订单取消成功');
  await waitFor(() => expect(screen.queryByRole('button', { name: '取消订单' })).toBeNull());
});

// Each row holds a label, the screen, the order, its button, the question, a part of the request's
// address, and the message for success. Patterns stand where the full text contains more than
// matters here.
it.each([
  [
    'an unpaid order',
    'OrderDetail',
    70_303,
    '取消订单',
    '确定取消未支付订单?',
    'order/cancel',
    '订单取消成功',
  ],
  ['a paid order', 'OrderDetail', 70_703, '取消订单', '确定取消订单?', 'order/reject', '订单取消成功'],
  ['a delivery', 'OrderDetail', 70_403, '延长收货', /确定要延长/, 'to-postpone', /^延长收货成功/],
  ['a parcel', 'OrderConfirm', 70_403, '确认收货', /确定要确认/, 'to-sign', '收货成功'],
] as const)('a refused change of %s is no success, and can be repeated', async (...row) => {
  const [, name, orderId, button, question, address, success] = row;
  const world = await renderApp({ loggedIn: true });
  // Leaves one parcel to confirm.
  if (name === 'OrderConfirm')
    Object.assign(orderOf(world, orderId).parcels[0] ?? {}, { signedAt: Date.now() });
  // Refuses matching requests until the returned function is called. This differs from a failing
  // back end: the answer arrives, but says no.
  const accept = refuseRequests(address);
  const sent = watch(address);
  await open(name, { orderId });
  await press(button);
  await screen.findByText(question);
  await press('取消');
  await waitFor(() => expect(screen.queryByText(question)).toBeNull());
  // Dismissing the question must not send anything.
  expect(sent).toHaveLength(0);
  await pressUntil(button, () => screen.getByText(question));
  await press('确定');
  await screen.findByText(REFUSAL);
  expect(screen.queryByText(success)).toBeNull();
  // The refused request counts as sent. The message of success must be absent nevertheless.
  expect(sent).toHaveLength(1);
  accept();
  await pressUntil(button, () => screen.getByText(question));
  // The total is two: the refused request and the repeated one.
  await pressUntil('确定', () => expect(sent).toHaveLength(2));
  await screen.findByText(success);
});

it('pays all orders of one purchase together, after showing them', async () => {
  await renderApp({ loggedIn: true });
  await open('OrderDetail', { orderId: 70_106 });
  await press('合并支付');
  await screen.findByText('以下订单为关联订单，需合并支付');
  // The two orders add up to the amount to pay: 99 + 138 = 237.
  for (const text of [/^合计.*¥99\.00$/, /^合计.*¥138\.00$/, /^实付金额.*¥237\.00$/]) screen.getByText(text);
  // The page and the dialog have a button with the same name. The last one is in the dialog.
  await pressNth('合并支付', -1);
  await expectScreen('Cashier', { contractId: 70_100 });
  await screen.findByRole('button', { name: '确定支付¥237.00' });
});

it('cancels all orders of one purchase together, and no others', async () => {
  const world = await renderApp({ loggedIn: true });
  const cancelled = watch('/order/cancel');
  await open('OrderDetail', { orderId: 70_103 });
  await press('合并取消');
  // The page was opened for one order, but the question must count both of the purchase.
  await screen.findByText('确定要取消这2个订单吗？');
  const accept = refuseRequests('order/cancel');
  await pressNth('合并取消', -1);
  await screen.findByText(REFUSAL);
  expect(screen.queryByText('订单取消成功')).toBeNull();
  accept();
  // The dialog is still open after the refusal, so it is closed first, to start again from the
  // page.
  await press('我再想想');
  await pressUntil('合并取消', () => screen.getByText('确定要取消这2个订单吗？'));
  // The last argument picks the button in the dialog again. Both orders are closed by a single
  // request.
  await pressUntil('合并取消', () => expect(cancelled).toHaveLength(1), -1);
  await screen.findByText('订单已关闭');
  expect(screen.queryByRole('button', { name: '合并支付' })).toBeNull();
  // Order 72_003 isn't part of this purchase, so it must have been closed before. Any further id
  // would mean that too much was cancelled.
  const closed = world.accounts[0]?.mallOrders.filter(({ contract }) => contract.closedAt);
  expect(closed?.map(({ id }) => id)).toEqual([70_103, 70_106, 72_003]);
});

it('shows no count and no total if the back end doesn’t list the orders', async () => {
  await renderApp({ loggedIn: true });
  // The answer claims success but has no data. The page must treat this as an unknown list and not
  // as an empty one, which would read as 0 orders.
  watch('query/for-pay', { change: () => new Response('{"success":true}') });
  await open('OrderDetail', { orderId: 70_103 });
  await press('合并取消');
  await screen.findByText('以下订单为关联订单，将同时被取消');
  expect(screen.queryByText(/0个订单|^实付金额/)).toBeNull();
});

it('rounds the points paid for goods sold by weight', async () => {
  await renderApp({ loggedIn: true });
  // In floating-point numbers, 1.1 × 200 gives 220.00000000000003, which must appear as 220.
  const changes: Record<string, unknown> = { tradeQty: 1.1, pointUnitAmt: 200 };
  rewrite('order/detail', (name, value) => changes[name] ?? value);
  await open('OrderDetail', { orderId: 70_403 });
  expect(await screen.findAllByText('220积分')).not.toHaveLength(0);
});

it('shows the amount due for an unpaid order, and claims no payment', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('SearchOrders', { tab: 'shop', keyword: orderOf(world, 70_303).code });
  await screen.findByText(/应付款/);
  // The item costs ¥89, its delivery ¥8.
  screen.getByText('¥97.00');
  await open('OrderDetail', { orderId: 70_303 });
  // Waits for a section of the loaded page, so that the missing payment isn't just a page that is
  // still empty.
  await screen.findByText('订单信息');
  expect(screen.queryByText(/^实付/)).toBeNull();
});

it.each([
  ['its page', 'OrderDetail', '订单已关闭'],
  ['the list', 'SearchOrders', '已关闭'],
] as const)('closes an unpaid order on %s when its time runs out', async (_, name, state) => {
  const world = await renderApp({ loggedIn: true });
  const { code, contract } = orderOf(world, 70_303);
  // Sets the deadline before the screen loads it. The clock then moves by the same 5 minutes, and
  // the screen has to react without any press.
  Object.assign(contract.bills[0] ?? {}, { until: Date.now() + 5 * MINUTE });
  await open(name, name === 'OrderDetail' ? { orderId: 70_303 } : { tab: 'shop', keyword: code });
  await screen.findByRole('button', { name: '支付' });
  advanceMinutes(5);
  await screen.findByText(state);
  expect(screen.queryByRole('button', { name: '支付' })).toBeNull();
});

it('charges the total of the order’s contract, and the balance of a pre-sale once it is confirmed', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('OrderDetail', { orderId: 70_303 });
  // A double tap must still lead to one cashier. The id there is that of the contract, 70_300, and
  // not that of the order.
  await pressTwice('支付');
  await expectScreen('Cashier', { contractId: 70_300 });
  await screen.findByRole('button', { name: '确定支付¥97.00' });

  // This pre-sale isn't confirmed yet, so the first press leads to a page for that, and only the
  // second one to the cashier.
  await open('OrderDetail', { orderId: 70_603 });
  await press('支付尾款');
  await expectScreen('PreOrder', { tradeContractId: 70_600 });
  await press('支付尾款');
  await expectScreen('Cashier', { contractId: 70_600 });
  // This one was confirmed before.
  Object.assign(orderOf(world, 72_203).contract.bills[1] ?? {}, { paidAt: undefined });
  // The second bill is the balance. With its payment removed, the order is due again but already
  // confirmed, so the cashier opens directly.
  await open('OrderDetail', { orderId: 72_203 });
  await press('支付尾款');
  await expectScreen('Cashier', { contractId: 72_200 });
});

it.each([
  ['a successful one offers no new group', true, '拼团成功', '去逛逛', 'Home', undefined],
  [
    'a failed one offers a new group',
    false,
    '当前团已结束，是否需要新开团？',
    '确定',
    'ItemDetail',
    { shopItemId: 30_202, shopId: 5006 },
  ],
])('at the end of a group purchase, %s', async (_, succeedsAnyway, outcome, button, next, params) => {
  const { groups } = await renderApp({ loggedIn: true });
  const until = Date.now() + 5 * MINUTE;
  // Without `succeedsAnyway`, the group fails at the deadline because a place is still free.
  Object.assign(groups.find(({ id }) => id === 60_011) ?? {}, { until, succeedsAnyway });
  await open('GroupDetail', { orderLineId: 70_804, groupId: 60_011 });
  // The invite button proves that the group has loaded as ongoing, with its countdown, before the
  // time moves.
  await screen.findByRole('button', { name: '邀请参团' });
  advanceMinutes(5);
  await screen.findByText(outcome);
  // Counts the questions instead of just finding one, because the repeated requests for the result
  // must not open a second dialog.
  expect(screen.queryAllByText('当前团已结束，是否需要新开团？')).toHaveLength(succeedsAnyway ? 0 : 1);
  await press(button);
  await expectScreen(next, params);
});

it('opens the promotion of a group to join, and the user’s own order in a group of others', async () => {
  await renderApp({ loggedIn: true });
  await open('GroupDetail', { orderLineId: 1, groupId: 60_002 });
  await press('我要参团');
  // The group id is a text here, as it comes from the route, while the promotion's id keeps the
  // type of the record.
  const group = { groupId: '60002', activityId: 730_202 };
  await expectScreen('ItemDetail', { shopItemId: 30_202, shopId: 5006, ...group });
  // The route has the order line of the group, but the link must open the user's own order,
  // 70_903, found through the list of members.
  await open('GroupDetail', { orderLineId: 70_904, groupId: 60_012 });
  await press('查看订单详情');
  await expectScreen('OrderDetail', { orderId: 70_903 });
});

it('invites friends to the user’s own group', async () => {
  await renderApp({ loggedIn: true });
  await open('GroupDetail', { orderLineId: 70_804, groupId: 60_011 });
  // Two members of three leave one free place.
  await screen.findByText(/^已有2人参团，还剩1个/);
  screen.getByText('¥169.00');
  await press('邀请参团');
  await press('复制链接');
  // The link carries both ids, so that the page can be opened from it as in the next test.
  await expectCopy(expect.stringContaining('/buyer/group/detail/70804?groupId=60011'));
});

it('lets a friend join through the link, without a login', async () => {
  await renderApp();
  // Without a user, nobody in the list counts as the visitor, so the button offers to join and not
  // to invite.
  await open({ path: '/buyer/group/detail/70804?groupId=60011' });
  await press('我要参团');
  await expectScreen('ItemDetail', { shopItemId: 30_202, shopId: 5006, groupId: '60011' });
});

it('doesn’t offer a new group if the user has left the page', async () => {
  const { groups } = await renderApp({ loggedIn: true });
  Object.assign(groups.find(({ id }) => id === 60_011) ?? {}, { until: Date.now() + 5 * MINUTE });
  await open('GroupDetail', { orderLineId: 70_804, groupId: 60_011 });
  await press('查看订单详情');
  await expectScreen('OrderDetail');
  advanceMinutes(5);
  // The group page stays mounted below the order and still loads the result. Its text is hidden
  // there, so the search must include hidden elements.
  await screen.findByText('很遗憾，此次拼团未成功', { includeHiddenElements: true });
  // Leaves time for a late dialog, since an immediate check would prove little.
  await wait(500);
  expect(screen.queryByText('当前团已结束，是否需要新开团？')).toBeNull();
});

it('asks for the result of a group purchase once, and without a toast, if the user has left the page', async () => {
  const { groups, mood } = await renderApp({ loggedIn: true });
  Object.assign(groups.find(({ id }) => id === 60_011) ?? {}, { until: Date.now() + 5 * MINUTE });
  await open('GroupDetail', { orderLineId: 70_804, groupId: 60_011 });
  await press('查看订单详情');
  await expectScreen('OrderDetail');
  // Starts after the page has loaded, so its first request isn't counted.
  const asked = watch('group-order/search');
  mood.failing = 'group-order/search';
  advanceMinutes(5);
  // This is the request sent at the end of the countdown. It fails, so the status in the app
  // remains ongoing.
  await waitFor(() => expect(asked).toHaveLength(1));
  await wait(100);
  expect(screen.queryByText('系统繁忙，请稍后重试')).toBeNull();
  // Longer than the 3 seconds between repeated requests. Without the check for the page in front,
  // a second one would be sent by now.
  await wait(3100);
  await wait(100);
  expect(asked).toHaveLength(1);
});

it('offers a retry after a failure, and doesn’t show orders of other users', async () => {
  const world = await renderApp({ loggedIn: true });
  world.mood.failing = 'order/detail';
  await open('OrderDetail', { orderId: 70_403 });
  // A failed request and a missing order need different screens: the first can be tried again, the
  // second further down only gets a message.
  await screen.findByRole('button', { name: '重试' });
  world.mood.failing = '';
  await press('重试');
  await screen.findByText('包裹正在飞奔而来');
  await open('OrderDetail', { orderId: 1 });
  await screen.findByText('订单不存在');
});

it('shows a button to go on if a link leads to something that doesn’t exist', async () => {
  await renderApp({ loggedIn: true });
  // Each row is a path with an id that leads nowhere, the button offered there, and the screen it
  // must open.
  for (const [path, button, screenName] of [
    ['/buyer/as/detail/1', '查看售后单', 'AfterSales'],
    ['/buyer/logistics?orderId=1', '查看订单', 'Orders'],
    ['/buyer/confirmed?orderId=1', '查看订单', 'Orders'],
    ['/buyer/group/detail/1', '去逛逛', 'Home'],
  ] as const) {
    await open({ path });
    await press(button);
    await expectScreen(screenName);
  }
});
