import type { ExchangeCity, ProductRule } from '@/services/types/exchange';
import type { MemberContact, MemberPassenger } from '@/services/types/traveller';
import { DAY } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import { PLACES } from '../flights/airports';
import { today } from '../flights/fares';
import { addDays, type Flight, flightsBetween, seededRandom } from '../flights/network';
import { routesOf, type Variant } from '../mall/variants';
import { isLate, isUnpaid } from '../tickets/payments';
import { type TicketOrder, ticketsOf } from '../tickets/records';

/** Data of a flight product: a box, bag or pass. */
export interface FlightProduct {
  /** Passengers and contact. */
  passengers: MemberPassenger[];
  contact?: MemberContact;
  /** Period for the exchange, in milliseconds. */
  from: number;
  until: number;
  /** Number of exchanges, -1 for unlimited. */
  times: number;
  /** Content of a box, hidden until it is opened. */
  draw?: Draw;
  openedAt?: number;
  /** Error message if the box can't be opened now. */
  refusal?: [chinese: string, english: string];
  /** Number of exchanges that fail with "RETRY", as if the flight had just sold out. */
  retries?: number;
  wishes: Wish[];
}

/** Cities are codes, dates are "yyyy-MM-dd". */
export interface Draw {
  from: string;
  /** The buyer chooses one of these cities, or one of the `dates` if the route is fixed. */
  destinations: string[];
  dates: string[];
  /** Fixed flights, if any. */
  go?: [flightNo: string, date: string];
  back?: [flightNo: string, date: string];
  isOneWay?: boolean;
}

export interface Wish {
  id: number;
  createdAt: number;
  city?: string;
  date?: string;
}

const DOMESTIC = {
  flightScope: 'DOMESTIC',
  productNotes: 11508,
  handLuggageIncluded: true,
  handLuggage: 1,
} satisfies ProductRule;

const PASS: ProductRule = bilingual<ProductRule>(
  {
    ...DOMESTIC,
    passengerCount: 1,
    childCountMin: 0,
    childCountMax: 0,
    passengerSelectType: 'ANY',
    checkedLuggageIncluded: true,
    checkedLuggage: 20,
    checkedLuggageUnit: 'WEIGHT',
    mealIncluded: true,
    cabins: ['M'],
    changePassenger: true,
    noticePopupEnabled: true,
    noticePopupContent:
      '<p>次卡类产品仅限下单时填写的乘机人使用，提交后不可更换。</p><p>每次兑换需另付民航基金与燃油附加费。春节、国庆期间部分航班不可兑换。</p><p>从未兑换的次卡到期后自动全额退款，兑换过的不退。</p>',
    orderNotes:
      '每次兑换须提前 3 天，同一乘机人同时最多保留 2 张未使用的客票。未按时乘机满 3 次，次卡将暂停使用。',
  },
  {
    noticePopupContent:
      '<p>Only the passengers you name now can use this pass. You can’t change them later.</p><p>You pay the airport fee and the fuel surcharge for each flight. Some flights around public holidays are excluded.</p><p>If you never use the pass, you get a full refund when it expires.</p>',
    orderNotes:
      'Redeem flights at least 3 days ahead. You can hold up to 2 unused tickets at a time. After 3 missed flights the pass is suspended.',
  },
);

const BOX = bilingual<ProductRule>(
  {
    ...DOMESTIC,
    checkedLuggageIncluded: false,
    mealIncluded: false,
    cabins: ['U'],
    orderNotes:
      '盲盒开启后即锁定目的地，兑换期内未兑换可以退订，收取产品金额的 10% 作为手续费。兑换机票时需另付民航基金与燃油附加费，之后仅退税费。',
  },
  {
    orderNotes:
      'Opening the box settles where you can go. You can get a refund for a 10% fee until you redeem it for a ticket. You then pay the airport fee and the fuel surcharge, and only get those back.',
  },
);

/** By item id or variant id. */
const RULES: Record<number, ProductRule | undefined> = {
  30802: BOX,
  30815: BOX,
  30803: PASS,
  3080303: {
    ...PASS,
    passengerCount: 2,
    childCountMin: 1,
    childCountMax: 1,
    passengerSelectType: 'WITH_SELF',
  },
  30804: { ...PASS, passengerSelectType: 'SELF_ONLY', checkedLuggageUnit: 'PIECE', checkedLuggage: 1 },
};

export const ruleOf = ({ id, item }: Variant) => RULES[id] ?? RULES[item.id];

const TIMES: Record<number, number | undefined> = { 30803: -1, 30804: 6 };

const cityNamed = (name: string) => PLACES.find(({ cityName }) => cityName === name)?.cityCode;

/** Returns the city of departure, and the destination if it is fixed. */
export function citiesOf({ item, id, values }: Variant) {
  const route = routesOf(item)?.[(id % 100) - 1];
  const cityOf = (code?: string) => PLACES.find(({ airportCode }) => airportCode === code)?.cityCode;
  const from = cityOf(route?.from) ?? values.map(({ chinese }) => cityNamed(chinese)).find(Boolean);
  return { from: from ?? 'KMG', to: cityOf(route?.to) };
}

/** Returns the first airport of a city. */
export const placeOf = (code: string) => PLACES.find(({ cityCode }) => cityCode === code);

