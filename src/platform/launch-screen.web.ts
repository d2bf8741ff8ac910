/** In a browser the page's own background is the launch screen: the app's first screen covers it. */
export const launchScreen = {
  keep: async () => {},
  hide: async () => {},
};
