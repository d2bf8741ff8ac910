/*
 * Searches flights and converts them to the format of the app's flight services. A connection is a
 * list of departures called legs, and a direct flight is a list of one. `findWays` finds the legs
 * for a route and date, `findFares` decides which fares a search may see, and `toJourney` and
 * `toDetail` turn both into results. Sales are passed in and only read. Flights and fares are
 * identified by text keys, from which `findDepartures` and `findFare` calculate them again, so no
 * result has to be kept.
 */
import type { CabinClass, FlightBrand, FlightJourney, TicketType } from '@/services/types/flight/search';
import { bilingual } from '../../bilingual';
import { findPlace, PLACES, type Place } from './airports';
import { isInternational, toBrand, toTiers, withTaxes } from './brands';
import { connectionsBetween, travelTime } from './connections';
import { type BookingClass, FAMILIES, type Fare, faresOf, isSoldBySeat, type Sales } from './fares';
import { type Departure, departOn, findFlight, flightsBetween, seededRandom } from './network';
import { disruptionOf } from './operations';

/** Sales by the flight's key. */
export type SalesBook = Record<string, Sales>;

/** Search options besides route and date. */
export interface SearchOptions {
  ticketType?: TicketType | null;
  promoCode?: string;
  /**
   * Empty or missing for all cabins.
   */
  cabinClass?: string;
}

const AIRLINES = { QZ: 'Korvana', DQ: 'Dastrel' };

/**
 * The order of the keys is also the order of the cabins in search results.
 */
export const CABIN_NAMES: Record<CabinClass, [name: string, english: string]> = {
  Y: ['经济舱', 'Economy'],
  W: ['超级经济舱', 'Premium economy'],
  C: ['公务舱', 'Business'],
};

/** Time between the end of check-in and departure. */
const CHECK_IN_CLOSES = 45 * 60_000;

/** In the local time zone, as in the app. */
export const isOnSale = (departure: Departure, now = Date.now()) =>
  new Date(`${departure.departDate}T${departure.departTime}`).getTime() - CHECK_IN_CLOSES > now &&
  disruptionOf(departure) !== 'cancelled';

/** Returns the airports of a city or airport code. "SHA" is both. */
export function airportsOf(code: string, isAirport = false): Place[] {
  // The city wins unless `isAirport` is set. A code that only an airport has is found either way,
  // and an unknown code gives an empty list.
  const airports = PLACES.filter(({ airportCode }) => airportCode === code);
  const city = PLACES.filter(({ cityCode }) => cityCode === code);
  return isAirport || !city.length ? airports : city;
}

/** Whether the search is for passengers with a right to their own fares. */
const isSpecial = ({ ticketType }: SearchOptions) =>
  ticketType === 'POLICE' || ticketType === 'UPGRADE' || ticketType === 'QYZK';

/** Member offers only exist for direct flights that the airline operates itself. */
const hasOffers = (legs: Departure[]) => legs.length === 1 && legs[0]?.operator === 'QZ';

/** Returns the matching fares of one leg, cheapest first. */
function findFares(legs: Departure[], leg: Departure, options: SearchOptions, sales: SalesBook): Fare[] {
  const { ticketType, promoCode = '', cabinClass } = options;
  // A flight without an entry in the sales book counts as unsold.
  return faresOf(leg, sales[leg.key])
    .filter(fare => {
      if (cabinClass && FAMILIES[fare.bookingClass].cabin !== cabinClass) return false;
      // Every text includes the empty string, so the fares without a code only need the right
      // `ticketType`. Regional fares also need their own code, such as "AREAPKX25", in the search.
      if (fare.ticketType)
        return fare.ticketType === ticketType && hasOffers(legs) && promoCode.includes(fare.promoCode);
      // Soldiers and police officers also see normal fares, but no promotions. A "QYZK" search
      // only gets its regional fares, which the condition above has already let through.
      if (isSpecial(options))
        return ticketType !== 'QYZK' && hasOffers(legs) && !fare.promoCode && !fare.certified;
      if (fare.certified || fare.promoCode === 'ZXRZHYJ')
        return ticketType === 'memberActive' && hasOffers(legs);
      // Connections keep fares whose code starts with "PL", but lose the hotel fares with "UHT".
      return hasOffers(legs) || !fare.promoCode || fare.promoCode.startsWith('PL');
    })
    .sort((one, other) => one.price - other.price);
}

