/*
 * Builds a complete, unpaid ticket order from a booking request. The first passenger's price
 * points decide the flights, and the others must have chosen the same ones. Each flight becomes a
 * journey, and each passenger gets one ticket per flight, which carries the price and rules for
 * the passenger's type, the chosen extras and the products included in the fare. Arrays of
 * flights, flight numbers and seats run in parallel, outbound before return, so an index means the
 * same flight in all of them. Any refusal is thrown, and no partial order is returned.
 */
import type { FlightOrderType } from '@/services/types/codes';
import type { BookingPassenger, JourneyPriceInfo, TicketBookRequest } from '@/services/types/flight/booking';
import type { OrderAnclProduct, OrderJourney } from '@/services/types/flight/orders';
import type {
  FlightBrand,
  PackageProduct,
  PassengerFarePrice,
  PassengerFareType,
} from '@/services/types/flight/search';
import { getAge } from '@/utils/passenger-ages';
import { bilingual } from '../../bilingual';
import { Refusal } from '../../refusal';
import { isInternational } from '../flights/brands';
import { FAMILIES } from '../flights/fares';
import { findFare, isJoint, isOnSale, type SalesBook } from '../flights/journeys';
import { findAgeFault } from '../flights/travellers';
import { toExtras } from './extras';
import {
  type BookedPassenger,
  type BookedTicket,
  charge,
  priceChanged,
  soldOut,
  TIME_TO_PAY,
  type TicketOrder,
  toDateTime,
} from './records';

type Found = NonNullable<ReturnType<typeof findFare>>;

/**
 * A missing return trip gives an empty list, not a refusal. One flight that is unknown or no
 * longer on sale refuses the whole booking.
 */
const findFares = (info: JourneyPriceInfo | null | undefined, sales: SalesBook, now: number): Found[] =>
  (info?.pricePointUUIDs ?? []).map(({ pricePointUUID }) => {
    const found = findFare(pricePointUUID, sales);
    if (!found || !isOnSale(found.departure, now)) throw soldOut();
    return found;
  });

function toOrderJourney({ departure, journey }: Found, flightId: string, itemId: string): OrderJourney {
  const { from, to, departDate, departTime, arrivalDate, arrivalTime } = departure;
  // Keeps the descriptive fields of the airport but takes both codes from the departure that was
  // actually found.
  const toAirport = (airport: object, { airportCode, cityCode }: typeof from) => ({
    ...airport,
    airportCode,
    cityCode,
  });
  return {
    ...journey,
    flightId,
    itemId,
    orgAirport: toAirport(journey.orgAirport, from),
    dstAirport: toAirport(journey.dstAirport, to),
    departTime: `${departDate}T${departTime}:00`,
    arrivalTime: `${arrivalDate}T${arrivalTime}:00`,
  };
}

/** Fields with the refund rules, by passenger type. */
const RULES = {
  ADT: ['refundRuleText', 'adtRefundOrChangeTicketFeeList'],
  CHD: ['chdRefundRuleText', 'chdRefundOrChangeTicketFeeList'],
  INF: ['infRefundRuleText', 'infRefundOrChangeTicketFeeList'],
  GMJC: ['gmjcRefundRuleText', 'gmjcRefundOrChangeTicketFeeList'],
} as const;

/**
 * Makes the part of a ticket that depends on fare and passenger type. The empty flightId and list
 * of extras are placeholders that createOrder overwrites.
 */
function toTicket(
  { brand, fare }: Found,
  type: string,
  costs?: PassengerFarePrice[],
): Omit<BookedTicket, 'flightNo'> {
  // The price list for all types is taken out here, so that the ticket only shows the price of its
  // own passenger.
  const { salePrices, refundOrChangeTicketRule: fees, price: _, ...shown } = brand;
  // A seat for baggage has the adult price.
  const psgType = (type === 'CBBG' ? 'ADT' : type) as PassengerFareType;
  // Prices given for a change win over those of the fare. They are matched by the real type, so a
  // baggage seat needs its own "CBBG" entry there, or else falls back to the adult price of the
  // fare.
  const price =
    costs?.find(cost => cost.psgType === type) ?? salePrices?.find(each => each.psgType === psgType);
  if (!price) {
    throw new Refusal(
      '4103',
      '所选票价不适用于部分乘机人，请重新选择',
      'This fare isn’t sold to some of your passengers. Please choose another one.',
    );
  }
  // Where a type has no rules of its own, the general text and the adult fee list are used below.
  const [text, list] = RULES[psgType];
  const { english } = brand as { english?: Partial<FlightBrand> };
  const { kilos } = FAMILIES[fare.bookingClass];
  return bilingual(
    {
      ...shown,
      flightId: '',
      status: 'BOOKED',
      salePrice: { ...price, psgType: type as PassengerFareType, promoCode: fare.promoCode },
      refundRuleText: brand[text] ?? brand.refundRuleText,
      refundOrChangeTicketRule: fees?.[list] ?? fees?.adtRefundOrChangeTicketFeeList,
      meal: brand.meal && [brand.meal],
      checkedBaggage: { ...brand.checkedBaggage, bagUnit: 'KG', unit: kilos },
      orderAnclProducts: [],
    },
    { refundRuleText: english?.[text] ?? english?.refundRuleText },
  );
}

