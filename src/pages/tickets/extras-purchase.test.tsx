/*
 * Plays purchases of meals, baggage, baggage delivery and upgrades in the rendered app, against a
 * back end whose data the tests can read and change. A typical test opens a screen, presses and
 * types like a user, and then compares the screen reached, the requests sent and the order in the
 * back end. Helpers such as rewrite, watch, holdBack and world.mood bend the answers, and have to
 * be set before the request that they are meant for. Expected values are mostly read from the
 * order itself, so the tests don't depend on its dates or ids.
 */
import { pnrOf } from '@backend/seed/tickets/payments';
import type { TicketOrder } from '@backend/seed/tickets/records';
import { takeSeat } from '@backend/seed/tickets/seats';
import type { World } from '@backend/world';
import { advanceMinutes } from '@test/backend';
import { expectScreen, press, pressNth, pressUntil, returnToApp, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { answerNext, holdBack, REFUSAL, refuseRequests, rewrite, watch, watchTickets } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addHours } from 'date-fns/addHours';
import { format } from 'date-fns/format';
import { RefreshControl } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import type { AnclBooking, ChosenExtra } from '@/services/types/flight/ancillaries';

/**
 * The route params of an order: 7014 gives the orderNo KV7014 and the itemId 701401.
 */
const part = (number: number) => ({ orderNo: `KV${number}`, itemId: `${number}01` });

/**
 * Wrapped in act, so the updates caused by leaving the screen are done before the next
 * expectation.
 */
const goBack = () => act(async () => NavigationService.pop());

/** How a booking names the flight of a single extra. */
const oneOn = (flight?: TicketOrder['goJourneys'][number]) => ({
  flightNo: flight?.flightNo,
  flyDate: flight?.departTime.slice(0, 10),
  count: 1,
});

/**
 * Searches the orders of all accounts, but returns the name and tickets of the first passenger
 * only. An unknown order gives an empty ticket list.
 */
function ticketOf({ accounts }: World, orderNo: string) {
  const order = accounts.flatMap(({ ticketOrders }) => ticketOrders).find(each => each.orderNo === orderNo);
  const [passenger] = order?.passengers ?? [];
  return { name: `${passenger?.passengerInfo.fullname}`, tickets: passenger?.tickets ?? [] };
}

/**
 * Fills in the search form with the number of the passenger's first ticket, even if flightNo
 * belongs to a later one, and submits it.
 */
async function findTicket(world: World, orderNo: string, flightNo: string) {
  const { name, tickets } = ticketOf(world, orderNo);
  await type('乘机人证件号/电子客票号', `${tickets[0]?.ticketNo}`);
  await type('乘机人姓名', name);
  await type('请输入航班号，如5579', flightNo);
  await press('获取行程');
}

// A failed booking must neither clear the meal nor leave a second one behind when the user tries
// again.
it('keeps the choice when the booking fails, and books it once', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('OrderFlightDetail', part(7014));
  await press('餐食购买');
  await expectScreen('OrderMeal');
  const [more] = await screen.findAllByRole('button', { name: '增加' });
  fireEvent.press(more as never);
  await screen.findByText('已选：菌菇鸡肉饭 x1');

  // Makes requests to this path fail until the value is reset.
  world.mood.failing = 'ancl/book';
  await press('确定');
  // Waits for the failed attempt to end. If the back end recovered earlier, the first attempt
  // might succeed and the test would prove nothing.
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  world.mood.failing = '';
  // No meal is chosen again here, so the booking can only contain the one kept from before the
  // failure.
  await pressUntil('确定', () => screen.getByText('确认订单'));
  await expectScreen('ConfirmOrder', { orderNo: 'KV7014' });
  const meals = ticketOf(world, 'KV7014').tickets.flatMap(({ orderAnclProducts }) => orderAnclProducts);
  // The array has to match in length too, so a meal that was booked twice would fail here.
  expect(meals.filter(({ status }) => status === 'BOOKED')).toMatchObject([{ productType: 'CS', count: 1 }]);
});

