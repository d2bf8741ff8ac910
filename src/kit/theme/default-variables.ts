import type { Variables } from '../style-sheet';
import { address } from './variables/address';
import { base } from './variables/base';
import { controls } from './variables/controls';
import { display } from './variables/display';
import { layers } from './variables/layers';

/** The kit's own look. Sheets name these with a "$" in front. */
export const defaultThemeVariables = {
  ...base,
  ...controls,
  ...display,
  ...layers,
  ...address,
} satisfies Variables;
