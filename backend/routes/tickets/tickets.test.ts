import { PLACES } from '@backend/seed/flights/airports';
import { today } from '@backend/seed/flights/fares';
import { findFare, findWays, isJoint } from '@backend/seed/flights/journeys';
import { addDays } from '@backend/seed/flights/network';
import { advanceMinutes, askTickets as ask, logIn, reportPayment, startBackend } from '@test/backend';
import type { FlightOrder } from '@/services/types/flight/orders';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';

let world: ReturnType<typeof startBackend>;
const lin = () => world.accounts[0] as (typeof world.accounts)[number];

beforeEach(async () => {
  world = startBackend();
  await logIn();
});
afterEach(() => jest.restoreAllMocks());

const DAY = addDays(today(), 12);
/** A fare with free seats on this day. */
const FARE = ['M', 'Y', 'R'].map(id => `QZ5802.${DAY}.${id}`).find(point => findFare(point)) ?? '';

function createBooking() {
  const fare = findFare(FARE)?.brand.salePrices?.find(({ psgType }) => psgType === 'ADT');
  const ticket = (fare?.price ?? 0) + (fare?.yq ?? 0) + (fare?.tax ?? 0);
  const [passenger] = lin().passengers;
  return {
    fare: fare?.price ?? 0,
    request: {
      totalPrice: ticket + 48,
      contact: { name: '林晓航', mobile: '13900001001' },
      passengers: [
        {
          passengerId: passenger?.id,
          type: 'ADT',
          surname: '林',
          givenName: '晓航',
          documentInfo: { docType: 'NI', docID: passenger?.certificateNo },
          goPriceInfo: { pricePointUUIDs: [{ pricePointUUID: FARE }] },
          backPriceInfo: null,
          anclProducts: [{ productCode: 'CS03', salePrice: 48, count: 1, flightNo: 'QZ5802' }],
        },
      ],
    },
  };
}

const detailOf = (orderNo: string): Promise<FlightOrder> => ask('/xbe/order/detail', { orderNo });

test('a booking has the right price, is paid once with a coupon, and issues tickets', async () => {
  const { request, fare } = createBooking();
  expect(await ask('/xbe/order/bookApp', { ...request, totalPrice: request.totalPrice - 0.01 })).toBe(4102);
  // A seat in business class isn't included.
  const goPriceInfo = { pricePointUUIDs: [{ pricePointUUID: FARE, seatNo: '1A' }] };
  const inFront = request.passengers.map(passenger => ({ ...passenger, goPriceInfo }));
  expect(await ask('/xbe/order/bookApp', { ...request, passengers: inFront })).toBe(4101);
  const { orderNo, itemId, totalPrice: amount } = await ask('/xbe/order/bookApp', request);
  expect(amount).toBe(request.totalPrice);

  const coupons: FlightOrderCoupon[] = await ask('/xbe/user/queryCoupons', { orderNo });
  const coupon = coupons.find(({ discount }) => discount?.discountMethodDict === 'DEDUCTION');
  const payment = { orderId: orderNo, amount, couponIds: [coupon?.id], payChannel: 'ALI_APP' };
  expect(await ask('/xbe/order/pay', { ...payment, cash: amount })).toBe(4102);
  const first = await ask('/xbe/order/pay', { ...payment, cash: amount - 50 });
  await reportPayment(first.payOrderNo, '2');
  const takenOff = [{ payType: 'coupon', payPrice: 50 }];
  expect((await detailOf(orderNo)).orderPayInfos).toMatchObject([
    { itemId, payStatus: '2', payDetails: takenOff },
  ]);

  // The second payment keeps the deductions of the first.
  const { payOrderNo } = await ask('/xbe/order/pay', { ...payment, cash: amount - 50 });
  await reportPayment(payOrderNo);
  // Another phone still tries to pay.
  expect(await reportPayment(first.payOrderNo)).toBe('4207');
  expect(await ask('/xbe/order/pay', { ...payment, cash: amount - 50 })).toBe(4201);
  const order = await detailOf(orderNo);
  expect(order.orderPayInfos).toMatchObject([
    { payOrderNo: first.payOrderNo, payStatus: '2', payDetails: [] },
    {
      payOrderNo,
      payStatus: '1',
      payPrice: amount,
      payDetails: [{ payType: 'alipay', payPrice: amount - 50 }, ...takenOff],
    },
  ]);
  expect(order.passengers?.[0]?.tickets).toMatchObject([
    { status: 'TICKETED', salePrice: { price: fare }, orderAnclProducts: [{ itemId, status: 'TICKETED' }] },
  ]);
  expect(lin().flightCoupons.find(({ id }) => id === coupon?.id)?.couponOwnerStatus).toBe('USE');
  expect(lin().trips.upcoming).toContainEqual(expect.objectContaining({ flightNo: '5802', departDate: DAY }));
  expect(world.payments.filter(({ payStatus }) => payStatus === '1')).toHaveLength(1);
});

