import { useCommonPosition } from '@/app/shell/use-common-position';

/** Where the mall looks for the user until the phone knows better. */
const DEFAULT = { lon: 120.080074, lat: 30.132317 };

/** The place for which the mall is searched. */
export function usePlace() {
  const { location } = useCommonPosition();
  return { lon: location?.longitude || DEFAULT.lon, lat: location?.latitude || DEFAULT.lat };
}
