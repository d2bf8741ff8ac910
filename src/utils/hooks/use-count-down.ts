import { useEffect, useMemo, useState } from 'react';
import { now } from '@/platform/china-time';
import { usePersistFn } from '@/platform/use-persist-fn';
import { SECOND } from '../constants/durations';

type Watcher = (second: number) => void;
const watchers = new Set<Watcher>();
let timer: ReturnType<typeof setTimeout>;

/** Waits 5 ms longer than the full second, because timers may fire slightly early. */
function sleep() {
  timer = setTimeout(wake, SECOND + 5 - (now() % SECOND));
}

function wake() {
  sleep();
  const second = Math.floor(now() / SECOND) * SECOND;
  for (const watcher of [...watchers]) watcher(second);
}

/** All countdowns share one timer, so a list of orders renders once per second, not once per order. */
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
  /** Unit of a remaining time, "ms" by default. */
  unit?: 'ms' | 's';
  /** Called once, when the time is up. */
  onEnd?: () => void;
  /** Renders only when the time is up, not every second. */
  onlyEnd?: boolean;
}

/**
 * Counts down to a moment, and stays correct if the app was suspended. The target is the remaining time or, better, the
 * moment itself: a list row that remounts restarts a remaining time.
 *
 *     const { leftTimeFormat } = useCountDown({ until: order.payBefore }, { onEnd: reload });
 *     `${leftTimeFormat.h}:${leftTimeFormat.m}:${leftTimeFormat.s}`
 *
 * A new target restarts the countdown. Without a target it doesn't run.
 */
export function useCountDown(
  target: number | { until?: number } | undefined,
  { unit = 'ms', onEnd, onlyEnd = false }: Options = {},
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
    // Keeps running after the end, because the clock may be corrected.
    return everySecond(second => {
      setCurrent(onlyEnd && second < end ? start : Math.min(second, end));
      if (second >= end && !isOver) finish();
      isOver = second >= end;
    });
  }, [start, end, onlyEnd]);

  /** In milliseconds. */
  const leftTime = Math.max(0, end - Math.max(current, start)) || 0;
  const seconds = Math.floor(leftTime / SECOND);
  const leftTimeFormat = {
    h: twoDigits(Math.floor(seconds / 3600)),
    m: twoDigits(Math.floor(seconds / 60) % 60),
    s: twoDigits(seconds % 60),
  };
  return { leftTime, leftTimeFormat };
}
