import { oneOf, text, useRouteParams } from '@/app/shell/route-params';

/** What the search form, or the choice of the outbound flight, opens the list with. */
export function useListParams() {
  const params = useRouteParams({
    tripType: oneOf('OW', 'RT'),
    voyageType: oneOf('go', 'back'),
    ticketType: text,
    promoCode: text,
  });
  return { ...params, tripType: params.tripType ?? 'OW', voyageType: params.voyageType ?? 'go' };
}
