import { oneOf, type Reader, text, useRouteParams } from '@/app/shell/route-params';
import { tripParams } from '../trip-params';

const isTrue: Reader<boolean> = value => String(value) === 'true';

/** Params from the flight list. */
export const params = {
  ...tripParams,
  shoppingKey: text,
  cabinClass: oneOf('Y', 'W', 'C'),
  showCouponPrice: isTrue,
  vip: isTrue,
  isTransfer: isTrue,
};

export function useDetailParams() {
  const { tripType = 'OW', voyageType = 'go', ...flight } = useRouteParams(params);
  return { tripType, voyageType, ...flight };
}
