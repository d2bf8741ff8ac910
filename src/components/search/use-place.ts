import { useCommonPosition } from '@/app/shell/use-common-position';

/** Used until the phone's position is known. */
const DEFAULT = { lon: 120.080074, lat: 30.132317 };

/** Returns the position for searches in the mall. */
export function usePlace() {
  const { location } = useCommonPosition();
  return { lon: location?.longitude || DEFAULT.lon, lat: location?.latitude || DEFAULT.lat };
}
