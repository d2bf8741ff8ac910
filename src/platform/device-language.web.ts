/** Returns the browser's preferred language. `expo-localization` is slower, since it also computes currencies and units. */
export const deviceLanguage = (): string | undefined => navigator.languages[0];
