import { useRouteParams } from '@/app/shell/route-params';
import { tripParams } from '../trip-params';

/** Params from the search form, or from the choice of the outbound flight. */
export function useListParams() {
  const { tripType = 'OW', voyageType = 'go', ...search } = useRouteParams(tripParams);
  return { tripType, voyageType, ...search };
}
