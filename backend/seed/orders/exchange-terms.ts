/*
 * Works out which cities and days a flight product can be exchanged for, and whether chosen seats
 * match it. Boxes carry their cities and dates in a draw, lucky bags use a fixed set of home
 * cities, and passes get a list of routes from `passTerms`. `paysFor` looks up destinations
 * through these same sources, so a change to the offered routes also changes which seats are
 * accepted. Days are counted from today on every call.
 */
import type { ExchangeCity, PassExchangeInfo } from '@/services/types/exchange';
import { bilingual } from '../../bilingual';
import { toPinyin } from '../account/pinyin';
import { today } from '../flights/fares';
import { findDepartures, type SalesBook } from '../flights/journeys';
import { addDays } from '../flights/network';
import { findProductFlights, isProductSeat } from '../flights/product-seats';
import type { Variant } from '../mall/variants';
import type { TicketOrder } from '../tickets/records';
import {
  type Draw,
  type FlightProduct,
  ownFlights,
  placeOf,
  placesFrom,
  ruleOf,
  toExchangeCity,
} from './flight-products';

/** Converts a city for pickers. */
export function toListedCity(code: string): ExchangeCity {
  const place = placeOf(code);
  const city = toExchangeCity(code);
  return bilingual(
    {
      ...city,
      cityPinyin: toPinyin(city.cityNameCn).full,
      countryCode: place?.countryCode,
    },
    { cityPinyin: place?.english.cityName.toLowerCase() },
  );
}

/** Returns `count` days from `first` days ahead, until the product expires. */
function daysFrom(first: number, count: number, until = Number.POSITIVE_INFINITY) {
  // Date-only strings parse as midnight UTC, so a day counts if it begins before `until`. With
  // `first` 3 and `count` 45 this covers today + 3 to today + 47, or fewer days, even none, near
  // the expiry.
  const days = Array.from({ length: count }, (_, day) => addDays(today(), first + day));
  return days.filter(day => Date.parse(day) < until);
}

/** Cities of departure of lucky bags. */
export const BAG_HOMES = ['KMG', 'BJS', 'SHA', 'CTU', 'SIA', 'CAN', 'CKG'];
/**
 * The constant key gives a city the same shuffled order on every call, so `destinationsFrom`
 * accepts the same 14 cities that are listed.
 */
export const bagPlacesFrom = (from: string) => placesFrom(from, 'bag').slice(0, 14);

/** Returns the days with seats for a lucky bag. */
export function bagDays(org: string, dst: string, until: number, sales: SalesBook) {
  const days = daysFrom(3, 45, until);
  const leg = { org, dst, startDate: days[0], endDate: days.at(-1), cabins: ['U'], tripType: 'RT' } as const;
  const found = new Set(
    findProductFlights({ ...leg, cabins: ['U'] }, sales).map(({ departDate }) => departDate),
  );
  // Filtering `days` instead of returning the set keeps them in order and drops flights outside
  // the period.
  return days.filter(day => found.has(day));
}

const SOUTHWEST = ['CTU', 'CKG', 'KWE', 'LJG', 'JHG', 'DLU', 'NNG', 'KWL', 'LXA'];

/** Returns the routes of a pass. The one for parent and child also includes return flights. */
export function passTerms({ values }: Variant, { until }: FlightProduct): PassExchangeInfo {
  const version = values[0]?.chinese;
  // A pass needs own flights in both directions, because every route is also listed back to KMG or
  // flown as a round trip.
  const [near, far] = [SOUTHWEST, placesFrom('KMG', 'pass')].map(places =>
    places.filter(place => ownFlights('KMG', place).length && ownFlights(place, 'KMG').length),
  ) as [string[], string[]];
  const others = version === '西南版' ? near : ['BJS', 'SHA', 'CTU', 'SYX', 'SIA', 'HGH'];
  const route = (from: string, to: string[]) => ({
    departCity: toListedCity(from),
    arriveCityList: to.map(toListedCity),
  });
  // Except for 西南版, KMG appears twice as a departure city: once with the nearby cities, once with
  // up to 18 others. `destinationsFrom` merges such entries.
  return bilingual<PassExchangeInfo>(
    {
      tripInfoList: [
        route('KMG', near),
        ...(version === '西南版' ? [] : [route('KMG', far.slice(0, 18))]),
        ...others.map(city => route(city, ['KMG'])),
      ],
      travelDateList: daysFrom(3, 45, until),
      routeType: version === '亲子版' ? 'ROUND_TRIP' : 'ONE_WAY',
      searchPageDesc:
        '1. 请至少提前3天兑换，仅可兑换有剩余座位的航班。\n2. 每次兑换需支付民航基金与燃油附加费。\n3. 兑换后未支付的机票将在30分钟后自动取消，次数随之退回。',
    },
    {
      searchPageDesc:
        '1. Redeem flights at least 3 days ahead. You can only choose flights with seats left.\n2. You pay the airport fee and the fuel surcharge for each flight.\n3. If you don’t pay within 30 minutes, the ticket is cancelled and the flight goes back to your pass.',
    },
  );
}

const BOX_TIPS = bilingual(
  { searchPageDesc: '仅展示可兑换日期，座位数量有限，请尽早兑换。兑换出票后自愿退票仅退税费。' },
  {
    searchPageDesc:
      'You can only choose days with seats, so redeem early. If you refund the ticket later, you only get the taxes back.',
  },
);
export const boxTips = () => BOX_TIPS;

/** Returns the possible days of a box: a week from the drawn day, or the coming weeks. */
export const boxDays = ({ dates }: Draw, day: string | undefined, until: number) => {
  // A day that wasn't drawn falls back to the first date. With 06-10 and 06-13 drawn, 06-13 gives
  // 06-13 to 06-19, but 06-11 gives 06-10 to 06-16.
  const first = dates.find(date => date === day) ?? dates[0];
  return first ? Array.from({ length: 7 }, (_, later) => addDays(first, later)) : daysFrom(7, 28, until);
};

/** Returns the destinations of a product from a city. */
function destinationsFrom(city: string, variant: Variant, flight: FlightProduct) {
  const { draw } = flight;
  if (draw) return city === draw.from ? draw.destinations : [];
  // Bags and passes never have a draw, because `fillBox` only fills types ending in
  // RANDOM_PRODUCT.
  if (variant.item.businessType === 'LUCKY_BAG') return BAG_HOMES.includes(city) ? bagPlacesFrom(city) : [];
  const { tripInfoList = [] } = passTerms(variant, flight);
  return tripInfoList
    .filter(({ departCity }) => departCity?.cityCode3 === city)
    .flatMap(({ arriveCityList = [] }) => arriveCityList.map(({ cityCode3 }) => cityCode3));
}

/** Whether a product covers these flights: to one of its destinations, and back to the same city. */
export function paysFor(variant: Variant, flight: FlightProduct, seats: TicketOrder['own']['seats']) {
  // Seats must be in travel order: the first departure is taken as the outbound flight, the second
  // as the return, and a third rules the product out.
  const [go, back, ...others] = seats.flatMap(({ key }) => findDepartures(key));
  if (!go || others.length) return false;
  // KMG–SYX with SYX–KMG passes, SYX–BJS doesn't. Cities are compared, so another airport of the
  // same city is fine.
  const isHome = !back || (back.from.cityCode === go.to.cityCode && back.to.cityCode === go.from.cityCode);
  return (
    isHome &&
    destinationsFrom(go.from.cityCode, variant, flight).includes(go.to.cityCode) &&
    seats.every(seat => isProductSeat(seat, ruleOf(variant)?.cabins))
  );
}
