import { useEffect, useState } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { getLocation, type LocationRecord } from '@/utils/location';
import { useCommonData } from './common-data/common-data';

/**
 * Returns the position to use (`location`) and the phone's position (`autoPosition`), which is fetched once per start.
 * They differ if the user has chosen another place. Both may be missing.
 *
 *     const { location, loading, refresh } = useCommonPosition();
 */
export function useCommonPosition() {
  const { autoPosition, changedPosition, refresh: setItem } = useCommonData();
  const [loading, setLoading] = useState(!autoPosition);

  const locate = usePersistFn(async (isReplaced: (position?: LocationRecord | null) => boolean) => {
    setLoading(true);
    try {
      const location = await getLocation();
      await setItem('changedPosition', current => (isReplaced(current) ? location : current));
      await setItem('autoPosition', location);
      return location;
    } catch (error) {
      console.log('usePosition fail: ', error);
      return undefined;
    } finally {
      setLoading(false);
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only locates on mount
  useEffect(() => {
    if (!autoPosition) locate(position => !position);
  }, []);

  return {
    location: changedPosition,
    autoPosition,
    loading,
    /**
     * Locates the phone again and uses its position, unless the user chooses a place in the meantime. Resolves with
     * undefined after a failure.
     */
    refresh: usePersistFn(() => locate(position => position === changedPosition)),
  };
}
