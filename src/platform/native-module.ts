import { NativeModules } from 'react-native';

/** The app's own native module of that name, or nothing where the build has none (a browser, Expo Go). */
export function nativeModule<Module>(name: string): Partial<Module> | undefined {
  return NativeModules[name] ?? undefined;
}

/** For what the app can't do without: the whole native module of that name, else its stand-in. */
export function nativeModuleOr<Module>(name: string, createStandIn: () => Module): Module {
  return NativeModules[name] ?? createStandIn();
}