it('books meals for each passenger on the chosen flight, without the removed one', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7020');
  await open('OrderFlightDetail', part(7020));
  await press('餐食购买');
  // The first meal of the first passenger, on the outbound flight that is open at the start.
  await pressNth('增加', 0);
  await press(/^返程/);
  // The same meal, and one for the other passenger.
  for (const place of [0, -1]) await pressNth('增加', place);
  // Adds a second meal that is taken away again below, to show that a count back at zero leaves no
  // entry in the request.
  await pressNth('增加', 1);
  await screen.findByText('已选：菌菇鸡肉饭 x1、过桥米线 x1');
  await pressNth('减少', 1);
  await screen.findByText('已选：菌菇鸡肉饭 x1');
  const sent = watchTickets('ancl/book');
  await pressUntil('确定', () => screen.getByText('确认订单'));
  // The order is read from the back end's own data, so these are the flights that the app was
  // given.
  const [out, back] = [order?.goJourneys[0], order?.backJourneys[0]];
  const meal = (code: string, productName: string, flight = out) => ({
    productCode: code,
    productName,
    productType: 'CS',
    salePrice: 45,
    ...oneOn(flight),
  });
  // One list for each passenger, by position: the first eats on both flights, the second only on
  // the way back.
  const meals = [
    [meal('CS01', '菌菇鸡肉饭'), meal('CS01', '菌菇鸡肉饭', back)],
    [meal('CS07', '宫保鸡丁饭', back)],
  ];
  // Three meals at 45 make 135. The request is compared as a whole, so any additional extra would
  // fail.
  expect(sent).toEqual([
    {
      ...part(7020),
      ...order?.extra,
      totalPrice: 135,
      passengers: order?.passengers.map(({ passengerInfo }, index) => ({
        ...passengerInfo,
        anclProducts: meals[index],
      })),
    },
  ]);
  // The id exists only after the booking, so it is read from the order now and not at the start.
  const { anclOrderId } = order?.passengers[0]?.tickets[0]?.orderAnclProducts[0] ?? {};
  await expectScreen('ConfirmOrder', {
    orderNo: 'KV7020',
    anclOrderId,
    flightIds: [out?.flightId, back?.flightId],
  });
  // Counts the extras on each ticket: one on both tickets of the first passenger, and none on the
  // outbound ticket of the second.
  expect(
    order?.passengers.map(({ tickets }) => tickets.map(ticket => ticket.orderAnclProducts.length)),
  ).toEqual([
    [1, 1],
    [0, 1],
  ]);
});

it('sells baggage by weight to the second passenger of the chosen order', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7009');
  await open('BuyOtherProductHome', { type: 'XL' });
  const numbers = await screen.findAllByText(/^订单号：KV/);
  // The place of the order number in the list is also the place of its button, which pressNth
  // needs.
  const place = numbers.findIndex(({ props }) => `${props.children}`.includes('KV7009'));
  // The order must not be the first, or the test couldn't tell the chosen order from a default.
  // This also catches the -1 of a missing one.
  expect(place).toBeGreaterThan(0);
  await pressNth('行李购买', place);
  // Place 1 belongs to the second passenger, as the expected request below confirms.
  await pressNth('增加', 1);
  const sent = watchTickets('ancl/book');
  await pressUntil('确定', () => screen.getByText('确认订单'));
  const [flight] = order?.goJourneys ?? [];
  const [first, second] = order?.passengers.map(({ passengerInfo }) => passengerInfo) ?? [];
  const bag = {
    productCode: 'XLKG',
    productName: '国际逾重行李额',
    productType: 'XL',
    salePrice: 45,
    isWeight: true,
    ...oneOn(flight),
  };
  // The first passenger is still sent, but without anclProducts.
  expect(sent).toEqual([
    {
      ...part(7009),
      ...order?.extra,
      totalPrice: 45,
      passengers: [first, { ...second, anclProducts: [bag] }],
    },
  ]);
  await expectScreen('ConfirmOrder', { orderNo: 'KV7009', flightIds: [flight?.flightId] });
});

/**
 * Claims success by its code but contains no order, so the app has to look beyond the code.
 */
