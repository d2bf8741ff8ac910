/*
 * Drives the rendered app through the order, extras, change and refund screens and checks what
 * appears, what is requested and what the back end stores. Each test logs in and starts from a
 * world, the data behind the answers, which many tests edit before a screen loads or while a
 * dialog is open. Other helpers alter, refuse or record single requests, so they have to be set up
 * before the press that sends the request. Screens are found by their Chinese texts, and repeated
 * buttons by their position.
 */
import type { TicketOrder } from '@backend/seed/tickets/records';
import type { World } from '@backend/world';
import { advanceMinutes, askTickets } from '@test/backend';
import { expectScreen, press, pressNth, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { answerNext, REFUSAL, refuseRequests, rewrite, watch, watchTickets } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { NavigationService } from '@/platform/navigation';
import type { FlightChange } from './flight-change';

/**
 * Route parameters of an order: 7001 gives the order number KV7001 and the item 700101, the first
 * item of that order.
 */
const order = (number: number) => ({ orderNo: `KV${number}`, itemId: `${number}01` });

/**
 * Returns the stored object itself from the first account, so tests can edit it in place and later
 * read what the back end made of it. An unknown number gives undefined.
 */
const orderOf = (world: World, number: number) =>
  world.accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === `KV${number}`);

/** A flight in the list of those to change to. */
const FLIGHT = /QZ\d{4} . 机型/;

/** The payment for an order's tickets. Fares depend on the date. */
const paymentOf = (world: World, number: number) => orderOf(world, number)?.orderPayInfos[0];

/**
 * Wrapped in act so that the updates caused by the navigation are applied before the next step
 * looks at the screen.
 */
const goBack = () => act(async () => NavigationService.pop());

it('shows a retry button instead of an order of ¥0 after a failure', async () => {
  const world = await renderApp({ loggedIn: true });
  // Set before the screen opens, because the very first request has to fail. It is cleared before
  // the retry.
  world.mood.failing = 'queryItemDetail';
  await open('OrderFlightDetail', order(7010));
  await screen.findByRole('button', { name: '重试' });
  expect(screen.queryByText('订单金额')).toBeNull();

  world.mood.failing = '';
  await press('重试');
  await screen.findByText('订单金额');
  // Minus the coupon of ¥80. The points paid for extras, which have their own payment.
  screen.getByText(`¥${(paymentOf(world, 7010)?.payPrice ?? 0) - 80}.00`);
  screen.getByText('积分抵扣（共抵扣5000）');
});

it.each([
  ['has failed and does not say what it is for', [{ payStatus: '2', payPrice: 970 }]],
  ['is not listed yet', undefined],
])('offers to pay for tickets when their payment %s', async (_, payments) => {
  await renderApp({ loggedIn: true });
  // The callback sees each field of the answer by name and returns its replacement, so everything
  // except the payments passes through unchanged.
  rewrite('queryItemDetail', (name, value) => (name === 'orderPayInfos' ? payments : value));
  await open('OrderFlightDetail', order(7001));
  await press('立即支付');
  await expectScreen('ConfirmOrder', order(7001));
});

it('shows aircraft, meal and cabin from the flight or from its ticket', async () => {
  const world = await renderApp({ loggedIn: true });
  const { goJourneys, passengers } = orderOf(world, 7010) ?? {};
  const ticket = passengers?.[0]?.tickets[0];
  // A single meal may come as a list or as an object.
  const [meal] = [ticket?.meal].flat();
  // Object.assign also copies undefined, which erases a field. Here and in the next line each fact
  // is left in one place: the aircraft on the ticket, the cabin on the flight.
  Object.assign(ticket ?? {}, { planeType: 'C919', cabinCode: undefined, meal });
  Object.assign(goJourneys?.[0] ?? {}, { planeType: undefined, cabinCode: 'Z' });
  await open('OrderFlightDetail', order(7010));
  await screen.findByText('C919');
  screen.getByText('免费餐食');
  screen.getByText('Z舱');
});

it.each([
  ['the fares', undefined, '¥10440'],
  ['only the differences of a change', 'EXCHANGE', '¥1280'],
])('adds up %s for both passengers and flights', async (_, createReason, total) => {
  const world = await renderApp({ loggedIn: true });
  const { itemInfo, passengers = [] } = orderOf(world, 7020) ?? {};
  // In the first case the undefined reason clears whatever was stored, so the order counts as an
  // ordinary purchase.
  Object.assign(itemInfo ?? {}, { createReason });
  for (const [index, ticket] of passengers.flatMap(({ tickets }) => tickets).entries()) {
    // Four tickets cost 1000 to 4000, so a ticket that is skipped or counted twice changes the
    // sum. Fares: 10000 + 4 × (50 + 60) = 10440. For a change only 4 × (300 + 20) = 1280 count.
    const salePrice = { price: 1000 * (index + 1), tax: 50, yq: 60, changePrice: 300, changeFee: 20 };
    Object.assign(ticket, { salePrice });
  }
  await open('OrderFlightDetail', order(7020));
  await screen.findByText(total);
});

