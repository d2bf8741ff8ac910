interface Pages {
  error?: unknown;
  loadMore(): void;
  refresh(): void;
}

/** Refetches the counts in the tabs together with the list. */
export const refetchTogether = <List extends Pages>(pages: List, counts: { refresh(): void }): List => ({
  ...pages,
  loadMore() {
    // The list also calls this while scrolling. After an error only the user's retry does.
    if (pages.error) counts.refresh();
    pages.loadMore();
  },
  refresh() {
    counts.refresh();
    pages.refresh();
  },
});
