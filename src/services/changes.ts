let changes = 0;

/** What screens show may be out of date. The request client says so after each request but those that only ask. */
export function noteChange() {
  changes++;
}

/** Tells later whether nothing can have changed since: `const isFresh = untilChange()`. */
export function untilChange() {
  const before = changes;
  return () => changes === before;
}

const unanswered = new Set<Promise<unknown>>();

/** Tells of a request that creates or pays. */
export function noteOrder(answer: Promise<unknown>) {
  unanswered.add(answer);
  const forget = () => unanswered.delete(answer);
  answer.then(forget, forget);
}

/** Long enough for a screen to move on after an answer. */
const PAUSE = 200;

/**
 * Waits until people have seen what came of what they have ordered. A screen that opened above it before would have them
 * come back to the same button.
 */
export async function untilAnswered() {
  while (unanswered.size) {
    await Promise.allSettled(unanswered);
    await new Promise(resolve => setTimeout(resolve, PAUSE));
  }
}