const refused = { resultCode: 200, msg: REFUSAL };

it.each([
  ['refuses everything', () => refuseRequests()],
  ['gives a reason instead of an order', () => watch('ancl/book', { change: () => Response.json(refused) })],
])('keeps the baggage on the page when the back end %s', async (_, refuse) => {
  await renderApp({ loggedIn: true });
  await open('OrderFlightDetail', part(7014));
  await press('行李购买');
  await press('周屿 5公斤行李额');
  // Only now, because the pages above have to load first.
  refuse();
  await press('确定');
  await screen.findByText(REFUSAL);
  // Gives a late reset or change of screen the time to happen, so that the check below would
  // notice it.
  await wait(100);
  expect(screen.getByRole('checkbox', { name: '周屿 5公斤行李额' })).toBeChecked();
});

// The answer arrives while another screen is open, and the order must be shown all the same.
it('opens the booked order even if the user has left the screen', async () => {
  await renderApp({ loggedIn: true });
  await open('OrderFlightDetail', part(7014));
  await press('餐食购买');
  const [more] = await screen.findAllByRole('button', { name: '增加' });
  fireEvent.press(more as never);
  // Keeps the answer waiting until the function returned here is called.
  const answer = holdBack('ancl/book');
  await press('确定');
  await open('About');
  await answer();
  await expectScreen('ConfirmOrder', { orderNo: 'KV7014' });
  // One step back leads to the order, so neither the other screen nor the meal page lies in
  // between.
  await goBack();
  await expectScreen('OrderFlightDetail');
});

it('sells a meal to one of several passengers without ids', async () => {
  await renderApp({ loggedIn: true });
  // Removes the id from all passengers, so they can't be told apart by it.
  rewrite('order/queryItemDetail', { passengerId: undefined });
  await open('OrderFlightDetail', part(7014));
  await press('餐食购买');
  const [more] = await screen.findAllByRole('button', { name: '增加' });
  fireEvent.press(more as never);
  // If the missing ids were treated as equal, one meal would count for more than one person.
  await screen.findByText(/共1人选择/);
});

it('leaves out chosen baggage once its sale has ended', async () => {
  await renderApp({ loggedIn: true });
  await open('OrderFlightDetail', part(7014));
  await press('行李购买');
  await press('周屿 5公斤行李额');
  await screen.findByText(/共1人选择/);
  // Set after the choice, so the baggage was on offer when it was selected.
  rewrite('listByOrderNo', { buyLuggage: false });
  // Moves the clock on by 11 minutes. Together with the return to the app, this makes the page
  // load the offers again.
  const clock = advanceMinutes(11);
  await returnToApp();
  await screen.findByText(/共0人选择/);
  clock.mockRestore();
  expect(screen.getByRole('button', { name: '确定' })).toBeDisabled();
});

it('charges nothing for baggage that turns out to be free', async () => {
  const world = await renderApp({ loggedIn: true });
  // While the membership can't be looked up, the member is offered ordinary baggage instead of the
  // free allowance.
  world.mood.failing = 'queryMemberIdentity';
  await open('OrderFlightDetail', part(7014));
  await press('行李购买');
  await press('林晓航 5公斤行李额');
  // There is one value for failures, so this also lets the membership lookup work again, while the
  // booking still fails.
  world.mood.failing = 'ancl/book';
  await press('确定');
  // The selection has moved from the ordinary baggage to the free one, although the user didn't
  // touch it.
  expect(await screen.findByRole('checkbox', { name: '林晓航 会员免费10公斤行李额' })).toBeChecked();
  // The price and the total.
  expect(screen.getAllByText('¥0')).toHaveLength(2);
});

