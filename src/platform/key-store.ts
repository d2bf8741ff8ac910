import * as SecureStore from 'expo-secure-store';

/** The phone's secure storage. Only this app can read it. */
export const keyStore = {
  get: (name: string) => SecureStore.getItemAsync(name),
  set: (name: string, value: string) => SecureStore.setItemAsync(name, value),
};
