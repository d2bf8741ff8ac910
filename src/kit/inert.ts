import { AccessibilityInfo, type View } from 'react-native';
import { isWeb } from './platform';

/** Props that hide a view from screen readers and the tab key. */
export const inert = (hidden: boolean) =>
  isWeb
    ? {
        ref(node: View | null) {
          if (node) (node as unknown as HTMLElement).inert = hidden;
        },
      }
    : { 'aria-hidden': hidden };

/**
 * Props of a container that only takes presses. Screen readers skip it, but not its content. Without
 * `importantForAccessibility`, Android would read all texts in it as one more element.
 */
export const pressContainer = { accessible: false, tabIndex: -1, importantForAccessibility: 'no' } as const;

/**
 * Props of a column of texts next to others. Android would remove the view, and screen readers would read the columns line by
 * line: the names of all columns, then their values.
 */
export const textColumn = { collapsable: false } as const;

let isScreenReaderOn = false;
const setScreenReaderOn = (on: boolean) => {
  isScreenReaderOn = on;
};
AccessibilityInfo.isScreenReaderEnabled().then(setScreenReaderOn);
AccessibilityInfo.addEventListener('screenReaderChanged', setScreenReaderOn);

/** Props for a view that a dialog covers. It is still visible, so phones only hide it while a screen reader is on. */
export const inertBelowDialog = (covered: boolean) => inert(covered && (isWeb || isScreenReaderOn));
