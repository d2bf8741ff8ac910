import { UPGRADES } from '@backend/seed/flights/extras';
import type { BookedTicket } from '@backend/seed/tickets/records';
import { seatsFor } from '@backend/seed/tickets/seats';
import {
  advanceMinutes,
  askTickets as ask,
  ask as askMall,
  HOST,
  logIn,
  reportPayment,
  startBackend,
} from '@test/backend';
import { addDays } from 'date-fns/addDays';
import { subYears } from 'date-fns/subYears';
import { getExpectedRefund } from '@/pages/tickets/confirm-refund-info/expected-refund';
import { getRefundAmounts } from '@/pages/tickets/refund-ticket-detail/refund-amounts';
import type { OrderTicket } from '@/services/types/flight/orders';
import type { FlightBrand, FlightJourney, RefundFeeItem } from '@/services/types/flight/search';
import type { SeatMap } from '@/services/types/flight/seats';

let world: ReturnType<typeof startBackend>;
beforeEach(async () => {
  world = startBackend();
  await logIn();
});
afterEach(() => jest.restoreAllMocks());
const lin = () => world.accounts[0] as (typeof world.accounts)[number];
const orderOf = (orderNo: string) =>
  lin().ticketOrders.find(each => each.orderNo === orderNo) as ReturnType<typeof lin>['ticketOrders'][number];
const ticketOf = (orderNo: string, place = 0) =>
  orderOf(orderNo).passengers[place]?.tickets[0] as OrderTicket & { seatNo?: string };

const pay = async (order: { orderNo: string; totalPrice: number }) => {
  const { orderNo: orderId, totalPrice: amount } = order;
  const payment = { orderId, amount, cash: amount, payChannel: 'WX_APP' };
  const { payOrderNo } = await ask('/xbe/order/pay', payment);
  await reportPayment(payOrderNo);
};

const seatsOf = ({ cabinModels = [] }: SeatMap) =>
  cabinModels.flatMap(({ rowInfo = [] }) => rowInfo.flatMap(({ seats = [] }) => seats));
const freeOn = (map: SeatMap) => seatsOf(map).find(({ seatValue }) => seatValue === '*')?.seatNo;

/** Sets a fare of ¥1000 plus ¥90 taxes. The fees grow from a week before the flight. */
function setFare(ticket: OrderTicket, price = 1000) {
  const fees: [type: number, cashFee: number[]][] = [
    [0, [100, 200, 300, 400]],
    [1, [50, 90, 130, 170]],
  ];
  ticket.salePrice = { psgType: 'ADT', price, yq: 40, tax: 50 };
  ticket.payInfo = { cash: price + 90, point: 0 };
  ticket.refundOrChangeTicketRule = fees.flatMap(([type, amounts]) =>
    amounts.map((cashFee, span): RefundFeeItem => ({ type, cashFee, timeType: `W${span + 1}` })),
  );
}

