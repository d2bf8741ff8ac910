/*
 * Books flights through the rendered app, from the search form to the confirmation screen, and
 * compares the recorded requests with complete expected objects. `start` comes first: it renders
 * the app, adjusts the sales of the flights a test names and begins recording `bookApp`. Recorders
 * for other requests must be set up before the presses that cause them. Days are counted from
 * today, so flight keys, shopping keys and calendar labels are computed on each run. `plain` reads
 * the total price from the current screen's parameters, so it is called once ConfirmOrder is open.
 */
import { expectScreen, press, pressNth, pressUntil, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch, watchTickets } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { addYears } from 'date-fns/addYears';
import { format } from 'date-fns/format';
import { NavigationService } from '@/platform/navigation';
import type { FlightJourney } from '@/services/types/flight/search';

const dayIn = (days: number) => format(addDays(new Date(), days), 'yyyy-MM-dd');
/**
 * The label may go on after a space, so the pattern accepts either its end or a blank behind the
 * date.
 */
const tapDay = (days: number) =>
  press(new RegExp(`^${format(addDays(new Date(), days), 'yyyy年MM月d日')}( |$)`));

/** Logs in, with enough seats on the given flights, and with short lists of flights, which render faster. */
async function start(...flights: string[]) {
  const world = await renderApp({
    loggedIn: true,
    // Sales are kept per flight key, which contains the day. A test therefore names each flight
    // with its date, not by its number alone.
    prepare({ sales }) {
      for (const key of flights) sales[key] = { tickets: { R: -9, M: -9, Y: -9 }, seats: [] };
    },
  });
  // Keeps the first two flights of each direction and the named ones; other values of the response
  // pass through unchanged. A prefix is compared because the key of a connection joins two flights
  // with '~', and its first half is enough to find it.
  rewrite('search/list', (name, value) =>
    /^(go|back)Journey$/.test(name)
      ? (value as FlightJourney[]).filter(
          ({ flightInfoKey }, index) => index < 2 || flights.some(key => flightInfoKey.startsWith(key)),
        )
      : value,
  );
  return { world, bookings: watchTickets('bookApp') };
}

/** Chooses an airport of Shanghai, not the whole city. */
async function flyTo(airport: RegExp) {
  await press(/^目的地/);
  await type('城市/拼音/简拼/三字码', '上海');
  await press(airport);
}

/** Answers a question, and waits until it has closed. */
async function answer(question: string, name: string) {
  // Waiting for the question to go away keeps the next press from landing on a dialog that is
  // still closing.
  await screen.findByText(question);
  await press(name);
  await waitFor(() => expect(screen.queryByText(question)).toBeNull());
}

/** Chooses two seats of the fare and returns their numbers. */
async function chooseSeats() {
  // The pattern takes labels that are a bare seat number, and the slice picks the fourth and fifth
  // free seat. The numbers are returned because later steps find the seats by them.
  const free = await screen.findAllByRole('checkbox', { name: /^\d+[A-K]$/, checked: false });
  const seats = free.slice(3, 5);
  for (const seat of seats) fireEvent.press(seat);
  await press('确定选座');
  return seats.map(({ props }) => String(props.accessibilityLabel));
}

async function book() {
  await pressUntil('预订', () => screen.getByText('机票预订购票须知'));
  await press('我已阅读，继续预订');
}

/**
 * Shared by the two passengers below, who add their own `docID`. Both are written as the booking
 * request carries them.
 */
const document = { docType: 'NI', issueCountry: 'CN', issueLocation: '中国' };
const LIN = {
  passengerId: 52001,
  type: 'ADT',
  phoneNumber: '13900001001',
  surname: '林',
  givenName: '晓航',
  documentInfo: { ...document, docID: '530102199205180248' },
  gender: 'F',
  birthDate: '1992-05-18',
  self: true,
};
const ZHOU = {
  passengerId: 52002,
  type: 'ADT',
  phoneNumber: '13708710268',
  surname: '周',
  givenName: '屿',
  documentInfo: { ...document, docID: '530102199011020350' },
  gender: 'M',
  birthDate: '1990-11-02',
  self: false,
};

