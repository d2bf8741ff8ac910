import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** Small boxes have a `minHeight`, so that they grow with large system text. A caller's own height replaces it. */
export function withOwnHeight(style: StyleProp<ViewStyle>): StyleProp<ViewStyle> {
  return StyleSheet.flatten(style)?.height === undefined ? style : [{ minHeight: 0 }, style];
}