it.each([
  ['查询航班动态', 'FlightStatusSearch'],
  ['婴儿、孕妇及特殊旅客乘机须知', 'ServiceCenter'],
])('an order leads from “%s” to %s', async (note, name) => {
  await renderApp({ loggedIn: true });
  await open('OrderFlightDetail', order(7003));
  await press(note);
  await expectScreen(name);
});

// These screens are opened with nothing but what a link can carry, without the choices made on
// earlier screens. If the order is known, starting again leads to the form for that order,
// otherwise to the start page for refunds.
it.each([
  ['RequestReschedulePreOrder', order(7022), '重新开始', 'RequestReschedule', order(7022)],
  ['RequestRescheduleFlightList', {}, '重新开始', 'TicketRefundsHome', {}],
  ['ConfirmRefundInfo', {}, '重新开始', 'TicketRefundsHome', {}],
  ['OrderFlightDetail', order(9999), '查看订单', 'Orders', {}],
] as const)('a link to %s with %j offers “%s”, which leads to %s', async (...given) => {
  const [linked, params, action, name, expected] = given;
  await renderApp({ loggedIn: true });
  // The cast is needed because the rows pair different screens with different parameters, which
  // the type of open can't match up in a loop.
  await open(linked, params as never);
  await press(action);
  await expectScreen(name, expected);
});

it('shows the total weight of baggage that is sold in packages of several kilograms', async () => {
  const world = await renderApp({ loggedIn: true });
  const extras = orderOf(world, 7009)?.passengers[1]?.tickets[0]?.orderAnclProducts ?? [];
  const bag = extras.find(({ productType }) => productType === 'XL');
  // Two packages of 20 kilograms have to show as 40, neither as the count nor as the weight of one
  // package.
  Object.assign(bag ?? {}, { count: 2, productSpecification: { bagUnit: 'KG', totalWeight: 20 } });
  await open('OrderAnclDetail', { orderNo: 'KV7009', anclOrderId: bag?.anclOrderId });
  await screen.findByText('x40 KG');
});

it('shows the code of the chosen lounge, and refunds only this one', async () => {
  const world = await renderApp({ loggedIn: true });
  const tickets = orderOf(world, 7003)?.passengers[0]?.tickets ?? [];
  const lounge = tickets[0]?.orderAnclProducts.find(({ productType }) => productType === 'XXS');
  // Copies the lounge to the second ticket with its own id and code. The two entries otherwise
  // look alike, so position 1 has to lead to the copy.
  tickets[1]?.orderAnclProducts.push({ ...lounge, subOrderId: '2', verificationCode: 'KVIP6022' });
  await open('OrderFlightDetail', order(7003));
  await pressNth('查看券码', 1);
  await screen.findByText('KVIP6022');
  await press('关闭');
  await pressNth('单独退订', 1);
  await screen.findByText('确定要单独退贵宾室吗？');
  await pressUntil('确定', () => screen.getByText('已退订'));
  // The refunded lounge has lost its button, so the one that is left belongs to the first ticket.
  // That it has no code yet shows that the two codes are not mixed up.
  expect(screen.getAllByRole('button', { name: '查看券码' })).toHaveLength(1);
  await pressUntil('查看券码', () => screen.getByText('核销码暂未生成，请出行前一天查看'));
  const extras = tickets.flatMap(ticket => ticket.orderAnclProducts);
  // Matching against an array also compares the length, so a second refunded extra would fail
  // here.
  expect(extras.filter(({ status }) => status === 'REFUND')).toMatchObject([{ subOrderId: '2' }]);
});

it('names the flight of each insurance, which is the same for both flights', async () => {
  const world = await renderApp({ loggedIn: true });
  const [back] = orderOf(world, 7003)?.backJourneys ?? [];
  await open('OrderFlightDetail', order(7003));
  await press('保险');
  // The first ten characters of the departure time are the date. Number and date together tell the
  // return flight from the outbound one.
  await screen.findByText(`${back?.flightNo} ${back?.departTime.slice(0, 10)}`);
});

it('refunds a meal on the return flight after the outbound one, and leads to the orders when the answer is empty', async () => {
  const world = await renderApp({ loggedIn: true });
  const { goJourneys, passengers } = orderOf(world, 7003) ?? {};
  // Puts the outbound departure on yesterday, so the refund has to pick the meal of the second
  // ticket and not simply the first meal it finds.
  Object.assign(goJourneys?.[0] ?? {}, {
    departTime: format(addDays(new Date(), -1), "yyyy-MM-dd'T'HH:mm:ss"),
  });
  await open('OrderFlightDetail', order(7003));
  await press('餐食');
  await press('单独退订');
  await screen.findByText('确定要单独退餐食吗？');
  // The empty body leaves the result of the refund unknown. The app therefore offers the list of
  // orders instead of reporting success.
  const sent = watchTickets('ancl/refund', { change: () => new Response('') });
  await press('确定');
  await press('查看订单');
  await expectScreen('Orders', { tab: 'extraService' });
  const meal = passengers?.[0]?.tickets[1]?.orderAnclProducts.find(({ productType }) => productType === 'CS');
  // Strict equality with a one-element list also proves that the refund was not sent twice.
  expect(sent).toEqual([
    {
      orderNo: 'KV7003',
      totalPrice: 0,
      refundAnclProducts: [{ subOrderId: meal?.subOrderId, quantity: 1 }],
    },
  ]);
});

