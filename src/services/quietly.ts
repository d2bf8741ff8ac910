let quiet = false;

/**
 * What is asked inside fails without a toast, for whoever shows the failure in its place:
 * `quietly(() => getApiTradeOrderDetail({ orderId }))`. Only calls that are made at once count.
 */
export function quietly<Result>(ask: () => Result): Result {
  const before = quiet;
  quiet = true;
  try {
    return ask();
  } finally {
    quiet = before;
  }
}

export const isQuiet = () => quiet;