test('a regional discount must be activated, and refunded flights don’t count', async () => {
  const fares = ['QZ5801', 'QZ5802'].map(flight => `${flight}.${DAY}.AREAPKX50-M`);
  const priceOf = (fare: string) => {
    const {
      price = 0,
      yq = 0,
      tax = 0,
    } = findFare(fare)?.brand.salePrices?.find(({ psgType }) => psgType === 'ADT') ?? {};
    return price + yq + tax;
  };
  const [goPriceInfo, backPriceInfo] = fares.map(pricePointUUID => ({
    pricePointUUIDs: [{ pricePointUUID }],
  }));
  const { request } = createBooking();
  const passengers = request.passengers.map(passenger => ({
    ...passenger,
    goPriceInfo,
    backPriceInfo,
    anclProducts: [],
  }));
  const totalPrice = fares.reduce((sum, fare) => sum + priceOf(fare), 0);
  const book = () => ask('/xbe/order/bookApp', { ...request, passengers, totalPrice });

  lin().region = { from: 'KMG', to: 'SYX', isActive: true };
  expect(await book()).toBe(4106);
  lin().region = { from: 'KMG', to: 'BJS', isActive: true };
  // Only for the member, not for friends, and at most twice a year.
  const [own] = passengers;
  const friend = { ...own, documentInfo: { docType: 'NI', docID: lin().passengers[1]?.certificateNo } };
  expect(await ask('/xbe/order/bookApp', { ...request, passengers: [friend], totalPrice })).toBe(4110);
  // Also rejected together with a passenger at the normal price, or as an infant.
  const [payer] = request.passengers;
  const bookAll = (...people: object[]) => ask('/xbe/order/bookApp', { contact: {}, passengers: people });
  expect(await bookAll({ ...payer }, { ...friend, backPriceInfo: null })).toBe(4101);
  expect(await bookAll({ ...payer }, { ...payer, type: 'INF' })).toBe(4112);
  const { orderNo: orderId } = await book();
  await book();
  expect(await book()).toBe(4107);
  const paid = { orderId, amount: totalPrice, cash: totalPrice, payChannel: 'ALI_APP' };
  await reportPayment((await ask('/xbe/order/pay', paid)).payOrderNo);
  expect(await ask('/xbe/order/qyzk.count', {})).toEqual({ leftCount: 0 });
  expect(await book()).toBe(4107);

  const [{ tickets = [] } = {}] = (await detailOf(orderId)).passengers ?? [];
  for (const [index, { ticketId }] of tickets.entries()) {
    const refund = { orderNo: orderId, ticketRefundInfos: [{ ticketId }] };
    const { refundMoney: refundTotalMoney } = await ask('/xbe/order/refund/query', refund);
    await ask('/xbe/order/refund/submit', { ...refund, refundTotalMoney });
    expect(await ask('/xbe/order/qyzk.count', {})).toEqual({ leftCount: index });
  }
});