test('a refund follows the fare’s rules and only affects the selected passenger', async () => {
  const order = orderOf('KV7017');
  const [leg] = order.goJourneys;
  const ticket = ticketOf('KV7017');
  setFare(ticket);
  const query = { orderNo: 'KV7017', ticketRefundInfos: [{ ticketId: ticket.ticketId }] };
  const refundIn = async (hours: number, passive = false) => {
    const time = new Date(Date.now() + hours * 3600_000 + 60_000);
    if (leg) leg.departTime = time.toISOString();
    return (await ask('/xbe/order/refund/query', { ...query, passive })).refundMoney;
  };
  expect([await refundIn(3), await refundIn(47), await refundIn(167), await refundIn(168)]).toEqual([
    690, 790, 890, 990,
  ]);
  expect(await refundIn(3, true)).toBe(1090);

  // A coupon pays up to ¥200 of the ¥300 fee.
  expect(await refundIn(47)).toBe(790);
  const refundCouponInfo = { ticketId: ticket.ticketId, flightCouponInfos: [{ id: 61007 }] };
  const application = { ...query, refundCouponInfo, refundReason: '自愿退票' };
  expect(await ask('/xbe/order/refund/submit', { ...application, refundTotalMoney: 790 })).toBe(4102);
  await ask('/xbe/order/refund/submit', { ...application, refundTotalMoney: 990 });
  expect(await ask('/xbe/order/refund/submit', { ...application, refundTotalMoney: 990 })).toBe(4402);

  const { refundId } = ticket;
  expect(ticket).toMatchObject({ status: 'REFUNDING', refundInfo: { cash: 790, refundCouponCash: 200 } });
  const detail = await askMall('/api/coupon/web/coupon/queryCouponDetail', { couponInstanceId: 61007 });
  expect(detail).toMatchObject({ status: 'USE', useOrderNo: 'KV7017' });
  expect(ticketOf('KV7017', 1)).toMatchObject({ status: 'TICKETED', ticketStatus: 'OPEN FOR USE' });
  expect(await ask('/order/flight/queryRefundInfo', { refundId })).toMatchObject({
    refundInfos: [{ applyReason: '自愿退票', orderDetailRes: { itemInfo: { status: 'PARTCHANGING' } } }],
  });
});

/** Searches for another flight and returns the request for changing to it. */
async function findChange(orderNo: string, bookingClass: string) {
  const order = orderOf(orderNo);
  const flightId = order.goJourneys[0]?.flightId;
  const passengers = order.passengers.map(({ passengerInfo }) => passengerInfo.passengerId);
  const depDate = new Date(Date.now() + 20 * 24 * 3600_000).toISOString().slice(0, 10);
  const change = { orderNo, passengerIds: passengers, passive: false };
  const [{ journeys }] = await ask('/xbe/change/list', { ...change, flights: [{ flightId, depDate }] });
  for (const { flightInfoKey } of journeys as FlightJourney[]) {
    const [{ journey }] = await ask('/xbe/change/detail', {
      ...change,
      flights: [{ flightId, flightInfoKey }],
    });
    const fare: FlightBrand = journey.brands.find((each: FlightBrand) => each.cabinCode === bookingClass);
    const flights = [{ flightId, pricePointUUID: fare?.pricePointUUID }];
    if (fare)
      return { fare, flightNo: journey.flightNo, request: { orderNo, passengers, passive: false, flights } };
  }
  throw new Error('no fare');
}

test('refunding a ticket for a box returns the taxes, and its share of the box if the airline caused it', async () => {
  const order = orderOf('KV7030');
  const box = lin().mallOrders.find(({ code }) => code === order.itemInfo.orderSourceOrderNo);
  const [card] = world.giftCards;
  Object.assign(card ?? {}, { left: 0 });
  Object.assign(box?.lines[0] ?? {}, { paid: { cash: 19_900, cards: 10_000, points: 600 } });
  Object.assign(box?.contract ?? {}, { cards: [{ id: card?.id, cents: 10_000 }] });

  const [go, back] = order.passengers[0]?.tickets ?? [];
  async function giveBack(ticket: OrderTicket | undefined, passive: boolean) {
    const left = card?.left ?? 0;
    const refund = { orderNo: 'KV7030', ticketRefundInfos: [{ ticketId: ticket?.ticketId }], passive };
    const reply = await ask('/xbe/order/refund/query', refund);
    const promise = getExpectedRefund(reply, { passengers: [], journeys: [] });
    const refundTotalMoney = reply.refundMoney;
    const { refundId } = await ask('/xbe/order/refund/submit', { ...refund, refundTotalMoney });
    expect(await ask('/xbe/order/refund/query', refund)).toBe(4402);
    const readBack = async () => {
      const { refundInfos } = await ask('/order/flight/queryRefundInfo', { refundId });
      const amounts = getRefundAmounts(refundInfos[0].orderDetailRes, refundId, []);
      expect([amounts.paid, amounts.withheld, amounts.back]).toEqual([
        promise.paid,
        promise.withheld,
        promise.refunded,
      ]);
      return refundInfos[0].status;
    };
    const points = () => lin().member.pointAccount?.availableAmt ?? 0;
    const before = points();
    expect([await readBack(), card?.left]).toEqual(['REQUEST', left]);
    advanceMinutes(5);
    expect(await readBack()).toBe('REFUNDPAID');
    const { cash, ...others } = promise.refunded;
    expect([others.card * 100, others.point]).toEqual([(card?.left ?? 0) - left, points() - before]);
    return { cash: cash - (ticket?.payInfo?.cash ?? 0), ...others };
  }
  expect(await giveBack(go, false)).toEqual({ cash: 0, card: 0, point: 0 });
  expect(await giveBack(back, true)).toEqual({ cash: 99.5, card: 50, point: 300 });
});

