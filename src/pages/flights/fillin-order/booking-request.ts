/*
 * Turns the filled-in order form into what the later steps need: the fares being bought, the
 * booking request, the insured flights for the insurer, and an answer to whether an existing order
 * covers the same trip. The exported functions that deal with flights take a `FilledBooking`, and
 * the return direction counts only when `tripType` is 'RT', so a return flight still in the store
 * is ignored for other trips. `toBookRequest` builds on `toFares` and adds each passenger's seats,
 * while `toInsuredFlights` and `isOrderOf` share `flightsOf`.
 */
import type { ChosenFares, FillinOrder, FlightStore } from '@/components/flight/booking-records';
import { legsOf } from '@/components/flight/journey';
import type { JourneyPriceInfo, TicketBookRequest } from '@/services/types/flight/booking';
import type { FlightOrder } from '@/services/types/flight/orders';
import type { FlightBrand, FlightJourney, TicketType, TripType } from '@/services/types/flight/search';
import type { SeatMapSeat } from '@/services/types/flight/seats';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import {
  contactInfoTransform,
  flightInfoTransform,
  normalizeDocumentNumber,
  passengerInfoTransform,
  passengerToInsuredInfo,
} from '@/utils/identity';

export interface FilledBooking {
  flightStore: FlightStore;
  brands: ChosenFares;
  order: FillinOrder;
  tripType: TripType;
  ticketType?: TicketType;
}

/**
 * Keeps the order of the fares, because `withSeat` later puts the seat on the first one.
 * `joinPrice` is sent for the outbound direction only, and an empty `seatProductCode` leaves its
 * key out altogether.
 */
const toPriceInfo = (
  journey: FlightJourney | null | undefined,
  fares: FlightBrand[],
  isOutbound: boolean,
): JourneyPriceInfo => ({
  flightInfoKey: journey?.flightInfoKey,
  pricePointUUIDs: fares.map(({ pricePointUUID, joinPrice, seatProductCode }) => ({
    pricePointUUID,
    ...(isOutbound && { joinPrice }),
    ...(seatProductCode && { seatProductCode }),
  })),
});

/** The flights and fares being bought. */
export const toFares = ({ flightStore, brands, tripType }: Omit<FilledBooking, 'order'>) => ({
  goPriceInfo: toPriceInfo(flightStore.goFlightDetail, brands.goBrand, true),
  backPriceInfo:
    tripType === 'RT' ? toPriceInfo(flightStore.backFlightDetail, brands.backBrand, false) : null,
});

/** A seat belongs to the first flight of its direction. */
function withSeat<Info extends JourneyPriceInfo | null>(
  info: Info,
  seats: SeatMapSeat[] = [],
  passengerId?: number | string,
): Info {
  // Covers the null return direction of a trip that isn't 'RT', and keeps `seatNo` out of the
  // fares when no seats were chosen.
  if (!info || !seats.length) return info;
  const seatNo = seats.find(seat => seat.passengerId === passengerId)?.seatNo;
  // Builds new objects because all passengers share the same price info: writing into it would
  // hand one passenger's seat to the next. With fares A and B and seat 31A, the result is A with
  // 31A, then B unchanged.
  const [first, ...later] = info.pricePointUUIDs;
  return first ? { ...info, pricePointUUIDs: [{ ...first, seatNo }, ...later] } : info;
}

export function toBookRequest(
  booking: FilledBooking,
  { totalPrice, refusemeal }: Pick<TicketBookRequest, 'totalPrice' | 'refusemeal'>,
): TicketBookRequest {
  const { order, flightStore, ticketType } = booking;
  // Worked out once for the whole order, since passengers differ only in the seats added below.
  const { goPriceInfo, backPriceInfo } = toFares(booking);
  const { passengers = [], contact = {}, anclProducts = [], onePriceSeatInfo, jjcInfo } = order;
  return {
    shoppingKey: flightStore.flightList?.shoppingKey,
    anclProducts,
    totalPrice,
    refusemeal,
    contact: contactInfoTransform(contact),
    passengers: passengers.map(passenger => {
      const record = passengerInfoTransform({
        ...passenger,
        goPriceInfo: withSeat(goPriceInfo, onePriceSeatInfo?.goSeatList, passenger.id),
        backPriceInfo: withSeat(backPriceInfo, onePriceSeatInfo?.backSeatList, passenger.id),
      });
      // For a 'POLICE' ticket the certificate is merged in last, so its two fields win while the
      // other document fields of the record stay.
      if (ticketType !== 'POLICE') return record;
      const certificate = { gmjcId: jjcInfo?.idNo, gmjcType: jjcInfo?.type };
      return { ...record, type: 'GMJC', documentInfo: { ...record.documentInfo, ...certificate } };
    }),
  };
}

/**
 * Insurance is read from the passenger's own extras, not from the `anclProducts` of the order.
 */
const insurancesOf = ({ anclProducts = [] }: NonNullable<FillinOrder['passengers']>[number]) =>
  anclProducts.filter(({ productType }) => productType === ANCL_TYPE.BX);

export const hasInsurance = ({ passengers = [] }: FillinOrder) =>
  passengers.some(passenger => insurancesOf(passenger).length > 0);

const flightsOf = ({ flightStore: { goFlightDetail, backFlightDetail }, tripType }: FilledBooking) =>
  [goFlightDetail, tripType === 'RT' ? backFlightDetail : undefined].flatMap(legsOf);

/** The insured passengers of each flight, for the insurer. */
export function toInsuredFlights(booking: FilledBooking) {
  const insured = (booking.order.passengers ?? []).filter(passenger => insurancesOf(passenger).length > 0);
  // Gives one entry per flight and insured passenger, grouped by flight: two flights and three
  // insured people make six entries. `itemInfo` then keeps just the products bought for that
  // flight number.
  return flightsOf(booking).flatMap(leg =>
    insured.map(passenger => {
      const person = passengerToInsuredInfo(passenger);
      return {
        aviation: flightInfoTransform(leg),
        applicant: person,
        insurant: person,
        itemInfo: insurancesOf(passenger)
          .filter(({ flightNo }) => flightNo === leg.flightNo)
          .map(({ supplierProductNo }) => ({ gid: supplierProductNo })),
      };
    }),
  );
}

/** Whether an order is for the same flights and passengers as a booking. */
export function isOrderOf(
  { goJourneys = [], backJourneys = [], passengers = [] }: FlightOrder,
  booking: FilledBooking,
) {
  const booked = [...goJourneys, ...backJourneys].map(({ flightNo }) => flightNo);
  const documents = passengers.map(({ passengerInfo }) => passengerInfo.documentInfo?.docId);
  // The counts are compared as well, because the document check starts from the people of the
  // booking and wouldn't notice an additional passenger in the order.
  const people = booking.order.passengers ?? [];
  return (
    flightsOf(booking).every(({ flightNo }) => booked.includes(flightNo)) &&
    passengers.length === people.length &&
    people.every(({ certificateNo = '' }) =>
      // An order may lack a passenger's document. It then matches any passenger.
      documents.some(
        docId => !docId || normalizeDocumentNumber(docId) === normalizeDocumentNumber(certificateNo),
      ),
    )
  );
}