/** A booking without extras, for the member's own contact. By default it is for a one-way trip. */
const plain = (shoppingKey: string, passengers: object[]) => ({
  shoppingKey,
  totalPrice: NavigationService.getParams().totalPrice,
  refusemeal: false,
  contact: { name: '林晓航', mobile: '13900001001', email: 'lin@example.com' },
  anclProducts: [],
  passengers: passengers.map(passenger => ({ backPriceInfo: null, ...passenger })),
});

/** Chooses two seats on each flight of a round trip, and returns their numbers. */
async function chooseRoundTrip() {
  // No origin is chosen here; the search request is expected to start from BJS.
  await open('FlightSearch');
  await flyTo(/上海浦东/);
  await press('往返');
  await press(/^去程/);
  // Both days are tapped in the same calendar: the first becomes the departure, the second the
  // return.
  await tapDay(2);
  await tapDay(4);
  await press('查询航班');
  const seats: string[][] = [];
  // Each direction goes through the same steps. The third fare is taken both times, which is M on
  // the outbound flight and Y on the return, so a mix-up of the two would show in the requests.
  for (const flight of [/QZ5105/, /QZ5108/]) {
    await press(flight);
    await press('选购');
    await pressNth('订票', 2);
    seats.push(await chooseSeats());
  }
  await expectScreen('FillinOrder');
  // The form counts as ready once the passengers and the extras have appeared, so callers can
  // press them right away.
  await screen.findByRole('checkbox', { name: '林晓航' });
  await screen.findByText('附加服务');
  return seats;
}

test('flights, fares, extras and passengers are requested for the chosen days and flights', async () => {
  const [go, back] = [`QZ5105.${dayIn(2)}`, `QZ5108.${dayIn(4)}`];
  await start(go, back);
  const searches = watchTickets('search/list');
  const fareQueries = watchTickets('detail.mulprice');
  const extrasQueries = watchTickets('ancl/search');
  const passengerQueries = watch('passenger/list');
  await chooseRoundTrip();
  // A single search serves the whole round trip; picking the return flight must not send another.
  expect(searches).toEqual([
    {
      org: 'BJS',
      orgCity: '北京',
      orgIsAirport: false,
      dst: 'PVG',
      dstCity: '上海 浦东',
      dstIsAirport: true,
      depDate: dayIn(2),
      backDate: dayIn(4),
      tripType: 'RT',
      ticketType: 'memberActive',
      promoCodes: [],
      flyType: null,
      adult: 1,
      child: 0,
      infant: 0,
      refreshDetail: true,
    },
  ]);

  // Made of ticket type, promo code, origin, destination and departure day. The two dashes in a
  // row mark the empty promo code; the return day is not part of the key.
  const shoppingKey = `memberActive--BJS-PVG-${dayIn(2)}`;
  const query = {
    shoppingKey,
    ticketType: 'memberActive',
    cabinClass: 'Y',
    promoCodes: [],
    showCouponPrice: true,
  };
  // Fares are asked for once per direction. Both queries share the shopping key and differ in the
  // flight and the `back` flag.
  expect(fareQueries).toEqual([
    { ...query, flightInfoKey: go, back: false },
    { ...query, flightInfoKey: back, back: true },
  ]);
  // One query covers both flights and names the fare chosen on each, so it can be sent only after
  // the second choice.
  expect(extrasQueries).toEqual([
    {
      flightInfos: [
        { shoppingKey, flightInfoKey: go, pricePointUuids: [`${go}.M`] },
        { shoppingKey, flightInfoKey: back, pricePointUuids: [`${back}.Y`] },
      ],
    },
  ]);
  expect(passengerQueries).toEqual([{ handleDate: [dayIn(2), dayIn(4)] }]);
});

