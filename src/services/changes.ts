import { pause } from '@/platform/pause';

let changes = 0;

/**
 * Marks what screens show as out of date. The request client does it after each request that may have changed
 * something.
 */
export function noteChange() {
  changes++;
}

/** Tells later whether nothing can have changed since: `const isFresh = createFreshnessCheck()`. */
export function createFreshnessCheck() {
  const before = changes;
  return () => changes === before;
}

const unanswered = new Set<Promise<unknown>>();

/** Keeps a request that creates or pays until it is answered. */
export function noteOrder(answer: Promise<unknown>) {
  unanswered.add(answer);
  const forget = () => unanswered.delete(answer);
  answer.then(forget, forget);
}

/** Long enough for a screen to move on after an answer. */
const PAUSE = 200;

/**
 * Waits until no order or payment is unanswered. A screen that opened before would lie over its result, and lead back
 * to the button that sent it.
 */
export async function untilAnswered() {
  while (unanswered.size) {
    await Promise.allSettled(unanswered);
    await pause(PAUSE);
  }
}
