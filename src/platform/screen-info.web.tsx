import type { ReactNode } from 'react';

export const ScreenInfo = {
  openGrayMode(on: boolean) {
    document.documentElement.style.filter = on ? 'grayscale(1)' : '';
  },
};

/** Only needed on phones. */
export const Display = ({ children }: { children: ReactNode }) => <>{children}</>;
