import type { ShownPage } from './web-view';

interface Visit {
  /** Empty after a page of another origin has navigated: its new address is unknown. */
  address: string;
  /** The visit's document. Only known for pages of the app's own origin. */
  document?: Document;
  /** The page's `history.state`. */
  state?: unknown;
}

interface Follower {
  mayOpen: (address: string) => boolean;
  /** Called when the page changes its history without loading another document. */
  onChange: () => void;
}

/** Returns the frame's window if its page has the app's own origin. */
export const sameOriginWindow = (frame: HTMLIFrameElement | null) => frame?.contentDocument?.defaultView;

/**
 * Tracks the pages that a frame has shown, starting with `first`. They are kept out of the browser's history, where they
 * would mix with the app's screens and break Back.
 */
export function createFrameHistory(first: string, frame: { current: HTMLIFrameElement | null }) {
  const visits: Visit[] = [{ address: first }];
  let isExpectedLoad = true;

  function load(address = '') {
    isExpectedLoad = true;
    frame.current?.contentWindow?.location.replace(address || first);
  }

  function goBack(steps = 1) {
    if (steps < 1 || steps >= visits.length) return;
    visits.splice(-steps);
    const { address, document, state } = visits.at(-1) ?? {};
    const page = sameOriginWindow(frame.current);
    if (!page || page.document !== document) return load(address);

    const { hash } = page.location;
    page.history.replaceState(state, '', address);
    page.dispatchEvent(new PopStateEvent('popstate', { state }));
    if (page.location.hash !== hash) page.dispatchEvent(new HashChangeEvent('hashchange'));
  }

  return {
    get shown(): ShownPage {
      const { address = '' } = visits.at(-1) ?? {};
      return { url: address, canGoBack: visits.length > 1, isGuess: !sameOriginWindow(frame.current) };
    },
    goBack,
    reload: () => load(visits.at(-1)?.address),

    /** Call this when the frame has loaded a page. */
    onLoad() {
      const page = sameOriginWindow(frame.current);
      const { address = '' } = visits.pop() ?? {};
      // A page of the app's own origin has redirected to another origin.
      const isKnown = isExpectedLoad && !address.startsWith(window.location.origin);
      isExpectedLoad = false;
      if (page) visits.push({ address: page.location.href, document: page.document });
      else visits.push({ address: isKnown ? address : '' });
    },

    /** Redirects the history calls of a same-origin page to this history. */
    follow(page: Window, { mayOpen, onChange }: Follower) {
      const { history, document, location } = page;
      const saveState = () =>
        visits.splice(-1, 1, { address: location.href, document, state: history.state });

      history.pushState = (state, _, address) => {
        saveState();
        history.replaceState(state, '', address);
        visits.push({ address: location.href, document });
        onChange();
      };
      history.go = (delta = 0) => {
        if (!delta) return location.reload();
        goBack(-delta);
        onChange();
      };
      history.back = () => history.go(-1);

      page.navigation?.addEventListener('navigate', event => {
        const { destination, navigationType, hashChange, formData, downloadRequest } = event;
        const { url: address, sameDocument } = destination;
        const isNew = navigationType === 'push';
        // Changes through the history API are handled by the functions above.
        if (
          !address.startsWith('http') ||
          downloadRequest !== null ||
          (sameDocument && !(isNew && hashChange))
        )
          return;
        if (!mayOpen(address)) return event.preventDefault();
        saveState();
        if (!isNew) visits.pop();
        visits.push({ address, document: sameDocument ? document : undefined });
        if (!sameDocument) isExpectedLoad = true;
        // A form's POST request can't be repeated.
        if (!isNew || formData) return;
        event.preventDefault();
        location.replace(address);
        if (sameDocument) onChange();
      });
    },
  };
}
