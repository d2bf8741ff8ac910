import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { translate } from '@/i18n/intl';
import type { FlightJourney } from '@/services/types/flight/search';
import { tinyWeekdayText } from '@/utils/date-texts';

/** Flight of a search or of an order. The times of an order include the date. */
export interface ShownFlight
  extends Pick<
    Partial<FlightJourney>,
    | 'airlineCode'
    | 'airlineName'
    | 'realAirlineCode'
    | 'realAirlineName'
    | 'realFlightNo'
    | 'depTerminal'
    | 'arrTerminal'
    | 'departDate'
    | 'arrivalDate'
    | 'flightTime'
    | 'planeType'
    | 'totalFlightTime'
    | 'stopInfos'
  > {
  flightNo: string;
  orgAirport: { cityName?: string; airportName?: string };
  dstAirport: { cityName?: string; airportName?: string };
  departTime: string;
  arrivalTime: string;
  moreFlights?: ShownFlight[];
}

/** Returns the flights of a journey in order. */
export const legsOf = <Flight extends { moreFlights?: Flight[] }>(journey?: Flight | null): Flight[] =>
  journey ? [journey, ...(journey.moreFlights ?? [])] : [];

export const lastLegOf = <Flight extends { moreFlights?: Flight[] }>(journey: Flight): Flight =>
  journey.moreFlights?.at(-1) ?? journey;

const isDate = (text?: string) => !!text && isValid(parseISO(text));

/** Returns the time as "08:05", also from a date and time. Empty for a date alone, because the time is unknown. */
export const clockOf = (time: string) => (isDate(time) ? time.slice(11, 16) : time);

/** Formats a day as "03-07 周六". Without a date, uses the one in the time. */
export function dayLabelOf(date: string | undefined, time: string): string {
  const day = [date, time].find(isDate);
  return tinyWeekdayText(day);
}

/** Returns the number of calendar days between departure and arrival. */
export function arrivalDayOffset(journey: ShownFlight): number {
  const { arrivalDate, arrivalTime } = lastLegOf(journey);
  const [start, end] = isDate(journey.departTime)
    ? [journey.departTime, arrivalTime]
    : [journey.departDate, arrivalDate];
  return start && end ? differenceInCalendarDays(parseISO(end), parseISO(start)) || 0 : 0;
}

/** Returns the number of days like "+1", or "-1" for a flight over the date line. Empty on the same day. */
export function arrivalDayMark(journey: ShownFlight): string {
  const days = arrivalDayOffset(journey);
  return days ? `${days > 0 ? '+' : ''}${days}` : '';
}

/**
 * Returns the duration in minutes. Flights for changes and exchanges have only `flightTime`, which then covers the
 * whole journey.
 */
export const travelTimeOf = ({ flightTime, totalFlightTime = flightTime }: ShownFlight) => totalFlightTime;

const PARENT_CARRIER = 'DQ';
export const isOfParentCarrier = ({
  airlineCode,
  realAirlineCode,
}: Pick<ShownFlight, 'airlineCode' | 'realAirlineCode'>) =>
  airlineCode === PARENT_CARRIER || realAirlineCode === PARENT_CARRIER;

/** The back end sends "--" for an unknown terminal. */
export const terminalOf = (terminal?: string) => (terminal && terminal !== '--' ? terminal : '');

/** Formats a place as "上海 虹桥 T2". */
export const placeOf = ({ cityName, airportName }: ShownFlight['orgAirport'] = {}, terminal?: string) =>
  [cityName, airportName, terminalOf(terminal)].filter(Boolean).join(' ');

/** Formats a place as "上海虹桥". */
export const joinedPlaceOf = ({ cityName = '', airportName = '' }: ShownFlight['orgAirport']) =>
  translate('flights.place.joined', '{city}{airport}', { city: cityName, airport: airportName }).trim();

export const flightNameOf = (flight: ShownFlight) =>
  [flight.realAirlineName || flight.airlineName, flight.realFlightNo || flight.flightNo]
    .filter(Boolean)
    .join(' ');

/** Whether a connection is sold as one journey. */
export const isThroughJourney = ({ tripTag }: Pick<FlightJourney, 'tripTag'>) =>
  tripTag === 'through journey';