it('refunds the extras of the opened purchase, not of the latest one', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('OrderAnclDetail', { orderNo: 'KV7003', anclOrderId: '710302' });
  await press('单独退订');
  const sent = watchTickets('ancl/refund');
  await press('确定');
  await screen.findAllByText('已退订');
  const extras = orderOf(world, 7003)?.passengers[0]?.tickets[1]?.orderAnclProducts ?? [];
  // Relies on this purchase holding a meal and a bag in this order. Both must be in the one
  // request.
  const [meal, bag] = extras.filter(({ anclOrderId }) => anclOrderId === '710302');
  expect(sent).toEqual([
    {
      orderNo: 'KV7003',
      totalPrice: 98,
      refundAnclProducts: [
        { subOrderId: meal?.subOrderId, quantity: 1 },
        { subOrderId: bag?.subOrderId, quantity: 1 },
      ],
    },
  ]);
  // All extras of the ticket are compared, in order. The one without a purchase number and the one
  // from the later purchase 720302 must keep their status.
  expect(extras.map(({ anclOrderId, status }) => [anclOrderId, status])).toEqual([
    [undefined, 'TICKETED'],
    ['710302', 'REFUND'],
    ['710302', 'REFUND'],
    ['720302', 'BOOKED'],
  ]);
});

it('pays or cancels the chosen order of the list', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('Orders', { tab: 'flight' });
  await press(/子单号：700101/);
  await expectScreen('OrderFlightDetail', { ...order(7001), from: 'orderList' });
  await goBack();
  // The unpaid orders appear as 7008, then 7001, so position 1 is the order that was just opened
  // and position 0 the exchanged ticket.
  await pressNth('立即支付', 1);
  await expectScreen('ConfirmOrder', order(7001));
  await goBack();
  // A ticket that a product was exchanged for needs no confirmation.
  await pressNth('立即支付', 0);
  const { payValidityTime } = orderOf(world, 7008)?.itemInfo ?? {};
  const price = { amount: paymentOf(world, 7008)?.payPrice, payValidityTime };
  await expectScreen('TktCashier', { ...order(7008), price });
  await goBack();
  await pressNth('取消订单', 1);
  await press('确定');
  await screen.findByText('取消成功');
  // The list is refreshed after the message, so the count of buttons has to be waited for.
  await waitFor(() => expect(screen.getAllByRole('button', { name: '立即支付' })).toHaveLength(1));
  // Reading both orders shows that the cancellation hit the chosen one and left its neighbour
  // payable.
  expect([7008, 7001].map(number => orderOf(world, number)?.itemInfo.status)).toEqual([
    'BOOKED',
    'CANCELLED',
  ]);
});

it('pays or cancels the chosen purchase of extras of the list', async () => {
  const world = await renderApp({ loggedIn: true });
  const delivery = { productCode: 'XLJS01', count: 1 };
  // Books another purchase directly at the back end, so that the list holds two unpaid ones and
  // choosing by position means something. The new one comes first, which leaves 720302 at position
  // 1.
  const later = await askTickets('/xbe/ancl/book', {
    ...order(7014),
    anclProducts: [delivery],
    totalPrice: 58.8,
  });
  await open('Orders', { tab: 'extraService' });
  await press(/订单号：720302/);
  await expectScreen('OrderAnclDetail', { orderNo: 'KV7003', anclOrderId: '720302', from: 'orderList' });
  await goBack();
  await pressNth('立即支付', 1);
  // The purchase belongs to the return flight, so only the id of that flight may reach the
  // confirmation.
  const flightIds = [orderOf(world, 7003)?.backJourneys[0]?.flightId];
  await expectScreen('ConfirmOrder', { orderNo: 'KV7003', anclOrderId: '720302', flightIds });
  await goBack();
  await pressNth('取消订单', 1);
  await press('确定');
  await screen.findByText('取消成功');
  await waitFor(() => expect(screen.getAllByRole('button', { name: '立即支付' })).toHaveLength(1));
  const statusOf = (number: number, anclOrderId: string) =>
    orderOf(world, number)?.orderPayInfos.find(payment => payment.anclOrderId === anclOrderId)?.payStatus;
  // The new number is turned into a string because statusOf compares strictly. The purchase booked
  // here stays unpaid with "0", while the chosen one becomes "3".
  expect([statusOf(7014, `${later.anclOrderId}`), statusOf(7003, '720302')]).toEqual(['0', '3']);
});

