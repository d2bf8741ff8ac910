let changes = 0;

/** What screens show may be out of date. The request client says so after each request but those that only ask. */
export function noteChange() {
  changes++;
}

/** Tells later whether nothing can have changed since: `const isFresh = untilChange()`. */
export function untilChange() {
  const before = changes;
  return () => changes === before;
}
