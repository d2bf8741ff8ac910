import { useEffect, useRef } from 'react';
import { useIntl } from '@/i18n/intl';
import { onAppReturn } from '@/platform/app-return';
import { useFrontCheck, useReturn } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { createFreshnessCheck } from '@/services/changes';
import { onLogout } from '../logout';

/** Refetch functions of all open screens. */
const screens = new Set<(isPulled: boolean) => void>();

/**
 * Refetches outdated data of the front screen, as `useSubmit` does after a failure. After a pull to refresh
 * (`isPulled`) it refetches everything.
 */
export function refetchScreen({ isPulled = false } = {}) {
  for (const refetch of [...screens]) refetch(isPulled);
}

/** Runs `refetch` whenever `refetchScreen` is called while this screen is in front. */
export function useScreenRefetch(refetch: (isPulled: boolean) => void) {
  const isInFront = useFrontCheck();
  const refetchInFront = usePersistFn((isPulled: boolean) => {
    if (isInFront()) refetch(isPulled);
  });
  useEffect(() => {
    screens.add(refetchInFront);
    return () => void screens.delete(refetchInFront);
  }, []);
}

/** Options of `useRecord` and `usePagination`. */
export interface RefetchOptions {
  /**
   * When a return to the screen refetches. By default: after a request that may have changed something. `true`: always,
   * and also when the app returns to the foreground, for data that changes without the user. `false`: never, for data
   * that is different in every response.
   */
  isOnShow?: boolean;
  /**
   * Shows the cached response until the new one arrives. Only for content to read: never for prices, seats, deductions,
   * payments, available actions or the data of a form.
   */
  showsCached?: boolean;
}

interface RefetchCallbacks extends Pick<RefetchOptions, 'isOnShow'> {
  /** Refetches the data. `isSilent` is set after a failure that the user has just seen: others would cover its toast. */
  refetch: (isSilent?: boolean) => void;
  /** Clears the data at a logout. */
  clear?: () => void;
}

/**
 * Decides when `useRecord` and `usePagination` refetch: when a request that may have changed something has ended since
 * their last request, or when that one failed. Call `onRequest` at each request and `onFailure` when it fails.
 */
export function useRefetch({ refetch, clear, isOnShow }: RefetchCallbacks) {
  const isInFront = useFrontCheck();
  const isFresh = useRef<() => boolean>(() => true);
  const markAsOutdated = () => {
    isFresh.current = () => false;
  };
  const refetchOutdated = (isSilent?: boolean) => {
    if (!isFresh.current()) refetch(isSilent);
  };
  useScreenRefetch(isPulled => (isPulled ? refetch() : refetchOutdated(true)));
  const refetchLive = usePersistFn(() => {
    if (isOnShow && isInFront()) refetch();
  });
  const clearData = usePersistFn(() => {
    markAsOutdated();
    clear?.();
  });
  useEffect(() => {
    const stops = [onLogout(clearData), onAppReturn(refetchLive)];
    return () => stops.forEach(stop => void stop());
  }, []);
  useReturn(() => (isOnShow ? refetch() : refetchOutdated()));
  // Texts of the back end depend on the language.
  const { locale } = useIntl();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the language changes
  useEffect(() => markAsOutdated, [locale]);

  return {
    onRequest() {
      isFresh.current = isOnShow === false ? () => true : createFreshnessCheck();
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
