import { handedOver, oneOf, text } from '@/app/shell/route-params';
import type { Booking } from '@/components/flight/booking-records';

/** The search a screen belongs to. */
export const searchParams = {
  ticketType: oneOf('memberActive', 'NORMAL', 'POLICE', 'UPGRADE', 'QYZK'),
  promoCode: text,
};

/** The direction a screen is for, and the booking so far. */
export const tripParams = {
  ...searchParams,
  tripType: oneOf('OW', 'RT'),
  voyageType: oneOf('go', 'back'),
  booking: handedOver<Booking>(),
};
