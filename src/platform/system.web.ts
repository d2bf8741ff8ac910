import { onAppReturn } from './app-return';

/** Opens a URL outside the app: in a new tab, or in the program for its scheme. */
export const openAddress = async (address: string): Promise<void> => {
  if (/^https?:/.test(address)) window.open(address, '_blank', 'noopener');
  else window.location.assign(address);
};

/** Web pages can't open the browser's settings. */
export const openSettings = async () => {};

/** Shows a simulated home screen, from which the app can be started again. */
export const exitApp = () => window.location.replace('/launcher.html');

/** Restarts the app when another tab stores a different value for the key. Returns an unsubscribe function. */
export function restartOnTabChange(key: string, value: string) {
  const follow = (change: StorageEvent) => {
    if (change.key === key && change.newValue && change.newValue !== value) window.location.replace('/');
  };
  window.addEventListener('storage', follow);
  return () => window.removeEventListener('storage', follow);
}

/** Calls back when the user returns from another tab. Returns an unsubscribe function. */
export const onTabReturn = onAppReturn;
