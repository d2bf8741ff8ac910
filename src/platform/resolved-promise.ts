/** A promise whose value is there already, marked as React marks it: then no second render is needed. */
export const resolvedPromise = <Value>(value: Value) =>
  Object.assign(Promise.resolve(value), { status: 'fulfilled' as const, value });

/** The value of such a promise; nothing for one that has yet to settle. */
export const resolvedValue = <Value>(promise: Promise<Value>): Value | undefined =>
  (promise as Partial<ReturnType<typeof resolvedPromise<Value>>>).value;
