import type { GetBackAction } from './back';

// In browsers without the Navigation API, Back leaves the screen and closes its dialogs too.
const { navigation } = window as Partial<Window>;

/** Marks the app's own navigation. `userInitiated` can't tell it from the user's: Firefox never sets it for Back. */
const APP = 'app';

// Pages of other origins add entries to the browser's history. The app's own navigation must skip them.
if (navigation) {
  window.history.go = (delta = 0) => {
    const screen = navigation.entries()[(navigation.currentEntry?.index ?? 0) + delta];
    if (screen) navigation.traverseTo(screen.key, { info: APP });
  };
}

/** Handles the browser's Back button and the Escape key. Returns an unsubscribe function. */
export function interceptBack(getAction: GetBackAction): () => void {
  const goBack = ({ navigationType, info, destination }: NavigateEvent) => {
    const { key = '', index = 0 } = navigation?.currentEntry ?? {};
    const isBack = navigationType === 'traverse' && info !== APP && destination.index < index;
    const action = isBack && destination.sameDocument && !undone ? getAction() : undefined;
    if (action) undone = { key, action };
  };
  const onEscape = (event: KeyboardEvent) => {
    // While the user composes Chinese text, Escape cancels the composition.
    if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
    getAction()?.();
  };

  addGuardEntry();
  navigation?.addEventListener('navigate', goBack);
  window.addEventListener('keydown', onEscape);
  return () => {
    navigation?.removeEventListener('navigate', goBack);
    window.removeEventListener('keydown', onEscape);
  };
}

/** Back can't be prevented, only undone. Holds the history entry to return to and the action to run instead. */
let undone: { key: string; action: () => void } | undefined;

// Registered before the navigation container's listener, which then doesn't see the event.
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

/** Leaving the site can't be undone, so this duplicates the first history entry. */
function addGuardEntry() {
  const first = navigation?.currentEntry;
  if (!first || navigation.entries()[first.index - 1]?.sameDocument) return;
  window.history.pushState(window.history.state, '');
  const second = navigation.currentEntry;
  navigation.addEventListener('currententrychange', ({ from }) => {
    const isFirst = from.key === second?.key && navigation.currentEntry?.key === first.key;
    if (isFirst && !undone) window.history.back();
  });
}