it.each([
  ['退票', 'RequestRefund', [7003, 7014, 7017, 7022]],
  // Neither for a round trip nor after an earlier change.
  ['改期', 'RequestReschedule', [7017, 7022]],
] as const)(
  'offers “%s” only for suitable tickets, and opens the last one',
  async (action, name, numbers) => {
    await renderApp({
      loggedIn: true,
      // Reduces the account to five orders, so that the buttons can be counted exactly.
      prepare(world) {
        const [account] = world.accounts;
        const orders = [7001, 7003, 7014, 7017, 7022].map(number => orderOf(world, number) as TicketOrder);
        Object.assign(account ?? {}, { ticketOrders: orders });
        // Position 2 is order 7014. Marked as the result of a change, it may still be refunded but
        // not changed again, which is why it is missing from the second list of numbers.
        Object.assign(orders[2]?.itemInfo ?? {}, { createReason: 'EXCHANGE' });
      },
    });
    await open('TicketRefundsHome');
    await screen.findByText('订单号：KV7022');
    expect(screen.getAllByRole('button', { name: action })).toHaveLength(numbers.length);
    // Position -1 takes the last button, which belongs to 7022 in both cases.
    await pressNth(action, -1);
    await expectScreen(name, order(7022));
  },
);

it('opens an order of the old system on its web page', async () => {
  const world = await renderApp({ loggedIn: true });
  Object.assign(orderOf(world, 7001)?.own ?? {}, { isOldOrder: true });
  await open('Orders', { tab: 'flight' });
  await press(/子单号：700101/);
  // The page address carries the order number encoded inside another parameter, so the equals sign
  // has to appear as %3D.
  await expectScreen('WebPage', { url: expect.stringContaining(encodeURIComponent('orderNo=KV7001')) });
});

it.each([
  [7002, '取消候补', '取消候补成功', 'CANCELLED'],
  [7006, '申请退款', '申请成功', 'REFUNDING'],
])(
  'returns the money for order %i, but not if the back end refuses',
  async (number, action, success, status) => {
    const world = await renderApp({ loggedIn: true });
    await open('OrderFlightDetail', order(number));
    await press(action);
    // Refuses this request until the returned function is called. The dialog stays open meanwhile,
    // so the same button can be pressed again afterwards.
    const accept = refuseRequests('invalidOrder');
    await press('确定');
    await screen.findByText(REFUSAL);
    expect(screen.queryByText(success)).toBeNull();
    accept();
    // Recording starts after the refusal, so the list holds just the accepted request.
    const sent = watchTickets('invalidOrder');
    await pressUntil('确定', () => screen.getByText(success));
    expect(sent).toMatchObject([order(number)]);
    expect(orderOf(world, number)?.itemInfo.status).toBe(status);
    await waitFor(() => expect(screen.queryByRole('button', { name: action })).toBeNull());
  },
);

// Tickets and extras go through the same two cases; screen, parameters, endpoint and list tab are
// what differs.
describe.each([
  ['OrderFlightDetail', order(7001), 'xbe/order/cancel', 'flight'],
  ['OrderAnclDetail', { orderNo: 'KV7003', anclOrderId: '720302' }, 'xbe/ancl/cancel', 'extraService'],
] as const)('cancelling an order on %s', (...given) => {
  const [screenName, params, address, tab] = given;

  it('leads to the orders when the answer is lost', async () => {
    await renderApp({ loggedIn: true });
    await open(screenName, params);
    await press('取消订单');
    const sent = watch(address, { lost: true });
    await press('确定');
    await press('查看订单');
    await expectScreen('Orders', { tab });
    // One request means that the app did not repeat a cancellation whose outcome it does not know.
    expect(sent).toHaveLength(1);
  });

  it('keeps the dialog open after a failure, and updates the list below after a success', async () => {
    const world = await renderApp({ loggedIn: true });
    await open('Orders', { tab });
    // The number of unpaid entries depends on the tab, so it is counted first and expected to drop
    // by one.
    const { length } = await screen.findAllByRole('button', { name: '立即支付' });
    // Opened on top of the list, which therefore has to update although the action happens on
    // another screen.
    await open(screenName, params);
    await press('取消订单');
    // Set after the dialog has opened, so that the cancellation is what fails and not the loading
    // of the order.
    world.mood.failing = address;
    await press('确定');
    await screen.findByText('系统繁忙，请稍后重试');
    world.mood.failing = '';
    await pressUntil('确定', () => screen.getAllByText('已取消'));
    await waitFor(() => expect(screen.queryByText(/^确定要取消/)).toBeNull());
    await goBack();
    await waitFor(() =>
      expect(screen.queryAllByRole('button', { name: '立即支付' })).toHaveLength(length - 1),
    );
  });
});