/** Returns the connections of a day that are on sale, direct ones first. */
export function findWays(from: Place[], to: Place[], date: string): Departure[][] {
  // Flights are looked up by city, and the first airport stands for its city. The requested
  // airports are checked at the end.
  const [org, dst] = [from[0], to[0]];
  if (!isDate(date) || !org || !dst || org.cityCode === dst.cityCode) return [];
  // At least one end has to be in China.
  if (org.countryCode !== 'CN' && dst.countryCode !== 'CN') return [];
  const direct = flightsBetween(org.cityCode, dst.cityCode).map(flight => [departOn(flight, date)]);
  return [...direct, ...connectionsBetween(org, dst, date)].filter(legs => {
    const [first, last] = [legs[0], legs.at(-1)];
    // The airports are compared as objects, so `from` and `to` have to contain the entries of
    // `PLACES` themselves, as returned by `airportsOf`. Copies would match nothing.
    return first && last && isOnSale(first) && from.includes(first.from) && to.includes(last.to);
  });
}

/** Returns the lowest price of all legs together, or undefined if one is sold out. */
function lowestPrice(legs: Departure[], options: SearchOptions, sales: SalesBook) {
  // One international leg is enough to add taxes to all legs, including domestic ones.
  const isInter = legs.some(isInternational);
  let sum = 0;
  for (const leg of legs) {
    const [cheapest] = findFares(legs, leg, options, sales);
    // A connection can't be sold in part, so one leg without a matching fare ends the whole
    // calculation.
    if (!cheapest) return;
    sum += isInter ? withTaxes(leg, cheapest) : cheapest.price;
  }
  return sum;
}

/**
 * The pattern is needed because `Date.parse` also accepts other forms, such as a year alone. The
 * second check rejects dates like "2026-13-01".
 */
const isDate = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(Date.parse(text));

/**
 * Doesn't occur in flight numbers or dates, so a joined key can be split again:
 * "QZ5801.2026-07-31~QZ5918.2026-08-01" has two legs.
 */
const LEG_MARK = '~';
const keyOf = (legs: Departure[]) => legs.map(({ key }) => key).join(LEG_MARK);

/** Returns the flights in a `flightInfoKey`. */
export const findDepartures = (flightInfoKey = ''): Departure[] =>
  flightInfoKey.split(LEG_MARK).flatMap(key => {
    // Parts after the date are ignored. Unknown flights and invalid dates are skipped, so the list
    // can be shorter than the number of keys, or empty.
    const [flightNo = '', date = ''] = key.split('.');
    const flight = findFlight(flightNo);
    // The date is checked first because `departOn` would throw an error for an invalid one.
    return flight && isDate(date) ? departOn(flight, date) : [];
  });

/** Finds the flight and fare of a `pricePointUUID`, also in the app's format. */
export function findFare(pricePointUUID: string, sales: SalesBook = {}) {
  // "QZ5802.2026-07-31.PL12-R" has the fare "PL12-R". This works because fare ids contain no dots.
  const [flightNo, date, id] = pricePointUUID.split('.');
  const [departure] = findDepartures(`${flightNo}.${date}`);
  // `faresOf` leaves out sold-out fares, so they aren't found here either. Without `sales`, the
  // flight counts as unsold.
  const fare = departure && faresOf(departure, sales[departure.key]).find(each => each.id === id);
  return fare && { departure, fare, journey: toLeg(departure), brand: toBrand(departure, fare) };
}

/**
 * If city and airport have the same name, the airport is just called "Airport", so the name isn't
 * shown twice.
 */
