/*
 * Lists the directions of the trip with their flights and fares, outbound first. The route's trip
 * type decides whether the stored return flight counts. `useBookedDirections` applies the same
 * rules to the same sources, so a change in one makes their results differ.
 */
import { oneOf, useRouteParams } from '@/app/shell/route-params';
import type { Direction, FlightBrand, FlightJourney } from '@/services/types/flight/search';
import { useFlightBooking } from './flight-context';
import { legsOf } from './journey';

/** A direction of the trip that is being booked, with the fare of each flight. */
export interface Way {
  direction: Direction;
  legs: FlightJourney[];
  fares: FlightBrand[];
}

export const wayParams = { tripType: oneOf('OW', 'RT') };

export function useWays(): Way[] {
  const { tripType } = useRouteParams(wayParams);
  const { flightStore, brands } = useFlightBooking();
  const ways: Way[] = [
    { direction: 'go', legs: legsOf(flightStore.goFlightDetail), fares: brands.goBrand },
    {
      direction: 'back',
      legs: tripType === 'RT' ? legsOf(flightStore.backFlightDetail) : [],
      fares: brands.backBrand,
    },
  ];
  // Empty as long as no flight has legs.
  return ways.filter(({ legs }) => legs.length > 0);
}
