import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { translate } from '@/i18n/intl';
import type { FlightJourney } from '@/services/types/flight/search';
import { tinyWeekdayText } from '@/utils/date-texts';

/** A flight of a search, or one of an order, whose times hold their dates. */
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

/** The flights that people sit in one after the other. */
export const legsOf = <Flight extends { moreFlights?: Flight[] }>(journey?: Flight | null): Flight[] =>
  journey ? [journey, ...(journey.moreFlights ?? [])] : [];

export const lastLegOf = <Flight extends { moreFlights?: Flight[] }>(journey: Flight): Flight =>
  journey.moreFlights?.at(-1) ?? journey;

const isDate = (text?: string) => !!text && isValid(parseISO(text));

/** "08:05", out of a date and time too. */
export const clockOf = (time: string) => (isDate(time) ? time.slice(11, 16) : time);

/** "03-07 周六" from a date, or from a time that holds one. */
export function dayLabelOf(date: string | undefined, time: string): string {
  const day = [date, time].find(isDate);
  return tinyWeekdayText(day);
}

/** How many calendar days after its departure a journey lands. */
export function daysOnTheWay(journey: ShownFlight): number {
  const { arrivalDate, arrivalTime } = lastLegOf(journey);
  const [start, end] = isDate(journey.departTime)
    ? [journey.departTime, arrivalTime]
    : [journey.departDate, arrivalDate];
  return start && end ? differenceInCalendarDays(parseISO(end), parseISO(start)) || 0 : 0;
}

/**
 * In minutes. Searches for flights to change to, or to exchange something for, tell it in the field of a single flight,
 * also where people change planes.
 */
export const travelTimeOf = ({ flightTime, totalFlightTime = flightTime }: ShownFlight) => totalFlightTime;

const PARENT_CARRIER = 'DQ';
export const isOfParentCarrier = ({
  airlineCode,
  realAirlineCode,
}: Pick<ShownFlight, 'airlineCode' | 'realAirlineCode'>) =>
  airlineCode === PARENT_CARRIER || realAirlineCode === PARENT_CARRIER;

/** "--" stands for a terminal that nobody knows. */
export const terminalOf = (terminal?: string) => (terminal && terminal !== '--' ? terminal : '');

/** "上海 虹桥 T2". */
export const placeOf = ({ cityName, airportName }: ShownFlight['orgAirport'] = {}, terminal?: string) =>
  [cityName, airportName, terminalOf(terminal)].filter(Boolean).join(' ');

/** "上海虹桥", as it stands in one with other places. */
export const joinedPlaceOf = ({ cityName = '', airportName = '' }: ShownFlight['orgAirport']) =>
  translate('flights.place.joined', '{city}{airport}', { city: cityName, airport: airportName }).trim();

export const flightNameOf = (flight: ShownFlight) =>
  `${flight.realAirlineName || flight.airlineName || ''} ${flight.realFlightNo || flight.flightNo}`.trim();

/** Connections that are sold as one journey. */
export const isThrough = ({ tripTag }: Pick<FlightJourney, 'tripTag'>) => tripTag === 'through journey';
