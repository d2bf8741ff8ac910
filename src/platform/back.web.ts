import type { GetBackAction } from './back';

// Browsers without it leave the screen, and what lies above goes with it.
const { navigation } = window as Partial<Window>;

/** Has the browser's Back button and the escape key ask here first. Returns the function that ends it. */
export function interceptBack(find: GetBackAction): () => void {
  const goBack = ({ navigationType, userInitiated, destination }: NavigateEvent) => {
    const { key = '', index = 0 } = navigation?.currentEntry ?? {};
    // The app's own moves are those that no user began.
    const isBack = navigationType === 'traverse' && userInitiated && destination.index < index;
    const action = isBack && destination.sameDocument && !undone ? find() : undefined;
    if (action) undone = { key, action };
  };
  const giveUp = (event: KeyboardEvent) => {
    // While a Chinese word is composed the key ends that.
    if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
    find()?.();
  };

  keepAppBelow();
  navigation?.addEventListener('navigate', goBack);
  window.addEventListener('keydown', giveUp);
  return () => {
    navigation?.removeEventListener('navigate', goBack);
    window.removeEventListener('keydown', giveUp);
  };
}

/** The button's move can't be refused, but undone. This is the place to go back to, and what then happens instead. */
let undone: { key: string; action: () => void } | undefined;

// Listens before the screens do, which never hear of the move.
window.addEventListener('popstate', event => {
  if (!undone) return;
  event.stopImmediatePropagation();
  const { key, action } = undone;
  if (navigation?.currentEntry?.key !== key) {
    navigation?.traverseTo(key);
    return;
  }
  undone = undefined;
  action();
});

/** Nothing can undo a move out of the app. So the page that it was opened on stands in the history twice. */
function keepAppBelow() {
  const first = navigation?.currentEntry;
  if (!first || navigation.entries()[first.index - 1]?.sameDocument) return;
  window.history.pushState(window.history.state, '');
  const second = navigation.currentEntry;
  navigation.addEventListener('currententrychange', ({ from }) => {
    const isFirst = from.key === second?.key && navigation.currentEntry?.key === first.key;
    if (isFirst && !undone) window.history.back();
  });
}
