import type { ReactNode } from 'react';

/** Settings of the whole display. */
export const ScreenInfo = {
  openGrayMode(on: boolean) {
    document.documentElement.style.filter = on ? 'grayscale(1)' : '';
  },
};

/** Everything that the app shows stands in here. */
export const Display = ({ children }: { children: ReactNode }) => <>{children}</>;
