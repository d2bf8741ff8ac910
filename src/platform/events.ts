import { DeviceEventEmitter } from 'react-native';

/** Emitted with the permission's name when the phone asks for it, and without it after the user's answer. */
export const PERMISSION_EVENT = 'permissionAsked';
/** Emitted when Android destroys the app's window, for example after a change of the display size. */
export const WINDOW_DESTROYED_EVENT = 'windowDestroyed';

/** Subscribes to an app-wide event. Returns an unsubscribe function. */
export function onAppEvent(name: string, listener: (payload?: unknown) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(name, listener);
  return () => subscription.remove();
}

export function emitAppEvent(name: string, payload?: unknown) {
  DeviceEventEmitter.emit(name, payload);
}

/** Requests a permission. The app shows what it is for until the user has answered. */
export async function askWithPurpose<Answer>(
  permission: 'camera' | 'microphone',
  request: () => Promise<Answer>,
): Promise<Answer> {
  emitAppEvent(PERMISSION_EVENT, permission);
  try {
    return await request();
  } finally {
    emitAppEvent(PERMISSION_EVENT);
  }
}
