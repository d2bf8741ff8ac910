/** A browser has no key store for texts: the stand-in keeps them where only this origin can read them. */
export const keyStore = {
  get: async (name: string) => window.localStorage.getItem(name),
  set: async (name: string, value: string) => window.localStorage.setItem(name, value),
};
