import { useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { usePersistFn } from '@/platform/use-persist-fn';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import { quietly } from '@/services/quietly';
import type { RequestError } from '@/services/request-error';
import { cacheResponse, getCachedResponse } from './response-cache';
import { type RenewalOptions, reuseUnchanged, useRenewal } from './use-renewal';
import { useRequestEffect } from './use-request-effect';

interface Held<Answer> {
  question?: string;
  turn?: object;
  answer?: Answer;
  error?: RequestError;
}

/**
 * Loads a record for a screen, and refetches it when it may have changed. A new `question` sends a new request, and the
 * response to the old one is ignored. Without a `question` no request is sent.
 *
 *     const order = useRecord(getApiTradeOrderDetail, orderId ? { orderId } : undefined);
 *
 *     <RecordView record={order}>{detail => <OrderCard order={detail} />}</RecordView>
 */
export function useRecord<Question, Answer>(
  request: (question: Question) => Promise<Answer>,
  question: NoInfer<Question> | undefined,
  { isOnShow, showsCached = false }: RenewalOptions = {},
) {
  const { locale } = useIntl();
  const key = question === undefined ? undefined : JSON.stringify(question);
  const [turn, setTurn] = useState({ isTold: false });
  const [held, setHeld] = useState<Held<NonNullable<Answer>>>({});
  const isHeld = held.question === key;
  const lastKey = showsCached && key !== undefined ? locale + key : undefined;
  const { answer, error } = isHeld ? held : { answer: getCachedResponse(request, lastKey), error: undefined };
  const isAsking = key !== undefined && !(isHeld && held.turn === turn);
  /** Also true for an empty response. */
  const isShown = answer !== undefined || (isHeld && !error);

  const { asked, failed } = useRenewal({
    renew: () => setTurn({ isTold: false }),
    forget: () => setHeld({}),
    isOnShow,
  });
  useRequestEffect(
    [key, turn],
    async isWanted => {
      if (key === undefined) return;
      asked();
      const send = () => request(question as Question);
      // Without a toast: an empty page shows the error itself, and a background refetch fails silently.
      const next = await (turn.isTold && isShown ? send() : quietly(send));
      if (!isWanted()) return;
      const found = reuseUnchanged(answer, emptyToUndefined(next));
      setHeld({ question: key, turn, answer: found });
      cacheResponse(request, lastKey, found);
    },
    error => {
      failed();
      // After a final refusal the old record is no longer valid.
      setHeld({ question: key, turn, answer: error.refusal === 'final' ? undefined : answer, error });
    },
  );

  return {
    /** Undefined until the first response, after a failure and if nothing was found. Remains during a refetch. */
    answer,
    /** The first response is loading. */
    loading: isAsking && !isShown,
    /** The visible record is being refetched. Actions that cost money wait for it. */
    refetching: isAsking && isShown,
    /** Error of the latest request. */
    error: isAsking ? undefined : error,
    /** Refetches the record and shows a toast on failure. */
    refresh: usePersistFn(() => setTurn({ isTold: true })),
  };
}
