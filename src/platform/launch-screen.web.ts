/** In a browser the page's background serves as splash screen. */
export const launchScreen = {
  keep: async () => {},
  hide() {},
};
