import { handedOver, oneOf, text } from '@/app/shell/route-params';
import type { Booking } from '@/components/flight/booking-records';

/** Which search a screen belongs to. */
export const searchParams = {
  ticketType: oneOf('memberActive', 'NORMAL', 'POLICE', 'UPGRADE', 'QYZK'),
  promoCode: text,
};

/** Which direction of a trip a screen is about, with the booking so far. */
export const tripParams = {
  ...searchParams,
  tripType: oneOf('OW', 'RT'),
  voyageType: oneOf('go', 'back'),
  booking: handedOver<Booking>(),
};
