import { useRouteParams } from '@/app/shell/route-params';
import { tripParams } from '../trip-params';

/** What the search form, or the choice of the outbound flight, opens the list with. */
export function useListParams() {
  const { tripType = 'OW', voyageType = 'go', ...search } = useRouteParams(tripParams);
  return { tripType, voyageType, ...search };
}