test('a changed ticket keeps its share of the exchanged bag', async () => {
  // A round trip whose outbound flight is changed.
  const order = orderOf('KV7030');
  Object.assign(order.itemInfo, { opChangeType: orderOf('KV7007').itemInfo.opChangeType });
  const { request, fare } = await findChange('KV7030', 'M');
  const change = await ask('/xbe/change/submit', { ...request, totalPrice: fare.changePrice });
  await pay(change);
  const product = lin().mallOrders.find(({ code }) => code === order.itemInfo.orderSourceOrderNo);
  const half = Number(product?.lines[0]?.paid.cash) / 200;
  const partOf = async (orderNo: string, ticket?: OrderTicket) => {
    const refund = { orderNo, ticketRefundInfos: [{ ticketId: ticket?.ticketId }], passive: true };
    return JSON.parse((await ask('/xbe/order/refund/query', refund)).boxRefundInfo).confirmRefundAmt;
  };
  expect(await partOf(change.orderNo, ticketOf(change.orderNo))).toBe(half);
  expect(await partOf('KV7030', order.passengers[0]?.tickets[1])).toBe(half);
});

test.each([
  ['the airline', 0, true],
  ['the passenger', 1, false],
])('a refund caused by %s leaves %i used flights on a pass', async (_, used, passive) => {
  const ticketRefundInfos = [{ ticketId: ticketOf('KV7032').ticketId }];
  const refund = { orderNo: 'KV7032', ticketRefundInfos, passive };
  const { refundMoney: refundTotalMoney } = await ask('/xbe/order/refund/query', refund);
  await ask('/xbe/order/refund/submit', { ...refund, refundTotalMoney });
  const pass = () => askMall('/api/trade/order/detail', { tradeOrderId: 74_183 });
  expect(await pass()).toMatchObject({ displayStatus: 'TO_BE_EXCHANGED', maxPushTimes: 6, pushTimes: 1 });
  advanceMinutes(5);
  await ask('/xbe/order/list', {});
  expect((await pass()).pushTimes).toBe(used);
});

test('tickets of cancelled flights can be refunded or changed later without a fee, also after the check-in', async () => {
  const [leg] = orderOf('KV7004').goJourneys;
  const ticket = ticketOf('KV7004');
  Object.assign(leg ?? {}, { flightNo: 'QZ5151' });
  Object.assign(ticket, { ticketStatus: 'CHECKED IN' });
  jest.spyOn(Date, 'now').mockReturnValue(new Date(leg?.departTime ?? '').getTime() + 3_600_000);
  const refund = { orderNo: 'KV7004', ticketRefundInfos: [{ ticketId: ticket.ticketId }] };
  expect(await ask('/xbe/order/refund/query', refund)).toMatchObject({ deductionMoney: 0 });
  const { fare } = await findChange('KV7004', 'Y');
  expect(fare.salePrices).toMatchObject([{ changeFee: 0 }]);
});

