/** Of rows with the same key one would stay away, or stay for good: some records come without an id, or twice. */
export function differing(keys: string[]) {
  const times = new Map<string, number>();
  return keys.map(key => {
    const before = times.get(key) ?? 0;
    times.set(key, before + 1);
    return before ? `${key} ${before}` : key;
  });
}
