/*
 * Turns the stored state of a flight product into what the order pages show: operations, extra
 * order fields, the choices in a box and the options for a wish. It only reads the order and its
 * exchanges, which should come from `exchangesOf`, newest first. Whether `citiesOf` finds a
 * destination decides much of the result: with a fixed route the user picks days, otherwise
 * cities.
 */
import type { CityPair, ExchangeChoices, WishItem } from '@/services/types/exchange';
import type { TradeOrder } from '@/services/types/trade/orders';
import { bilingual } from '../../bilingual';
import { today } from '../flights/fares';
import { addDays } from '../flights/network';
import type { Variant } from '../mall/variants';
import { citiesOf, type Exchange, placeOf, placesFrom, toExchangeCity } from './flight-products';
import type { MallOrder } from './records';

const EXCHANGES: Record<string, string | undefined> = {
  RANDOM_PRODUCT: 'randomExchange',
  NEW_RANDOM_PRODUCT: 'randomExchange',
  LUCKY_BAG: 'luckyBagExchange',
  FLY_FREELY: 'flyFreelyExchange',
};

/** Returns the possible operations. The most important one is last. */
export function exchangeOperationsOf(
  { flight }: MallOrder,
  status: string,
  type: string,
  exchanges: Exchange[],
) {
  const isUnpaid = exchanges.some(({ state }) => state === 'unpaid');
  const isIssued = exchanges.some(({ state }) => state !== 'unpaid');
  // A pass with one unpaid and one issued exchange, and more left, gets viewExchangeDetail,
  // exchangePay and flyFreelyExchange, in this order. Returned exchanges can be viewed too.
  return [
    ...(flight?.wishes.length && status === 'TO_BE_EXCHANGED' ? ['wishHistory'] : []),
    ...(isIssued ? ['viewExchangeDetail'] : []),
    ...(isUnpaid ? ['exchangePay'] : []),
    ...(status === 'TO_BE_OPENED' ? ['toOpen'] : []),
    ...(status === 'TO_BE_EXCHANGED' ? [EXCHANGES[type] ?? ''] : []),
  ];
}

/** Additional order fields of flight products. */
export function flightFactsOf(
  { flight, contract }: MallOrder,
  variant: Variant | undefined,
  exchanges: Exchange[],
): Partial<TradeOrder> {
  if (!flight || !variant) return {};
  const { item } = variant;
  // An unpaid exchange comes first because it still needs the user. Otherwise the newest one is
  // shown, and without exchanges the ticket fields are left out.
  const exchange = exchanges.find(({ state }) => state === 'unpaid') ?? exchanges[0];
  // For bags and passes `pushTimes` counts the exchanges, and a maximum of -1 means unlimited. For
  // RANDOM_PRODUCT the same field only tells whether the box is open, as 1 or 0.
  const isCounted = item.businessType === 'LUCKY_BAG' || item.businessType === 'FLY_FREELY';
  return {
    itemBusinessSubType: item.page.businessSubType,
    selectedPassengers: flight.passengers.map((passenger, index) => ({
      ...passenger,
      passengerInfo: { passengerId: passenger.id },
      couponId: contract.coupons[index],
    })),
    selectedContact: flight.contact,
    ...routeFactsOf(variant),
    confirmBeginDate: flight.from,
    confirmEndDate: flight.until,
    ...(isCounted && { pushTimes: exchanges.length, maxPushTimes: flight.times }),
    ...(item.businessType === 'RANDOM_PRODUCT' && { pushTimes: flight.openedAt ? 1 : 0 }),
    ...(exchange && {
      ticketOrderNo: exchange.order.orderNo,
      ticketOrderItemId: exchange.order.itemId,
      ticketOrderStatus: exchange.state === 'unpaid' ? 'BOOKED' : 'TICKETED',
    }),
  };
}

/** Returns the fixed route, if any. */
function routeFactsOf(variant: Variant): Partial<TradeOrder> {
  // `from` falls back to KMG, so only `to` tells whether the route is fixed.
  const { from, to } = citiesOf(variant);
  if (!to) return {};
  const [dept, dest] = [placeOf(from), placeOf(to)];
  return bilingual(
    { deptName: dept?.cityName, destName: dest?.cityName },
    { deptName: dept?.english.cityName, destName: dest?.english.cityName },
  );
}

const toPair = (from: string, to: string): CityPair => ({
  departCity: toExchangeCity(from),
  arriveCity: toExchangeCity(to),
});

/** Returns how a box is drawn. */
function randomTypeOf(variant: Variant) {
  if (variant.item.businessType !== 'RANDOM_PRODUCT') return variant.item.businessType;
  return citiesOf(variant).to ? 'AIR_ROUTE' : 'ORIGINATING_PLACES';
}

/** Returns the choices of an opened box. Empty before its exchange period. */
export function toChoices({ id, flight }: MallOrder, variant: Variant): ExchangeChoices {
  const { draw, from = 0 } = flight ?? {};
  const shared = {
    randomType: randomTypeOf(variant),
    pushNoticeId: id * 10 + 1,
    share: false,
    airline: 'QZ',
  };
  // Until the period starts, the draw is left out completely. Whether the box has been opened is
  // up to the caller.
  if (!draw || Date.now() < from) return shared;
  // A fixed route has several dates and hides its city, a choice of cities has no dates, and a
  // weekend box has flights in `go` and keeps both its city and its Friday.
  const { go, back, destinations, dates } = draw;
  const [place = ''] = destinations;
  const offer: ExchangeChoices = {
    ...shared,
    // With a fixed route the user chooses the day, otherwise the city.
    destinationList: go || !dates.length ? destinations.map(toExchangeCity) : [],
    randomDateList: dates,
    operateList: variant.item.businessType === 'RANDOM_PRODUCT' ? ['wishHistory', 'makeWish'] : [],
    wishCityCount: 3,
  };
  // From here on flights are fixed. Their numbers lose the first two characters, as `airline` is
  // sent separately, and the return fields are missing if no return flight was found.
  if (!go) return { ...offer, openBoxType: 'NORMAL' };
  return {
    ...offer,
    openBoxType: 'DATE_FLIGHT',
    onwardInfo: toPair(draw.from, place),
    onwardReturnFlight: {
      onwardFlightNo: go[0].slice(2),
      onwardFlightDate: go[1],
      ...(back && { returnFlightNo: back[0].slice(2), returnFlightDate: back[1] }),
    },
  };
}

/** Returns the options for a wish: cities that aren't in the box, or later days if the route is fixed. */
export function toWishItem({ flight }: MallOrder, variant: Variant): WishItem {
  const { destinations = [], dates = [] } = flight?.draw ?? {};
  const { from, to } = citiesOf(variant);
  const randomType = randomTypeOf(variant);
  if (to) {
    // Relies on the dates being in ascending order, as `fillBox` creates them. If the last one is
    // 06-20, the options are 06-23, 06-24, 06-25, 06-30, 07-01 and 07-02.
    const last = dates.at(-1) ?? today();
    return { randomType, randomDateList: [3, 4, 5, 10, 11, 12].map(days => addDays(last, days)) };
  }
  // Without a key `placesFrom` doesn't shuffle, so the nine cities offered are the first in its
  // usual order that the box lacks.
  const others = placesFrom(from).filter(city => !destinations.includes(city));
  return { randomType, destinationList: others.slice(0, 9).map(toExchangeCity) };
}