test('receipts only contain used flights, and none exists if it is sent by post', async () => {
  const order = orderOf('KV7020');
  const [go, back] = order.passengers[0]?.tickets ?? [];
  const refund = { orderNo: 'KV7020', ticketRefundInfos: [{ ticketId: back?.ticketId }] };
  const { refundMoney: refundTotalMoney } = await ask('/xbe/order/refund/query', refund);
  await ask('/xbe/order/refund/submit', { ...refund, refundTotalMoney });
  advanceMinutes(20 * 24 * 60);
  const list = async () =>
    (await ask('/oneorder/order/get.ticket.list', {})).filter(
      ({ ticketNo }: OrderTicket) => ticketNo === go?.ticketNo,
    );
  const { price = 0, yq = 0, tax = 0 } = go?.salePrice ?? {};
  expect(await list()).toMatchObject([{ flightNo: go?.flightNo, price: price + yq + tax }]);

  const { docId: passengerIdno, docType: idType } = order.passengers[0]?.passengerInfo.documentInfo ?? {};
  const find = () =>
    ask('/oneorder/order/get.tickets.by.ticketno', { ticketNo: go?.ticketNo, passengerIdno, idType });
  expect(await find()).toMatchObject({ ticketInfoVO: { fare: price } });
  order.orderAnclProducts.push({ productType: 'XCDJS', status: 'TICKETED' });
  expect([await find(), await list()]).toEqual([4601, []]);
});

test('refunds money and points of a ticket that couldn’t be issued', async () => {
  Object.assign(ticketOf('KV7006').payInfo ?? {}, { point: 700 });
  const before = lin().member.pointAccount?.availableAmt ?? 0;
  const drop = () => ask('/xbe/order/invalidOrder', { orderNo: 'KV7006', itemId: '700601' });
  expect([await drop(), await drop()]).toEqual([true, false]);
  expect(orderOf('KV7006').itemInfo.status).toBe('REFUNDING');
  advanceMinutes(5);
  expect((await ask('/xbe/order/detail', { orderNo: 'KV7006' })).itemInfo.status).toBe('REFUND');
  expect(lin().member.pointAccount?.availableAmt).toBe(before + 700);
});

test('refunds the waiting list when the flight departs', async () => {
  const [leg] = orderOf('KV7002').goJourneys;
  Object.assign(orderOf('KV7002').orderPayInfos[0] ?? {}, { usePointAmt: 700 });
  const before = lin().member.pointAccount?.availableAmt ?? 0;
  jest.spyOn(Date, 'now').mockReturnValue(new Date(leg?.departTime ?? '').getTime() + 1);
  expect((await ask('/xbe/order/detail', { orderNo: 'KV7002' })).itemInfo.status).toBe('CANCELLED');
  expect(lin().member.pointAccount?.availableAmt).toBe(before + 700);
});

test('finds a ticket by Latin name with any separator', async () => {
  const { ticketNo } = ticketOf('KV7009');
  for (const passengerName of ['LIN/XIAOHANG', 'LIN XIAOHANG', 'linxiaohang']) {
    expect(await ask('/xbe/trip/list', { ticketNo, passengerName })).toHaveLength(1);
  }
});

test('finds the next flights by passport', async () => {
  const [person] = orderOf('KV7004').passengers;
  Object.assign(person?.passengerInfo ?? {}, { documentInfo: { docId: 'E12345678' } });
  const wish = { ticketNo: 'E12345678', passengerName: person?.passengerInfo.fullname };
  expect(await ask('/xbe/trip/listDiv', wish)).toHaveLength(1);
});

