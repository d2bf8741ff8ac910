import { DeviceEventEmitter } from 'react-native';

/** Comes with what the phone asks the user for, and again without it once there is an answer. */
export const PERMISSION_EVENT = 'permissionAsked';

/** The app-wide event emitter. Returns the function that ends the subscription. */
export function onAppEvent(name: string, listener: (payload?: unknown) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(name, listener);
  return () => subscription.remove();
}

export function emitAppEvent(name: string, payload?: unknown) {
  DeviceEventEmitter.emit(name, payload);
}
