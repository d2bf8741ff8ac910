import { oneOf, text, useRouteParams } from '@/app/shell/route-params';

const isTrue = (value: unknown) => String(value) === 'true';

/** What the list of flights opens a flight with. */
export function useDetailParams() {
  const params = useRouteParams({
    tripType: oneOf('OW', 'RT'),
    voyageType: oneOf('go', 'back'),
    shoppingKey: text,
    ticketType: text,
    cabinClass: oneOf('Y', 'W', 'C'),
    promoCode: text,
    showCouponPrice: isTrue,
    vip: isTrue,
    isTransfer: isTrue,
  });
  return { ...params, tripType: params.tripType ?? 'OW', voyageType: params.voyageType ?? 'go' };
}
