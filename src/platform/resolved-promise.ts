/** Creates a resolved promise with the `status` and `value` fields that React reads to avoid a second render. */
export const resolvedPromise = <Value>(value: Value) =>
  Object.assign(Promise.resolve(value), { status: 'fulfilled' as const, value });

/** Returns the value of a promise from `resolvedPromise`, or undefined for any other promise. */
export const resolvedValue = <Value>(promise: Promise<Value>): Value | undefined =>
  (promise as Partial<ReturnType<typeof resolvedPromise<Value>>>).value;
