import { useEffect } from 'react';

/** Rotates the phone frame around the app, which wide windows show, while the screen is open. */
export function useLandscape() {
  useEffect(() => {
    const phone = window.frameElement as HTMLElement | null;
    if (!phone) return;
    const { width, height } = phone.style;
    const restore = () => Object.assign(phone.style, { width, height });
    Object.assign(phone.style, { width: 'min(844px, 70vw)', height: '390px' });
    // Effects aren't cleaned up when the page reloads.
    window.addEventListener('pagehide', restore);
    return () => {
      window.removeEventListener('pagehide', restore);
      restore();
    };
  }, []);
}
