import { onLogout } from '../logout';

/** Maximum number of cached responses per request function. */
const MOST = 20;

let answers = new WeakMap<object, Map<string, unknown>>();
onLogout(() => {
  answers = new WeakMap();
});

/**
 * Returns the cached response of the last request with this question. `request` must be a stable reference, not a
 * function created during render.
 */
export const getCachedResponse = <Answer>(request: (question: never) => Promise<Answer>, question = '') =>
  answers.get(request)?.get(question) as NonNullable<Answer> | undefined;

export function cacheResponse(request: object, question: string | undefined, answer: unknown) {
  if (question === undefined) return;
  const kept = answers.get(request) ?? new Map<string, unknown>();
  kept.delete(question);
  kept.set(question, answer);
  const [oldest = ''] = kept.keys();
  if (kept.size > MOST) kept.delete(oldest);
  answers.set(request, kept);
}
