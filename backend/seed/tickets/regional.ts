import { Refusal } from '../../refusal';
import type { FlightsAccount } from '../flights';
import { isUnpaid } from './payments';
import { journeysOf, type TicketOrder } from './records';

type Buyer = Pick<FlightsAccount, 'region' | 'regionalTrips'> & { ticketOrders: TicketOrder[] };

/** Whether an order was booked at the discount of a region. */
export const isRegional = ({ own }: TicketOrder) => own.seats.some(({ fare }) => fare.ticketType === 'QYZK');

/** The discount is for who has activated it, on one route and so many times. */
export function checkRegion({ region, regionalTrips, ticketOrders }: Buyer, order: TicketOrder) {
  if (!isRegional(order)) return;
  const cities = [region?.from, region?.to];
  const isOnRoute = journeysOf(order).every(
    ({ orgAirport, dstAirport }) =>
      cities.includes(orgAirport?.cityCode) && cities.includes(dstAirport?.cityCode),
  );
  if (!region?.isActive || !isOnRoute) {
    throw new Refusal(
      '4106',
      '您未激活该航线的区域航线权益',
      'You haven’t activated the discount for this route',
    );
  }
  const open = ticketOrders.filter(each => isRegional(each) && each.orderPayInfos.some(isUnpaid));
  if (open.length >= regionalTrips)
    throw new Refusal('4107', '您的优惠机票次数已用完', 'You have used up your flights at this discount');
}
