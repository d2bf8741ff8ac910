import { useContext } from 'react';
import { type StyleProp, StyleSheet } from 'react-native';
import type { AnyStyle } from '../style-sheet';
import { ThemeContext } from './theme-provider';

/** What a component's `styles` property takes: a further style for single entries of its sheet. */
export type StyleOverrides<Sheet> = { [Name in keyof Sheet]?: StyleProp<AnyStyle> };

/** The component's sheet under the theme in force, with its caller's entries laid over it. */
export function useStyles<Sheet extends { [Name in keyof Sheet]: AnyStyle }>(
  sheet: Sheet,
  overrides?: StyleOverrides<Sheet>,
): Sheet {
  // A new theme draws the component again.
  useContext(ThemeContext);
  if (!overrides) return sheet;
  const styles = { ...sheet };
  for (const name of Object.keys(overrides) as (keyof Sheet)[]) {
    styles[name] = StyleSheet.flatten<AnyStyle>([sheet[name], overrides[name]]) as Sheet[typeof name];
  }
  return styles;
}
