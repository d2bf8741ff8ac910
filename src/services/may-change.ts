import { isRepeatable, wordsOf } from './repeatable';
import type { Method } from './request';

/** What only leaves a trace, which no screen shows. */
const TRACES = /\/(operation-log|campaign\/access)(\/|\?|$)/;
/** The item pages note what was looked at. */
const isFootprint = (payload: unknown) => (payload as { opType?: unknown } | undefined)?.opType === 'LOOK';

/**
 * Whether a request may change something that a screen shows. That isn't the same as a request that can't be
 * repeated: a PUT can, and so can `article/update-status`, which names a status but doesn't ask for it.
 */
export function mayChange(method: Method, address: string, payload?: unknown) {
  if (method === 'GET' || TRACES.test(address) || isFootprint(payload)) return false;
  return !isRepeatable(method, address) || method !== 'POST' || wordsOf(address).includes('update');
}

let changes = 0;

/** What screens show may be out of date. The request client says so after such a request, whatever came of it. */
export function noteChange() {
  changes++;
}

/** Tells later whether nothing can have changed since: `const isFresh = untilChange()`. */
export function untilChange() {
  const before = changes;
  return () => changes === before;
}
