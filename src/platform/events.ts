import { DeviceEventEmitter } from 'react-native';

/** The app-wide event emitter. Returns the function that ends the subscription. */
export function onAppEvent(name: string, listener: (payload?: unknown) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(name, listener);
  return () => subscription.remove();
}

export function emitAppEvent(name: string, payload?: unknown) {
  DeviceEventEmitter.emit(name, payload);
}
