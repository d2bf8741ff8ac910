interface Pages {
  /** Why the list couldn't be loaded. */
  error?: unknown;
  loadMore(): void;
  refresh(): void;
}

/** A list and the numbers in the tabs above it, renewed together. */
export const renewTogether = <List extends Pages>(pages: List, counts: { refresh(): void }): List => ({
  ...pages,
  loadMore() {
    // The end of the list asks for more as well, at each drawing. Only a person tries again after a failure.
    if (pages.error) counts.refresh();
    pages.loadMore();
  },
  refresh() {
    counts.refresh();
    pages.refresh();
  },
});