test('a ticket can only be upgraded once', async () => {
  const { flightNo } = ticketOf('KV7004');
  const passengerId = orderOf('KV7004').passengers[0]?.passengerInfo.passengerId;
  const upgrade = (...codes: string[]) =>
    ask('/xbe/ancl/book', {
      orderNo: 'KV7004',
      passengers: codes.map(productCode => ({
        passengerId,
        anclProducts: [{ productCode, count: 1, flightNo }],
      })),
    });
  const [standby, other] = UPGRADES.map(({ productCode = '' }) => productCode);
  expect(await upgrade(`${standby}`, `${other}`)).toBe(4105);
  // The free baggage of members can't be ordered twice, either.
  expect(await upgrade('XLHY10', 'XLHY10')).toBe(4105);
  const { anclOrderId } = await upgrade(`${standby}`);
  expect(await upgrade(`${other}`)).toBe(4105);
  await ask('/xbe/ancl/cancel', { anclOrderId });
  expect(await upgrade(`${other}`)).toMatchObject({ orderNo: 'KV7004' });
});

test('confirms a standby upgrade if a seat is free, or refunds it and offers upgrades at the gate', async () => {
  const upgrade = async (orderNo: string, productCode: string, totalPrice: number, seatNo?: string) => {
    const passengerId = orderOf(orderNo).passengers[0]?.passengerInfo.passengerId;
    const anclProducts = [{ productCode, count: 1, flightNo: ticketOf(orderNo).flightNo, seatNo }];
    const booked = await ask('/xbe/ancl/book', { orderNo, passengers: [{ passengerId, anclProducts }] });
    await pay({ ...booked, totalPrice });
  };
  const cabinOf = async (orderNo: string) => {
    const { passengers } = await ask('/xbe/order/detail', { orderNo });
    const [{ cabinCode, brandInfo, orderAnclProducts }] = passengers[0].tickets;
    return [cabinCode, brandInfo.brandName, orderAnclProducts.at(-1).status];
  };
  const [full] = orderOf('KV7004').goJourneys;
  const business = [1, 2, 3, 4, 5].flatMap(row => [...'ACDGHK'].map(letter => `${row}${letter}`));
  world.sales[full?.flightInfoKey ?? ''] = { tickets: {}, seats: business };

  for (const orderNo of ['KV7004', 'KV7018']) await upgrade(orderNo, 'JHSC-J', 480);
  const before = await cabinOf('KV7004');
  const now = jest.spyOn(Date, 'now');
  const goTo = (time = '') => now.mockReturnValue(new Date(time).getTime() - 3.9 * 3_600_000);
  goTo(full?.departTime);
  expect(await cabinOf('KV7004')).toEqual([...before.slice(0, 2), 'REFUND']);
  const above = seatsFor(world.sales, orderOf('KV7004'), ticketOf('KV7004') as BookedTicket, 'W');
  await upgrade('KV7004', 'DJKSC-W', 260, freeOn(above as SeatMap));
  expect(await cabinOf('KV7004')).toEqual(['W', '超级经济舱', 'TICKETED']);

  goTo(orderOf('KV7018').goJourneys[0]?.departTime);
  expect(await cabinOf('KV7018')).toEqual(['C', '公务舱', 'TICKETED']);
});

test('extras can be refunded separately until their deadline', async () => {
  const order = orderOf('KV7003');
  const leaves = new Date(order.goJourneys[0]?.departTime ?? '').getTime();
  const [person] = order.passengers;
  const { flightNo, orderAnclProducts: extras = [] } = person?.tickets[0] ?? {};
  const upgrade = { productCode: 'JHSC-W', count: 1, flightNo };
  const passengers = [{ passengerId: person?.passengerInfo.passengerId, anclProducts: [upgrade] }];
  await pay({ ...(await ask('/xbe/ancl/book', { orderNo: 'KV7003', passengers })), totalPrice: 180 });
  const giveBack = (productType: string, hours: number) => {
    const { subOrderId } = extras.find(each => each.productType === productType) ?? {};
    jest.spyOn(Date, 'now').mockReturnValue(leaves - hours * 3_600_000);
    return ask('/xbe/ancl/refund', { orderNo: 'KV7003', refundAnclProducts: [{ subOrderId, count: 1 }] });
  };
  expect(await giveBack('CS', 12.9)).toBe(4302);
  expect(await giveBack('CS', 13)).toBe(true);
  expect(await giveBack('JHSC', 4)).toBe(true);
  expect(await giveBack('XL', 3.9)).toBe(4302);
  expect(await giveBack('XL', 4)).toBe(true);
  expect(await giveBack('XXS', -0.1)).toBe(4302);
  expect(extras.map(({ status }) => status)).toContain('USED');
  const trips: { ticketNo: string; couponStatus: string }[] = await ask('/xbe/itinerary/trip/list', {});
  const number = ticketOf('KV7003').ticketNo?.replace('-', '') ?? '';
  expect(trips.find(({ ticketNo }) => ticketNo.startsWith(number))?.couponStatus).toBe('L');
});

