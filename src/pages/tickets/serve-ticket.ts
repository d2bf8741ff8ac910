import { toExtras, toServicedOrder } from '@/components/extras/serviced-order';
import { getAncilList } from '@/services/flight/flight';
import type { TripTicket } from '@/services/types/flight/trips';
import { useFlightDetail } from '@/utils/flight-stores';

const VALID = ['OPEN', 'OPEN FOR USE', 'CHECKED IN'];
/** It can still be flown on. */
export const isValid = (status = '') => VALID.includes(status);

/** Lets the screens that sell extras serve a ticket that was found by its number or by a document. */
export async function serveTicket(ticket: TripTicket, productType: string) {
  const flights = ticket.flights?.filter(({ segmentStatus }) => isValid(segmentStatus));
  const { resultData } = await getAncilList({ tripTicket: { ...ticket, flights }, productType });
  const { setDetail, setAncilList } = useFlightDetail.getState();
  setDetail(toServicedOrder(ticket));
  setAncilList(toExtras(resultData));
}
