import { departureOf, type Sort, sortJourneys } from '@/components/flight/flight-list/sort-journeys';
import { isThroughJourney, lastLegOf } from '@/components/flight/journey';
import { momentOf } from '@/platform/china-time';
import type { FlightBrand, FlightJourney } from '@/services/types/flight/search';
import { HOTEL_FARE_CODE } from '@/utils/constants/fares';

const isDirect = ({ moreFlights }: FlightJourney) => !moreFlights?.length;

/**
 * Returns the flights that leave after the outbound flight has landed, and those without valid times. Fares
 * with a hotel have their own return flights.
 */
export function returnsAfter(
  outbound: FlightJourney | null | undefined,
  outboundFares: FlightBrand[],
  journeys: FlightJourney[],
) {
  const { arrivalDate, arrivalTime } = outbound ? lastLegOf(outbound) : {};
  const landing = arrivalDate && arrivalTime ? momentOf(`${arrivalDate} ${arrivalTime}`) : 0;
  const isWithHotel = outboundFares.some(({ pricePointUUID }) =>
    HOTEL_FARE_CODE.some(code => pricePointUUID?.includes(code)),
  );
  return journeys.filter(
    journey =>
      !(departureOf(journey) <= landing) && (!isWithHotel || journey.productTags?.includes('JJJ_TH')),
  );
}

/** Direct flights of other airlines aren't on sale. Connections may contain them. */
export function groupJourneys(journeys: FlightJourney[], sort: Sort) {
  const sorted = sortJourneys(journeys, sort);
  const directsOf = (carrier: string) =>
    sorted.filter(journey => isDirect(journey) && journey.airlineCode === carrier);
  return {
    directs: [...directsOf('QZ'), ...directsOf('DQ')],
    through: sorted.filter(isThroughJourney),
    transfers: sorted.filter(journey => !isDirect(journey) && !isThroughJourney(journey)),
  };
}
