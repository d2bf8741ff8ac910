import { useEffect, useRef } from 'react';
import { useIntl } from '@/i18n/intl';
import { onAppReturn } from '@/platform/app-return';
import { useFrontCheck, useReturn } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { createFreshnessCheck } from '@/services/changes';
import { onLogout } from '../logout';

/** What asks again, of all open screens. */
const shown = new Set<(isPulled: boolean) => void>();

/**
 * Has the screen in front ask again for what may have changed, as `useSubmit` does after a failure. When people pull
 * the page down (`isPulled`) it asks for everything.
 */
export function renewShown({ isPulled = false } = {}) {
  for (const renew of [...shown]) renew(isPulled);
}

/** Runs `renew` whenever `renewShown` is called while the screen around is in front. */
export function useShown(renew: (isPulled: boolean) => void) {
  const isInFront = useFrontCheck();
  const renewInFront = usePersistFn((isPulled: boolean) => {
    if (isInFront()) renew(isPulled);
  });
  useEffect(() => {
    shown.add(renewInFront);
    return () => void shown.delete(renewInFront);
  }, []);
}

/** What `useRecord` and `usePagination` have in common. */
export interface RenewalOptions {
  /**
   * Whether each return to the screen asks again, and each to the app. By default a return does after a request that
   * may have changed something. True is for what changes without the user, false for what comes differently each time.
   */
  isOnShow?: boolean;
  /**
   * A new screen shows what was answered last until its own answer has come. Only for what people read: never for
   * prices, seats, deductions, payments, what they are offered to do, or what a form edits.
   */
  showsLast?: boolean;
}

interface Renewal extends Pick<RenewalOptions, 'isOnShow'> {
  /** Asks again for what shows. */
  renew: () => void;
  /** Drops what belongs to the user who logs out. */
  forget?: () => void;
}

/**
 * The one rule for when a screen asks again by itself, for `useRecord` and `usePagination`: when a request that may
 * have changed something has ended since they asked, or when they got no answer.
 * Call `asked` with each question, and `failed` when it got none.
 */
export function useRenewal({ renew, forget, isOnShow }: Renewal) {
  const isInFront = useFrontCheck();
  const isFresh = useRef<() => boolean>(() => true);
  const outdate = () => {
    isFresh.current = () => false;
  };
  const renewOld = (isPulled = false) => {
    if (isPulled || !isFresh.current()) renew();
  };
  useShown(renewOld);
  const renewLive = usePersistFn(() => {
    if (isOnShow && isInFront()) renew();
  });
  const leaveUser = usePersistFn(() => {
    outdate();
    forget?.();
  });
  useEffect(() => {
    const stops = [onLogout(leaveUser), onAppReturn(renewLive)];
    return () => stops.forEach(stop => void stop());
  }, []);
  useReturn(() => (isOnShow ? renew() : renewOld()));
  // Records in another language are asked for anew.
  const { locale } = useIntl();
  // biome-ignore lint/correctness/useExhaustiveDependencies: with the language
  useEffect(() => outdate, [locale]);

  return {
    asked() {
      isFresh.current = isOnShow === false ? () => true : createFreshnessCheck();
    },
    failed: outdate,
  };
}

/** A plain record or a list. Dates and maps hold more than their fields. */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  ['[object Object]', '[object Array]'].includes(Object.prototype.toString.call(value));

/**
 * The new answer, with those parts of the old one that are equal. They are neither drawn anew nor run an effect again.
 */
export function keepSame<Answer>(old: Answer | undefined, next: Answer): Answer;
export function keepSame(old: unknown, next: unknown): unknown {
  if (!isRecord(old) || !isRecord(next) || Array.isArray(old) !== Array.isArray(next)) return next;
  const kept = Object.entries(next).map(([name, part]) => [name, keepSame(old[name], part)] as const);
  if (
    kept.length === Object.keys(old).length &&
    kept.every(([name, part]) => name in old && part === old[name])
  )
    return old;
  return Array.isArray(next) ? kept.map(([, part]) => part) : Object.fromEntries(kept);
}
