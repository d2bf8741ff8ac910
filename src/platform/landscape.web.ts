import { useEffect } from 'react';

/** Turns the phone that a wide window draws around the app while the screen shows. */
export function useLandscape() {
  useEffect(() => {
    const phone = window.frameElement as HTMLElement | null;
    if (!phone) return;
    const { width, height } = phone.style;
    const turnBack = () => Object.assign(phone.style, { width, height });
    Object.assign(phone.style, { width: 'min(844px, 70vw)', height: '390px' });
    // A restart of the app runs no clean-up.
    window.addEventListener('pagehide', turnBack);
    return () => {
      window.removeEventListener('pagehide', turnBack);
      turnBack();
    };
  }, []);
}
