import { StyleSheetService, type Variables } from '../style-sheet';
import { defaultThemeVariables } from './default-variables';

const nameOf = (key: string) => `$${key.replace(/^\$/, '')}`;

/** Owns the one table of theme variables that all style sheets of kit and app are resolved against. */
export class ThemeManager {
  static variables: Variables = {};

  static get(name: string) {
    return StyleSheetService.value(name.startsWith('$') ? name : `$${name}`);
  }

  static all() {
    return ThemeManager.variables;
  }

  /** Lays the variables over the kit's defaults and puts the result into the table; absent values are skipped. */
  static inject(variables?: Variables, rebuild = true) {
    for (const [key, value] of Object.entries({ ...defaultThemeVariables, ...variables })) {
      if (value !== undefined && value !== null) ThemeManager.variables[nameOf(key)] = value;
    }
    if (rebuild === true) ThemeManager.rebuild();
  }

  /** Writes the variables over the table as they are. */
  static replace(variables?: Variables) {
    for (const [key, value] of Object.entries({ ...variables })) ThemeManager.variables[nameOf(key)] = value;
    ThemeManager.rebuild();
  }

  private static rebuild() {
    StyleSheetService.clearCache();
    StyleSheetService.build(ThemeManager.variables);
  }
}