const isMeal = ({ subProducts = [] }: PackageProduct) =>
  subProducts.some(({ productType }) => productType === 'CS');

/** Converts the products that are included in the fare. A meal belongs to the ticket itself. */
const toGifts = ({ packageProducts = [], flightNo, itemId }: BookedTicket, nextId: () => number) =>
  packageProducts
    .filter(product => !isMeal(product))
    .map(({ cabinTag, h5Id, ...product }) =>
      bilingual<OrderAnclProduct>(
        {
          productType: 'MP',
          productName: cabinTag,
          h5Id,
          salePrice: 0,
          count: 1,
          flightNo,
          itemId,
          subOrderId: `${nextId()}`,
          status: 'BOOKED',
        },
        { productName: (product as { english?: PackageProduct }).english?.cabinTag },
      ),
    );

/** Prefers the birthday in a resident identity number. */
const birthDateOf = ({ birthDate, documentInfo: { docID = '' } }: BookingPassenger) =>
  /^\d{6}(\d{4})(\d\d)(\d\d)\d{3}[\dX]$/.exec(docID)?.slice(1).join('-') ?? birthDate;

/**
 * Must keep the outbound flights first, like `legs` in createOrder, because seats are read from it
 * by index.
 */
const pointsOf = ({ goPriceInfo, backPriceInfo }: BookingPassenger) =>
  [goPriceInfo, backPriceInfo].flatMap(info => info?.pricePointUUIDs ?? []);
/**
 * Joins the identifiers in order, so the same fares in another order count as different.
 */
const fareIdsOf = (passenger: BookingPassenger) =>
  pointsOf(passenger)
    .map(({ pricePointUUID }) => pricePointUUID)
    .join();

const toPassengerInfo = (passenger: BookingPassenger) => {
  const { passengerId, surname = '', givenName = '', type, documentInfo } = passenger;
  // Names in Latin letters are joined with a slash: "LI" and "NA" become "LI/NA". Others are
  // joined directly, surname first.
  return {
    passengerId,
    surname,
    familyName: surname,
    givenName,
    fullname: /^[a-z/ ]+$/i.test(surname) ? `${surname}/${givenName}` : surname + givenName,
    type: type as PassengerFareType,
    birthDate: birthDateOf(passenger),
    documentInfo: { docType: documentInfo.docType, docId: documentInfo.docID },
  };
};

/** Assigns an adult to each infant. Youths pay the adult fare, but can't accompany infants. */
function assignAdults(passengers: BookedPassenger[], departDate?: string) {
  const infos = passengers.map(({ passengerInfo }) => passengerInfo);
  // The negated comparison keeps people whose age can't be calculated: NaN < 18 is false, so they
  // count as adults.
  const adults = infos.filter(
    ({ type, birthDate = '' }) =>
      (type === 'ADT' || type === 'GMJC') && !(getAge(birthDate, departDate) < 18),
  );
  // Pairs by position: the second infant gets the second adult. With more infants than adults,
  // adtName stays undefined for the rest. The objects are those in the order, so this changes it
  // directly.
  for (const [index, infant] of infos.filter(({ type }) => type === 'INF').entries()) {
    infant.adtName = adults[index]?.fullname;
  }
}

/** Without `totalPrice`, the price isn't checked. */
export type Booking = Omit<TicketBookRequest, 'totalPrice'> & { totalPrice?: number };

interface Circumstances {
  sales?: SalesBook;
  nextId: () => number;
  /**
   * One moment is used for the sales check, the creation time and the payment deadline, so they
   * can't drift apart.
   */
  now?: number;
  /** Prices per passenger type, for a change. */
  costs?: PassengerFarePrice[];
}

