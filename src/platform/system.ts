import { BackHandler, Linking } from 'react-native';

/** Opens a URL outside the app: in the browser, the dialler or the app for its scheme. */
export const openAddress = async (address: string): Promise<void> => {
  await Linking.openURL(address);
};

/** Opens the phone's settings for this app. */
export const openSettings = (): Promise<void> => Linking.openSettings();

export const exitApp = () => BackHandler.exitApp();

// Only browsers have other tabs.
export const restartOnTabChange = (_key: string, _value: string) => () => {};
export const onTabReturn = (_callback: () => void) => () => {};
