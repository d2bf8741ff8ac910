import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import type { FlightJourney } from '@/services/types/flight/search';

/** The flights that people sit in one after the other. */
export const legsOf = (journey: FlightJourney): FlightJourney[] => [journey, ...(journey.moreFlights ?? [])];

export const lastLegOf = (journey: FlightJourney) => journey.moreFlights?.at(-1) ?? journey;

/** How many calendar days after its departure a journey lands. */
export function daysOnTheWay(journey: FlightJourney): number {
  const { arrivalDate } = lastLegOf(journey);
  if (!journey.departDate || !arrivalDate) return 0;
  return differenceInCalendarDays(parseISO(arrivalDate), parseISO(journey.departDate));
}

const PARENT_CARRIER = 'DQ';
export const isOfParentCarrier = ({ airlineCode, realAirlineCode }: FlightJourney) =>
  airlineCode === PARENT_CARRIER || realAirlineCode === PARENT_CARRIER;

/** "--" stands for a terminal that nobody knows. */
export const terminalOf = (terminal?: string) => (terminal && terminal !== '--' ? terminal : '');

export const flightNameOf = (flight: FlightJourney) =>
  `${flight.realAirlineName || flight.airlineName || ''} ${flight.realFlightNo || flight.flightNo}`.trim();
