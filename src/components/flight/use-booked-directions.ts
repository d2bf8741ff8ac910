/*
 * Combines the trip type from the route with the flights and fares of the booking context into a
 * list of directions, outbound first.
 */
import { oneOf, useRouteParams } from '@/app/shell/route-params';
import type { Direction, FlightBrand, FlightJourney } from '@/services/types/flight/search';
import { useFlightBooking } from './flight-context';
import { legsOf } from './journey';

/** One direction of the current booking, with the selected fare of each leg. */
export interface BookedDirection {
  direction: Direction;
  legs: FlightJourney[];
  fares: FlightBrand[];
}

export const tripTypeParams = { tripType: oneOf('OW', 'RT') };

export function useBookedDirections(): BookedDirection[] {
  const { tripType } = useRouteParams(tripTypeParams);
  const { flightStore, brands } = useFlightBooking();
  const directions: BookedDirection[] = [
    { direction: 'go', legs: legsOf(flightStore.goFlightDetail), fares: brands.goBrand },
    {
      direction: 'back',
      legs: tripType === 'RT' ? legsOf(flightStore.backFlightDetail) : [],
      fares: brands.backBrand,
    },
  ];
  // Only the legs decide, not the fares. A one-way trip has at most one entry, even if the store
  // still holds a return flight.
  return directions.filter(({ legs }) => legs.length > 0);
}