test('PLUS fares and free baggage are only for members who qualify', async () => {
  const { request } = createBooking();
  const [own] = request.passengers;
  const friend = { ...own, documentInfo: { docType: 'NI', docID: lin().passengers[1]?.certificateNo } };
  const book = (passenger: object, change: object) =>
    ask('/xbe/order/bookApp', {
      ...request,
      totalPrice: undefined,
      passengers: [{ ...passenger, anclProducts: [], ...change }],
    });
  const plus = { goPriceInfo: { pricePointUUIDs: [{ pricePointUUID: `QZ5127.${DAY}.PL01-R` }] } };
  const bag = { anclProducts: [{ productCode: 'XLHY10', count: 1, flightNo: 'QZ5802' }] };

  expect(await book(own ?? {}, plus)).toBe(4108);
  lin().member.plusMemberRecordList = [{ cardType: 'MONTH', expireDate: Date.now() + 60_000 }];
  expect(await book(friend, plus)).toBe(4110);
  expect(await book(own ?? {}, plus)).toHaveProperty('orderNo');

  // A fare that includes a coupon can't be combined with another one.
  lin().member.plusMemberRecordList = [{ cardType: 'YEAR', expireDate: Date.now() + 60_000 }];
  const lowered = { goPriceInfo: { pricePointUUIDs: [{ pricePointUUID: `QZ5127.${DAY}.PL13-M` }] } };
  const { orderNo } = await book(own ?? {}, lowered);
  expect(await ask('/xbe/user/queryCoupons', { orderNo })).toEqual([]);

  expect(await book(friend, bag)).toBe(4105);
  expect(await book(own ?? {}, bag)).toHaveProperty('orderNo');
  expect(await ask('/xbe/order/bookApp', { ...request, ...bag })).toBe(4105);
  lin().experience = 0;
  expect(await book(own ?? {}, bag)).toBe(4105);
});

test.each([
  [false, true],
  [true, false],
])('declining the free meal: %s, meal on the ticket: %s', async (refusemeal, isServed) => {
  const { request } = createBooking();
  const goPriceInfo = { pricePointUUIDs: [{ pricePointUUID: `QZ5125.${DAY}.R` }] };
  const passengers = request.passengers.map(passenger => ({ ...passenger, goPriceInfo, anclProducts: [] }));
  const booking = { ...request, passengers, totalPrice: undefined, refusemeal };
  const { orderNo } = await ask('/xbe/order/bookApp', booking);
  const { passengers: [passenger] = [] } = await detailOf(orderNo);
  expect(!!passenger?.tickets?.[0]?.meal).toBe(isServed);
});

test('each adult’s order includes the hotel of the fare', async () => {
  const { request } = createBooking();
  const goPriceInfo = { pricePointUUIDs: [{ pricePointUUID: `QZ5117.${DAY}.UHT-M` }] };
  const [own] = request.passengers.map(each => ({ ...each, goPriceInfo, anclProducts: [] }));
  const infant = { ...own, type: 'INF', documentInfo: {}, birthDate: addDays(DAY, -100) };
  const booking = { ...request, passengers: [own, infant], totalPrice: undefined };
  const { passengers = [] } = await detailOf((await ask('/xbe/order/bookApp', booking)).orderNo);
  expect(passengers.map(({ tickets: [ticket] = [] }) => ticket?.orderAnclProducts)).toMatchObject([
    [{ productName: '一晚酒店（双人入住）', salePrice: 0 }],
    [],
  ]);
});

test('an infant is assigned to an adult, not to a youth who pays the adult fare', async () => {
  const { request } = createBooking();
  const [own] = request.passengers.map(each => ({ ...each, anclProducts: [] }));
  const aged = (years: number) => ({ documentInfo: {}, birthDate: addDays(DAY, -366 * years) });
  const passengers = [
    { ...own, ...aged(13), givenName: '启' },
    own,
    { ...own, ...aged(1), type: 'INF', givenName: '小满' },
  ];
  const booking = { ...request, passengers, totalPrice: undefined };
  const order = await detailOf((await ask('/xbe/order/bookApp', booking)).orderNo);
  expect(order.passengers?.map(({ passengerInfo }) => passengerInfo.adtName)).toEqual([
    undefined,
    undefined,
    '林晓航',
  ]);
});

