import { BackHandler } from 'react-native';

/** What a press on Back does here. Nothing lets it lead to the screen before. */
export type GetBackAction = () => (() => void) | undefined;

/** Has the phone's Back key ask here first, before it leaves the screen. Returns the function that ends it. */
export function interceptBack(find: GetBackAction): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    const action = find();
    action?.();
    return !!action;
  });
  return () => subscription.remove();
}
