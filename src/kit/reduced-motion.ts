import { AccessibilityInfo } from 'react-native';

let isWanted = false;
const set = (on: boolean) => {
  isWanted = on;
};
AccessibilityInfo.isReduceMotionEnabled().then(set);
AccessibilityInfo.addEventListener('reduceMotionChanged', set);

/** Whether the user turned on "reduce motion". Then nothing may move by itself. */
export const prefersReducedMotion = () => isWanted;
