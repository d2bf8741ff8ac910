import { type ServicedOrderOffer, toExtras, toServicedOrder } from '@/components/extras/serviced-order';
import { getAncilList } from '@/services/flight/flight';
import type { ExtraType } from '@/services/types/codes';
import type { TripTicket } from '@/services/types/flight/trips';

const VALID = ['OPEN', 'OPEN FOR USE', 'CHECKED IN'];
/** Whether a ticket with this status can still be used. */
export const isValid = (status = '') => VALID.includes(status);

/** Prepares a ticket that was found by number or document for the screens that sell extras. */
export async function prepareTicket(ticket: TripTicket, productType: ExtraType): Promise<ServicedOrderOffer> {
  const flights = ticket.flights?.filter(({ segmentStatus }) => isValid(segmentStatus));
  const { resultData } = await getAncilList({ tripTicket: { ...ticket, flights }, productType });
  return { order: toServicedOrder(ticket), offers: toExtras(resultData), isLookedUp: true };
}