it('sells baggage on both flights to one passenger, not to the member with the same name, who was deselected', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7020');
  // Gives all passengers the same name, so a selection by name would mix them up.
  rewrite('order/queryItemDetail', { fullname: '林晓航' });
  await open('OrderFlightDetail', part(7020));
  await press('行李购买');
  // The name alone is ambiguous, but only the other passenger is offered this product. The member
  // gets the free one.
  await press('林晓航 5公斤行李额');
  // Leaves a choice that was made and withdrawn, which must not reach the request.
  for (const _ of ['select', 'deselect']) await press('林晓航 会员免费10公斤行李额');
  await press(/^返程/);
  await press('林晓航 5公斤行李额');
  const sent = watchTickets<AnclBooking>('ancl/book');
  await pressUntil('确定', () => screen.getByText('确认订单'));
  const [out, back] = [order?.goJourneys[0], order?.backJourneys[0]];
  const bag = {
    productCode: 'XL5',
    productName: '5公斤行李额',
    productType: 'XL',
    salePrice: 50,
    isWeight: false,
  };
  // Only the extras are compared. The member comes first and has none, and the other passenger has
  // the same baggage once for each flight.
  expect(sent.map(({ passengers }) => passengers?.map(({ anclProducts }) => anclProducts))).toEqual([
    [
      undefined,
      [
        { ...bag, ...oneOn(out) },
        { ...bag, ...oneOn(back) },
      ],
    ],
  ]);
  await expectScreen('ConfirmOrder', { flightIds: [out?.flightId, back?.flightId] });
  await goBack();
  await expectScreen('OrderFlightDetail', part(7020));
});

it('shows the baggage that each passenger’s own ticket includes', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7014');
  // Changes the ticket of the second passenger only, and does so before the page loads it.
  Object.assign(order?.passengers[1]?.tickets[0] ?? {}, { checkedBaggage: { unit: 30 } });
  await open('OrderFlightDetail', part(7014));
  await press('行李购买');
  await screen.findByText('当前客票已包含30KG托运行李');
  screen.getByText(/婴儿不支持购买行李托运/);
});

it('sells baggage for the return flight only, if the outbound one has none left', async () => {
  await renderApp({ loggedIn: true });
  // Called for each property of the answer by name and value. Only the first flight is changed,
  // and everything else is returned as it was.
  rewrite('trip/listByOrderNo', (name, value) =>
    name === 'flights'
      ? (value as object[]).map((flight, index) =>
          index ? flight : { ...flight, buyLuggage: false, luggageMessage: '行李已售完' },
        )
      : value,
  );
  await open('OrderFlightDetail', part(7020));
  await press('行李购买');
  expect(await screen.findAllByText(/行李已售完/)).toHaveLength(2);
  // Looked up only after the message has appeared, since before that the checkbox would be missing
  // anyway.
  expect(screen.queryByRole('checkbox', { name: '周屿 5公斤行李额' })).toBeNull();
  await press(/^返程/);
  await press('周屿 5公斤行李额');
  await pressUntil('确定', () => screen.getByText('确认订单'));
});

it('sells meals only to passengers who keep their tickets, and no baggage if the order can’t have any', async () => {
  await renderApp({ loggedIn: true });
  // One of the two passengers is getting a refund.
  rewrite('order/queryItemDetail', (name, value) => {
    // Presents the order as ticketed, so what remains to tell the passengers apart is the state of
    // their own tickets.
    if (name === 'itemInfo') return { ...(value as object), status: 'TICKETED' };
    return name === 'buyLuggage' ? false : value;
  });
  await open('OrderFlightDetail', part(7005));
  await screen.findByText('餐食购买');
  // Checked once the entry for meals is visible, so the missing baggage entry isn't just one that
  // hasn't loaded yet.
  expect(screen.queryByText('行李购买')).toBeNull();
  await press('餐食购买');
  await screen.findByText('林晓航');
  expect(screen.queryByText('周屿')).toBeNull();
});

it('sells no meal to a passenger on a flight that was changed for this one alone', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7020');
  // Touches only the outbound ticket of this passenger. The return ticket stays valid, which the
  // last two steps rely on.
  Object.assign(order?.passengers[1]?.tickets[0] ?? {}, { status: 'CHANGED', ticketStatus: 'EXCHANGED' });
  await open('OrderFlightDetail', part(7020));
  await press('餐食购买');
  await screen.findByText('林晓航');
  expect(screen.queryByText('周屿')).toBeNull();
  await press(/^返程/);
  // On the return flight the passenger is back, so the exclusion applies to one flight and not to
  // the person.
  await screen.findByText('周屿');
});

