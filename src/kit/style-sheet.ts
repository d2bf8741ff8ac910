import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

export type AnyStyle = ViewStyle & TextStyle & ImageStyle;

/** A style whose values can be theme variables: "$color_primary", "$list_item_h_spacing + 1". */
export type ThemedStyle<Variable extends string = `$${string}`> = {
  [Property in keyof AnyStyle]?: AnyStyle[Property] | Variable;
};
/** Intersected with the type of a sheet, turns values with unknown variables into `never`. */
export type OnlyKnown<Styles, Variable extends string> = {
  [Name in keyof Styles]: {
    [Property in keyof Styles[Name]]: Styles[Name][Property] extends `$${string}`
      ? Styles[Name][Property] & (Variable | `${Variable} ${string}`)
      : unknown;
  };
};
type Resolved<Style> = {
  [Property in keyof Style]: Property extends keyof AnyStyle ? AnyStyle[Property] : never;
};
export type Sheet<Styles> = {
  readonly [Name in keyof Styles as Name extends `$${string}` ? never : Name]: Resolved<Styles[Name]>;
};

type Value = string | number | null | undefined;
export type Variables = Record<string, Value>;

const EXPRESSION = /^(\$[\w-]+)\s*([-+*/])\s*(\d+(?:\.\d+)?)$/;

let variables: Variables = {};
/** Number of builds. Styles that were resolved in an earlier build are resolved again. */
let build = 0;

function resolve(value: unknown, own: Variables, depth = 0): unknown {
  if (typeof value !== 'string' || !value.startsWith('$') || depth > 8) return value;
  const [, name, operator, operand] = EXPRESSION.exec(value) ?? [];
  if (name) {
    const left = Number(resolve(name, own, depth + 1));
    const right = Number(operand);
    return { '+': left + right, '-': left - right, '*': left * right, '/': left / right }[operator ?? '+'];
  }
  return resolve(own[value] ?? variables[value], own, depth + 1);
}

/** `StyleSheet.create` halves the rendering time of list rows in browsers. */
function resolveStyle(style: object, own: Variables): object {
  const resolved = Object.fromEntries(
    Object.entries(style).map(([property, value]) => {
      const result = resolve(value, own);
      // No variables exist before the first build.
      if (__DEV__ && build && result === undefined && value !== undefined)
        throw new Error(`No theme variable ${value}`);
      return [property, result];
    }),
  );
  return StyleSheet.create({ resolved }).resolved;
}

/** Creates style sheets with theme variables, for kit and app. */
export const StyleSheetService = {
  /**
   * Styles are resolved when they are read, so a sheet can be created before the theme is built. Keys that start with
   * "$" are variables of this sheet only.
   */
  create<Styles extends Record<string, ThemedStyle | string | number>>(styles: Styles): Sheet<Styles> {
    const entries = Object.entries(styles);
    const own = Object.fromEntries(entries.filter(([name]) => name.startsWith('$'))) as Variables;
    const sheet = {};
    for (const [name, style] of entries) {
      if (name.startsWith('$') || typeof style !== 'object' || style === null) continue;
      let resolved: object = {};
      let resolvedIn = -1;
      Object.defineProperty(sheet, name, {
        enumerable: true,
        get() {
          if (resolvedIn !== build) {
            resolved = resolveStyle(style, own);
            resolvedIn = build;
          }
          return resolved;
        },
      });
    }
    return sheet as Sheet<Styles>;
  },
  value: (name: string) => resolve(name, {}) as Value,
  build(table: Variables) {
    variables = { ...table };
    build++;
  },
};