test('a change costs the difference plus the fee, and replaces the ticket after the payment', async () => {
  const { fare } = await findChange('KV7018', 'Y');
  const old = ticketOf('KV7018');
  // 5 days before departure, the second fee applies.
  setFare(old, (fare.salePrices?.[0]?.price ?? 0) - 100);
  Object.assign(old.payInfo ?? {}, { couponIds: [61001] });
  const { fare: priced, request, flightNo } = await findChange('KV7018', 'Y');
  expect(priced).toMatchObject({ changePrice: 190, salePrices: [{ changePrice: 100, changeFee: 90 }] });

  expect(await ask('/xbe/change/submit', { ...request, totalPrice: 100 })).toBe(4102);
  const ordered = await ask('/xbe/change/submit', { ...request, totalPrice: 190 });
  expect(ordered.totalPrice).toBe(190);
  expect(await ask('/xbe/change/submit', { ...request, totalPrice: 190 })).toBe(4603);
  expect(old.status).toBe('CHANGING');
  await ask('/xbe/order/cancel', { orderId: ordered.orderNo });
  expect(orderOf('KV7018').itemInfo.status).toBe('TICKETED');

  const again = await ask('/xbe/change/submit', { ...request, totalPrice: 190 });
  await pay(again);
  expect(old).toMatchObject({ status: 'CHANGED', ticketStatus: 'EXCHANGED' });
  expect(orderOf('KV7018').itemInfo.status).toBe('CHANGED');
  const ticket = ticketOf(again.orderNo);
  expect(ticket).toMatchObject({ flightNo, status: 'TICKETED', ticketStatus: 'OPEN FOR USE' });
  const trips = lin().trips.upcoming.filter(trip =>
    [old, ticket].some(({ ticketNo }) => ticketNo?.replace('-', '') === trip.ticketNo),
  );
  expect(trips.map(({ status }) => status)).toEqual(['O', 'E']);

  // The price of the old ticket counts for the new one, but not the fee.
  const query = { orderNo: again.orderNo, ticketRefundInfos: [{ ticketId: ticket.ticketId }], passive: true };
  const { refundMoney, coupons } = await ask('/xbe/order/refund/query', query);
  expect([refundMoney, coupons]).toEqual([(fare.salePrices?.[0]?.price ?? 0) + 90, [{ id: 61001 }]]);
});

test('an outbound flight can’t be changed to a day after the return flight', async () => {
  const { goJourneys, backJourneys, passengers } = orderOf('KV7020');
  const lastDay = async () => {
    const days: { depDate: string }[] = await ask('/xbe/change/calendar', {
      orderNo: 'KV7020',
      passengerIds: [passengers[0]?.passengerInfo.passengerId],
      flight: { flightId: goJourneys[0]?.flightId },
      startDate: goJourneys[0]?.departTime.slice(0, 10),
      endDate: addDays(new Date(), 60).toISOString().slice(0, 10),
    });
    return days.at(-1)?.depDate ?? '';
  };
  const back = backJourneys[0]?.departTime.slice(0, 10) ?? '';
  expect(await lastDay()).toBe(back);
  Object.assign(passengers[0]?.tickets[1] ?? {}, { status: 'REFUND' });
  expect((await lastDay()) > back).toBe(true);
});

