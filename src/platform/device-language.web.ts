/** The browser's first language. The library would work out currency, units and calendar of each one as well. */
export const deviceLanguage = (): string | undefined => navigator.languages[0];
