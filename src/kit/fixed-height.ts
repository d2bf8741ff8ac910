import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** Removes a component's `minHeight`, which is there for large system fonts, if the caller's style has a `height`. */
export function withFixedHeight(style: StyleProp<ViewStyle>): StyleProp<ViewStyle> {
  return StyleSheet.flatten(style)?.height === undefined ? style : [{ minHeight: 0 }, style];
}
