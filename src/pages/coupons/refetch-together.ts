interface Pages {
  error?: unknown;
  loadMore(): void;
  refresh(): void;
}

/** Refetches the counts in the tabs together with the list. */
export const refetchTogether = <List extends Pages>(pages: List, counts: { refresh(): void }): List => ({
  ...pages,
  loadMore() {
    // After an error, the list only calls this when the user retries.
    if (pages.error) counts.refresh();
    pages.loadMore();
  },
  refresh() {
    counts.refresh();
    pages.refresh();
  },
});
