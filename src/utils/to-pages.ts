/** Splits a list into pages of `size`. The last one may be shorter. */
export const toPages = <Entry>(entries: Entry[], size: number): Entry[][] =>
  size > 0
    ? Array.from({ length: Math.ceil(entries.length / size) }, (_, page) =>
        entries.slice(page * size, (page + 1) * size),
      )
    : [];
