import { NativeModules, Platform } from 'react-native';

/** Returns a native module, or undefined if the build lacks it, as in a browser or Expo Go. */
export function nativeModule<Module>(name: string): Partial<Module> | undefined {
  return NativeModules[name] ?? undefined;
}

/** Returns a native module, or its stand-in if the build lacks it. */
export function nativeModuleOr<Module>(name: string, createStandIn: () => Module): Module {
  return NativeModules[name] ?? createStandIn();
}

/** Error `code` when the build lacks the native module, so nothing was attempted. */
export const MISSING_MODULE = 'MISSING_MODULE';

/**
 * For features that must never be faked for real users, such as payments: the stand-in is only used in browsers and
 * development builds. In a release build without the module, every call rejects with `MISSING_MODULE`.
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
