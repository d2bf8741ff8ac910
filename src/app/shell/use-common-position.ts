import { useEffect, useState } from 'react';
import { usePersistFn } from '@/utils/hooks/use-persist-fn';
import { getLocation } from '@/utils/location';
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

  /** Locates the phone anew and works with its position. Resolves with nothing when that fails. */
  const refresh = usePersistFn(async () => {
    setLoading(true);
    try {
      const location = await getLocation();
      // A place that the user has chosen in the meantime stays.
      await setItem('changedPosition', current => (current === changedPosition ? location : current));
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
    if (!autoPosition) refresh();
  }, []);

  return {
    location: changedPosition,
    autoPosition,
    loading,
    refresh,
  };
}
