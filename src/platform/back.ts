import { BackHandler } from 'react-native';

/** Returns the action for a press on Back, or undefined to go to the previous screen. */
export type GetBackAction = () => (() => void) | undefined;

/** Handles the phone's Back button before it leaves the screen. Returns an unsubscribe function. */
export function interceptBack(getAction: GetBackAction): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    const action = getAction();
    action?.();
    return !!action;
  });
  return () => subscription.remove();
}
