import { type OnlyKnown, StyleSheetService, type ThemedStyle } from '../style-sheet';
import type { defaultThemeVariables } from './default-variables';

type Variable = `$${keyof typeof defaultThemeVariables}`;

/** Creates the style sheet of a kit component: `createKitStyle({ label: { color: '$color_primary' } })`. */
export function createKitStyle<const Styles extends Record<string, ThemedStyle>>(
  styles: Styles & OnlyKnown<Styles, Variable>,
) {
  return StyleSheetService.create<Styles>(styles);
}