/** Creates an order. Doesn't reserve any seats yet. */
export function createOrder(
  { passengers, contact, anclProducts, totalPrice, insuranceCode, refusemeal }: Booking,
  { sales = {}, nextId, now = Date.now(), costs }: Circumstances,
): TicketOrder {
  const [first] = passengers;
  const go = findFares(first?.goPriceInfo, sales, now);
  const back = findFares(first?.backPriceInfo, sales, now);
  const legs = [...go, ...back];
  // Also covers a request without passengers and one that only has return flights.
  if (!first || !go.length) throw soldOut();
  const birthdays = passengers.map(passenger => birthDateOf(passenger) ?? '');
  const ageFault = findAgeFault(go[0]?.departure.departDate ?? '', birthdays);
  if (ageFault) throw new Refusal('4111', ...ageFault);
  // Drawn once, and other numbers are built from it. With 500, the order is KV500, its item 50001,
  // the flights 50011 and 50012, and the first passenger's tickets 500111 and 500121.
  const number = nextId();
  const itemId = `${number}01`;
  const flightIds = legs.map((_, index) => `${number}${11 + index}`);
  const journeys = legs.map((leg, index) => toOrderJourney(leg, flightIds[index] ?? '', itemId));
  // Judged from the outbound flights alone, and only set on their journeys.
  const joinPrice = isJoint(go.map(({ departure }) => departure));

  const booked: BookedPassenger[] = passengers.map((passenger, place) => {
    const { type = 'ADT', passengerId } = passenger;
    // All passengers must have the same fares.
    if (fareIdsOf(passenger) !== fareIdsOf(first)) throw soldOut();
    const points = pointsOf(passenger);
    const extras = toExtras(passenger.anclProducts, { itemId }, nextId);
    if (extras.some(({ productType }) => productType === 'BX') && !insuranceCode) {
      throw new Refusal('4104', '请先完成投保', 'Please complete your insurance first');
    }
    const tickets = legs.map((fare, index) => {
      const { flightNo } = fare.departure;
      const flightId = flightIds[index] ?? '';
      // Object.assign replaces the placeholders of toTicket. An extra without a flight number goes
      // to the first flight.
      return Object.assign(toTicket(fare, type, costs), {
        flightNo,
        flightId,
        ticketId: `${flightId}${place + 1}`,
        passengerId,
        orderNo: `KV${number}`,
        itemId,
        seatNo: points[index]?.seatNo,
        // Fares without baggage only have a meal if it is free, which can be declined.
        ...(refusemeal && !FAMILIES[fare.fare.bookingClass].kilos && { meal: undefined }),
        orderAnclProducts: extras.filter(
          extra => (extra.flightNo ?? legs[0]?.departure.flightNo) === flightNo,
        ),
      });
    });
    // Each extra must land on exactly one ticket. A flight number that matches none makes the
    // count too low, and one that matches two flights makes it too high. This has to run before
    // the included products are added, as they would distort the count.
    if (tickets.flatMap(ticket => ticket.orderAnclProducts).length !== extras.length) throw priceChanged();
    if (type !== 'INF') {
      for (const ticket of tickets) ticket.orderAnclProducts.push(...toGifts(ticket, nextId));
    }
    return { passengerInfo: toPassengerInfo(passenger), tickets };
  });
  // Needs all passengers first, since an adult can come after the infant in the request.
  assignAdults(booked, go[0]?.departure.departDate);

  const isInter = legs.some(({ departure }) => isInternational(departure));
  // "DQ" on any flight wins over waiting, which is only read from the first outbound flight.
  const orderType: FlightOrderType = legs.some(({ departure }) => departure.carrier === 'DQ')
    ? 'DQ'
    : go[0]?.departure.features.includes('waiting')
      ? 'ORDER_WAIT'
      : 'NORMAL';
  // Spread into both orderInfo and itemInfo, so each has its own copy. Code that changes the order
  // type later must set it in both, as payWithProduct does.
  const head = {
    orderNo: `KV${number}`,
    orderType,
    isCn: isInter ? ('0' as const) : ('1' as const),
    payValidityTime: toDateTime(now + TIME_TO_PAY),
  };
  // Infants don't take a seat: two adults, a child and an infant give a count of 3 per flight.
  const sitting = booked.filter(({ passengerInfo }) => passengerInfo.type !== 'INF');
  const order: TicketOrder = {
    orderNo: head.orderNo,
    itemId,
    orderInfo: { ...head },
    itemInfo: {
      ...head,
      status: 'BOOKED',
      createTime: toDateTime(now),
      // The outbound flight of a round trip can be changed. For other orders, the app decides.
      ...(orderType === 'NORMAL' && go.length === 1 && back.length === 1 && { opChangeType: 1 }),
    },
    goJourneys: journeys.slice(0, go.length).map(journey => ({ ...journey, joinPrice })),
    backJourneys: journeys.slice(go.length),
    passengers: booked,
    contact: { name: contact.name, telephone: contact.mobile },
    orderContact: { name: contact.name, telephone: contact.mobile },
    orderAnclProducts: toExtras(anclProducts, { itemId }, nextId),
    orderPayInfos: [],
    buyLuggage: orderType === 'NORMAL',
    own: {
      bookedAt: now,
      seats: legs.map(({ departure, fare }, index) => ({
        key: departure.key,
        fare,
        count: sitting.length,
        seatNos: sitting.flatMap(({ tickets }) => tickets[index]?.seatNo ?? []),
      })),
      refunds: [],
      earlierPayments: [],
      extrasAt: {},
    },
  };
  // Runs once tickets, included products and extras are all in place. payWithProduct charges again
  // after it has replaced the fares and emptied orderPayInfos.
  charge(order, { itemId }, totalPrice);
  return order;
}
