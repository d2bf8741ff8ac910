import { onLogout } from '../logout';

/** Maximum number of cached responses per request function. */
const MAX_RESPONSES = 20;

let responses = new WeakMap<object, Map<string, unknown>>();
onLogout(() => {
  responses = new WeakMap();
});

/**
 * Returns the cached response of the last request with these arguments. `request` must be a stable reference, not a
 * function created during render.
 */
export const getCachedResponse = <Response>(request: (args: never) => Promise<Response>, args = '') =>
  responses.get(request)?.get(args) as NonNullable<Response> | undefined;

export function cacheResponse(request: object, args: string | undefined, response: unknown) {
  if (args === undefined) return;
  const cached = responses.get(request) ?? new Map<string, unknown>();
  cached.delete(args);
  cached.set(args, response);
  const [oldest = ''] = cached.keys();
  if (cached.size > MAX_RESPONSES) cached.delete(oldest);
  responses.set(request, cached);
}
