import type { FlightStatusQuery } from '@/services/types/flight/trips';
import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { dayIn } from '../../seed/china-time';
import { findPlace } from '../../seed/flights/airports';
import { departOn, findFlight, flightsBetween } from '../../seed/flights/network';
import { toExternalStatus, toStatus } from '../../seed/trips/flight-status';

const cityOf = (code: string) => findPlace(code)?.cityCode ?? '';

/** Finds the airline's flights by number or route, from two days ago to two days ahead. */
function findDepartures({ flyDate, ...wish }: FlightStatusQuery) {
  if (flyDate < dayIn(-2) || flyDate > dayIn(2)) return [];
  const flights =
    'flightNo' in wish
      ? [findFlight(`QZ${wish.flightNo.replace(/\D/g, '')}`)]
      : flightsBetween(cityOf(wish.depApt), cityOf(wish.arrApt)).filter(
          ({ carrier, from, to }) =>
            carrier === 'QZ' && from.airportCode === wish.depApt && to.airportCode === wish.arrApt,
        );
  return flights.filter(flight => !!flight).map(flight => departOn(flight, flyDate));
}

/** Also for visitors, who may pick someone up at the airport. */
export function flightStatusRoutes({ answer }: Backend) {
  answer('POST /api/tkt/xbe/flight/status', ({ payload }) => {
    const departures = findDepartures(payload);
    // The airline reports this as a success without data. The app shows the message.
    if (!departures.length) throw new Refusal('200', '未查询到航班', 'We found no flights');
    return departures.map(departure => toStatus(departure));
  });
  // The external source only has flights up to today.
  answer('POST /api/tkt/xbe/flight/status.third', ({ payload }) =>
    payload.flyDate > dayIn(0) ? [] : findDepartures(payload).map(departure => toExternalStatus(departure)),
  );
}
