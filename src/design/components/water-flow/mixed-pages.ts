/** Share of each kind on a page, as long as there are enough entries. */
const SHARES = [0.7, 0.2, 0.1];

/**
 * Distributes several kinds of entries over pages. Each page gets a share of every kind, in their order, and then
 * remaining entries until it is full.
 */
export function mixPages<Entry>(kinds: Entry[][], size: number): Entry[][] {
  const left = kinds.map(entries => [...entries]);
  const total = kinds.reduce((sum, { length }) => sum + length, 0);
  if (total <= size) return total ? [kinds.flat()] : [];
  return Array.from({ length: Math.ceil(total / size) }, () => {
    const page = left.flatMap((entries, kind) => entries.splice(0, Math.floor(size * (SHARES[kind] ?? 0))));
    for (const entries of left) page.push(...entries.splice(0, size - page.length));
    return page;
  });
}