test('a round trip is booked with the fares, seats and extras of each passenger and flight', async () => {
  const [go, back] = [`QZ5105.${dayIn(2)}`, `QZ5108.${dayIn(4)}`];
  const { bookings } = await start(go, back);
  const [[goSeat, nextGoSeat] = [], [backSeat, nextBackSeat] = []] = await chooseRoundTrip();
  await press('林晓航');
  await press('周屿');
  // Picking another number replaces the member's own contact, which is why the expected contact
  // below has a different name and no e-mail address.
  await press(/^联系人/);
  await press('13708710268');
  // The first passenger's row is above the second one's. Rows with a seat no longer match.
  for (const [row, seatNo = ''] of [
    [1, goSeat],
    [0, nextGoSeat],
    [1, nextBackSeat],
    [0, backSeat],
  ] as const) {
    // The index counts rows still without a seat. At first these are outbound 林晓航, outbound 周屿,
    // then the same two for the return. Row 1 gives `goSeat` to 周屿, row 0 gives `nextGoSeat` to
    // 林晓航, and the two return rows then move up to 1 and 0.
    await pressNth('请选择座位', row);
    await pressNth(seatNo, 0, 'checkbox');
    // The seat list must have closed before the next turn, or its rows and checkboxes would be
    // counted too.
    await waitFor(() => expect(screen.queryByRole('checkbox', { name: seatNo })).toBeNull());
  }
  await press(/^餐食/);
  // Meals are chosen for the return and baggage for the outbound flight, so the request has to
  // keep the flight of each extra apart.
  await press(/^返程/);
  await pressNth('增加', 8);
  await press('确定');
  await press(/^额外托运行李/);
  await press(/^周屿 5公斤/);
  await press('确定');

  await pressNth('周屿', 0, 'tab');
  await press('退票无忧险');

  // Set up before `book`, since the insurance request goes out during booking, ahead of the web
  // page.
  const insured = watchTickets<{ passenger: object[] }>('insure/preBook');
  await book();
  await expectScreen('WebPage');
  const person = {
    name: '周屿',
    certificateType: 'NI',
    certificateNo: '530102199011020350',
    birthday: '1990-11-02',
    mobile: '13708710268',
  };
  // Insurance is requested once per flight. The person and the product repeat, and just the flight
  // data differ.
  const insure = { applicant: person, insurant: person, itemInfo: [{ gid: 'KVBX02' }] };
  expect(insured.map(({ passenger }) => passenger)).toEqual([
    [
      {
        ...insure,
        aviation: {
          flightNo: 'QZ5105',
          depName: '首都',
          depDate: dayIn(2),
          depTime: '08:00',
          dstName: '浦东',
          dstDate: dayIn(2),
          dstTime: '09:55',
        },
      },
      {
        ...insure,
        aviation: {
          flightNo: 'QZ5108',
          depName: '浦东',
          depDate: dayIn(4),
          depTime: '09:10',
          dstName: '大兴',
          dstDate: dayIn(4),
          dstTime: '11:10',
        },
      },
    ],
  ]);
  // Plays the part of the web page by opening its redirect address with a code. That code comes
  // back as `insuranceCode` in the booking. The `&` works because the address already has a query.
  const { searchParams } = new URL(String(NavigationService.getParams().url));
  await open({ path: `${decodeURIComponent(searchParams.get('redirect_uri') ?? '')}&code=KB1` });
  await expectScreen('ConfirmOrder');
  const { totalPrice } = NavigationService.getParams();
  // `joinPrice` is expected on the outbound fare alone; the return fare goes without it.
  const fares = (goSeatNo?: string, backSeatNo?: string) => ({
    goPriceInfo: {
      flightInfoKey: go,
      pricePointUUIDs: [{ pricePointUUID: `${go}.M`, joinPrice: false, seatNo: goSeatNo }],
    },
    backPriceInfo: {
      flightInfoKey: back,
      pricePointUUIDs: [{ pricePointUUID: `${back}.Y`, seatNo: backSeatNo }],
    },
  });
  const meal = { productName: '过桥米线', productCode: 'CS02', productType: 'CS', salePrice: 45 };
  const cover = {
    productName: '退票无忧险',
    productCode: 'BX02',
    productType: 'BX',
    supplierProductNo: 'KVBX02',
    salePrice: 25,
    count: 1,
  };
  const bag = { productName: '5公斤行李额', productCode: 'XL5', productType: 'XL', salePrice: 50 };
  // 林晓航 was ticked first and comes first. The insurance appears once per flight among the extras
  // of 周屿, while the list for the whole order stays empty.
  expect(bookings).toEqual([
    {
      shoppingKey: `memberActive--BJS-PVG-${dayIn(2)}`,
      totalPrice,
      refusemeal: false,
      insuranceCode: 'KB1',
      contact: { name: '周屿', mobile: '13708710268' },
      anclProducts: [],
      passengers: [
        { ...LIN, ...fares(nextGoSeat, backSeat), anclProducts: [] },
        {
          ...ZHOU,
          ...fares(goSeat, nextBackSeat),
          anclProducts: [
            { ...meal, flightNo: 'QZ5108', count: 1 },
            { ...bag, flightNo: 'QZ5105', count: 1, isWeight: false },
            { ...cover, flightNo: 'QZ5105' },
            { ...cover, flightNo: 'QZ5108' },
          ],
        },
      ],
    },
  ]);

  await screen.findByText('立即支付');
  // Going back from an order that is already made asks for confirmation and ends at Home, not at
  // the form.
  await press('返回');
  await press('确定离开');
  await expectScreen('Home');
});