it.each([
  ['OrderFlightDetail', order(7001), 'flight'],
  ['OrderAnclDetail', { orderNo: 'KV7003', anclOrderId: '720302' }, 'extraService'],
] as const)(
  '%s leads back to its list, or to the list that it was opened from',
  async (name, params, tab) => {
    await renderApp({ loggedIn: true });
    await open(name, params);
    await press('返回');
    await expectScreen('Orders', { tab });
    await open('Orders', { tab: 'shop' });
    // With this origin the back button returns to the list as it was left, on the shop tab,
    // instead of the tab that fits the order.
    await open(name, { ...params, from: 'orderList' });
    await press('返回');
    await expectScreen('Orders', { tab: 'shop' });
  },
);

it('doesn’t take an answer without a result for a cancelled purchase of extras', async () => {
  await renderApp({ loggedIn: true });
  await open('OrderAnclDetail', { orderNo: 'KV7003', anclOrderId: '720302' });
  await press('取消订单');
  // The answer reports success but carries no result. It must count as a failure, and the purchase
  // must remain payable.
  answerNext('ancl/cancel', { success: true });
  await press('确定');
  await screen.findByText('操作失败，请稍后再试');
  expect(screen.queryByText('取消成功')).toBeNull();
  await screen.findByRole('button', { name: '立即支付' });
});

it('says so when an order to cancel was paid meanwhile', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('OrderFlightDetail', order(7001));
  await press('取消订单');
  // Paid behind the open dialog: the page still takes the order for unpaid, so only the answer to
  // the cancellation can reveal the change.
  Object.assign(paymentOf(world, 7001) ?? {}, { payStatus: '1' });
  await press('确定');
  await screen.findByText('订单已支付或已取消');
});

it('says so when a refund was requested meanwhile', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('OrderFlightDetail', order(7006));
  await press('申请退款');
  // Changed after the dialog opened, for the same reason. Any earlier, and the button to press
  // might not be offered.
  Object.assign(orderOf(world, 7006)?.itemInfo ?? {}, { status: 'REFUNDING' });
  await press('确定');
  await screen.findByText('操作失败，请稍后再试');
});

it('shows what is missing for a change of flight', async () => {
  await renderApp({ loggedIn: true });
  await open('RequestReschedule', order(7022));
  // Passengers are checked before the date, so the first message asks for them and the date is
  // asked for once a passenger is chosen.
  await press('提交');
  await screen.findByText('请选择乘客');
  await press('林晓航');
  await press('提交');
  await screen.findByText('请选择时间');
});

it('moves only passengers who may fly without the others, to the day, flight and fare chosen last', async () => {
  const world = await renderApp({ loggedIn: true });
  const old = orderOf(world, 7014) as TicketOrder;
  // Two different days, so that the test can choose one, move on to the other, and prove that the
  // later choice is the one submitted.
  const [first, last] = [9, 10].map(days => addDays(new Date(), days)) as [Date, Date];
  await open('OrderFlightDetail', order(7014));
  await press('改期');
  await press('林晓航');
  const asked = watchTickets<{ passengerIds: unknown[] }>('change/calendar');
  await press('请选择改期日期');
  // Matches the start of the button's name only, because more text may follow the date.
  const buttonOf = (day: Date) => new RegExp(format(day, '^yyyy年MM月d日'));
  await screen.findByRole('button', { name: buttonOf(first) });
  expect(screen.queryByRole('button', { name: buttonOf(addDays(new Date(), 7)) })).toBeNull();
  await press(buttonOf(first));
  await press('提交');
  // The first passenger may not be moved alone, so submitting ends in a dialog. Pressing the same
  // name again afterwards removes this choice before the second passenger is picked.
  await press('确定');
  await press('林晓航');
  await press('周屿');
  const { passengerId } = old.passengers[1]?.passengerInfo ?? {};
  // The calendar depends on the passengers, so it has to be requested again for the new choice
  // before the test goes on.
  await waitFor(() => expect(asked.at(-1)?.passengerIds).toEqual([passengerId]));
  await pressUntil('提交', () => screen.getAllByText(FLIGHT));
  await press(new RegExp(`^${format(last, 'MM-dd')}`));
  const [, flight] = await screen.findAllByText(FLIGHT);
  // Reads the flight number from the pressed text, to recognise the same flight on the next
  // screens and in the request.
  const [flightNo] = `${flight?.props.children}`.match(/QZ\d+/) ?? [];
  fireEvent.press(flight as never);
  await pressNth('选择', 1);
  // The last word of the text is the cabin, and destructuring the string takes its first
  // character: "Z舱" gives "Z".
  const [cabinCode] = (await screen.findByText(new RegExp(`^${flightNo} .+舱$`))).props.children
    .split(' ')
    .at(-1);

  // A refusal leads back to the fares.
  const accept = refuseRequests('change/submit');
  await press('确认变更');
  await screen.findByText(REFUSAL);
  await press('确定');
  await expectScreen('RequestRescheduleFlightDetail');
  accept();
  await pressNth('选择', 1);

  // Begins after the refused attempt, so that attempt is not part of the recorded requests.
  const sent = watchTickets('change/submit');
  await press('确认变更');
  await expectScreen('TktCashier');
  // The order created by the change is at the top of the account's list.
  const [changed] = world.accounts[0]?.ticketOrders ?? [];
  const { orderNo, itemId, orderPayInfos, orderInfo, passengers } = changed as TicketOrder;
  // One passenger is expected in the new order, with the cabin of the fare chosen last.
  expect(passengers).toMatchObject([{ passengerInfo: { fullname: '周屿' }, tickets: [{ cabinCode }] }]);
  const amount = orderPayInfos[0]?.payPrice;
  const day = format(last, 'yyyy-MM-dd');
  // The request names the old order and its flight id, but the keys, day and fare of the new
  // flight. Its total has to equal the payment of the order that came out of it.
  expect(sent).toEqual([
    {
      orderNo: 'KV7014',
      passengers: [passengerId],
      passive: false,
      totalPrice: amount,
      flights: [
        {
          shoppingKey: `CHANGE-KV7014-${day}`,
          flightInfoKey: `${flightNo}.${day}`,
          pricePointUUID: passengers[0]?.tickets[0]?.pricePointUUID,
          flightId: old.goJourneys[0]?.flightId,
          priceInfo: [{ passengerId }],
        },
      ],
    },
  ]);
  // Used twice: the cashier must receive the same order, amount and deadline right after the
  // change and when it is opened later from the order.
  const payment = { orderNo, itemId, price: { amount, payValidityTime: orderInfo.payValidityTime } };
  await expectScreen('TktCashier', payment);
  await goBack();
  // Going back from the cashier skips the screens of the change, which would otherwise invite a
  // second submission.
  await expectScreen('OrderFlightDetail', order(7014));
  // The new order can also be paid later.
  await open('OrderFlightDetail', { orderNo, itemId });
  await press('立即支付');
  await expectScreen('TktCashier', payment);
});

