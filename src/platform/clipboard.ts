import { setStringAsync } from 'expo-clipboard';

/** Copies a text to the clipboard. Resolves with false if that isn't allowed. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text);