test('passengers without a seat lead back one screen, or to the outbound seat map if it needs more seats', async () => {
  await start(`QZ5105.${dayIn(2)}`, `QZ5108.${dayIn(4)}`);
  await chooseRoundTrip();
  // Ticks the passengers without giving them seats, so that booking raises the question about
  // missing seats, and then chooses to adjust them.
  const changeSeats = async (...names: string[]) => {
    for (const name of names) await press(name);
    await pressUntil('预订', () => screen.getByText(/^去程有旅客\(成人\/儿童\)未选座/));
    await press('调整座位');
  };
  // Two passengers fit the two seats chosen per flight, so the way leads to the return seat map
  // just before the form. With three passengers further down, the outbound map has to come first,
  // as both flights need another seat.
  await changeSeats('林晓航', '周屿');
  await expectScreen('FlightSeatSelect', { voyageType: 'back' });
  // No seat is pressed here: the two chosen earlier are still selected and can be confirmed again.
  await pressUntil('确定选座', () => screen.getByRole('checkbox', { name: '林晓航' }));
  await changeSeats('林晓航', '周屿', '周亦安');
  await expectScreen('FlightSeatSelect', { voyageType: 'go' });
});

test('seats of the chosen price are booked for the passengers who got them, once all questions are accepted', async () => {
  const flight = `QZ5107.${dayIn(1)}`;
  const { bookings } = await start(flight);
  const searches = watchTickets<object>('search/list');
  await open('FlightSearch', { ticketType: 'NORMAL' });
  await flyTo(/上海浦东/);
  await press('查询航班');
  await press(/明天/);
  // The new day must be active before the flight is pressed, because the same flight number may
  // also be in today's list.
  await screen.findByRole('radio', { name: /明天/, checked: true });
  await press(/QZ5107/);
  // Changing the day repeats the search with nothing but the departure day altered.
  const [today, tomorrow] = searches;
  expect(tomorrow).toEqual({ ...today, depDate: dayIn(1) });

  await press('选择座位');
  await press(/^经济舱中排 ¥/);
  // Choosing a price section has already selected one seat.
  const [first] = await screen.findAllByRole('checkbox', { checked: true });
  // The label holds the seat number and the price with a blank between them: part 0 is the seat,
  // part 1 the price.
  const price = String(first?.props.accessibilityLabel).split(' ')[1];
  // The second seat must have the same price as the first, since both passengers are expected to
  // get the fare EC3.
  const others = screen.getAllByRole('checkbox', {
    name: new RegExp(`^\\d+[A-K] ${price}$`),
    checked: false,
  });
  fireEvent.press(others[1] as never);
  const seats = [first, others[1]].map(seat => String(seat?.props.accessibilityLabel).split(' ')[0]);
  await press('继续');
  await expectScreen('FillinOrder');
  await press('周屿');
  await pressUntil('预订', () => screen.getByText(/^去程有旅客\(成人\/儿童\)未选座/));
  await press('调整座位');
  await expectScreen('PriceSeat');
  // Coming back to the map keeps both seats, so they need not be chosen again.
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
  await pressUntil('继续', () => expect(NavigationService.getCurrentNav()?.name).toBe('FillinOrder'));

  // The form has been opened anew, so the passenger is ticked once more.
  await press('周屿');
  await pressNth('请选择座位', 0);
  await pressNth(seats[1] ?? '', 0, 'checkbox');
  // Two seats are taken but one passenger is ticked, who gets the second seat. The question
  // therefore names the first seat as the one left over.
  const question = `去程座位${seats[0]}未选乘机人，是否继续下一步？`;
  await pressUntil('预订', () => screen.getByText(question));
  await answer(question, '继续分配');
  expect(screen.queryByText('机票预订购票须知')).toBeNull();
  await press('林晓航');
  await pressNth('请选择座位', 0);
  await pressNth(seats[0] ?? '', 0, 'checkbox');
  await pressUntil('预订', () => screen.getByText('机票预订购票须知'));
  await press('关闭');
  // Gives a wrongly sent booking time to show up before the list is checked to be empty.
  await wait(300);
  expect(bookings).toEqual([]);

  await book();
  await expectScreen('ConfirmOrder');
  const fare = (seatNo?: string) => ({
    goPriceInfo: {
      flightInfoKey: flight,
      pricePointUUIDs: [
        { pricePointUUID: `${flight}.EC3`, joinPrice: false, seatProductCode: 'EC3', seatNo },
      ],
    },
  });
  // Passengers follow the order in which they were ticked, and each keeps the assigned seat: the
  // first passenger has the second seat.
  expect(bookings).toEqual([
    plain(`NORMAL--BJS-PVG-${dayIn(1)}`, [
      { ...ZHOU, ...fare(seats[1]) },
      { ...LIN, ...fare(seats[0]) },
    ]),
  ]);
});

