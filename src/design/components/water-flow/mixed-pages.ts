/** How much of a page each kind takes, as long as there is enough of it. */
const SHARES = [0.7, 0.2, 0.1];

/**
 * Deals several kinds of entries out into pages. Each page takes a share of every kind, in their order, and is
 * filled up from what is left.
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