test('only the outbound flight of a round trip can be changed, once', async () => {
  const { itemInfo } = orderOf('KV7020');
  const { fare, request } = await findChange('KV7020', 'Y');
  expect(itemInfo.opChangeType).toBe(1);
  const totalPrice = 2 * (fare.changePrice ?? 0);
  await pay(await ask('/xbe/change/submit', { ...request, totalPrice }));
  expect(itemInfo).toMatchObject({ status: 'PARTCHANGED', opChangeType: 2 });
});

test('a departed outbound flight can’t be changed', async () => {
  const [leg] = orderOf('KV7020').goJourneys;
  jest.spyOn(Date, 'now').mockReturnValue(new Date(leg?.departTime ?? '').getTime() + 1);
  const { itemInfo } = await ask('/xbe/order/detail', { orderNo: 'KV7020' });
  expect(itemInfo).toMatchObject({ status: 'TICKETED', opChangeType: 2 });
});

test('children can’t change to a flight after they are too old for their fare', async () => {
  const [person] = orderOf('KV7018').passengers;
  const turnsTwelve = subYears(addDays(Date.now(), 15), 12).toISOString().slice(0, 10);
  Object.assign(person?.passengerInfo ?? {}, { type: 'CHD', birthDate: turnsTwelve });
  const flightId = orderOf('KV7018').goJourneys[0]?.flightId;
  const list = (days: number) =>
    ask('/xbe/change/list', {
      orderNo: 'KV7018',
      passengerIds: [person?.passengerInfo.passengerId],
      flights: [{ flightId, depDate: addDays(Date.now(), days).toISOString().slice(0, 10) }],
    });
  expect(await list(10)).toHaveLength(1);
  expect(await list(20)).toBe(4604);
});

test('issues a free change at once, and refunds extras of the order with its last ticket', async () => {
  const anclProducts = [{ productCode: 'XLJS01', count: 1 }];
  await pay({ ...(await ask('/xbe/ancl/book', { orderNo: 'KV7017', anclProducts })), totalPrice: 58.8 });
  const { request } = await findChange('KV7017', 'Y');
  const move = (place: number) =>
    ask('/xbe/change/submit', { ...request, passengers: [request.passengers[place]], totalPrice: 0 });
  const [delivery] = orderOf('KV7017').orderAnclProducts;
  await move(0);
  expect(delivery?.status).toBe('TICKETED');
  const { orderNo, totalPrice } = await move(1);
  expect(delivery).toMatchObject({ status: 'REFUND', refundInfo: { cash: 58.8 } });
  expect(totalPrice).toBe(0);
  const { itemInfo, orderPayInfos } = orderOf(orderNo);
  expect(itemInfo).toMatchObject({ status: 'TICKETED', createReason: 'EXCHANGE' });
  expect(orderPayInfos).toMatchObject([{ payStatus: '1' }]);
  expect(orderPayInfos[0]).not.toHaveProperty('payOrderNo');
});