it('sells baggage delivery only with a valid mobile number, and refunds it after the payment', async () => {
  const world = await renderApp({ loggedIn: true });
  // A function, so that each check reads the current extras of the order, before and after the
  // booking.
  const extrasOf = () =>
    world.accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7014')?.orderAnclProducts;
  await open('OrderFlightDetail', part(7014));
  await press('行李寄送购买');
  // Selecting and deselecting must lead back to the start: a disabled button and no form.
  for (const _ of ['select', 'deselect']) await press('行李寄送');
  await waitFor(() => expect(screen.getByRole('button', { name: '确定' })).toBeDisabled());
  expect(screen.queryByPlaceholderText('填写接收信息的手机号')).toBeNull();
  await press('行李寄送');
  await type('填写接收信息的手机号', '1');
  // Raises the count to two pieces, while the number above is still invalid.
  await press('增加');
  // The button can be pressed, but the invalid number leads to a message instead of a booking.
  await pressUntil('确定', () => screen.getByText('请填写正确的行李寄送联系人手机号'));
  await type('填写接收信息的手机号', '+85291234567');
  const sent = watchTickets('ancl/book');
  await pressUntil('确定', () => screen.getByText('确认订单'));
  const delivery = {
    productCode: 'XLJS01',
    productName: '行李到家',
    productType: 'XLJS',
    salePrice: 58.8,
    count: 2,
    contact: { name: '林晓航', mobile: '+85291234567' },
  };
  // Two pieces at 58.8 make 117.6. The delivery is sent beside the passengers, not as an extra of
  // one of them.
  expect(sent).toMatchObject([{ ...part(7014), totalPrice: 117.6, anclProducts: [delivery] }]);
  expect(extrasOf()).toMatchObject([delivery]);
  const { anclOrderId } = extrasOf()?.[0] ?? {};
  // A delivery isn't tied to a flight, hence the empty list.
  await expectScreen('ConfirmOrder', { orderNo: 'KV7014', anclOrderId, flightIds: [] });
  // Stands for the payment, which makes the delivery refundable on its own.
  Object.assign(extrasOf()?.[0] ?? {}, { status: 'TICKETED' });
  await goBack();
  await expectScreen('OrderFlightDetail', part(7014));
  await press('行李寄送');
  await press('单独退订');
  await pressUntil('确定', () => screen.getByText('已退订'));
  expect(extrasOf()).toMatchObject([{ productCode: 'XLJS01', status: 'REFUND' }]);
});

it('leads to the orders instead of a retry when a gateway loses the answer', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('OrderFlightDetail', part(7014));
  await press('餐食购买');
  const [more] = await screen.findAllByRole('button', { name: '增加' });
  fireEvent.press(more as never);
  // The booking still reaches the back end, and only its answer is replaced by a gateway error in
  // HTML. The last check proves that the meal was booked.
  watch('ancl/book', { change: () => new Response('<html>', { status: 504 }) });
  await press('确定');
  await screen.findByText('暂未收到结果，可能已提交成功，请先核实，不要重复提交');
  await press('查看订单');
  // Opens the tab for extras, where the user can verify whether the booking exists.
  await expectScreen('Orders', { tab: 'extraService' });
  await screen.findByText(/菌菇鸡肉饭/);
  expect(NavigationService.canGoBack()).toBe(true);
  await goBack();
  // The meal page must be gone from the stack, or going back would invite a second booking.
  expect(NavigationService.getCurrentNav()?.name).not.toBe('OrderMeal');
  const meals = ticketOf(world, 'KV7014').tickets.flatMap(({ orderAnclProducts }) => orderAnclProducts);
  expect(meals.filter(({ status }) => status === 'BOOKED')).toHaveLength(1);
});

it('leads from a link to its order before anything is sold', async () => {
  await renderApp({ loggedIn: true });
  await open('OrderFlightDetail', part(7014));
  await screen.findByText('餐食购买');
  // A different order from the one opened before, so nothing chosen there may be reused for it.
  await open('OrderMeal', part(7003));
  await screen.findByText('请先选择需要服务的客票');
  await press('去选择');
  // Leads to the order from the link, not to the one visited first.
  await expectScreen('OrderFlightDetail', part(7003));
});

