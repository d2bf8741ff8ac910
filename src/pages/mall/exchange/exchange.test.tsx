/*
 * Plays whole exchanges through the rendered app, from the choice of cities and dates to the
 * cashier. The tests find elements by their visible Chinese labels, and read or change the orders
 * of a backend world that is rendered anew for each test. Helpers watch requests, rewrite answers
 * or let one fail, which sets up cases such as full flights and lost responses. The results are
 * checked in three places: the requests sent, the tickets stored in the world and the screen that
 * is open at the end. The order of the presses matters, since later fields and lists depend on
 * earlier choices.
 */
import type { World } from '@backend/world';
import { orderOf } from '@test/ordered';
import { expectScreen, press, pressNth, pressTwice, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { answerNext, rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { NavigationService } from '@/platform/navigation';
import type { FlightJourney } from '@/services/types/flight/search';
import { shortWeekdayText, tinyDayText } from '@/utils/date-texts';

/** Formats a date like the calendar's labels. */
const dayIn = (days: number) => format(addDays(new Date(), days), 'yyyy年MM月d日');
/**
 * The same days as above, but in the format of requests and route parameters.
 */
const isoDayIn = (days: number) => format(addDays(new Date(), days), 'yyyy-MM-dd');

/**
 * Requests are compared with these cities as a whole, so they hold just the two fields that a
 * ticket request has.
 */
const KUNMING = { cityCode3: 'KMG', cityNameCn: '昆明' };
const DALI = { cityCode3: 'DLU', cityNameCn: '大理' };
const LIJIANG = { cityCode3: 'LJG', cityNameCn: '丽江' };
const SANYA = { cityCode3: 'SYX', cityNameCn: '三亚' };

/** Returns the ticket orders created from a mall order. */
const ticketsOf = (world: World, orderId: number) =>
  world.accounts[0]?.ticketOrders.filter(
    ({ itemInfo }) => itemInfo.orderSourceOrderNo === orderOf(world, orderId).code,
  ) ?? [];

/** Gives a product the passengers of another one. Returns them. */
function sharePassengers(world: World, orderId: number, from: number) {
  // Both orders then refer to the same array, so a change to it would show in both.
  const passengers = orderOf(world, from).flight?.passengers ?? [];
  Object.assign(orderOf(world, orderId).flight ?? {}, { passengers });
  return passengers;
}

/** Returns the expected request for a ticket. */
const ticketFor = (world: World, orderId: number, more: object) => ({
  sourceOrderNo: orderOf(world, orderId).code,
  tradeOrderId: String(orderId),
  shoppingKey: expect.any(String),
  contact: { name: '林晓航', mobile: '13900001001', email: 'lin@example.com' },
  source: 'DARIV',
  ...more,
});
/**
 * Ignores the other fields of the flight, such as its times and fares, unless they are passed as
 * the last argument.
 */
const flightOn = (departDate: string | undefined, departCity: object, arrivalCity: object, more = {}) =>
  expect.objectContaining({ departDate, departCity, arrivalCity, ...more });

/**
 * Matches buttons that start with a flight number and a slash, which leaves out the other buttons
 * of the picker.
 */
const findFlights = () => screen.findAllByRole('button', { name: /^QZ\d+ \// });
/**
 * The search already fails if there is no flight, so the condition merely satisfies the type
 * checker.
 */
async function takeFirstFlight() {
  const [flight] = await findFlights();
  if (flight) fireEvent.press(flight);
}
const agree = async () => fireEvent.press(await screen.findByRole('checkbox', { name: /^我已阅读/ }));

/**
 * Takes one day for a one-way trip and two for a round trip. The departure city goes first,
 * because the field for the arrival city depends on it.
 */
async function chooseTrip(from: string, to: string, ...days: string[]) {
  await press('选择出发城市');
  await press(from);
  await press('选择到达城市');
  await press(to);
  for (const [index, day] of days.entries()) {
    await press(index ? '选择返程日期' : '选择去程日期');
    // Matches just the start of the label, so that it may go on after the date.
    await press(new RegExp(`^${day}`));
  }
  await press('查询航班');
}

// Covers the full path: same-day flights, the warning about a short stay, the missing consent, the
// payment and the cleared navigation stack.
test('a lucky bag becomes one round-trip ticket, even if buttons are pressed twice', async () => {
  const world = await renderApp({ loggedIn: true });
  // For an adult and a child.
  const [, child] = sharePassengers(world, 74_113, 74_133);
  // Collects the requests for available dates. One per direction is expected, and they are sorted
  // below because their order doesn't matter.
  const days = watch<{ depCityCode: string }>('query-available-date');
  const sent = watch('create-ticket-order');
  const keys: unknown[] = [];
  // Returns each value unchanged. The rewrite serves to note the search keys that the backend
  // answers with.
  const searches = rewrite('queryBatchCabin', (name, value) => {
    if (name === 'shoppingKey') keys.push(value);
    return value;
  });
  await open('OrderLuckyBagExchange', { orderId: 74_113 });
  // Both dates are the same day, so return flights that leave before the landing have to be
  // filtered out.
  await chooseTrip('昆明', '大理', dayIn(16), dayIn(16));
  expect(days.map(({ depCityCode }) => depCityCode).sort()).toEqual(['DLU', 'KMG']);
  await screen.findByText('选去程：昆明 - 大理');
  // The last outbound flight leaves the fewest return flights to choose from.
  fireEvent.press((await findFlights()).at(-1) as never);
  await screen.findByText('选返程：大理 - 昆明');
  // Only one flight leaves after the last outbound flight has landed.
  expect(await findFlights()).toHaveLength(1);
  await takeFirstFlight();
  // It leaves soon after the landing.
  await press('取消');
  // The warning has to be gone first. Otherwise the next check would find the old one, and the
  // flight might not be pressed again.
  await waitFor(() => expect(screen.queryByText(/间隔较短/)).toBeNull());
  // Cancelling has kept the user on the list, so the same flight can be pressed again, and the
  // warning returns.
  await pressUntil(/^QZ\d+ \//, () => screen.getByText(/间隔较短/));
  await press('确认');
  await expectScreen('OrderRandomExchangePreOrder');

  // Paying without consent brings up a reminder instead of an order.
  await press('去支付');
  await screen.findByText('请同意并勾选底部相关协议');
  await press('确定');
  await agree();
  await press('去支付');
  await screen.findByText('兑换出票后客票可付费改期，自愿退票仅退税费。');
  // Both presses must lead to one request, which the comparison with a list of one entry proves
  // below.
  await pressTwice('确定');
  await expectScreen('TktCashier');
  // The flights that were pressed above: the last one out, and the one way back that was left.
  const [day, go, back] = [isoDayIn(16), 'QZ5803', 'QZ5804'];
  const fareOf = (flightNo: string) => ({
    flightInfoKey: `${flightNo}.${day}`,
    pricePointUUIDs: [{ pricePointUUID: `${flightNo}.${day}.R` }],
  });
  const fares = { goPriceInfo: fareOf(go), backPriceInfo: fareOf(back) };
  // The count is 2 for the adult and the child. Each direction is searched as a request of its
  // own, with the cities swapped.
  const search = { startDate: day, endDate: day, count: 2, cabins: ['U'], tripType: 'RT', airline: 'QZ' };
  // The lengths must match too, so cancelling the warning may not cause a third search.
  expect(searches).toMatchObject([
    { reqData: [{ ...search, org: 'KMG', dst: 'DLU' }] },
    { reqData: [{ ...search, org: 'DLU', dst: 'KMG' }] },
  ]);
  // The order carries the key of the first search, the outbound one. Both passengers get the same
  // fares, but the child is sent as CHD with the birthday and document from the shared passenger
  // data.
  expect(sent).toEqual([
    ticketFor(world, 74_113, {
      totalPrice: 160,
      shoppingKey: keys[0],
      onwardInfo: flightOn(day, KUNMING, DALI, { flightNo: go }),
      returnInfo: flightOn(day, DALI, KUNMING, { flightNo: back }),
      passengers: [
        expect.objectContaining({ ...fares, passengerId: 52001, type: 'ADT', self: true }),
        {
          ...fares,
          passengerId: 52003,
          type: 'CHD',
          self: false,
          surname: '周',
          givenName: '亦安',
          gender: 'M',
          birthDate: child?.birthday,
          documentInfo: {
            docID: child?.certificateNo,
            docType: 'NI',
            issueCountry: 'CN',
            issueLocation: '中国',
          },
        },
      ],
    }),
  ]);
  // A second ticket would end up in the rest, which has to be empty.
  const [ticket, ...others] = ticketsOf(world, 74_113);
  expect(others).toEqual([]);
  expect(ticket?.orderPayInfos[0]?.payPrice).toBe(160);
  expect(NavigationService.getParams()).toMatchObject({
    orderNo: ticket?.orderNo,
    itemId: ticket?.itemId,
    price: { amount: 160 },
  });
  expect([ticket?.goJourneys, ticket?.backJourneys]).toMatchObject([
    [{ orgAirport: { cityName: '昆明' } }],
    [{ orgAirport: { cityName: '大理' } }],
  ]);

  // Going back doesn't open the flights again.
  NavigationService.pop();
  // The pickers and forms were removed from the stack when the ticket was ordered, so going back
  // must skip them all.
  await waitFor(() => expect(NavigationService.getCurrentNav()?.name).not.toMatch(/Picker|Exchange/));
  // Opening the used bag again offers the tickets instead of the form.
  await open('OrderLuckyBagExchange', { orderId: 74_113 });
  await screen.findByText(/^该福袋已兑换/);
  await press('查看兑换详情');
  await expectScreen('LuckybagExchangeDetail', { orderCode: orderOf(world, 74_113).code });
});

// Follows how each choice clears those that depend on it: a later date out clears the date back,
// and a new city clears everything after it.
test('another outbound date resets the return date, and a new route both once it is complete', async () => {
  await renderApp({ loggedIn: true });
  await open('OrderLuckyBagExchange', { orderId: 74_113 });
  await chooseTrip('昆明', '大理', dayIn(16), dayIn(20));
  const exchange = { goDay: isoDayIn(16), backDay: isoDayIn(20) };
  await expectScreen('LuckybagFlightPicker', { exchange });
  // Returns to the form, which still holds the cities and dates.
  await act(async () => NavigationService.pop());
  await press(shortWeekdayText(isoDayIn(16)));
  // Day 22 is after the return on day 20, so that date can't stay.
  await press(new RegExp(`^${dayIn(22)}`));
  // The search stays disabled until there is a return date again.
  expect(await screen.findByRole('button', { name: '查询航班' })).toBeDisabled();
  await press('选择返程日期');
  // The calendar for the return starts on the outbound day: day 22 can be pressed, while day 21
  // isn't offered.
  await screen.findByRole('button', { name: new RegExp(`^${dayIn(22)}`) });
  expect(screen.queryByRole('button', { name: new RegExp(`^${dayIn(21)}`) })).toBeNull();
  await press(new RegExp(`^${dayIn(23)}`));
  // Replaces the departure city, which also clears the destination.
  await press('昆明');
  await press('北京');
  await screen.findByText('选择到达城市');
  // The date fields are hidden as long as the route is incomplete.
  expect(screen.queryByText('选择去程日期')).toBeNull();
  await waitFor(() => expect(screen.queryByText('请选择出发城市')).toBeNull());
  await press('选择到达城市');
  await press('昆明');
  // With the new route complete, the field asks for a date again, so day 22 wasn't kept.
  await screen.findByText('选择去程日期');
});

// Uses one pass three times: for a sold-out flight, for a ticket, and for a repeat that is
// refused.
test('a pass can be used again, but not twice by one passenger on the same flight', async () => {
  const world = await renderApp({ loggedIn: true });
  // A pass for two, of whom only the second one takes the first flight. That flight is sold out at first.
  sharePassengers(world, 74_123, 74_013);
  Object.assign(orderOf(world, 74_123).flight ?? {}, { retries: 1 });
  // The first flight of each day has only one seat left.
  rewrite('queryBatchCabin', (name, value) =>
    name === 'flightInfos'
      ? (value as FlightJourney[]).map((flight, index) =>
          index ? flight : { ...flight, cabins: flight.cabins?.map(each => ({ ...each, quantity: '1' })) },
        )
      : value,
  );
  const sent = watch('create-ticket-order');
  // Picks a flight on day 18, toggles the given passengers and pays. All of them start out
  // selected, so naming one once deselects that person.
  const fly = async (...toggled: RegExp[]) => {
    await screen.findByText('选去程：昆明 - 丽江');
    // The form searched for day 16. The picker's row of days switches to day 18, and the ticket
    // must follow that choice.
    await press(tinyDayText(isoDayIn(18)));
    // Waits until the new day is checked, so that the flights read next don't belong to day 16.
    await screen.findByRole('radio', { name: new RegExp(`^${tinyDayText(isoDayIn(18))}`), checked: true });
    // The pass has two passengers, so the flight with one seat can't be chosen, although one of
    // them will be deselected later.
    const [full, free] = await findFlights();
    expect(full).toBeDisabled();
    fireEvent.press(free as never);
    for (const passenger of toggled) await press(passenger);
    await agree();
    await press('去支付');
  };
  await open('OrderFlyFreelyExchange', { orderId: 74_123 });
  // The last press opens the field for the departure city again, which now shows Shanghai.
  for (const name of ['选择出发城市', '上海', '选择到达城市', '昆明', '上海']) await press(name);
  // From another city, the destination is chosen again.
  await pressNth('昆明', -1);
  for (const name of ['选择到达城市', '丽江', '选择去程日期', new RegExp(`^${dayIn(16)}`), '查询航班'])
    await press(name);
  // Leaves just the second passenger selected.
  await fly(/^林晓航/);
  await screen.findByText('您选择的航班刚刚被抢光，请重新选择目的地');
  // The attempt that sold out must not leave a ticket behind.
  expect(ticketsOf(world, 74_123)).toEqual([]);
  await press('确定');
  // The form still has the route and the day.
  await expectScreen('OrderFlyFreelyExchange');
  await pressUntil('查询航班', () => screen.getByText('选去程：昆明 - 丽江'));
  // Deselects both passengers, and selects the second one again.
  await fly(/^林晓航/, /^周屿/, /^周屿/);
  await expectScreen('TktCashier');
  const departDate = isoDayIn(18);
  // The first request is the one that sold out, so the comparison starts with the second.
  expect(sent.slice(1)).toEqual([
    ticketFor(world, 74_123, {
      totalPrice: 70,
      onwardInfo: flightOn(departDate, KUNMING, LIJIANG),
      passengers: [expect.objectContaining({ passengerId: 52002, surname: '周', givenName: '屿' })],
    }),
  ]);
  expect(ticketsOf(world, 74_123)).toMatchObject([
    { goJourneys: [{ departDate }], passengers: [{ passengerInfo: { passengerId: 52002 } }] },
  ]);

  await open('OrderFlyFreelyExchange', { orderId: 74_123 });
  await chooseTrip('昆明', '丽江', dayIn(16));
  // Picks the same flight as the ticket above, but with nobody selected, which is refused before
  // anything is ordered.
  await fly(/^林晓航/, /^周屿/);
  await screen.findByText('请至少选择一位乘机人');
  await press('确定');
  await press(/^周屿/);
  // This passenger already has a ticket for the flight, so paying shows a message and the number
  // of tickets stays at one.
  await pressUntil('去支付', () => screen.getByText('所选乘机人已兑换过该航班，请勿重复兑换'));
  expect(ticketsOf(world, 74_123)).toHaveLength(1);
  await press('确定');
  // Back to the screen before the exchange.
  await expectScreen('TktCashier');
});

test('a round-trip pass becomes one ticket there and back for both passengers', async () => {
  const world = await renderApp({ loggedIn: true });
  const sent = watch('create-ticket-order');
  await open('OrderFlyFreelyExchange', { orderId: 74_133 });
  await chooseTrip('昆明', '丽江', dayIn(16), dayIn(20));
  await screen.findByText('选去程：昆明 - 丽江');
  const [flight] = await findFlights();
  // Starts after the first search has been answered, so it records just the search that follows
  // the sold-out message.
  const searches = watch('queryBatchCabin');
  // This answer reports success but has no flight in it, which the app must treat as sold out.
  answerNext('search/detail', { resultCode: 200 });
  fireEvent.press(flight as never);
  await screen.findByText('太火爆啦，座位已经全部被抢光啦！');
  // The list is searched again, for seats that the pass includes.
  const day = isoDayIn(16);
  const search = { org: 'KMG', dst: 'LJG', startDate: day, endDate: day, cabins: ['M'] };
  await waitFor(() => expect(searches).toMatchObject([{ reqData: [search] }]));
  // The list may still be loading, so the press is repeated until the return flights appear.
  await pressUntil(/^QZ\d+ \//, () => screen.getByText('选返程：丽江 - 昆明'), 0);
  await screen.findByText('选返程：丽江 - 昆明');
  await takeFirstFlight();
  await agree();
  await press('去支付');
  await expectScreen('TktCashier');
  // Nobody was deselected, so both passengers are on the ticket, and one request covers both
  // directions.
  expect(sent).toEqual([
    ticketFor(world, 74_133, {
      totalPrice: 160,
      onwardInfo: flightOn(isoDayIn(16), KUNMING, LIJIANG),
      returnInfo: flightOn(isoDayIn(20), LIJIANG, KUNMING),
      passengers: [52001, 52003].map(passengerId => expect.objectContaining({ passengerId })),
    }),
  ]);
  expect(ticketsOf(world, 74_133)).toHaveLength(1);
});

test('the user can choose another city after the flight of a box has sold out', async () => {
  const world = await renderApp({ loggedIn: true });
  // Sets the cities that the box offers, including the two that are tried below.
  Object.assign(orderOf(world, 74_103).flight?.draw ?? {}, { destinations: ['SHA', 'SYX', 'LJG'] });
  await open('RandomOrderDetail', { orderId: 74_103 });
  await press('兑换');
  // Starts with the open choice of a destination, so it can run for the first attempt as well as
  // for the second.
  const fly = async (city: string) => {
    fireEvent.press(await screen.findByRole('radio', { name: city }));
    await press('确定');
    for (const [name, day] of [
      ['选择去程日期', 16],
      ['选择返程日期', 20],
    ] as const) {
      await press(name);
      await press(new RegExp(`^${dayIn(day)}`));
    }
    await press('查询航班');
    await screen.findByText(`选去程：昆明 - ${city}`);
    await takeFirstFlight();
    await screen.findByText(`选返程：${city} - 昆明`);
    await takeFirstFlight();
    await agree();
    await press('去支付');
  };
  await fly('三亚');
  await screen.findByText('您选择的航班刚刚被抢光，请重新选择目的地');
  expect(ticketsOf(world, 74_103)).toEqual([]);
  await press('确定');
  await expectScreen('RandomOrderDetail');

  // The exchange button isn't pressed again: after the message, the order must have opened the
  // choice of cities by itself.
  await fly('丽江');
  await expectScreen('TktCashier');
  // The list holds one ticket, to the second city, so the failed attempt left none.
  expect(ticketsOf(world, 74_103)).toMatchObject([
    {
      goJourneys: [{ departDate: isoDayIn(16), dstAirport: { cityName: '丽江' } }],
      backJourneys: [{ departDate: isoDayIn(20), orgAirport: { cityName: '丽江' } }],
    },
  ]);
});

test('a box that was drawn becomes a ticket to pay, on a date that the box allows', async () => {
  const world = await renderApp({ loggedIn: true });
  // A box without fixed flights, flight details with fewer fields than the list, an order with a remark.
  rewrite('exchange/exchange-info', (name, value) =>
    name === 'data' ? { ...(value as object), onwardReturnFlight: { onwardFlightNo: null } } : value,
  );
  // Removes the airports from the details. The flight must keep those that the list gave it.
  rewrite('search/detail', (name, value) => (/Airport$/.test(name) ? undefined : value));
  // The answer also asks for an operation. The app must still go on to the cashier.
  rewrite('create-ticket-order', (name, value) =>
    name === 'data' ? { ...(value as object), responseOperate: { operation: 'PAY' } } : value,
  );
  const sent = watch('create-ticket-order');
  await open('RandomOrderDetail', { orderId: 74_063 });
  await press('兑换');
  // Takes the second date, which is the entry with index 1 that the request is compared with.
  fireEvent.press((await screen.findAllByRole('radio'))[1] as never);
  await press('确定');
  // Takes the first outbound flight and the last return flight. Another outbound flight resets the return flight.
  for (const [place, missing] of [
    [0, 1],
    [-1, 0],
    [0, 1],
    [-1, 0],
  ] as const) {
    // The page has one search button per direction: index 0 is the outbound one, and -1 the return
    // one.
    await pressNth('查询航班', place);
    await expectScreen('FlightPicker');
    await pressNth(/^QZ\d+ \//, place);
    await expectScreen('OrderRandomExchange');
    // Counts the directions without a flight. In the third round, the new outbound flight clears
    // the return flight, so the count goes from 0 back to 1.
    await waitFor(() => expect(screen.queryAllByText('请选择航班')).toHaveLength(missing));
    if (!missing) continue;
    // Confirming with an incomplete trip must ask for the return flight.
    await pressUntil('确认兑换', () => screen.getByText('请选择返程航班'));
  }
  await pressUntil('确认兑换', () => screen.getByText('确认航班信息'));
  // The page and the dialog both have a button with this label, and the last one belongs to the
  // dialog.
  await pressNth('确认兑换', -1);
  await agree();
  await pressTwice('去支付');
  await expectScreen('TktCashier');
  const day = orderOf(world, 74_063).flight?.draw?.dates[1];
  // The total is 2 * (99 + 90) = 378, and the ticket must ask for the same amount.
  expect(sent).toEqual([
    ticketFor(world, 74_063, {
      pushNoticeId: 740631,
      totalPrice: 2 * (99 + 90),
      onwardInfo: flightOn(day, KUNMING, SANYA),
      returnInfo: flightOn(day, SANYA, KUNMING),
      passengers: [expect.objectContaining({ passengerId: 52001 })],
    }),
  ]);
  const [ticket, ...others] = ticketsOf(world, 74_063);
  expect(others).toEqual([]);
  expect(ticket?.orderPayInfos[0]?.payPrice).toBe(2 * (99 + 90));
});

test('an exchange is looked up, not sent again, if its response is lost', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('OrderRandomExchange', {
    orderId: 74_053,
    chosen: { randomType: 'AIR_ROUTE', pushNoticeId: 1 },
  });
  await press('确认兑换');
  await screen.findByText('请核对您的航班信息，一经确认不得修改!');
  // Takes the last button with this label, the one in the dialog and not the one on the page
  // behind it.
  const [confirm] = (await screen.findAllByRole('button', { name: '确认兑换' })).slice(-1);
  if (confirm) fireEvent.press(confirm);
  await agree();
  // The backend still creates the ticket, and just the answer gets lost. Sending the order again
  // would create a second one.
  watch('create-ticket-order', { lost: true });
  await press('去支付');
  await press('查看兑换详情');
  await expectScreen('LuckybagExchangeDetail');
  // One ticket shows that the request was processed once.
  expect(ticketsOf(world, 74_053)).toHaveLength(1);
  // The page lists this order only.
  expect(await screen.findAllByText(/^订单/)).toHaveLength(1);
  NavigationService.pop();
  // Going back must not reach the form or the payment page, where the exchange could be sent
  // again.
  await waitFor(() => expect(NavigationService.getCurrentNav()?.name).not.toMatch(/PreOrder|RandomExchange/));
});

test('a box with a return flight becomes a round trip, whatever its route type', async () => {
  const world = await renderApp({ loggedIn: true });
  // Without a route type, the return flight of the box alone has to make it a round trip.
  rewrite('exchange/exchange-info', { routeType: null });
  const chosen = { randomType: 'NEW_RANDOM_PRODUCT', pushNoticeId: 1 };
  const sent = watch('create-ticket-order');
  await open('OrderNewRandomExchangeFlight', { orderId: 74_083, chosen });
  await press('确认兑换');
  await agree();
  await press('去支付');
  await expectScreen('TktCashier');
  const drawn = orderOf(world, 74_083).flight?.draw;
  // Takes a drawn flight as a pair of number and date. The empty default lets a missing draw end
  // in a failed comparison, not in an exception.
  const flightOf = ([flightNo, departDate]: string[] = []) =>
    expect.objectContaining({ flightNo, departDate });
  expect(sent).toEqual([
    ticketFor(world, 74_083, {
      pushNoticeId: 1,
      totalPrice: 180,
      onwardInfo: flightOf(drawn?.go),
      returnInfo: flightOf(drawn?.back),
      passengers: [expect.objectContaining({ passengerId: 52001 })],
    }),
  ]);
  const [ticket] = ticketsOf(world, 74_083);
  // Joins both directions, so that exactly two journeys are allowed in total.
  const [go, back, ...others] = [...(ticket?.goJourneys ?? []), ...(ticket?.backJourneys ?? [])];
  expect(others).toEqual([]);
  // Compares the times as text, which gives their order as long as both have the same zero-padded
  // format.
  expect(String(back?.departTime) > String(go?.arrivalTime)).toBe(true);
});

test('a box whose flights are full leads back to its order', async () => {
  await renderApp({ loggedIn: true });
  // Puts the list of orders below the exchange, as the screen to return to.
  await open('Orders', { tab: 'shop' });
  // Every search finds no flights, so the drawn ones have no seats.
  rewrite('queryBatchCabin', { flightInfos: [] });
  const chosen = { randomType: 'NEW_RANDOM_PRODUCT', pushNoticeId: 1 };
  await open('OrderNewRandomExchangeFlight', { orderId: 74_083, chosen });
  await screen.findByText('太火爆啦，座位已经全部被抢光啦！');
  // The page can't be confirmed without seats, even before the message is closed.
  expect(screen.getByRole('button', { name: '确认兑换' })).toBeDisabled();
  await press('确定');
  await expectScreen('Orders');
});

// An order that can't be found must still offer a way on, to the mall tab of the orders.
test('the page with the wishes of an unknown order leads to the list of orders', async () => {
  await renderApp({ loggedIn: true });
  await open('WishHistory', { tradeOrderId: '1' });
  await press('查看订单');
  await expectScreen('Orders', { tab: 'shop' });
});
