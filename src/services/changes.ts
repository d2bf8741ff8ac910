import { now } from '@/platform/china-time';
import { pause } from '@/platform/pause';

/** Older data counts as outdated, because prices, deadlines and states also change without the user. In milliseconds. */
const MAX_AGE = 10 * 60_000;

let changes = 0;

/**
 * Marks the data on all screens as outdated. The request client calls it after each request that may have changed
 * something.
 */
export function markOutdated() {
  changes++;
}

/** Returns a function that tells whether data that is requested now has become too old. */
export function createAgeCheck() {
  const requestedAt = now();
  return () => now() - requestedAt > MAX_AGE;
}

/**
 * Returns a function that tells whether data that is requested now is still up to date:
 * `const isFresh = createFreshnessCheck()`.
 */
export function createFreshnessCheck() {
  const before = changes;
  const isOld = createAgeCheck();
  return () => changes === before && !isOld();
}

const unanswered = new Set<Promise<unknown>>();

/** Remembers a booking, order or payment until its response arrives. */
export function trackOrder(answer: Promise<unknown>) {
  unanswered.add(answer);
  const forget = () => unanswered.delete(answer);
  answer.then(forget, forget);
}

/** Gives the screen time to navigate after a response. In milliseconds. */
const PAUSE = 200;

/**
 * Waits until no order or payment is running. A screen opened earlier would cover the result, and its back button would
 * lead to the submitted form.
 */
export async function waitForOrders() {
  while (unanswered.size) {
    await Promise.allSettled(unanswered);
    await pause(PAUSE);
  }
}