it('allows no change to a flight or day after the return flight', async () => {
  const world = await renderApp({ loggedIn: true });
  const own = orderOf(world, 7020) as TicketOrder;
  const day = own.goJourneys[0]?.departTime.slice(0, 10);
  Object.assign(own.itemInfo, { opChangeType: 1 });
  // The stand-in back end would leave these flights out.
  const backJourneys = own.backJourneys.map(leg => ({ ...leg, departTime: `${day}T00:30:00` }));
  // The change is handed to the screen directly, with a copy of the order whose return flight
  // leaves at 00:30 on the outbound day. The flights listed for that day then come too late.
  const change = { order: { ...own, backJourneys }, passengers: own.passengers, day, prices: [] };
  await open('RequestRescheduleFlightList', { change, ...order(7020) });
  await pressNth(FLIGHT, 0);
  await screen.findByText(/改期后的航班须早于您的下一航班/);
  await press('确定');
  // Waits until the first message is gone; otherwise the last line could find the old dialog
  // instead of a new one.
  await waitFor(() => expect(screen.queryByText(/改期后的航班须早于您的下一航班/)).toBeNull());
  // Noon without a zone is read as local time. A date alone would be read as UTC and could become
  // the previous day in some zones.
  await press(new RegExp(`^${format(addDays(new Date(`${day}T12:00`), 1), 'MM-dd')}`));
  await screen.findByText(/改期后的航班须早于您的下一航班/);
});

/** Opens a change of an adult and a child that only needs to be confirmed. */
async function openChange(facts?: Partial<FlightChange['passengers'][number]['passengerInfo']>) {
  const world = await renderApp({ loggedIn: true });
  const own = orderOf(world, 7014) as TicketOrder;
  const [flight] = own.goJourneys;
  // The second passenger becomes a child, the others adults. The given facts come last and
  // therefore win, even when a value is undefined.
  for (const [index, { passengerInfo }] of own.passengers.entries())
    Object.assign(passengerInfo, { type: index === 1 ? 'CHD' : 'ADT' }, facts);
  // Holds just what the confirmation needs, hence the cast. The child's price is listed first, so
  // taking the first price for everyone gives a wrong sum: the right one is (50 + 10) + (100 + 20)
  // = 180.
  const change = {
    order: own,
    passengers: own.passengers.slice(0, 2),
    day: '2027-01-08',
    prices: [],
    flight: { ...flight, flightInfoKey: 'f1' },
    shoppingKey: 'k1',
    fare: {
      pricePointUUID: 'p1',
      seatProductCode: 's1',
      salePrices: [
        { psgType: 'CHD', changePrice: 50, changeFee: 10 },
        { psgType: 'ADT', changePrice: 100, changeFee: 20 },
      ],
    },
  } as unknown as FlightChange;
  await open('RequestReschedulePreOrder', { change, ...order(7014) });
  return change;
}

