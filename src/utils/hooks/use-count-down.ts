import { useEffect, useMemo, useState } from 'react';
import { now } from '@/platform/china-time';
import { usePersistFn } from '@/platform/use-persist-fn';
import { SECOND } from '../constants/durations';

type Watcher = (second: number) => void;
const watchers = new Set<Watcher>();
let timer: ReturnType<typeof setTimeout>;

/** Wakes a little after each full second, because timers may fire a little early. */
function sleep() {
  timer = setTimeout(wake, SECOND + 5 - (now() % SECOND));
}

function wake() {
  sleep();
  const second = Math.floor(now() / SECOND) * SECOND;
  for (const watcher of [...watchers]) watcher(second);
}

/** One timer wakes all countdowns together, so that a list of orders is drawn once a second and not once for each. */
function everySecond(watcher: Watcher) {
  if (!watchers.size) sleep();
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
    if (!watchers.size) clearTimeout(timer);
  };
}

const twoDigits = (count: number) => String(count).padStart(2, '0');

interface Options {
  /** Of the remaining time, "ms" when absent. */
  unit?: 'ms' | 's';
  /** Called once when no time is left. */
  onEnd?: () => void;
}

/**
 * Counts the seconds down to a moment, also while the app sleeps. The target is the time that remains, or
 * better the moment itself: a row that is scrolled away and back starts a remaining time anew.
 *
 *     const { leftTimeFormat } = useCountDown({ until: order.payBefore }, { onEnd: reload });
 *     `${leftTimeFormat.h}:${leftTimeFormat.m}:${leftTimeFormat.s}`
 *
 * A new target starts over. Without one nothing runs.
 */
export function useCountDown(
  target: number | { until?: number } | undefined,
  { unit = 'ms', onEnd }: Options = {},
) {
  const until = typeof target === 'object' ? target.until : undefined;
  const remaining = typeof target === 'number' ? target * (unit === 's' ? SECOND : 1) : undefined;
  const { start, end } = useMemo(() => {
    const start = now();
    return { start, end: until ?? start + (remaining ?? Number.NaN) };
  }, [until, remaining]);

  const [current, setCurrent] = useState(start);
  const finish = usePersistFn(() => onEnd?.());
  useEffect(() => {
    if (Number.isNaN(end)) return;
    let isOver = false;
    // Goes on after the end, because the clock may be corrected.
    return everySecond(second => {
      setCurrent(Math.min(second, end));
      if (second >= end && !isOver) finish();
      isOver = second >= end;
    });
  }, [end]);

  /** Milliseconds. */
  const leftTime = Math.max(0, end - Math.max(current, start)) || 0;
  const seconds = Math.floor(leftTime / SECOND);
  const leftTimeFormat = {
    h: twoDigits(Math.floor(seconds / 3600)),
    m: twoDigits(Math.floor(seconds / 60) % 60),
    s: twoDigits(seconds % 60),
  };
  return { leftTime, leftTimeFormat };
}
