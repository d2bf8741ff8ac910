import { useEffect, useRef } from 'react';
import { onAppReturn } from '@/platform/app-return';
import { useFrontCheck, useReturn } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { createAgeCheck, createFreshnessCheck } from '@/services/changes';
import { onLogout } from '../logout';
import { useLanguageChange } from './use-language-change';

interface RefetchReason {
  /** The user has pulled to refresh: refetches everything. */
  isPulled?: boolean;
  /** The back end has refused the user's action, so that nothing was changed. */
  isRefused?: boolean;
  /** The user has pressed a button to retry, and wants to know what still fails. */
  isRetry?: boolean;
}

/** Refetch functions of all open screens. */
const screens = new Set<(reason: RefetchReason) => void>();

/** Refetches outdated data of the front screen, as `useSubmit` does after a failure. */
export function refetchScreen(reason: RefetchReason = {}) {
  for (const refetch of [...screens]) refetch(reason);
}

/** Runs `refetch` whenever `refetchScreen` is called while this screen is in front. */
export function useScreenRefetch(refetch: (reason: RefetchReason) => void) {
  const isInFront = useFrontCheck();
  const refetchInFront = usePersistFn((reason: RefetchReason) => {
    if (isInFront()) refetch(reason);
  });
  useEffect(() => {
    screens.add(refetchInFront);
    return () => void screens.delete(refetchInFront);
  }, []);
}

/** Runs `refetch` when the user returns to the app and this screen is in front. */
export function useAppReturn(refetch: () => void) {
  const isInFront = useFrontCheck();
  const refetchInFront = usePersistFn(() => {
    if (isInFront()) refetch();
  });
  useEffect(() => onAppReturn(refetchInFront), []);
}

/** Options of `useRecord` and `usePagination`. */
export interface RefetchOptions {
  /**
   * When a return to the screen refetches. By default: after a request that may have changed something, and after ten
   * minutes, also when the app returns to the foreground. `true`: always, for data that changes without the user. `false`:
   * never, for data that is different in every response.
   */
  isOnShow?: boolean;
  /**
   * Shows the cached response until the new one arrives. Only for content to read: never for prices, seats, deductions,
   * payments, available actions or the data of a form.
   */
  showsCached?: boolean;
}

/** Whether the back end refused the user's action, or its result is unknown. */
export type ActionFailure = 'unknown' | 'refused';

interface RefetchCallbacks extends Pick<RefetchOptions, 'isOnShow'> {
  /** Refetches the data. Right after an action has failed, it must show no toast, which would cover the action's. */
  refetch: (failure?: ActionFailure) => void;
  /** Clears the data at a logout. */
  clear?: () => void;
}

/**
 * Decides when `useRecord` and `usePagination` refetch: when a request that may have changed something has ended since
 * their last request, or when that one failed or is old. Call `onRequest` at each request and `onFailure` when it fails.
 */
export function useRefetch({ refetch, clear, isOnShow }: RefetchCallbacks) {
  const isInFront = useFrontCheck();
  const isFresh = useRef<() => boolean>(() => true);
  const isOld = useRef<() => boolean>(() => false);
  const markAsOutdated = () => {
    isFresh.current = () => false;
  };
  const refetchOutdated = (failure?: ActionFailure) => {
    if (!isFresh.current()) refetch(failure);
  };
  useScreenRefetch(({ isPulled, isRefused, isRetry }) => {
    if (isPulled) refetch();
    else refetchOutdated(isRetry ? undefined : isRefused ? 'refused' : 'unknown');
  });
  useAppReturn(() => {
    if (isOnShow || isOld.current()) refetch();
  });
  const clearData = usePersistFn(() => {
    markAsOutdated();
    clear?.();
  });
  useEffect(() => onLogout(clearData), []);
  useReturn(() => (isOnShow ? refetch() : refetchOutdated()));
  // Texts of the back end depend on the language.
  useLanguageChange(() => {
    markAsOutdated();
    if (isOnShow !== false && isInFront()) refetch();
  });

  return {
    onRequest() {
      isFresh.current = isOnShow === false ? () => true : createFreshnessCheck();
      isOld.current = isOnShow === false ? () => false : createAgeCheck();
    },
    onFailure: markAsOutdated,
  };
}

/** True for plain objects and arrays. Others, such as dates and maps, can't be compared by their fields. */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  ['[object Object]', '[object Array]'].includes(Object.prototype.toString.call(value));

/** Returns the new response, but reuses the parts of the old one that are equal, so that they don't render again. */
export function reuseUnchanged<Answer>(old: Answer | undefined, next: Answer): Answer;
export function reuseUnchanged(old: unknown, next: unknown): unknown {
  if (!isRecord(old) || !isRecord(next) || Array.isArray(old) !== Array.isArray(next)) return next;
  const merged = Object.entries(next).map(([name, part]) => [name, reuseUnchanged(old[name], part)] as const);
  if (
    merged.length === Object.keys(old).length &&
    merged.every(([name, part]) => name in old && part === old[name])
  )
    return old;
  return Array.isArray(next) ? merged.map(([, part]) => part) : Object.fromEntries(merged);
}
