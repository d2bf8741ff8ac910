import { BackHandler, Linking } from 'react-native';

/** Opens an address outside the app: in the browser, the phone's dialler or the app that it belongs to. */
export const openAddress = async (address: string): Promise<void> => {
  await Linking.openURL(address);
};

/** Opens the phone's settings of this app. */
export const openSettings = (): Promise<void> => Linking.openSettings();

/** Ends the app. */
export const exitApp = () => BackHandler.exitApp();

/** Takes the presses of the phone's back key, before the screens get them. Returns the function that ends it. */
export function onBackKey(listener: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
  return () => subscription.remove();
}
