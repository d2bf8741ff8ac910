import * as SecureStore from 'expo-secure-store';

/** Texts that only this app on this phone can read, kept by the phone's key store. */
export const keyStore = {
  get: (name: string) => SecureStore.getItemAsync(name),
  set: (name: string, value: string) => SecureStore.setItemAsync(name, value),
};
