/** Makes keys unique. Some records have no id or come twice, and React would lose or duplicate their rows. */
export function makeUnique(keys: string[]) {
  const times = new Map<string, number>();
  return keys.map(key => {
    const before = times.get(key) ?? 0;
    times.set(key, before + 1);
    return before ? `${key} ${before}` : key;
  });
}
