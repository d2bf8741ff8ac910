import { useWindowDimensions } from 'react-native';

/**
 * Returns whether the window has room for a top area above the part that scrolls. The minimum window height grows with
 * the font size.
 */
export function useFixedTop(minHeight = 640) {
  const { height, fontScale } = useWindowDimensions();
  return height / fontScale >= minHeight;
}
