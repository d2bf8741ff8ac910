/*
 * Answers flight searches from the seed data: lists of journeys, a price calendar, the fares and
 * seats of a flight, and a check of the chosen fares. The list returns a shoppingKey with the
 * search options and a flightInfoKey for each journey; the detail requests turn these back into
 * options and departures. Prices and seats are looked up with world.sales, so tickets sold in the
 * meantime count. If nothing is left to sell, soldOut supplies the refusal.
 */
import type { FlightKey, PriceCalendarDay, TicketType } from '@/services/types/flight/search';
import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { toTiers } from '../../seed/flights/brands';
import { faresOf } from '../../seed/flights/fares';
import {
  airportsOf,
  findDepartures,
  findFare,
  findWays,
  isOnSale,
  lowestPriceOf,
  type SearchOptions,
  toDetail,
  toJourney,
} from '../../seed/flights/journeys';
import { addDays } from '../../seed/flights/network';
import { NOTICES, SALE_RULES } from '../../seed/flights/notices';
import { toOffers } from '../../seed/flights/offers';
import { toProductDetail } from '../../seed/flights/product-seats';
import { seatMapOf } from '../../seed/flights/seats';
import { changeTiers, prepareChange, withNotice } from '../../seed/tickets/changes';
import { findFareRefusal } from '../../seed/tickets/fare-rights';

/**
 * Limits the calendar loop, whose end date comes from the request. Days without a price count
 * towards it too.
 */
const MOST_DAYS = 366;

/** The key contains the search options, because the detail request must find the same fares. */
const writeKey = (isInter: boolean, { ticketType, promoCode }: SearchOptions, ...places: string[]) =>
  [`${isInter ? 'I_' : ''}${ticketType ?? 'NORMAL'}`, promoCode, ...places].join('-');

/**
 * Reads back the first two parts that writeKey joined with dashes: 'I_QYZK-AREAPKX25-BJS-TYO'
 * gives QYZK and AREAPKX25. Further dashes do no harm, but the ticket type and promo code
 * themselves must not contain any. A search without a ticket type comes back as NORMAL.
 */
function readKey(shoppingKey = ''): SearchOptions {
  const [ticketType, promoCode] = shoppingKey.replace(/^I_/, '').split('-');
  return { ticketType: ticketType as TicketType, promoCode };
}

/**
 * One place outside China is enough to make a route international.
 */
const isAbroad = (places: { countryCode: string }[]) =>
  places.some(({ countryCode }) => countryCode !== 'CN');

/** Filters by the selected cabin tab, which is economy by default. */
const inCabin = (options: SearchOptions, cabinClass?: string): SearchOptions => ({
  ...options,
  cabinClass: cabinClass || (options.ticketType === 'memberActive' ? undefined : 'Y'),
});

