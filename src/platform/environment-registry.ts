import Constants from 'expo-constants';
import { Platform } from 'react-native';

export interface EnvironmentChoice {
  id: string;
  name: string;
  default?: boolean;
}

/**
 * Reports which of the environments is in force: the one named by the setting EXPO_PUBLIC_ENVIRONMENT, else
 * the default one.
 */
export function EnvRegister(
  environments: EnvironmentChoice[],
  callback: (chosen: EnvironmentChoice) => void,
) {
  const named = environments.find(({ id }) => id === process.env.EXPO_PUBLIC_ENVIRONMENT);
  const chosen = named ?? environments.find(entry => entry.default) ?? environments[0];
  if (chosen) callback(chosen);
}

/**
 * The address the app was served from. A build without a configured host talks to the back end there: the
 * stand-in in a browser, the development server on a phone.
 */
export function servingOrigin(): string {
  if (Platform.OS === 'web') return window.location.origin;
  return Constants.expoConfig?.hostUri ? `http://${Constants.expoConfig.hostUri.split('/')[0]}` : '';
}
