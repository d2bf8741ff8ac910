import { setStringAsync } from 'expo-clipboard';

/** Puts a text on the clipboard. Resolves with false where phone or browser refuses. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text);
