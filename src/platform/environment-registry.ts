import Constants from 'expo-constants';
import { Platform } from 'react-native';

export interface EnvironmentChoice {
  id: string;
  name: string;
  default?: boolean;
}

/**
 * Calls back with the current environment: the one set by EXPO_PUBLIC_ENVIRONMENT, else the default.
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
 * Returns the origin that serves the app. Builds without a configured host send their requests there: in a browser to the
 * stand-in back end, on a phone to the development server.
 */
export function servingOrigin(): string {
  if (Platform.OS === 'web') return window.location.origin;
  return Constants.expoConfig?.hostUri ? `http://${Constants.expoConfig.hostUri.split('/')[0]}` : '';
}
