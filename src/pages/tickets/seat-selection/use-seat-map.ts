import { useEffect, useEffectEvent, useState } from 'react';
import { useLeave } from '@/platform/navigation';
import { fetchSeatMap } from '@/services/flight/check-in';
import { ignoreRequestError } from '@/services/ignore-request-error';
import type { CheckInSeatMap, CheckInTicket } from '@/services/types/flight/check-in';

/** How check-in wants ticket numbers and dates. */
export const digits = (text = '') => text.replaceAll('-', '');

export const flightOf = ({ flightInfo, flyDate }: CheckInTicket) => ({
  flightNo: flightInfo?.flightNo ?? '',
  flightDate: digits(flyDate),
  deptAptCode: flightInfo?.orgAirport?.airportCode ?? '',
  arvAptCode: flightInfo?.dstAirport?.airportCode ?? '',
});

/** The seats of the ticket's flight. The screen closes when they can't be had. */
export function useSeatMap(ticket: CheckInTicket) {
  const [map, setMap] = useState<CheckInSeatMap>();
  const leave = useLeave();
  const load = useEffectEvent(async () => {
    const query = { ...flightOf(ticket), tktNumber: digits(ticket.ticketNo) };
    const answer = await fetchSeatMap(query).catch(ignoreRequestError);
    if (answer) setMap(answer);
    else leave();
  });
  useEffect(() => {
    load();
  }, []);
  return map;
}