it.each([
  ['OrderMeal', 'BuyOtherProductHome', 'CS'],
  ['OrderCheckedBaggage', 'BuyOtherProductHome', 'XL'],
  ['ChanceUpgrade', 'PaidUpgrade', 'JHSC'],
  ['GateUpgrade', 'PaidUpgrade', 'DJKSC'],
] as const)('%s without a ticket leads to %s for “%s”', async (shop, name, type) => {
  // Opens the shop without any params, so it can only point to the page where a ticket of that
  // type is chosen.
  await renderApp({ loggedIn: true });
  await open(shop);
  await press('去选择');
  await expectScreen(name, { type });
});

it.each([
  ['CS', '餐食购买', /^抱歉，您的订单无法购买餐食/],
  ['XL', '行李购买', /^抱歉，您的订单无法购买行李服务/],
])('says so when an order can’t have extras of the type %s', async (type, action, reason) => {
  await renderApp({ loggedIn: true });
  await open('BuyOtherProductHome', { type });
  // A successful answer without any products. It is set after the page has opened, right before
  // the press that asks for them.
  answerNext('ancl/search', { success: true, resultCode: 200, resultData: {} });
  await pressNth(action, 0);
  await screen.findByText(reason);
  await expectScreen('BuyOtherProductHome');
});

/** The booking of one extra for a ticket without its order. */
function bookingFor(world: World, orderNo: string, extra: ChosenExtra) {
  // The number of the first ticket is used even if the extra is for a later flight, just as in the
  // search form.
  const { name, tickets } = ticketOf(world, orderNo);
  const order = world.accounts[0]?.ticketOrders.find(each => each.orderNo === orderNo);
  const ticketNo = tickets[0]?.ticketNo;
  // A passenger found by ticket has no id of its own here. The ticket number takes its place, and
  // the full name doubles as the surname.
  const passenger = { passengerId: ticketNo, fullname: name, surname: name, givenName: '', type: 'ADT' };
  // Always one passenger with one extra, so the total equals its sale price.
  return {
    passengers: [{ ...passenger, anclProducts: [{ ...extra, count: 1 }] }],
    totalPrice: extra.salePrice,
    pnrNo: order && pnrOf(order),
    ticketNo,
  };
}

it('upgrades the remaining flight of a ticket to the chosen cabin, not the flown one', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('PaidUpgrade', { type: 'DJKSC' });
  await findTicket(world, 'KV7016', '5741');
  await press('登机口升舱');
  // Seats in rows 11 to 14. One of them is chosen first, to show that changing the cabin drops it.
  const premium = await screen.findAllByRole('checkbox', { name: /^1[1-4][A-K]$/ });
  fireEvent.press(premium[0] as never);
  await press('公务舱');
  await screen.findByText('已选座位：未选');
  // The last seat on offer in rows 1 to 5, to differ from a simple default such as the first.
  const seat = (await screen.findAllByRole('checkbox', { name: /^[1-5][A-K]$/ })).at(-1);
  fireEvent.press(seat as never);
  // Takes the seat number from the end of the text, so the test doesn't need to know which seats
  // are free.
  const [seatNo] = `${(await screen.findByText(/^已选座位：/)).props.children}`.match(/\w+$/) ?? [];
  const sent = watchTickets('ancl/book');
  await press('确定');
  const { tickets } = ticketOf(world, 'KV7016');
  // The second ticket is the one for the remaining flight.
  await expectScreen('ConfirmOrder', { orderNo: 'KV7016', flightIds: [tickets[1]?.flightId] });
  const upgrade = {
    productCode: 'DJKSC-J',
    productName: '公务舱',
    productType: 'DJKSC',
    salePrice: 680,
  } as const;
  expect(sent).toEqual([bookingFor(world, 'KV7016', { ...upgrade, flightNo: 'QZ5741', seatNo })]);
  await goBack();
  await expectScreen('PaidUpgrade');
  // The seat is on the second ticket alone, and the flown one has gained nothing.
  expect(tickets.map(({ orderAnclProducts }) => orderAnclProducts.map(extra => extra.seatNo))).toEqual([
    [],
    [seatNo],
  ]);
});

