import { useEffect, useState } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { getLocation, type LocationRecord } from '@/utils/location';
import { useCommonData } from './common-data/common-data';

/**
 * The position that screens work with, and that of the phone, which is asked once in a run of the app. They
 * differ when the user has chosen another place. Without a position screens have defaults of their own.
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the screen's opening locates by itself
  useEffect(() => {
    if (!autoPosition) locate(position => !position);
  }, []);

  return {
    location: changedPosition,
    autoPosition,
    loading,
    /**
     * Locates the phone anew and works with its position, unless the user chooses a place in the meantime. Resolves
     * with nothing when that fails.
     */
    refresh: usePersistFn(() => locate(position => position === changedPosition)),
  };
}
