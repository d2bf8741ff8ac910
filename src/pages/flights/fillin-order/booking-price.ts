import { sumExtras } from '@/components/extras/chosen-extras';
import type {
  ChosenFares,
  ChosenPassenger,
  FillinOrder,
  FlightStore,
} from '@/components/flight/booking-records';
import { legsOf } from '@/components/flight/journey';
import type { ChosenExtra } from '@/services/types/flight/ancillaries';
import type {
  FlightBrand,
  FlightJourney,
  PassengerFareType,
  TicketType,
  TripType,
} from '@/services/types/flight/search';

export const FARE_TYPES: readonly PassengerFareType[] = ['ADT', 'CHD', 'INF', 'GMJC'];

export type PassengerCounts = Record<PassengerFareType, number>;

/** Tickets for disabled soldiers and police have one fare for all passengers. */
export function countPassengers(passengers: ChosenPassenger[], ticketType?: TicketType): PassengerCounts {
  const count = (type: PassengerFareType) =>
    passengers.filter(({ passengerType = 'ADT' }) => passengerType === type).length;
  return ticketType === 'POLICE'
    ? { ADT: 0, CHD: 0, INF: 0, GMJC: passengers.length }
    : { ADT: count('ADT'), CHD: count('CHD'), INF: count('INF'), GMJC: count('GMJC') };
}

/** A flight of the trip with its chosen fare. */
export interface PricedLeg {
  journey: FlightJourney;
  fare?: FlightBrand;
}

export function getPricedLegs(
  { goFlightDetail, backFlightDetail }: FlightStore,
  { goBrand, backBrand }: ChosenFares,
  tripType?: TripType,
): PricedLeg[] {
  const pair = (journey: FlightJourney | null | undefined, fares: FlightBrand[]) =>
    legsOf(journey).map((leg, index) => ({ journey: leg, fare: fares[index] }));
  return [...pair(goFlightDetail, goBrand), ...(tripType === 'RT' ? pair(backFlightDetail, backBrand) : [])];
}

/** Returns the prices of a fare by passenger type. Prices without an amount are skipped. */
export const pricesOf = (fare?: FlightBrand) =>
  new Map(
    fare?.salePrices
      ?.filter(({ price }) => Number.isFinite(price))
      .map(price => [price.psgType, price] as const),
  );

/** Returns undefined if the fare isn't sold to one of the passengers. */
export function getFareTotal(fare: FlightBrand | undefined, counts: PassengerCounts): number | undefined {
  const prices = pricesOf(fare);
  let total = 0;
  for (const type of FARE_TYPES) {
    if (!counts[type]) continue;
    const price = prices.get(type);
    if (!price) return undefined;
    total += (price.price + (price.yq ?? 0) + (price.tax ?? 0)) * counts[type];
  }
  return total;
}

export const extrasOf = ({ passengers = [], anclProducts = [] }: FillinOrder): ChosenExtra[] => [
  ...passengers.flatMap(passenger => passenger.anclProducts ?? []),
  ...anclProducts,
];

/** Returns the total price, or undefined if a fare has no price for one of the passengers. */
export function getBookingTotal(legs: PricedLeg[], order: FillinOrder, ticketType?: TicketType) {
  const counts = countPassengers(order.passengers ?? [], ticketType);
  let total = sumExtras(extrasOf(order));
  for (const { fare } of legs) {
    const price = getFareTotal(fare, counts);
    if (price === undefined) return undefined;
    total += price;
  }
  return Math.round(total * 100) / 100;
}