it('changes the flight of all chosen passengers, and needs no payment record if it is free', async () => {
  const { order: old, passengers } = await openChange();
  // The answer names order 7017 as the new one, with nothing to pay, so the result page has to
  // open for that order and not for 7014.
  const changed = { resultCode: 200, resultData: { ...order(7017), totalPrice: 0 } };
  const sent = watchTickets('change/submit', {
    change: () => new Response(JSON.stringify(changed)),
  });
  // Removes the payments from the order's details, as a free change may have none.
  rewrite('order/detail', { orderPayInfos: undefined });
  await press('确认变更');
  await screen.findByText('支付成功');
  await expectScreen('TktCheckout', { tradeId: 'KV7017', itemId: '701701' });
  const ids = passengers.map(({ passengerInfo }) => passengerInfo.passengerId);
  // The total sent is the 180 shown to the user, although the answer then asks for nothing. Each
  // passenger gets an own price entry with the product code of the fare.
  expect(sent).toEqual([
    {
      orderNo: 'KV7014',
      passengers: ids,
      passive: false,
      totalPrice: 180,
      flights: [
        {
          shoppingKey: 'k1',
          flightInfoKey: 'f1',
          pricePointUUID: 'p1',
          flightId: old.goJourneys?.[0]?.flightId,
          priceInfo: ids.map(passengerId => ({ passengerId, seatProductCode: 's1' })),
        },
      ],
    },
  ]);
});

it('charges the price of the seats for a change to a flight that is sold by seat', async () => {
  const change = await openChange();
  const salePrices = [{ psgType: 'ADT', changePrice: 77, changeFee: 0 }];
  const seats = { pricePointUUID: 'p2', seatProductCode: 's2', changePrice: 77, salePrices };
  const journey = { ...change.flight, brands: [{ pricePointUUID: 'p1', changePrice: 55, salePrices: [] }] };
  // The details offer the flight for 55 under p1, while the cabins below sell seats for 77 under
  // p2. The different numbers reveal which source the page uses.
  answerNext('change/detail', { resultCode: 200, resultData: [{ journey, flightId: 'old' }] });
  answerNext('search/cabins', { resultCode: 200, resultData: { seatPrices: [seats] } });
  // This flag marks the flight as one whose price comes from the seats.
  const next = { ...change, flight: { ...change.flight, onePrice: true } } as FlightChange;
  await open('RequestRescheduleFlightDetail', { change: next, ...order(7014) });
  await screen.findByText(/77/);
  await press('选择');
  const { pricePointUUID, seatProductCode } = seats;
  // The flight id comes from the answer with the details and must be carried along with the fare
  // of the seat.
  await expectScreen('RequestReschedulePreOrder', {
    change: { flight: { flightId: 'old' }, fare: { pricePointUUID, seatProductCode } },
  });
});

it('charges passengers without a type as adults', async () => {
  // Passing undefined erases both types. Each passenger is then charged 100 + 20, which makes 240
  // instead of 180.
  await openChange({ type: undefined });
  await screen.findByText('¥240');
});

it('submits a change again after the back end was busy', async () => {
  await openChange();
  // Read anew for each request, so switching it later changes the answer without setting up
  // another watcher.
  let isBusy = true;
  const changed = { resultCode: 200, resultData: { ...order(7014), totalPrice: 0 } };
  watch('change/submit', {
    change: () =>
      isBusy
        ? new Response('{"success":false,"message":"系统繁忙，请稍后重试"}', { status: 500 })
        : new Response(JSON.stringify(changed)),
  });
  await press('确认变更');
  await screen.findByText('系统繁忙，请稍后重试');
  // A dialog would lead back to the fares.
  expect(screen.queryByRole('button', { name: '确定' })).toBeNull();
  isBusy = false;
  await pressUntil('确认变更', () => screen.getByText('支付成功'));
});

// Each row alters one sign that the change went through: the status of the tickets, or the
// creation time in the order's details. Either one alone has to lead to the warning.
it.each([
  ['the tickets have changed', 'queryItemDetail', 'status', 'CHANGING'],
  ['there is a new order', 'order/detail', 'createTime', undefined],
])('leads to the orders when a change may have arrived: %s', async (_, address, field, changed) => {
  await openChange();
  // The code says success but there is no data, so the app can't tell whether a new order exists
  // and has to look for signs of it.
  watch('change/submit', { change: () => new Response('{"resultCode":200}') });
  rewrite(address, (name, value) => (name === field ? changed : value));
  await press('确认变更');
  await screen.findByText('暂未收到结果，可能已提交成功，请先核实，不要重复提交');
  await press('查看订单');
  await expectScreen('Orders', { tab: 'flight' });
});

