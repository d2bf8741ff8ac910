import { useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { usePersistFn } from '@/platform/use-persist-fn';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import { quietly } from '@/services/quietly';
import type { RequestError } from '@/services/request-error';
import { cacheResponse, getCachedResponse } from './response-cache';
import { type ActionFailure, type RefetchOptions, reuseUnchanged, useRefetch } from './use-refetch';
import { useRequestEffect } from './use-request-effect';

interface Attempt {
  /** The user asked for the request, and sees its failure. */
  showsError?: boolean;
  /** Set right after an action has failed. */
  failure?: ActionFailure;
}

interface State<Answer> {
  /** `args` and `attempt` of the request that returned `answer` or `error`. */
  args?: string;
  attempt?: object;
  answer?: Answer;
  /** Whether a refusal has removed the `answer`. */
  isRemoved?: boolean;
  error?: RequestError;
}

interface RecordOptions extends RefetchOptions {
  /** Shows failures as a toast, for a record without a place for its error. */
  hasToast?: boolean;
}

/**
 * Loads a record for a screen, and refetches it when it may have changed. New `args` send a new request, and the
 * response to the old one is ignored. Without `args` no request is sent.
 *
 *     const order = useRecord(getApiTradeOrderDetail, orderId ? { orderId } : undefined);
 *
 *     <RecordView record={order}>{detail => <OrderCard order={detail} />}</RecordView>
 */
export function useRecord<Args, Answer>(
  request: (args: Args) => Promise<Answer>,
  args: NoInfer<Args> | undefined,
  { isOnShow, showsCached = false, hasToast = false }: RecordOptions = {},
) {
  const { locale } = useIntl();
  const key = args === undefined ? undefined : JSON.stringify(args);
  const [attempt, setAttempt] = useState<Attempt>({});
  const [state, setState] = useState<State<NonNullable<Answer>>>({});
  const isCurrent = state.args === key;
  const cacheKey = showsCached && key !== undefined ? locale + key : undefined;
  const { answer, isRemoved, error }: typeof state = isCurrent
    ? state
    : { answer: getCachedResponse(request, cacheKey) };
  const isFetching = key !== undefined && !(isCurrent && state.attempt === attempt);
  /** Also true for an empty response. */
  const hasResponse = answer !== undefined || (isCurrent && !error);

  const { onRequest, onFailure } = useRefetch({
    refetch: failure => setAttempt({ failure }),
    clear: () => setState({}),
    isOnShow,
  });
  useRequestEffect(
    [key, attempt],
    async isLatest => {
      if (key === undefined) return;
      onRequest();
      const send = () => request(args as Args);
      // By default without a toast: an empty page shows the error itself, and a background refetch fails silently.
      const isAsked = attempt.showsError && hasResponse;
      const isSilent = attempt.failure && isCurrent;
      const next = await (isAsked ? send() : quietly(send, hasToast && !isSilent ? 'toast' : 'page'));
      if (!isLatest()) return;
      const record = reuseUnchanged(answer, emptyToUndefined(next));
      setState({ args: key, attempt, answer: record });
      cacheResponse(request, cacheKey, record);
    },
    error => {
      onFailure();
      // A final refusal removes the record. After a background refetch or a refused action it stays: the back end may refuse
      // everything for a moment, for example after too many requests. A list also stays after a `refresh`: only its rows can
      // be gone.
      const isSure = attempt.failure === 'unknown' || (attempt.showsError && !Array.isArray(answer));
      const isGone = error.refusal === 'final' && (!isCurrent || isSure);
      const next = isGone ? { isRemoved: isRemoved || answer !== undefined } : { answer, isRemoved };
      setState({ args: key, attempt, ...next, error });
    },
  );

  return {
    /** Undefined until the first response, after a failure and if nothing was found. Remains during a refetch. */
    answer,
    /** A refusal has removed the record. `RecordView` keeps its content, with the input of a form, for a retry. */
    isRemoved,
    /** The first response is loading. */
    loading: isFetching && !hasResponse,
    /** The visible record is being refetched. Actions that cost money wait for it. */
    refetching: isFetching && hasResponse,
    /** Error of the latest request. */
    error: isFetching ? undefined : error,
    /** Refetches the record in the background, so that a failure shows no toast. */
    refetch: usePersistFn(() => setAttempt({})),
    /** Refetches the record and shows a toast on failure. */
    refresh: usePersistFn(() => setAttempt({ showsError: true })),
  };
}
