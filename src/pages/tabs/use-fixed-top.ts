import { useWindowDimensions } from 'react-native';

/** Minimum window height for a top area that doesn't scroll. It grows with the font size. */
const MIN_HEIGHT = 640;

/** Returns whether the window has room for a top area above the part that scrolls. */
export function useFixedTop() {
  const { height, fontScale } = useWindowDimensions();
  return height / fontScale >= MIN_HEIGHT;
}
