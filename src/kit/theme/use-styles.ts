import { useContext } from 'react';
import { type StyleProp, StyleSheet } from 'react-native';
import type { AnyStyle } from '../style-sheet';
import { ThemeContext } from './theme-provider';

/** The `styles` prop of a component: overrides entries of its style sheet. */
export type StyleOverrides<Sheet> = { [Name in keyof Sheet]?: StyleProp<AnyStyle> };

/** Returns the component's style sheet with the caller's overrides. */
export function useStyles<Sheet extends { [Name in keyof Sheet]: AnyStyle }>(
  sheet: Sheet,
  overrides?: StyleOverrides<Sheet>,
): Sheet {
  // Renders again when the theme changes.
  useContext(ThemeContext);
  if (!overrides) return sheet;
  const styles = { ...sheet };
  for (const name of Object.keys(overrides) as (keyof Sheet)[]) {
    styles[name] = StyleSheet.flatten<AnyStyle>([sheet[name], overrides[name]]) as Sheet[typeof name];
  }
  return styles;
}
