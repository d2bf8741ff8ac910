/** Browsers have no secure storage for texts, so this uses `localStorage`. */
export const keyStore = {
  get: async (name: string) => window.localStorage.getItem(name),
  set: async (name: string, value: string) => window.localStorage.setItem(name, value),
};
