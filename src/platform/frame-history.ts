import type { ShownPage } from './web-view';

interface Visit {
  /** Empty when a page of another site has gone on by itself: it doesn't tell where. */
  address: string;
  /** The document that showed it. Only pages of the app's own origin tell. */
  document?: Document;
  /** What its scripts keep with this place in their history. */
  state?: unknown;
}

interface Follower {
  mayOpen: (address: string) => boolean;
  /** The page has changed its history without leaving it. */
  onChange: () => void;
}

/** The page in a frame, if it is of the app's own origin. */
export const sameOriginWindow = (frame: HTMLIFrameElement | null) => frame?.contentDocument?.defaultView;

/**
 * The pages that a frame has shown, beginning with `first`. They stay out of the browser's history, where they
 * would mix with the app's screens: those could then not be left.
 */
export function createFrameHistory(first: string, frame: { current: HTMLIFrameElement | null }) {
  const visits: Visit[] = [{ address: first }];
  let isSent = true;

  function send(address = '') {
    isSent = true;
    frame.current?.contentWindow?.location.replace(address || first);
  }

  function goBack(steps = 1) {
    if (steps < 1 || steps >= visits.length) return;
    visits.splice(-steps);
    const { address, document, state } = visits.at(-1) ?? {};
    const page = sameOriginWindow(frame.current);
    if (!page || page.document !== document) return send(address);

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
    reload: () => send(visits.at(-1)?.address),

    /** The frame has loaded a page. */
    arrive() {
      const page = sameOriginWindow(frame.current);
      const { address = '' } = visits.pop() ?? {};
      // An address of the app's own site has led on to another one.
      const isKnown = isSent && !address.startsWith(window.location.origin);
      isSent = false;
      if (page) visits.push({ address: page.location.href, document: page.document });
      else visits.push({ address: isKnown ? address : '' });
    },

    /** Takes over what a page of the app's own origin does to its history. */
    follow(page: Window, { mayOpen, onChange }: Follower) {
      const { history, document, location } = page;
      const remember = () => visits.splice(-1, 1, { address: location.href, document, state: history.state });

      history.pushState = (state, _, address) => {
        remember();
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
        // Scripts that change the address in place come through the functions above.
        if (
          !address.startsWith('http') ||
          downloadRequest !== null ||
          (sameDocument && !(isNew && hashChange))
        )
          return;
        if (!mayOpen(address)) return event.preventDefault();
        remember();
        if (!isNew) visits.pop();
        visits.push({ address, document: sameDocument ? document : undefined });
        if (!sameDocument) isSent = true;
        // What a form posts can't be sent again.
        if (!isNew || formData) return;
        event.preventDefault();
        location.replace(address);
        if (sameDocument) onChange();
      });
    },
  };
}
