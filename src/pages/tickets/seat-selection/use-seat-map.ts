import { useEffect, useState } from 'react';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { fetchSeatMap } from '@/services/flight/check-in';
import { isUnauthorized } from '@/services/request-error';
import type { CheckInTicket } from '@/services/types/flight/check-in';
import { useRecord } from '@/utils/hooks/use-record';

/** Removes the dashes of a ticket number or date, as check-in needs them. */
export const digits = (text = '') => text.replaceAll('-', '');

export const flightOf = ({ flightInfo, flyDate }: CheckInTicket) => ({
  flightNo: flightInfo?.flightNo ?? '',
  flightDate: digits(flyDate),
  deptAptCode: flightInfo?.orgAirport?.airportCode ?? '',
  arvAptCode: flightInfo?.dstAirport?.airportCode ?? '',
});

/** Loads the seats of the ticket's flight. Closes the screen if that fails at first. */
export function useSeatMap(ticket: CheckInTicket) {
  const leave = useLeave();
  const { answer, loading, error } = useRecord(fetchSeatMap, {
    ...flightOf(ticket),
    tktNumber: digits(ticket.ticketNo),
  });
  // Later the last seats stay, because the passenger needs the boarding pass below them: the flight may be delayed until
  // the next day, or the back end may no longer offer seats.
  const [map, setMap] = useState(answer);
  if (answer && answer !== map) setMap(answer);
  const isMissing = !map && !loading;
  const close = usePersistFn(() => {
    if (error && !isUnauthorized(error)) Toast.info(error.message);
    leave();
  });
  useEffect(() => {
    if (isMissing) close();
  }, [isMissing]);
  return map;
}