export const toAirport = ({ cityCode, cityName, airportName, english }: Place) =>
  cityName === airportName
    ? bilingual(
        { cityCode, cityName, airportName: '机场' },
        { cityName: english.cityName, airportName: 'Airport' },
      )
    : bilingual({ cityCode, cityName, airportName }, english);

const TAGS = {
  meal: bilingual({ tag: '免费餐食', image: '/pictures/items/meal-voucher.svg' }, { tag: 'Free meal' }),
  plus: bilingual({ tag: 'PLUS会员专享' }, { tag: 'PLUS members' }),
  package: bilingual({ tag: '行李礼包', image: '/pictures/items/suitcase.svg' }, { tag: 'Baggage package' }),
  hotel: bilingual({ tag: '机酒特惠' }, { tag: 'With hotel' }),
  early: bilingual({ tag: '早鸟特惠' }, { tag: 'Early bird' }),
};

function tagsOf({ features, flightNo, operator }: Departure, fares: Fare[]) {
  // Compares the start only, so "PL" also finds "PLN12" and "PL01".
  const has = (promoCode: string) => fares.some(fare => fare.promoCode.startsWith(promoCode));
  // Conditions that don't apply leave `false` in the list, which the filter removes. The early
  // bird tag is seeded with the flight number, so a flight has it on every date or never.
  return [
    features.includes('freeMeal') && TAGS.meal,
    has('PL') && TAGS.plus,
    has('UHT') && TAGS.hotel,
    features.includes('packages') && TAGS.package,
    (features.includes('freeMeal') || (operator === 'QZ' && seededRandom(`early${flightNo}`) < 0.2)) &&
      TAGS.early,
  ].filter(tag => !!tag);
}

/** Stopover of flights with a stop. */
const STOP = { place: findPlace('CGO'), minutes: 45 };

/** Converts a flight without its fares. */
export function toLeg(departure: Departure): FlightJourney {
  // `minutes` already includes the extra time of a stopover, so nothing is added for it here. For
  // a shared flight, the real number only differs in the airline code: "QZ5111" is operated as
  // "DQ5111".
  const { key, flightNo, carrier, operator, from, to, features, minutes } = departure;
  const { place: stop } = STOP;
  return {
    flightInfoKey: key,
    flightNo,
    realFlightNo: carrier === operator ? undefined : flightNo.replace(carrier, operator),
    airlineCode: carrier,
    airlineName: AIRLINES[carrier],
    realAirlineCode: operator,
    realAirlineName: AIRLINES[operator],
    planeType: departure.planeType,
    orgAirport: toAirport(from),
    dstAirport: toAirport(to),
    depTerminal: from.terminal,
    arrTerminal: to.terminal,
    departDate: departure.departDate,
    departTime: departure.departTime,
    arrivalDate: departure.arrivalDate,
    arrivalTime: departure.arrivalTime,
    flightTime: minutes,
    totalFlightTime: minutes,
    stopInfos: features.includes('stop') && stop ? [{ ...toAirport(stop), time: STOP.minutes }] : [],
    onePrice: isSoldBySeat(departure),
    closeOnePrice: features.includes('seatPricesListed'),
    isCn: !isInternational(departure),
  };
}

/** Connections via these cities have baggage checked through, or a joint price. */
const THROUGH = 'SIA';
const JOINT = 'CTU';
/**
 * Only connections with exactly one change count, and the change has to be in this city.
 */
export const isJoint = (legs: Departure[]) => legs.length === 2 && legs[0]?.to.cityCode === JOINT;