test('a return flight sold by seat has as many seats as the outbound flight, and its own fare', async () => {
  const [go, back] = [`QZ5108.${dayIn(1)}`, `QZ5107.${dayIn(3)}`];
  const { bookings } = await start(go, back);
  await open('FlightSearch', { ticketType: 'NORMAL', org: 'SHA', dst: 'BJS' });
  await press('往返');
  await press(/^去程/);
  await tapDay(1);
  await tapDay(3);
  await press('查询航班');
  await press(/QZ5108/);
  // This fare comes without a choice of seats, so the outbound flight counts zero seats when the
  // return is compared with it.
  await pressNth('订票', 1);
  await press(/QZ5107/);
  await press('选择座位');
  await press(/^经济舱后排 ¥/);
  await press('继续');
  await answer('去程选择了0座位，请您两段选择相同的座位数', '确定');
  // The section had selected a seat by itself. Pressing it again releases it, which brings the
  // return to zero seats as well.
  const [seat] = screen.getAllByRole('checkbox', { checked: true });
  fireEvent.press(seat as never);
  await pressUntil('继续', () => expect(NavigationService.getCurrentNav()?.name).toBe('FillinOrder'));
  await press('周屿');
  await book();
  await expectScreen('ConfirmOrder');
  const goFare = { pricePointUUID: `${go}.M`, joinPrice: false };
  // The fare of the seat section remains although no seat is kept. `toEqual` ignores undefined
  // fields, so a missing seat number needs no entry here.
  const backFare = { pricePointUUID: `${back}.EC2`, seatProductCode: 'EC2' };
  expect(bookings).toEqual([
    plain(`NORMAL--SHA-BJS-${dayIn(1)}`, [
      {
        ...ZHOU,
        goPriceInfo: { flightInfoKey: go, pricePointUUIDs: [goFare] },
        backPriceInfo: { flightInfoKey: back, pricePointUUIDs: [backFare] },
      },
    ]),
  ]);
});

