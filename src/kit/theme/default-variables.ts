import type { Variables } from '../style-sheet';
import { address } from './variables/address';
import { base } from './variables/base';
import { controls } from './variables/controls';
import { display } from './variables/display';
import { layers } from './variables/layers';

/** The kit's default theme. Style sheets refer to these variables with a "$" prefix. */
export const defaultThemeVariables = {
  ...base,
  ...controls,
  ...display,
  ...layers,
  ...address,
} satisfies Variables;