export function searchRoutes({ answer, world }: Backend) {
  answer('POST /api/tkt/xbe/search/list', ({ payload }) => {
    const { org = '', dst = '', depDate = '', backDate, tripType, ticketType, promoCodes } = payload;
    // The flag goes along because one code can mean both a city and an airport, as SHA does.
    const from = airportsOf(org, payload.orgIsAirport);
    const to = airportsOf(dst, payload.dstIsAirport);
    // The search uses the first promo code and ignores the rest.
    const options = { ticketType, promoCode: promoCodes?.[0] };
    // Shared by both directions, with the places swapped for the return. Ways for which toJourney
    // finds nothing are dropped by the empty array.
    const find = (start: typeof from, end: typeof from, date: string) =>
      findWays(start, end, date).flatMap(
        legs => toJourney(legs, inCabin(options, payload.cabinClass), world.sales) ?? [],
      );
    // The key gets the options without the cabin, because the detail request sends the cabin
    // itself.
    return {
      shoppingKey: writeKey(isAbroad([...from, ...to]), options, org, dst, depDate),
      goJourney: find(from, to, depDate),
      backJourney: tripType === 'RT' && backDate ? find(to, from, backDate) : [],
    };
  });

  answer('POST /api/tkt/xbe/search/calendar', ({ payload }) => {
    // Unlike the list, the calendar falls back to memberActive, for which inCabin sets no cabin.
    // The lowest price can then come from any cabin.
    const { org, dst, startDate, endDate, ticketType = 'memberActive', promoCodes } = payload;
    const [from, to] = [airportsOf(org), airportsOf(dst)];
    const options = { ticketType: ticketType as TicketType, promoCode: promoCodes?.[0] };
    const days: PriceCalendarDay[] = [];
    // The dates are compared as text, which works as long as their text order is their order in
    // time. The end date is included.
    for (let date = startDate; date <= endDate && days.length < MOST_DAYS; date = addDays(date, 1)) {
      days.push({
        depDate: date,
        minPrice: lowestPriceOf(findWays(from, to, date), inCabin(options), world.sales),
      });
    }
    // lowestPriceOf gives Infinity for a day without fares. JSON can't express that number, so
    // such days are left out.
    return days.filter(({ minPrice }) => minPrice !== Number.POSITIVE_INFINITY);
  });

  // A function, so that each refusal is a new error created where it is thrown.
  const soldOut = () =>
    new Refusal(
      '4101',
      '该航班已售完，请选择其他航班',
      'This flight is sold out. Please choose another one.',
    );

  /** Returns the flight with this number, by default the first leg. */
  const departureOf = ({ flightInfoKey, flightNo }: FlightKey & { flightNo?: string }) => {
    const legs = findDepartures(flightInfoKey);
    // A number that isn't among the legs falls back to the first leg, so the refusal is left for
    // keys without departures.
    const departure = legs.find(leg => leg.flightNo === flightNo) ?? legs[0];
    if (!departure) throw soldOut();
    return departure;
  };

  answer('POST /api/tkt/xbe/search/detail', ({ payload }) => {
    // Requests for a product are answered first, because they are looked up by the payload and not
    // by the options in the key.
    if (payload.blindBox || payload.cabin) {
      const flight = toProductDetail(payload, world.sales);
      if (!flight) throw soldOut();
      return flight;
    }
    const legs = findDepartures(payload.flightInfoKey);
    // A single flight falls back to economy here, even for memberActive. A connection leaves the
    // default to inCabin, which sets no cabin for memberActive and economy otherwise.
    const cabinClass = payload.cabinClass || (legs.length > 1 ? undefined : 'Y');
    const detail = toDetail(legs, inCabin(readKey(payload.shoppingKey), cabinClass), world.sales);
    if (!detail) throw soldOut();
    // Seats are sold on a separate page if the flight also has other fares.
    const promoted = detail.brands?.filter(({ promoCode }) => promoCode) ?? [];
    // With seat prices and promoted fares together, the answer is narrowed to the promoted ones.
    // If there are no promoted fares, the detail stays as it is.
    return detail.onePrice && promoted.length ? { ...detail, brands: promoted } : detail;
  });

  answer('POST /api/tkt/xbe/search/detail.mulprice', ({ payload, account }) => {
    const { shoppingKey, flightInfoKey, cabinClass, showCouponPrice = true } = payload;
    // Keeps the promo code from the key but replaces the ticket type. The cabin is used as sent,
    // without the economy default of inCabin.
    const options: SearchOptions = { ...readKey(shoppingKey), ticketType: 'memberActive', cabinClass };
    const detail = toDetail(findDepartures(flightInfoKey), options, world.sales);
    if (!detail) throw soldOut();
    // Fares with the code PL13 are dropped if the request turns coupon prices off; by default they
    // stay.
    const brands = (detail.brands ?? []).filter(({ promoCode }) => showCouponPrice || promoCode !== 'PL13');
    // Wraps the bare code in the shape of a chosen fare, so that offers follow the same rules for
    // this account as the check request.
    const canBook = (promoCode: string) => !findFareRefusal(account, [{ fare: { promoCode } }]);
    return { ...detail, journeys: toOffers(brands, canBook) };
  });

  answer('POST /api/tkt/xbe/search/cabins', ({ payload, account }) => {
    const departure = departureOf(payload);
    const { cabinClass, onlyPrice, change, orderNo, passengerIds = [] } = payload;
    // Searched among the user's own orders, and just for a change. If no order is found, the
    // request is answered with the ordinary tiers.
    const order = change && account?.ticketOrders.find(each => each.orderNo === orderNo);
    const tiers =
      account && order
        ? changeTiers(prepareChange(account, order, { ...payload, passengerIds }), departure, world.sales)
        : toTiers(departure, faresOf(departure, world.sales[departure.key]));
    const cabinLowestPrice: Record<string, number> = {};
    for (const { cabinClass: cabin = 'Y', price } of tiers) {
      // The first price of a cabin is compared with itself and later ones replace it if lower, so
      // 900 and then 700 give 700. A tier without a cabin counts as economy. This covers the
      // cabins that seatPrices filters out.
      cabinLowestPrice[cabin] = Math.min(price, cabinLowestPrice[cabin] ?? price);
    }
    // The seat map is skipped if just prices are wanted.
    const sale = {
      airModel: onlyPrice ? undefined : seatMapOf(departure, world.sales[departure.key]),
      seatPrices: tiers.filter(tier => !cabinClass || tier.cabinClass === cabinClass),
      cabinLowestPrice,
      planeType: departure.planeType,
    };
    return order ? withNotice(sale) : sale;
  });

  answer('POST /api/tkt/xbe/flight/seatMap', ({ payload }) => {
    const departure = departureOf(payload);
    return { airModel: seatMapOf(departure, world.sales[departure.key], payload.cabinClass) };
  });

  answer('POST /api/tkt/xbe/search/notice', ({ payload }) => NOTICES[String(payload.noticeName)] ?? []);

  answer('POST /api/tkt/xbe/search/check', ({ payload: { goPriceInfo, backPriceInfo }, account }) => {
    // Outward and return fares are checked as one list; a missing journey adds nothing to it.
    const points = [goPriceInfo, backPriceInfo].flatMap(journey => journey?.pricePointUUIDs ?? []);
    const choices = points.map(({ pricePointUUID }) => {
      const { departure, fare } = findFare(pricePointUUID, world.sales) ?? {};
      // One fare that is gone, or a departure no longer on sale, refuses the whole choice.
      if (!departure || !fare || !isOnSale(departure)) throw soldOut();
      return { key: departure.key, fare };
    });
    // The account's right to the fares is examined after their availability, for all choices
    // together, and the refusal found is thrown unchanged.
    const refusal = findFareRefusal(account, choices);
    if (refusal) throw refusal;
    return {};
  });

  // The payload itself is the key here, not an object; an unknown one gives an empty rule.
  answer('POST /api/tkt/xbe/search/getSaleRule', ({ payload }) => SALE_RULES[payload] ?? {});

  // True if at least one coupon is unused. The double negation turns the undefined of a visitor
  // into false.
  answer(
    'POST /api/coupon/web/coupon/plus/un-used',
    ({ account }) => !!account?.flightCoupons.some(({ couponOwnerStatus }) => couponOwnerStatus === 'NOTUSE'),
  );
}
