/*
 * Brings the chosen fares and extras of a booking up to current prices. Fares come first, one
 * direction after the other, then the offers for extras, and each result is written to the shared
 * booking before the next step. Every step reads the booking afresh through getBooking, because
 * the values from the last render would be outdated by then. A failing request rejects the whole
 * renewal, but updates already written stay.
 */
import type { Booking, FillinOrder } from '@/components/flight/booking-records';
import { isSameFare } from '@/components/flight/fare-facts';
import type { useFlightBooking } from '@/components/flight/flight-context';
import { isOfParentCarrier, legsOf } from '@/components/flight/journey';
import { fetchSeatPrices } from '@/components/flight/seat-offers';
import { getTicketSearchDetail, getTicketSearchDetailMulti } from '@/services/flight/flight';
import type { ChosenExtra } from '@/services/types/flight/ancillaries';
import type {
  CabinClass,
  Direction,
  FareJourney,
  FlightBrand,
  FlightJourney,
  TicketType,
  TripType,
} from '@/services/types/flight/search';
import { extrasOf, getBookingTotal, getPricedLegs } from './booking-price';

/** Returns the fares of an offer and of its nested offers. */
const faresOf = ({ brands = [], journeys = [] }: FareJourney): FlightBrand[] => [
  ...brands,
  ...journeys.flatMap(faresOf),
];

interface Trip {
  tripType: TripType;
  ticketType?: TicketType;
  shoppingKey?: string;
}

/** Reloads the prices of the chosen fares and extras. Returns the new total, and the extras that are no longer sold. */
export async function renewPrices(
  { getBooking, fetchAcilList, ...booking }: ReturnType<typeof useFlightBooking>,
  trip: Trip,
) {
  for (const direction of ['go', 'back'] as const) {
    const fares = await askFares(getBooking(), direction, trip);
    // The position in the list is the leg number. With nothing chosen in a direction, the list is
    // empty and nothing is updated.
    for (const [leg, fare] of fares.entries()) booking.updateBrands(fare, direction, leg);
  }
  // Has to finish before the booking is read again, since the new offers in ancilInfo decide the
  // prices of the extras.
  await fetchAcilList(trip.tripType, trip.shoppingKey);
  // This order still holds the extras as chosen. It is used again at the end to find the unsold
  // ones, which the updated order no longer contains.
  const { order, ancilInfo } = getBooking();
  const { passengers = [], anclProducts } = withOffers(order, ancilInfo);
  booking.updatePassengers(passengers);
  booking.updateAnclBindOrder(anclProducts);

  // Read once more, so that the total includes the new fares and the updated extras.
  const { flightStore, brands, order: renewed } = getBooking();
  return {
    total: getBookingTotal(getPricedLegs(flightStore, brands, trip.tripType), renewed, trip.ticketType),
    unsold: extrasOf(order).filter(extra => !findOffer(extra, ancilInfo)),
  };
}

/** Reloads the chosen fares of one direction. A fare that is no longer sold stays unchanged. */
async function askFares(
  { flightStore, brands }: Booking,
  direction: Direction,
  { shoppingKey, ticketType }: Trip,
): Promise<FlightBrand[]> {
  const isReturn = direction === 'back';
  const flight = isReturn ? flightStore.backFlightDetail : flightStore.goFlightDetail;
  const chosen = isReturn ? brands.backBrand : brands.goBrand;
  if (!flight || !chosen.length) return chosen;

  // The cabin class and the member offers are used only for a flight without further legs.
  const isDirect = !flight.moreFlights?.length;
  const { flightInfoKey } = flight;
  const query = {
    shoppingKey,
    flightInfoKey,
    back: isReturn,
    promoCodes: flightStore.queryParams?.promoCodes,
    cabinClass: isDirect ? (chosen[0]?.cabinClass as CabinClass | undefined) : undefined,
  };
  const hasOffers = ticketType === 'memberActive' && isDirect && !isOfParentCarrier(flight);
  const { resultData } = await (hasOffers
    ? getTicketSearchDetailMulti({ ...query, ticketType })
    : getTicketSearchDetail(query));
  // Flights without onePrice contribute an empty list and cost no request.
  const askSeats = ({ onePrice, flightNo }: FlightJourney) =>
    onePrice ? fetchSeatPrices({ shoppingKey, flightInfoKey, flightNo }) : [];
  const seats = await Promise.all(legsOf(flight).map(askSeats));
  const sold = [...legsOf(resultData).flatMap(faresOf), ...seats.flat()];
  // Current fields overwrite the old ones, so a fare chosen at 500 and now sold at 560 becomes
  // 560. Without a match, spreading undefined changes nothing.
  return chosen.map(fare => ({ ...fare, ...sold.find(now => isSameFare(now, fare)) }));
}

/**
 * Products of the extra's own flight take precedence over those of the whole order.
 */
const findOffer = (extra: ChosenExtra, { flightProducts, orderProducts }: Booking['ancilInfo']) =>
  [
    ...(flightProducts.find(({ flightNo }) => flightNo === extra.flightNo)?.anclProducts ?? []),
    ...orderProducts,
  ].find(({ productCode }) => productCode === extra.productCode);

/** Updates the prices of the chosen extras, and drops those that are no longer offered. */
function withOffers(order: FillinOrder, ancilInfo: Booking['ancilInfo']) {
  const renew = (extras: ChosenExtra[] = []) =>
    extras.flatMap(extra => {
      const offered = findOffer(extra, ancilInfo);
      // Only the price is replaced: two pieces at 40, now offered at 45, stay two pieces.
      return offered ? { ...extra, salePrice: offered.salePrice } : [];
    });
  return {
    passengers: order.passengers?.map(passenger => ({
      ...passenger,
      anclProducts: renew(passenger.anclProducts),
    })),
    anclProducts: renew(order.anclProducts),
  };
}
