import { useEffect } from 'react';
import { ignoreRequestError } from '@/services/ignore-request-error';
import type { RequestError } from '@/services/request-error';
import { createUserCheck } from '../logout';

/**
 * Sends a request whenever one of the `reasons` changes. `isWanted` returns false once the response is outdated: after
 * the next request, a logout or an unmount. `fail` is only called for a request that isn't outdated.
 */
export function useRequestEffect(
  reasons: readonly unknown[],
  ask: (isWanted: () => boolean) => Promise<void>,
  fail: (error: RequestError) => void,
) {
  useEffect(
    () => {
      const isSameUser = createUserCheck();
      let isOvertaken = false;
      const isWanted = () => !isOvertaken && isSameUser();
      ask(isWanted).catch(error => {
        if (isWanted()) fail(error);
        ignoreRequestError(error);
      });
      return () => {
        isOvertaken = true;
      };
    },
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller passes them
    reasons,
  );
}