test('a disabled police officer books alone, with the certificate and without the free meal', async () => {
  const flight = `QZ5125.${dayIn(1)}`;
  const { bookings } = await start(flight);
  await open('FlightSearch', { ticketType: 'POLICE' });
  await press(/^去程/);
  await tapDay(1);
  await press('查询航班');
  await press(/QZ5125/);
  await pressNth('订票', 3);
  // The second press replaces the first passenger, as this ticket type allows one person; the
  // booking below holds 周屿 alone.
  await press('林晓航');
  await press('周屿');
  await press(/警残证/);
  // A blank does not count as a number, so booking stops with a request to fill it in.
  await type('证件号', ' ');
  await pressUntil('预订', () => screen.getByText('请填写军/警残证件号'));
  await press('确定');
  // Blanks are removed inside the number as well as at its end: 'J 7 ' is booked as 'J7'.
  await type('证件号', 'J 7 ');
  await press('赠送餐食');
  await book();
  await expectScreen('ConfirmOrder');
  // The passenger's type and document both change for this ticket. `refusemeal` stands after the
  // spread, so it overrides the false that `plain` sets.
  expect(bookings).toEqual([
    {
      ...plain(`POLICE--BJS-SHA-${dayIn(1)}`, [
        {
          ...ZHOU,
          type: 'GMJC',
          documentInfo: { ...ZHOU.documentInfo, gmjcId: 'J7', gmjcType: 'JC' },
          goPriceInfo: {
            flightInfoKey: flight,
            pricePointUUIDs: [{ pricePointUUID: `${flight}.Y`, joinPrice: false }],
          },
        },
      ]),
      refusemeal: true,
    },
  ]);
});

test('a connection is booked with the fare chosen for each flight', async () => {
  const flights = [`QZ5828.${dayIn(2)}`, `QZ5549.${dayIn(2)}`];
  const { bookings } = await start(...flights);
  await open('FlightSearch', { org: 'LUM', dst: 'SHA' });
  await press(/^去程/);
  await tapDay(2);
  await press('查询航班');
  await press(/QZ5828 \/ QZ5549/);
  await expectScreen('FlightDetail');
  await pressNth('选择', 0);
  // Tests have no real layout, so the swipe to the second flight's fares is imitated by a scroll
  // event with a made-up offset.
  fireEvent.scroll(screen.getByTestId('scroll-bar-scroll-view'), {
    nativeEvent: { contentOffset: { x: 700 } },
  });
  await pressNth('选择', 1);
  await press('下一步');
  await press('林晓航');
  // The second passenger is picked from the longer list behind this button and joins the one
  // already ticked.
  await press('更多');
  await press(/MARTIN/);
  await press('确定');
  await book();
  await expectScreen('ConfirmOrder');
  const [first, second] = flights;
  // Unlike the others, this passenger travels on a foreign document with an expiry date and a
  // nationality. The date is counted from today, so it moves with the run.
  const MARTIN = {
    passengerId: 52006,
    type: 'ADT',
    phoneNumber: '13987640312',
    surname: 'MARTIN',
    givenName: 'CLAIRE',
    documentInfo: {
      docID: '19FK22874',
      docType: 'P',
      issueCountry: 'FR',
      issueLocation: '法国',
      expireDate: format(addYears(new Date(), 3), 'yyyy-MM-dd'),
      nationality: 'FR',
    },
    gender: 'F',
    birthDate: '1988-02-11',
    self: false,
  };
  // A connection is one entry with both flight keys joined by '~'. Its fares are listed in flying
  // order: R for the first flight, M for the second.
  const goPriceInfo = {
    flightInfoKey: flights.join('~'),
    pricePointUUIDs: [
      { pricePointUUID: `${first}.R`, joinPrice: false },
      { pricePointUUID: `${second}.M`, joinPrice: false },
    ],
  };
  expect(bookings).toEqual([
    plain(`memberActive--LUM-SHA-${dayIn(2)}`, [
      { ...LIN, goPriceInfo },
      { ...MARTIN, goPriceInfo },
    ]),
  ]);
});

