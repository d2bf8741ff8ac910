/**
 * What shows an error: the page, the caller, or still a toast. "toast" is for requests that the user didn't ask for: a
 * missing login then doesn't open the login screen on tabs.
 */
type ErrorDisplay = 'page' | 'caller' | 'toast';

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
