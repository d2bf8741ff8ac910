import { type ServicedOrderOffer, toExtras, toServicedOrder } from '@/components/extras/serviced-order';
import { getAncilList } from '@/services/flight/flight';
import type { ExtraType } from '@/services/types/codes';
import type { TripTicket } from '@/services/types/flight/trips';

const VALID = ['OPEN', 'OPEN FOR USE', 'CHECKED IN'];
/** It can still be flown on. */
export const isValid = (status = '') => VALID.includes(status);

/** A ticket that was found by its number or by a document, with what the screens that sell extras offer for it. */
export async function serveTicket(ticket: TripTicket, productType: ExtraType): Promise<ServicedOrderOffer> {
  const flights = ticket.flights?.filter(({ segmentStatus }) => isValid(segmentStatus));
  const { resultData } = await getAncilList({ tripTicket: { ...ticket, flights }, productType });
  return { order: toServicedOrder(ticket), offers: toExtras(resultData) };
}
