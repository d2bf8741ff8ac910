/** Opens an address outside the app: in another tab, or in the program that its scheme belongs to. */
export const openAddress = async (address: string): Promise<void> => {
  if (/^https?:/.test(address)) window.open(address, '_blank', 'noopener');
  else window.location.assign(address);
};

/** A browser's pages can't open its settings. */
export const openSettings = async () => {};

/** Ends the app: what is left is the phone's home screen, from which it starts again. */
export const exitApp = () => window.location.replace('/launcher.html');

/** Begins the app anew when another tab stores something else under a key. Gives back what ends that. */
export function restartOnTabChange(key: string, value: string) {
  const follow = (change: StorageEvent) => {
    if (change.key === key && change.newValue && change.newValue !== value) window.location.replace('/');
  };
  window.addEventListener('storage', follow);
  return () => window.removeEventListener('storage', follow);
}