export function toExchangeCity(code: string): ExchangeCity {
  const place = placeOf(code);
  return bilingual(
    { cityCode3: code, cityNameCn: place?.cityName ?? code },
    { cityNameCn: place?.english.cityName },
  );
}

const isOwnFlight = ({ carrier, operator }: Flight) => carrier === 'QZ' && operator === 'QZ';
export const ownFlights = (from: string, to: string) => flightsBetween(from, to).filter(isOwnFlight);

/** Returns the domestic destinations with return flights: the most visited first, or shuffled by `key`. */
export function placesFrom(from: string, key?: string) {
  const cities = new Set(
    PLACES.filter(({ countryCode }) => countryCode === 'CN').map(({ cityCode }) => cityCode),
  );
  const places = [...cities].filter(city => ownFlights(from, city).length && ownFlights(city, from).length);
  return key === undefined
    ? places
    : places.sort((one, other) => seededRandom(key + one) - seededRandom(key + other));
}

/** Returns the first Friday that is at least a week away. */
function nextFriday() {
  const soon = addDays(today(), 7);
  return addDays(soon, (12 - new Date(soon).getUTCDay()) % 7);
}

/** Draws the content of a box. The same `key` returns the same content. */
function fillBox(variant: Variant, key: string): Draw | undefined {
  const { item, values } = variant;
  const { from, to } = citiesOf(variant);
  if (item.businessType === 'RANDOM_PRODUCT' && to) {
    const first = 9 + Math.floor(seededRandom(key) * 8);
    return { from, destinations: [to], dates: [0, 3, 5, 9].map(days => addDays(today(), first + days)) };
  }
  if (!item.businessType.endsWith('RANDOM_PRODUCT')) return undefined;
  const places = placesFrom(from, key);
  if (item.id !== WEEKEND) {
    const isOneWay = values.some(({ chinese }) => chinese === '单程');
    return { from, destinations: places.slice(0, 6), dates: [], isOneWay };
  }
  return flightsOfWeekend(from, places[0] ?? 'SHA');
}

/** Returns flights on Friday evening and back on Sunday. */
export function flightsOfWeekend(from: string, to: string): Draw {
  const friday = nextFriday();
  const last = (one: string, other: string, date: string): Draw['go'] => {
    const flight = ownFlights(one, other).at(-1);
    return flight && [flight.flightNo, date];
  };
  return {
    from,
    destinations: [to],
    dates: [friday],
    go: last(from, to, friday),
    back: last(to, from, addDays(friday, 2)),
  };
}

/** Item whose boxes contain weekend flights. */
const WEEKEND = 30802;

const KINDS = ['RANDOM_PRODUCT', 'NEW_RANDOM_PRODUCT', 'LUCKY_BAG', 'FLY_FREELY'];
export const isFlightProduct = (type = '') => KINDS.includes(type);

export function createFlightProduct(
  variant: Variant,
  { passengers = [], contact }: Partial<Pick<FlightProduct, 'passengers' | 'contact'>>,
  key: string,
  now: number,
): FlightProduct | undefined {
  const { id, businessType } = variant.item;
  if (!isFlightProduct(businessType)) return undefined;
  return {
    passengers,
    contact,
    from: now,
    until: now + (businessType === 'FLY_FREELY' ? 365 : 90) * DAY,
    times: TIMES[id] ?? 1,
    draw: fillBox(variant, key),
    wishes: [],
  };
}

type ExchangeState = 'unpaid' | 'issued' | 'returned';

/**
 * Returns the status of an exchange. Undefined if it doesn't count, because it wasn't paid in time or the airline
 * cancelled the flight of a pass.
 */
function stateOf(order: TicketOrder): ExchangeState | undefined {
  const [payment] = order.orderPayInfos;
  if (!payment || payment.payStatus === '3' || (isUnpaid(payment) && isLate(order, payment)))
    return undefined;
  if (isUnpaid(payment)) return 'unpaid';
  if (!ticketsOf(order).every(({ status }) => status === 'REFUND' || status === 'CHANGED')) return 'issued';
  const isForPass = order.itemInfo.sourceProductCode === 'FLY_FREELY';
  return isForPass && order.own.refunds.every(({ isPassive }) => isPassive) ? undefined : 'returned';
}

/** Returns the ticket orders of a product, newest first. */
export const exchangesOf = (orderCode: string, ticketOrders: TicketOrder[]) =>
  ticketOrders.flatMap(order => {
    const state = order.itemInfo.orderSourceOrderNo === orderCode ? stateOf(order) : undefined;
    return state ? { order, state } : [];
  });
export type Exchange = ReturnType<typeof exchangesOf>[number];

/** Returns the status of a paid product. */
export function exchangeStatusOf({ times, until, draw, openedAt }: FlightProduct, exchanges: Exchange[]) {
  const isLeft = times === -1 || exchanges.length < times;
  // While exchanges are left, an unpaid one doesn't block the next.
  if (!isLeft) {
    const states = exchanges.map(({ state }) => state);
    if (states.includes('unpaid')) return 'EXCHANGE_PAYING';
    return states.every(state => state === 'returned') ? 'TICKET_REFUNDED' : 'COMPLETE';
  }
  if (Date.now() >= until) return 'EXPIRED';
  return draw && !openedAt ? 'TO_BE_OPENED' : 'TO_BE_EXCHANGED';
}
