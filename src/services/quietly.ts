/** How a failure shows instead of a toast: in its place on the page, or as the dialog of whoever sends what was pressed. */
type Quiet = 'shown' | 'told';

let quiet: Quiet | undefined;

/**
 * What is asked inside fails without a toast, for whoever shows the failure in its place:
 * `quietly(() => postApiTradeOrderDetail({ tradeOrderId }))`. Only calls that are made at once count.
 */
export function quietly<Result>(ask: () => Result, as: Quiet = 'shown'): Result {
  const before = quiet;
  quiet = as;
  try {
    return ask();
  } finally {
    quiet = before;
  }
}

export const howQuiet = () => quiet;