test('a child under two can have a seat, for a return flight after the second birthday', async () => {
  const { request } = createBooking();
  const [own] = request.passengers.map(each => ({ ...each, anclProducts: [] }));
  const child = { ...own, type: 'CHD', documentInfo: {}, birthDate: addDays(DAY, -700) };
  const booking = { ...request, passengers: [own, child], totalPrice: undefined };
  expect(await ask('/xbe/order/bookApp', booking)).toHaveProperty('orderNo');
});

test('an order keeps the joint price of a connection', async () => {
  const [from, to] = ['BJS', 'KMG'].map(city => PLACES.filter(({ cityCode }) => cityCode === city));
  const [legs = []] = findWays(from ?? [], to ?? [], DAY).filter(isJoint);
  const pricePointUUIDs = legs.map(({ key }) => ({
    pricePointUUID: ['M', 'Y', 'R'].map(id => `${key}.${id}`).find(point => findFare(point)),
  }));
  const { request } = createBooking();
  const passengers = request.passengers.map(passenger => ({
    ...passenger,
    goPriceInfo: { pricePointUUIDs },
    anclProducts: [],
  }));
  const { orderNo } = await ask('/xbe/order/bookApp', { ...request, passengers, totalPrice: undefined });
  expect((await detailOf(orderNo)).goJourneys).toMatchObject([{ joinPrice: true }, { joinPrice: true }]);
});

test('points can pay for a whole order, with the right password', async () => {
  const { request } = createBooking();
  const { orderNo, totalPrice: amount } = await ask('/xbe/order/bookApp', request);
  lin().member.pointAccount = { availableAmt: amount * 100 + 7 };
  const { usePointAmt: point } = await ask('/xbe/user/queryPoint', { orderNo });
  const payment = { orderId: orderNo, amount, cash: 0, point };
  expect(await ask('/xbe/pay/zeroPay', { ...payment, pointPassword: 'wrong' })).toBe(4203);
  const payOrderNo = await ask('/xbe/pay/zeroPay', { ...payment, pointPassword: lin().pointPassword });
  expect((await detailOf(orderNo)).orderPayInfos).toMatchObject([{ payOrderNo, payStatus: '1' }]);
  expect(lin().member.pointAccount?.availableAmt).toBe(7);
});

test('an expired order releases its seats and points and can’t be paid', async () => {
  const { request } = createBooking();
  const sold = () => Object.values(world.sales[`QZ5802.${DAY}`]?.tickets ?? {});
  const { orderNo, totalPrice: amount } = await ask('/xbe/order/bookApp', request);
  expect(sold()).toEqual([1]);
  const { usePointAmt: point, pointDiscountAmt } = await ask('/xbe/user/queryPoint', { orderNo });
  const payment = { orderId: orderNo, amount, point, pointPassword: lin().pointPassword };
  const cash = Math.round((amount - pointDiscountAmt) * 100) / 100;
  const { payOrderNo } = await ask('/xbe/order/pay', { ...payment, cash, payChannel: 'WX_APP' });
  expect(lin().member.pointAccount?.availableAmt).toBe(0);

  advanceMinutes(30);
  expect((await detailOf(orderNo)).itemInfo?.status).toBe('CANCELLED');
  expect(sold()).toEqual([0]);
  expect(lin().member.pointAccount?.availableAmt).toBe(point);
  expect(await reportPayment(payOrderNo)).toBe('4207');
  expect(await ask('/xbe/order/pay', { ...payment, cash, payChannel: 'WX_APP' })).toBe(4201);
});
