import { oneOf, text } from '@/app/shell/route-params';

/** Which search a screen belongs to. */
export const searchParams = {
  ticketType: oneOf('memberActive', 'NORMAL', 'POLICE', 'UPGRADE', 'QYZK'),
  promoCode: text,
};

/** Which direction of a trip a screen is about. */
export const tripParams = {
  ...searchParams,
  tripType: oneOf('OW', 'RT'),
  voyageType: oneOf('go', 'back'),
};
