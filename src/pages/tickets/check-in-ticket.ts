import { handedOver, needed } from '@/app/shell/route-params';
import type { CheckInFlight, CheckInTicket } from '@/services/types/flight/check-in';
import { monthDayText } from '@/utils/date-texts';

/** A ticket with the name that the traveller entered. */
export type NamedTicket = CheckInTicket & { guestName?: string };

export const params = { ticket: needed(handedOver<NamedTicket>()) };

/** Formats the date and the route, such as "08月01日" and "上海-北京". */
export const describeFlight = (
  { departDate, orgAirport, dstAirport }: CheckInFlight = {},
  separator = '-',
) => ({
  date: departDate ? monthDayText(departDate.slice(0, 10)) : '',
  route: [orgAirport?.cityName, dstAirport?.cityName].join(separator),
});
