import { StyleSheetService, type Variables } from '../style-sheet';
import { defaultThemeVariables } from './default-variables';

const nameOf = (key: string) => `$${key.replace(/^\$/, '')}`;

const table: Variables = {};

/** Holds the theme variables of all style sheets. */
export const ThemeManager = {
  variables: table,

  get: (name: string) => StyleSheetService.value(name.startsWith('$') ? name : `$${name}`),

  all: () => table,

  /** Sets all variables to the kit's defaults, overridden by `variables`. Skips null and undefined. */
  inject(variables?: Variables, build = true) {
    for (const [key, value] of Object.entries({ ...defaultThemeVariables, ...variables })) {
      if (value !== undefined && value !== null) table[nameOf(key)] = value;
    }
    if (build) StyleSheetService.build(table);
  },

  /** Sets only these variables, even to null. */
  replace(variables?: Variables) {
    for (const [key, value] of Object.entries({ ...variables })) table[nameOf(key)] = value;
    StyleSheetService.build(table);
  },
};
