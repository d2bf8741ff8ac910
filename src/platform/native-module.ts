import { NativeModules, Platform } from 'react-native';

/** The app's own native module of that name, or nothing where the build has none (a browser, Expo Go). */
export function nativeModule<Module>(name: string): Partial<Module> | undefined {
  return NativeModules[name] ?? undefined;
}

/** For what the app can't do without: the whole native module of that name, else its stand-in. */
export function nativeModuleOr<Module>(name: string, createStandIn: () => Module): Module {
  return NativeModules[name] ?? createStandIn();
}

/** The `code` of a failure that nothing preceded: this build can't do it. */
export const MISSING_MODULE = 'MISSING_MODULE';

/**
 * For what must not be pretended to people, such as a payment: the stand-in serves browsers and development. In a
 * release that lacks the module, whatever it is asked for fails with `MISSING_MODULE`.
 */
export function nativeModuleOrFailure<Module extends object>(
  name: string,
  createStandIn: () => Module,
): Module {
  if (__DEV__ || Platform.OS === 'web') return nativeModuleOr(name, createStandIn);
  const fail = () =>
    Promise.reject(Object.assign(new Error(`This build lacks ${name}`), { code: MISSING_MODULE }));
  return NativeModules[name] ?? new Proxy({}, { get: () => fail });
}
