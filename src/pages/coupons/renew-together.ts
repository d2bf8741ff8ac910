interface Pages {
  loadMore(): void;
  refresh(): void;
}

interface Counts {
  answer?: unknown;
  refresh(): void;
}

/** A list whose numbers stand in the tabs above: whoever loads it anew gets those anew, too. */
export const renewTogether = <List extends Pages>(pages: List, counts: Counts): List => ({
  ...pages,
  loadMore() {
    if (!counts.answer) counts.refresh();
    pages.loadMore();
  },
  refresh() {
    counts.refresh();
    pages.refresh();
  },
});
