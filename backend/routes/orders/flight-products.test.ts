/*
 * Checks the life of flight products through the same requests that the app sends: opening,
 * exchanging, expiring and becoming available again. The orders are picked by fixed ids from the
 * seeded account, each standing for one starting state. Where a state can't be reached by a
 * request, a test changes the world directly and then asks for the order again, so that the
 * backend derives the new status itself.
 */
import { ask, logIn, startBackend } from '@test/backend';
import type { ExchangeChoices, OpenedBox } from '@/services/types/exchange';
import type { TradeOrder } from '@/services/types/trade/orders';
import { today } from '../../seed/flights/fares';
import { addDays } from '../../seed/flights/network';
import { findProductFlights, toProductDetail } from '../../seed/flights/product-seats';
import { bagPlacesFrom } from '../../seed/orders/exchange-terms';
import type { Account, World } from '../../world';
import { closeUnpaid } from '../tickets/own-orders';

let world: World;
let lin: Account;
// The tests open boxes, move dates and place tickets, so each one needs a new world. Without it,
// results would depend on the order in which they run.
beforeEach(async () => {
  world = startBackend();
  lin = world.accounts[0] as Account;
  await logIn();
});

const detail = (tradeOrderId: number): Promise<TradeOrder> =>
  ask('/api/trade/order/detail', { tradeOrderId });
/**
 * The last operation in the list is taken as the next step; earlier entries are ignored. Without a
 * list the result is undefined.
 */
const operationsOf = async (id: number) =>
  (await detail(id)).operationList?.map(({ operation }) => operation).at(-1);
const open = (tradeOrderId: number): Promise<OpenedBox> =>
  ask('/api/innovation/exchange/calculate-result-instant', { tradeOrderId });

// Each row names an order by its seeded id, followed by the status and the next step expected for
// it.
test.each([
  ['a closed box', 74_013, 'TO_BE_OPENED', 'toOpen'],
  ['an open box', 74_043, 'TO_BE_EXCHANGED', 'randomExchange'],
  ['a bag', 74_113, 'TO_BE_EXCHANGED', 'luckyBagExchange'],
  ['a pass', 74_123, 'TO_BE_EXCHANGED', 'flyFreelyExchange'],
  ['a box whose ticket isn’t paid', 74_143, 'EXCHANGE_PAYING', 'exchangePay'],
  ['a box that was exchanged', 74_153, 'COMPLETE', 'viewExchangeDetail'],
  ['a bag that was exchanged', 74_173, 'COMPLETE', 'viewExchangeDetail'],
])('%s offers the next step', async (_, id, status, operation) => {
  expect((await detail(id)).displayStatus).toBe(status);
  expect(await operationsOf(id)).toBe(operation);
});

test('a box is opened once and keeps its content', async () => {
  const first = await open(74_013);
  expect(first.destinationList?.length).toBeGreaterThan(1);
  expect(await operationsOf(74_013)).toBe('randomExchange');
  // Equal content alone wouldn't prove that the second request left the box untouched, so the
  // stored time is compared as well.
  const openedAt = lin.mallOrders.find(({ id }) => id === 74_013)?.flight?.openedAt;
  expect(await open(74_013)).toEqual(first);
  expect(lin.mallOrders.find(({ id }) => id === 74_013)?.flight?.openedAt).toBe(openedAt);
});

test('a box that can’t be opened stays closed', async () => {
  // The refusal comes as a normal answer with canBuy set to false, and the second check shows that
  // it didn't mark the box as opened.
  expect((await open(74_023)).responseOperate?.canBuy).toBe(false);
  expect(await operationsOf(74_023)).toBe('toOpen');
});

test.each([
  ['a bag', 74_113, 'NOTUSE'],
  // The notes at the checkout say so.
  ['a box, but not its coupon,', 74_013, 'USE'],
])('%s that expires is refunded once and stays expired', async (_, id, status) => {
  const order = lin.mallOrders.find(each => each.id === id);
  const [coupon] = lin.mallCoupons;
  if (!order?.flight || !coupon) throw new Error('There is no order with a coupon');
  // The order isn't seeded with this coupon, so it's attached by hand and marked as used.
  // Afterwards its status shows whether the refund gave it back.
  order.contract.coupons = [coupon.id];
  coupon.status = 'USE';
  // The limit is inclusive. The next request reads a time that is at least this one, so the
  // product counts as expired at once.
  order.flight.until = Date.now();
  expect((await detail(order.id)).displayStatus).toBe('EXPIRED');
  // The second request gives the refund another chance to run, which it must not take.
  expect((await detail(order.id)).displayStatus).toBe('EXPIRED');
  // toMatchObject also compares the length of an array, so a second refund for this order would
  // fail here.
  expect(world.refunds.filter(({ orderId }) => orderId === order.id)).toMatchObject([
    { cents: order.amounts.due },
  ]);
  expect(coupon.status).toBe(status);
});

