/** Who shows an error instead of a toast. */
type Teller = 'page' | 'caller';

let teller: Teller | undefined;

/**
 * Sends requests without a toast on failure: the page or the caller shows the error. Only applies to requests that
 * `ask` sends synchronously.
 *
 *     const order = await quietly(() => postApiTradeOrderDetail({ tradeOrderId }));
 */
export function quietly<Result>(ask: () => Result, by: Teller = 'page'): Result {
  const before = teller;
  teller = by;
  try {
    return ask();
  } finally {
    teller = before;
  }
}

export const howQuiet = () => teller;
