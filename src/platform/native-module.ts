import { NativeModules } from 'react-native';

/** The app's own native module of that name, or nothing where the build has none (a browser, Expo Go). */
export function nativeModule<Module>(name: string): Partial<Module> | undefined {
  return NativeModules[name] ?? undefined;
}
