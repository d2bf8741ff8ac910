import { AppState } from 'react-native';

/** Calls back when the user returns from another app or unlocks the phone. Returns an unsubscribe function. */
export function onAppReturn(callback: () => void) {
  const subscription = AppState.addEventListener('change', state => state === 'active' && callback());
  return () => subscription.remove();
}

/** Calls back at once if the app is in the foreground, otherwise when the user returns. */
export function whenInForeground(callback: () => void) {
  if (AppState.currentState !== 'background') return callback();
  const stop = onAppReturn(() => {
    stop();
    callback();
  });
}
