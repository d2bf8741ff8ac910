import { useState } from 'react';
import { fetchSegList } from '@/services/flight/flight';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { quietly } from '@/services/quietly';
import type { CouponState } from '@/services/types/codes';
import { useAppReturn } from '@/utils/hooks/use-refetch';
import type { NamedTicket } from '../check-in-ticket';
import { toLookup } from '../ticket-lookup/lookup-form';

async function findAgain({ guestName, ticketNo, flightInfo }: NamedTicket) {
  const { name, ceNumber: idNo, flightNo } = toLookup(guestName, ticketNo, flightInfo?.flightNo);
  const { data } = await fetchSegList({ name, idType: 'TN', idNo, flightNo });
  return data?.tickets?.find(found => found.flightInfo?.flightNo === flightInfo?.flightNo);
}

/**
 * Statuses that tell whether the passenger is checked in. Under any other, such as "SECURITY" or "DELAYED", they still need
 * the boarding pass.
 */
const CHECK_IN_STATUSES: (CouponState | undefined)[] = [
  'CHECKED IN',
  'OPEN FOR USE',
  'OPEN',
  'REFUNDED',
  'SUSPENDED',
  'VOID',
  'EXCHANGED',
  'EXCHANGEDREISSUED',
];

/**
 * Returns the ticket, and looks it up again when the user returns to the app: the flight's time may have changed, or the
 * passenger may have checked in on another phone.
 */
export function useCurrentTicket(ticket: NamedTicket): NamedTicket {
  const [current, setCurrent] = useState(ticket);
  useAppReturn(() => {
    quietly(() => findAgain(ticket))
      .then(found => {
        if (!found) return;
        const status = CHECK_IN_STATUSES.includes(found.status) ? found.status : current.status;
        setCurrent({ ...found, status, guestName: ticket.guestName });
      })
      .catch(ignoreRequestError);
  });
  return current;
}