it.each([
  ['OrderFlightDetail', order(7001)],
  ['Orders', { tab: 'flight' }],
] as const)('%s shows that an order is cancelled once the time to pay is over', async (name, params) => {
  await renderApp({
    loggedIn: true,
    prepare(world) {
      // A single order, so that the texts and buttons on the list can't come from another one.
      Object.assign(world.accounts[0] ?? {}, { ticketOrders: [orderOf(world, 7001)] });
    },
  });
  await open(name, params);
  await screen.findByRole('button', { name: '立即支付' });
  // Time moves on only after the button has appeared, so the open screen has to notice the
  // deadline by itself, without any press or reload.
  advanceMinutes(31);
  await screen.findByText('已取消');
  expect(screen.queryByRole('button', { name: '取消订单' })).toBeNull();
});

it('opens the result of a ticket that costs nothing after an exchange, not the cashier', async () => {
  const world = await renderApp({ loggedIn: true });
  // Set before the order opens, so that the page knows of the zero price when the button is
  // pressed.
  Object.assign(paymentOf(world, 7008) ?? {}, { payPrice: 0 });
  await open('OrderFlightDetail', order(7008));
  await press('立即支付');
  await expectScreen('TktCheckout', { tradeId: 'KV7008', itemId: '700801' });
});

it('updates after a payment on another screen', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('OrderFlightDetail', order(7001));
  await press('立即支付');
  await expectScreen('ConfirmOrder');
  const [unpaid] = world.accounts[0]?.ticketOrders.filter(({ orderNo }) => orderNo === 'KV7001') ?? [];
  // Marks the order as paid directly in the stored data, without going through the payment. The
  // page underneath can learn of it only by asking again when it is shown.
  if (unpaid) unpaid.itemInfo.status = 'PAID';
  await goBack();
  await screen.findByText('待出票');
  await waitFor(() => expect(screen.queryByRole('button', { name: '立即支付' })).toBeNull());
});

it('opens the itinerary document and the refund of the chosen passenger’s return flight', async () => {
  const world = await renderApp({ loggedIn: true });
  const [first, second] = orderOf(world, 7020)?.passengers ?? [];
  const refunded = { ticketNo: '638-2700000001', status: 'REFUNDING' } as const;
  // Gives the first passenger's outbound ticket the refund 702090 and the second passenger's
  // return ticket 702091. Both share a ticket number at first, and the next line makes the second
  // one distinct.
  for (const [index, ticket] of [first?.tickets[0], second?.tickets[1]].entries())
    Object.assign(ticket ?? {}, { ...refunded, refundId: `70209${index}` });
  Object.assign(second?.tickets[1] ?? {}, { ticketNo: '638-2700000002' });
  await open('OrderFlightDetail', order(7020));
  // Two passengers with two flights each make four buttons, so position 3 is the return flight of
  // the second passenger.
  await pressNth('开具电子行程单', 3);
  await expectScreen('XCDoc', { ticketNo: '638-2700000002' });
  await goBack();
  // Two tickets are being refunded, so position 1 must open 702091, the refund of the second
  // passenger.
  await pressNth('退票中', 1);
  await expectScreen('RefundTicketDetail', { refundId: '702091', itemId: '702001' });
});

it.each([
  ['FISTREFUSED', '退票审核拒绝'],
  ['REFUNDFAIL', '退款失败'],
  ['REFUNDPAID', '退款完成'],
])('says what became of a refund with the status %s', async (status, title) => {
  const world = await renderApp({ loggedIn: true });
  // Each status is set before the page opens, which is reached by the refund number alone.
  Object.assign(orderOf(world, 7005)?.own.refunds[0] ?? {}, { status });
  await open('RefundTicketDetail', { refundId: '700591' });
  // As the last step and as the heading.
  expect(await screen.findAllByText(title)).toHaveLength(2);
});

it('opens the refund of a ticket, with its amount', async () => {
  const world = await renderApp({ loggedIn: true });
  const other = { refundId: '1', status: 'REFUNDPAID' };
  // Puts a finished refund in front of the real one, so a page that takes the first entry instead
  // of searching by number would show the wrong refund.
  rewrite('queryRefundInfo', (name, value) =>
    name === 'refundInfos' ? [other, ...(value as object[])] : value,
  );
  await open('OrderFlightDetail', order(7005));
  // For the other passenger.
  await screen.findByRole('button', { name: '退票' });
  await press('退票中');
  await expectScreen('RefundTicketDetail', { refundId: '700591' });
  await screen.findByText('乘机人：周屿');
  expect(screen.queryByText('乘机人：林晓航')).toBeNull();
  // Less than the amount paid, because the airline keeps a fee.
  const paid = (paymentOf(world, 7005)?.payPrice ?? 0) / 2;
  // Half the payment is one passenger's share. The pattern accepts whole amounts of at least two
  // digits that don't start with zero, and the last one on the page is compared.
  expect(screen.getAllByText(/^¥[1-9]\d+$/).at(-1)).not.toHaveTextContent(`¥${paid}`);
});
