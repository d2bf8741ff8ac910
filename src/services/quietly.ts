/** What shows a failure in place of a toast. */
type Teller = 'page' | 'caller';

let teller: Teller | undefined;

/**
 * Sends requests whose failure shows without a toast: in its place on the page, or as the caller tells people who have
 * pressed something. Only requests that `ask` sends at once count.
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
