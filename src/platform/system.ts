import { BackHandler, Linking } from 'react-native';

/** Opens an address outside the app: in the browser, the phone's dialler or the app that it belongs to. */
export const openAddress = async (address: string): Promise<void> => {
  await Linking.openURL(address);
};

/** Opens the phone's settings of this app. */
export const openSettings = (): Promise<void> => Linking.openSettings();

/** Ends the app. */
export const exitApp = () => BackHandler.exitApp();

/** Begins the app anew when another tab stores something else. Phones have no tabs. */
export const restartOnTabChange = (_key: string, _value: string) => () => {};
