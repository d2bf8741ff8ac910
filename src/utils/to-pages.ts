/** Cuts a list into pages of one size, the last of which may be shorter. */
export const toPages = <Entry>(entries: Entry[], size: number): Entry[][] =>
  size > 0
    ? Array.from({ length: Math.ceil(entries.length / size) }, (_, page) =>
        entries.slice(page * size, (page + 1) * size),
      )
    : [];
