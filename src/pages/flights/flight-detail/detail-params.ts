import { flag, oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { tripParams } from '../trip-params';

/** Params from the flight list. */
export const params = {
  ...tripParams,
  shoppingKey: text,
  cabinClass: oneOf('Y', 'W', 'C'),
  /** Undefined for the back end's default. */
  showCouponPrice: flag,
  vip: flag,
  isTransfer: flag,
};

export function useDetailParams() {
  const { tripType = 'OW', voyageType = 'go', ...flight } = useRouteParams(params);
  return { tripType, voyageType, ...flight };
}
