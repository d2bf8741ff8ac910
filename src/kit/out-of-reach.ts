import { AccessibilityInfo, type View } from 'react-native';
import { isWeb } from './platform';

/** For a view that can't be worked with now: screen readers and the tab key pass over it. */
export const outOfReach = (hidden: boolean) =>
  isWeb
    ? {
        ref(node: View | null) {
          if (node) (node as unknown as HTMLElement).inert = hidden;
        },
      }
    : { 'aria-hidden': hidden };

let isHeard = false;
const setHeard = (on: boolean) => {
  isHeard = on;
};
AccessibilityInfo.isScreenReaderEnabled().then(setHeard);
AccessibilityInfo.addEventListener('screenReaderChanged', setHeard);

/** For what lies below a dialog. It can still be seen, so it is hidden only from a person who hears it. */
export const belowDialog = (covered: boolean) => outOfReach(covered && (isWeb || isHeard));