it('upgrades the flight that was looked up, although the ticket’s earlier flight could be upgraded, too', async () => {
  const world = await renderApp({ loggedIn: true });
  const order = world.accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7020');
  for (const [index, journey] of [order?.goJourneys[0], order?.backJourneys[0]].entries()) {
    // Departures in 4 and 12 hours, since 4 + 8 × 0 = 4 and 4 + 8 × 1 = 12. Both are near enough
    // for an upgrade, so only the search can decide.
    const departTime = format(addHours(new Date(), 4 + 8 * index), "yyyy-MM-dd'T'HH:mm:ss");
    Object.assign(journey ?? {}, { departTime });
  }
  await open('PaidUpgrade', { type: 'DJKSC' });
  await findTicket(world, 'KV7020', 'QZ5742');
  await press('登机口升舱');
  const [seat] = await screen.findAllByRole('checkbox', { name: /^\d+[A-K]$/ });
  fireEvent.press(seat as never);
  await press('确定');
  // The return flight was looked up, so its id is expected although the outbound one leaves
  // earlier.
  await expectScreen('ConfirmOrder', { flightIds: [order?.backJourneys[0]?.flightId] });
});

it('asks for another seat when the one for the upgrade was taken', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('PaidUpgrade', { type: 'DJKSC' });
  await findTicket(world, 'KV7016', '5741');
  await press('登机口升舱');
  const [seat] = await screen.findAllByRole('checkbox', { name: /^\d+[A-K]$/ });
  fireEvent.press(seat as never);
  // Requires a digit after the colon, so it waits until the chosen seat replaces the text for no
  // seat.
  const [seatNo = ''] = `${(await screen.findByText(/^已选座位：\d/)).props.children}`.match(/\w+$/) ?? [];
  const order = world.accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7016');
  const ticket = order?.passengers[0]?.tickets[1];
  // Sells the seat directly in the back end, so the page still shows it as chosen when the button
  // is pressed.
  if (order && ticket) takeSeat(world.sales, order, ticket, seatNo);
  await press('确定');
  await screen.findByText('该座位已被选走，请重新选座');
  await screen.findByText('已选座位：未选');
  // The taken seat is no longer selected, so the user can't send it again.
  expect(screen.getByRole('button', { name: '确定' })).toBeDisabled();
});

it('books only the upgrade that was chosen last, for the chosen ticket', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('PaidUpgrade', { type: 'JHSC' });
  // Puts three copies before the real tickets: one that can be upgraded, a used one, and one
  // without free seats.
  rewrite('trip/listDiv', (name, value) =>
    name === 'resultData'
      ? [
          { ...(value as object[])[0], ticketNo: '638-1' },
          { ...(value as object[])[0], ticketNo: '638-2', status: 'USED/FLOWN' },
          {
            ...(value as object[])[0],
            ticketNo: '638-3',
            updagradeJH: false,
            updagradeJHMessage: '已无空位',
          },
          ...(value as object[]),
        ]
      : value,
  );
  await findTicket(world, 'KV7018', '5801');
  await screen.findByText('已无空位');
  // Place 1 is the real ticket, because of the three copies only the first has a button.
  await pressNth('机会升舱', 1);
  const upgrades = await screen.findAllByRole('checkbox');
  // Presses both upgrades in turn. The second replaces the first, so one alone is booked.
  for (const each of upgrades) fireEvent.press(each as never);
  expect(upgrades).toHaveLength(2);
  const sent = watchTickets('ancl/book');
  await press('确定');
  await expectScreen('ConfirmOrder', { orderNo: 'KV7018' });
  const upgrade = {
    productCode: 'JHSC-J',
    productName: '公务舱',
    productType: 'JHSC',
    salePrice: 480,
  } as const;
  expect(sent).toEqual([bookingFor(world, 'KV7018', { ...upgrade, flightNo: 'QZ5801' })]);
  const [ticket] = ticketOf(world, 'KV7018').tickets;
  expect(ticket?.orderAnclProducts).toMatchObject([{ productCode: 'JHSC-J' }]);
  await goBack();
  await expectScreen('PaidUpgrade');
});

