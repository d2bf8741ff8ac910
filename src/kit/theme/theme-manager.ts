import { StyleSheetService, type Variables } from '../style-sheet';
import { defaultThemeVariables } from './default-variables';

const nameOf = (key: string) => `$${key.replace(/^\$/, '')}`;

const table: Variables = {};

/** Owns the one table of theme variables that all style sheets of kit and app are resolved against. */
export const ThemeManager = {
  variables: table,

  get: (name: string) => StyleSheetService.value(name.startsWith('$') ? name : `$${name}`),

  all: () => table,

  /** Lays the variables over the kit's defaults and puts the result into the table; absent values are skipped. */
  inject(variables?: Variables, build = true) {
    for (const [key, value] of Object.entries({ ...defaultThemeVariables, ...variables })) {
      if (value !== undefined && value !== null) table[nameOf(key)] = value;
    }
    if (build) StyleSheetService.build(table);
  },

  /** Writes the variables over the table as they are. */
  replace(variables?: Variables) {
    for (const [key, value] of Object.entries({ ...variables })) table[nameOf(key)] = value;
    StyleSheetService.build(table);
  },
};
