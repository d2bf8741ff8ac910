import { AppState } from 'react-native';

/** Calls back when the user returns from another app or unlocks the phone. Returns an unsubscribe function. */
export function onAppReturn(callback: () => void) {
  const subscription = AppState.addEventListener('change', state => state === 'active' && callback());
  return () => subscription.remove();
}
