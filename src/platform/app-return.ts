import { AppState } from 'react-native';

/** Calls back whenever people return to the app from another one, or unlock the phone. Gives back what ends that. */
export function onAppReturn(callback: () => void) {
  const subscription = AppState.addEventListener('change', state => state === 'active' && callback());
  return () => subscription.remove();
}
