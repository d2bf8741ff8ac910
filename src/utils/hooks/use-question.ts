import { useEffect } from 'react';
import { ignoreRequestError } from '@/services/ignore-request-error';
import type { RequestError } from '@/services/request-error';
import { createUserCheck } from '../logout';

/**
 * Asks whenever one of the `reasons` changes. `isWanted` tells whether the answer still counts: not after the next
 * question, a logout or the end of the component. `fail` is told of a failure only while it counts.
 */
export function useQuestion(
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
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
    reasons,
  );
}