test('a regional discount is booked and paid only after the user has agreed to its limits', async () => {
  const [go, back] = [`QZ5801.${dayIn(1)}`, `QZ5802.${dayIn(3)}`];
  const { world, bookings } = await start(go, back);
  // The discount depends on the region stored with the account, so it is set before the search is
  // opened.
  Object.assign(world.accounts[0] ?? {}, { region: { from: 'KMG', to: 'BJS', isActive: true } });
  const discount = { ticketType: 'QYZK', promoCode: 'AREAPKX50' };
  await open('FlightSearch', { ...discount, depCityCode: 'BJS', arrCityCode: 'KMG' });
  await press(/^去程/);
  await tapDay(1);
  await tapDay(3);
  await press('查询航班');
  await press(/QZ5801/);
  await press('订票');
  const forOneself = '区域航线专享价仅限本人购买，若需替他人购票，请选择普通价格。感谢您的理解与支持！';
  // Declining leaves the user on the fares with nothing chosen, and a new press asks again. The
  // return flight raises the same question once more.
  await answer(forOneself, '重新选择');
  await expectScreen('FlightDetail');
  await pressUntil('订票', () => screen.getByText(forOneself));
  await answer(forOneself, '继续购买');
  await press(/QZ5802/);
  await press('订票');
  await answer(forOneself, '继续购买');
  await press('林晓航');
  await book();
  await expectScreen('ConfirmOrder');
  const goFare = { pricePointUUID: `${go}.AREAPKX50-M`, joinPrice: false };
  const backFare = { pricePointUUID: `${back}.AREAPKX50-M` };
  // Here the promo code fills its place in the shopping key, and it is also part of both fare
  // identifiers.
  expect(bookings).toEqual([
    plain(`QYZK-AREAPKX50-BJS-KMG-${dayIn(1)}`, [
      {
        ...LIN,
        goPriceInfo: { flightInfoKey: go, pricePointUUIDs: [goFare] },
        backPriceInfo: { flightInfoKey: back, pricePointUUIDs: [backFare] },
      },
    ]),
  ]);

  // Payment has its own question. Cancelling stays on the order, and the next press must ask again
  // instead of going straight to the cashier.
  await press('立即支付');
  const counted = '出票成功后，会扣减往返折扣机票使用次数，是否去支付？';
  await answer(counted, '取消');
  await expectScreen('ConfirmOrder');
  await press('立即支付');
  await answer(counted, '去支付');
  await expectScreen('TktCashier');
});

test('a place on the waiting list is booked without the seats that the user has skipped', async () => {
  const flight = `QZ5115.${dayIn(1)}`;
  const { bookings } = await start(flight);
  await open('FlightSearch');
  await press(/^去程/);
  await tapDay(1);
  await press('查询航班');
  await press(/QZ5115/);
  await press('候补申请');
  const [seat] = await screen.findAllByRole('checkbox', { name: /^\d+[A-K]$/ });
  // A seat is chosen and then skipped, to show that the skipped choice doesn't reach the booking:
  // the expected fare has no seat number.
  fireEvent.press(seat as never);
  await press('跳过选座');
  // One place is requested, so pressing the second passenger replaces the first.
  await press('林晓航');
  await press('周屿');
  // The button has another name on the waiting list, so `book` can't be used here, though the
  // notice that follows is the same.
  await pressUntil('候补申请', () => screen.getByText('机票预订购票须知'));
  await press('我已阅读，继续预订');
  await expectScreen('ConfirmOrder');
  const pricePointUUIDs = [{ pricePointUUID: `${flight}.R`, joinPrice: false }];
  expect(bookings).toEqual([
    plain(`memberActive--BJS-SHA-${dayIn(1)}`, [
      { ...ZHOU, goPriceInfo: { flightInfoKey: flight, pricePointUUIDs } },
    ]),
  ]);
});