test('extras for another user’s ticket belong to the buyer, and so does their refund', async () => {
  const order = orderOf('KV7014');
  const [, father] = order.passengers;
  const [ticket] = father?.tickets ?? [];
  const others = { ...lin(), ticketOrders: [order] };
  lin().ticketOrders = lin().ticketOrders.filter(each => each !== order);
  world.accounts.push(others);

  const anclProducts = [{ productCode: 'XL10', flightNo: ticket?.flightNo, count: 1 }];
  const request = { ticketNo: ticket?.ticketNo, passengers: [{ anclProducts }], totalPrice: 88 };
  expect(await ask('/xbe/ancl/book', request)).toBe(404);
  const passengerName = father?.passengerInfo.fullname;
  await ask('/xbe/trip/list', { ticketNo: ticket?.ticketNo, passengerName });
  const gift = await ask('/xbe/ancl/book', request);
  await pay({ ...gift, totalPrice: 88 });
  const { passengers } = await ask('/xbe/order/detail', { orderNo: gift.orderNo });
  expect(passengers).toMatchObject([
    {
      passengerInfo: { fullname: passengerName },
      tickets: [{ orderAnclProducts: [{ productCode: 'XL10', status: 'TICKETED' }] }],
    },
  ]);
  expect(await ask('/xbe/order/detail', { orderNo: 'KV7014' })).toBe(404);
  // The buyer of the gift can't refund the ticket.
  const query = { orderNo: 'KV7014', ticketRefundInfos: [{ ticketId: ticket?.ticketId }], passive: true };
  expect(await ask('/xbe/order/refund/query', { ...query, orderNo: gift.orderNo })).toBe(404);

  // The owner's refund doesn't include what someone else paid.
  Object.assign(lin(), { ticketOrders: [order] });
  const { refundMoney } = await ask('/xbe/order/refund/query', query);
  expect(refundMoney).toBe(ticket?.payInfo?.cash);
  await ask('/xbe/order/refund/submit', { ...query, refundTotalMoney: refundMoney });
  expect(ticket?.orderAnclProducts).toMatchObject([{ status: 'REFUND', refundInfo: { cash: 88 } }]);
});

test('check-in works without a login, and can be cancelled', async () => {
  const { ticketNo: dashed = '' } = ticketOf('KV7004');
  const etNo = dashed.replace('-', '');
  const flightNo = 'QZ5802';
  await fetch(`${HOST}/api/user/web/login/logout`, { method: 'POST' });
  expect(await ask('/cki/seglist', { idType: 'TN', idNo: etNo })).toEqual({ tickets: [] });
  expect(await ask('/xbe/trip/list', { ticketNo: etNo })).toEqual([]);
  expect(await ask('/cki/cancel', { etCode: etNo, flightNo })).toBe(4502);
  const look = async () =>
    (await ask('/cki/seglist', { idType: 'TN', idNo: etNo, name: '林晓航', flightNo: '5802' })).tickets;
  expect(await look()).toMatchObject([{ ticketNo: dashed, canCki: true, status: 'OPEN FOR USE' }]);

  const findSeats = async () => {
    const { seatMapInfo, isAsr } = await ask('/cki/seatmap', { flightNo, tktNumber: etNo });
    expect(isAsr).toBe('FALSE');
    return seatMapInfo.airModel as SeatMap;
  };
  const seatNo = freeOn(await findSeats());
  const seatInfoList = [{ etNo, flightNo, seatNo, passagerName: '林晓航' }];
  expect(await ask('/cki/checkin', { seatInfoList })).toEqual({ checkInResItems: [{ seatNo: [seatNo] }] });
  expect(await look()).toMatchObject([{ seatNo, status: 'CHECKED IN' }]);
  expect(seatsOf(await findSeats()).find(seat => seat.seatNo === seatNo)?.seatValue).not.toBe('*');
  expect(await ask('/cki/ebp', { etCode: etNo, flightNo })).toMatchObject({ seatNo, psrName: '林晓航' });

  await ask('/cki/cancel', { etCode: etNo, flightNo });
  expect(await look()).toMatchObject([{ status: 'OPEN FOR USE' }]);
  expect(await ask('/cki/ebp', { etCode: etNo, flightNo })).toBe(4504);
});

test('a paid seat can’t be reserved for free', async () => {
  const [leg] = orderOf('KV7018').goJourneys;
  const ticket = { idType: 'TN', idNo: ticketOf('KV7018').ticketNo, name: '林晓航' };
  const mayReserve = async () => (await ask('/cki/seglist', ticket)).tickets[0].canCki;
  expect(await mayReserve()).toBe(true);
  Object.assign(leg ?? {}, { flightInfoKey: leg?.flightInfoKey?.replace('QZ5801', 'QZ5107') });
  expect(await mayReserve()).toBe(false);
});