test('an unpaid exchange makes the product available again', async () => {
  const ticket = lin.ticketOrders.find(({ orderNo }) => orderNo === 'KV7008');
  const [payment] = ticket?.orderPayInfos ?? [];
  if (!ticket || !payment) throw new Error('There is no ticket');
  // Before closing, the product still points to its unpaid ticket order; this makes sure that the
  // right pair was picked.
  expect((await detail(74_143)).ticketOrderNo).toBe('KV7008');
  closeUnpaid(world, lin, ticket, payment);
  expect(await operationsOf(74_143)).toBe('randomExchange');
});

// The row without an openBoxType stands for a box that has no destinations to show yet.
test.each<[string, number, ExchangeChoices]>([
  ['places', 74_043, { openBoxType: 'NORMAL', randomType: 'ORIGINATING_PLACES' }],
  ['two flights', 74_053, { openBoxType: 'DATE_FLIGHT', randomType: 'AIR_ROUTE' }],
  ['nothing before its time', 74_073, { randomType: 'ORIGINATING_PLACES' }],
  ['the flights of a weekend', 74_083, { openBoxType: 'DATE_FLIGHT', randomType: 'NEW_RANDOM_PRODUCT' }],
])('a box holds %s', async (_, tradeOrderId, expected) => {
  const choices: ExchangeChoices = await ask('/api/innovation/exchange/calculate-result', { tradeOrderId });
  expect(choices).toMatchObject(expected);
  // The expected type drives both checks: destinations are present whenever there is a type, and a
  // return flight number only for DATE_FLIGHT.
  expect(!!choices.destinationList?.length).toBe(!!expected.openBoxType);
  expect(!!choices.onwardReturnFlight?.returnFlightNo).toBe(expected.openBoxType === 'DATE_FLIGHT');
});

test('a bag is only valid for its passenger, destinations and booking class', async () => {
  const [person] = lin.mallOrders.find(({ id }) => id === 74_113)?.flight?.passengers ?? [];
  // Searches a one-way flight from KMG within 10 to 30 days, takes the price of its booking class
  // and sends the exchange. The defaults describe a valid request, so each call below changes just
  // one thing.
  const exchange = async (dst: string, { bookingClass = 'U', people = [person] } = {}) => {
    const days = { startDate: addDays(today(), 10), endDate: addDays(today(), 30) };
    const [flight] = findProductFlights(
      { org: 'KMG', dst, ...days, cabins: [bookingClass], tripType: 'OW' },
      {},
    );
    const detail = toProductDetail({ flightInfoKey: flight?.flightInfoKey, cabin: bookingClass }, {});
    const goPriceInfo = { pricePointUUIDs: detail?.brands };
    const answer = await ask('/api/lucky-bag/create-ticket-order', {
      tradeOrderId: 74_113,
      contact: {},
      passengers: people.map(each => ({
        passengerId: each?.id,
        type: 'ADT',
        goPriceInfo,
        documentInfo: { docID: each?.certificateNo },
      })),
    });
    // A reply with an operation, a placed order and a refusal have different shapes; this reduces
    // each to one value to compare.
    return answer.responseOperate?.operation ?? answer.orderNo ?? answer;
  };
  const [place = ''] = bagPlacesFrom('KMG');
  // The failing attempts come first because the valid one uses up the bag. It also shows that none
  // of them did.
  expect(await exchange(place, { people: [person, person] })).toBe('exchange.people');
  expect(await exchange(place, { people: [lin.passengers[1]] })).toBe('exchange.people');
  expect(await exchange(place, { bookingClass: 'C' })).toBe('GO_BACK');
  expect(await exchange('CNX')).toBe('GO_BACK');
  expect(await exchange(place)).toMatch(/^KV/);
});
