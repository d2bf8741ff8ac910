/** Who shows an error instead of a toast. */
type ErrorDisplay = 'page' | 'caller';

let errorDisplay: ErrorDisplay | undefined;

/**
 * Sends requests without a toast on failure: the page or the caller shows the error. Only applies to requests that
 * `send` sends synchronously.
 *
 *     const order = await quietly(() => postApiTradeOrderDetail({ tradeOrderId }));
 */
export function quietly<Result>(send: () => Result, by: ErrorDisplay = 'page'): Result {
  const before = errorDisplay;
  errorDisplay = by;
  try {
    return send();
  } finally {
    errorDisplay = before;
  }
}

export const getQuietMode = () => errorDisplay;
