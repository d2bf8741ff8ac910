import { useEffect } from 'react';
import { ignoreRequestError } from '@/services/ignore-request-error';
import type { RequestError } from '@/services/request-error';
import { createUserCheck } from '../logout';

/**
 * Sends a request whenever one of the `dependencies` changes. `isLatest` returns false once the response is outdated:
 * after the next request, a logout or an unmount. `onError` is only called for a request that isn't outdated.
 */
export function useRequestEffect(
  dependencies: readonly unknown[],
  send: (isLatest: () => boolean) => Promise<void>,
  onError: (error: RequestError) => void,
) {
  useEffect(
    () => {
      const isSameUser = createUserCheck();
      let isOutdated = false;
      const isLatest = () => !isOutdated && isSameUser();
      send(isLatest).catch(error => {
        if (isLatest()) onError(error);
        ignoreRequestError(error);
      });
      return () => {
        isOutdated = true;
      };
    },
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller passes them
    dependencies,
  );
}
