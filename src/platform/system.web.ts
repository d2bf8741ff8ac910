/** Opens an address outside the app: in another tab, or in the program that its scheme belongs to. */
export const openAddress = async (address: string): Promise<void> => {
  if (/^https?:/.test(address)) window.open(address, '_blank', 'noopener');
  else window.location.assign(address);
};

/** A browser's pages can't open its settings. */
export const openSettings = async () => {};

/** Ends the app: what is left is the phone's home screen, from which it starts again. */
export const exitApp = () => window.location.replace('/launcher.html');
