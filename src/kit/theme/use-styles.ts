import { useContext, useMemo } from 'react';
import type { StyleProp } from 'react-native';
import { ThemeContext } from '../provider/provider';

/** What a component's `styles` property takes: a further style for single entries of its sheet. */
export type StyleOverrides<Sheet> = { [Name in keyof Sheet]?: StyleProp<Sheet[Name]> };

/** The component's sheet under the theme in force, with its caller's entries laid over it. */
export function useStyles<Sheet extends object>(sheet: Sheet, overrides?: StyleOverrides<Sheet>): Sheet {
  const theme = useContext(ThemeContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new theme resolves the sheet anew
  return useMemo(() => {
    if (!overrides) return sheet;
    const names = Object.keys(sheet) as (keyof Sheet)[];
    return Object.fromEntries(names.map(name => [name, [sheet[name], overrides[name]]])) as Sheet;
  }, [sheet, overrides, theme]);
}