it('finds a ticket by identity card, name and flight', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const docID = `${accounts[0]?.passengers[0]?.certificateNo}`;
  await open('PaidUpgrade', { type: 'JHSC' });
  await type('乘机人证件号/电子客票号', docID);
  await type('乘机人姓名', '林晓航');
  await type('请输入航班号，如5579', '5741');
  const sent = watchTickets('trip/listDiv');
  await press('获取行程');
  await screen.findByText(/^电子客票号：/);
  // The document type is found from the number, and the flight number is sent as it was typed.
  expect(sent[0]).toEqual({ passengerName: '林晓航', flightNo: '5741', docID, docType: 'NI' });
});

it('offers to pay for unpaid baggage beside a meal that was bought before, until it is paid', async () => {
  const world = await renderApp({ loggedIn: true });
  // Finds the first extras order that has an id and whose payment has the status '0'.
  const [unpaid] = world.accounts.flatMap(({ ticketOrders }) =>
    ticketOrders.flatMap(({ orderNo, orderPayInfos }) =>
      orderPayInfos.flatMap(({ anclOrderId, payStatus }) =>
        anclOrderId && payStatus === '0' ? { orderNo, anclOrderId } : [],
      ),
    ),
  );
  await open('OrderAnclDetail', unpaid);
  await press('立即支付');
  await expectScreen('ConfirmOrder', { anclOrderId: unpaid?.anclOrderId });
  // Marks the extras as ticketed in the back end, as if they had been paid while the payment page
  // was open.
  for (const { orderAnclProducts } of ticketOf(world, `${unpaid?.orderNo}`).tickets)
    for (const extra of orderAnclProducts) extra.status = 'TICKETED';
  await goBack();
  await screen.findByText('已完成');
});

it('sells meals for a round trip that was found by its number, even without baggage on offer', async () => {
  const world = await renderApp({ loggedIn: true });
  rewrite('', { buyLuggage: false });
  await open('BuyOtherProductHome', { type: 'CS' });
  await press('按证件号办理');
  await findTicket(world, 'KV7020', '5741');
  await press('餐食购买');
  // The lookahead rejects a tab that names the same city as start and end, which a round trip
  // could produce if its two flights were merged.
  await screen.findByRole('tab', { name: /^去程（昆明-(?!昆明)/ });
  await press(/^返程（.*-昆明）/);
  await pressNth('增加', 1);
  const sent = watchTickets('ancl/book');
  await pressUntil('确定', () => screen.getByText('确认订单'));
  const meal = { productCode: 'CS02', productName: '过桥米线', productType: 'CS', salePrice: 45 } as const;
  // The number of the return flight proves that the choice of the tab reached the request.
  expect(sent).toEqual([bookingFor(world, 'KV7020', { ...meal, flightNo: 'QZ5742' })]);
});

it('sells baggage for a ticket that was found by its number, even without meals on offer', async () => {
  const world = await renderApp({ loggedIn: true });
  rewrite('', { buyMeal: false });
  await open('BuyOtherProductHome', { type: 'XL' });
  await press('按证件号办理');
  await findTicket(world, 'KV7020', '5741');
  await press('行李购买');
  await expectScreen('OrderCheckedBaggage');
});

it('loads the extras on offer that were refused at first when the user pulls the order down', async () => {
  await renderApp({ loggedIn: true });
  // Returns a function that ends the refusal, so the same page can succeed later.
  const accept = refuseRequests('ancl/search');
  await open('OrderFlightDetail', part(7014));
  await screen.findByText(REFUSAL);
  expect(screen.queryByText('餐食购买')).toBeNull();
  accept();
  // Calls the handler of the last refresh control directly, in place of the gesture. act waits for
  // the updates that follow.
  await act(async () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());
  await screen.findByText('餐食购买');
});