/** Converts a connection to a search result, or undefined if it is sold out. */
export function toJourney(
  legs: Departure[],
  options: SearchOptions,
  sales: SalesBook,
): FlightJourney | undefined {
  const [first, ...later] = legs;
  const minimaPrice = lowestPrice(legs, options, sales);
  // Also covers an empty list of legs, for which the sum is 0.
  if (!first || !minimaPrice) return;
  const { features } = first;
  // Ignores the chosen cabin, so that the list of cabins, the seats and the tags describe the
  // whole flight. Only `minimaPrice` and `lowCabinClass` follow the choice.
  const all = findFares(legs, first, { ...options, cabinClass: undefined }, sales);
  const [cheapest] = options.cabinClass ? findFares(legs, first, options, sales) : all;
  const cabins = (Object.keys(CABIN_NAMES) as CabinClass[]).filter(cabin =>
    all.some(({ bookingClass }) => FAMILIES[bookingClass].cabin === cabin),
  );
  const isDirect = !later.length;
  // Starts with the first leg as a flight of its own. The fields after the spread replace those
  // that have to describe the whole connection, so the spread must stay first.
  return {
    ...toLeg(first),
    // The page with seat prices has no other fares.
    onePrice: isSoldBySeat(first) && !isSpecial(options),
    flightInfoKey: keyOf(legs),
    isCn: !legs.some(isInternational),
    totalFlightTime: travelTime(legs),
    minimaPrice,
    moreFlights: later.map(toLeg),
    tripTag: later.length === 1 && first.to.cityCode === THROUGH ? 'through journey' : undefined,
    joinPrice: isJoint(legs),
    vip: isDirect && all.some(({ promoCode }) => promoCode.startsWith('PL')),
    sendmeal: isDirect && features.includes('freeMeal'),
    productTags: first.operator === 'QZ' && first.to.cityCode === 'BJS' ? ['JJJ_TH'] : [],
    productTagList: isDirect ? tagsOf(first, all) : [],
    lowCabinClass: cheapest && FAMILIES[cheapest.bookingClass].cabin,
    showWait: isDirect && features.includes('waiting'),
    cabins: (Object.keys(FAMILIES) as BookingClass[]).flatMap(code => {
      // Any fare of the class will do, as they all have the same number of seats. 12 seats are
      // shown as "A" and 7 as "7".
      const left = all.find(({ bookingClass }) => bookingClass === code)?.left;
      return left ? { code, quantity: left >= 10 ? 'A' : String(left) } : [];
    }),
    cabinClassPrices: cabins.map(cabinClass => {
      const [cabinClassName, english] = CABIN_NAMES[cabinClass];
      return bilingual({ cabinClass, cabinClassName }, { cabinClassName: english });
    }),
  };
}

/** Returns the lowest price in a list. */
export const lowestPriceOf = (ways: Departure[][], options: SearchOptions, sales: SalesBook) =>
  Math.min(...ways.flatMap(legs => lowestPrice(legs, options, sales) ?? []));

const brandsOf = (
  legs: Departure[],
  leg: Departure,
  options: SearchOptions,
  sales: SalesBook,
): FlightBrand[] => {
  // Fares with a `seatSaleRule` aren't converted one by one but left to `toTiers`, which gets the
  // whole list.
  const fares = findFares(legs, leg, options, sales);
  return [
    ...fares.filter(({ seatSaleRule }) => !seatSaleRule).map(fare => toBrand(leg, fare)),
    ...toTiers(leg, fares),
  ];
};

/** Converts a connection with the fares of each leg. */
export function toDetail(
  legs: Departure[],
  options: SearchOptions,
  sales: SalesBook,
): FlightJourney | undefined {
  // If the chosen cabin is sold out, the journey is built for all cabins instead of being reported
  // as missing. The brands below still follow the original choice, so their list can be empty
  // then.
  const journey =
    toJourney(legs, options, sales) ?? toJourney(legs, { ...options, cabinClass: undefined }, sales);
  const [first] = legs;
  if (!journey || !first) return;
  const { joinPrice, isCn } = journey;
  // Each brand carries the values of the whole connection, so a domestic leg before an
  // international one is marked as international too.
  const brands = (leg: Departure) =>
    brandsOf(legs, leg, options, sales).map(brand => Object.assign(brand, { joinPrice, isInter: !isCn }));
  return {
    ...journey,
    brands: brands(first),
    moreFlights: legs.slice(1).map(leg => ({ ...toLeg(leg), joinPrice, brands: brands(leg) })),
  };
}
