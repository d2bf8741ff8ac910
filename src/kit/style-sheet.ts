import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

export type AnyStyle = ViewStyle & TextStyle & ImageStyle;

/** A style whose values may name theme variables: "$color_primary", "$list_item_h_spacing + 1". */
export type ThemedStyle<Variable extends string = `$${string}`> = {
  [Property in keyof AnyStyle]?: AnyStyle[Property] | Variable;
};
/** Beside a sheet's own type, this makes a `never` of each value that names an unknown variable. */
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
/** Counts the builds: a style that was resolved under an older one is resolved again when it is next read. */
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

/** A registered style halves what a row of a long list costs a browser. */
function resolveStyle(style: object, own: Variables): object {
  const resolved = Object.fromEntries(
    Object.entries(style).map(([property, value]) => {
      const result = resolve(value, own);
      // Before the first build no variable is known.
      if (__DEV__ && build && result === undefined && value !== undefined)
        throw new Error(`No theme variable ${value}`);
      return [property, result];
    }),
  );
  return StyleSheet.create({ resolved }).resolved;
}

/** The service behind every style sheet of kit and app: styles with named variables. */
export const StyleSheetService = {
  /**
   * A sheet may be made before the variables are known; its styles are resolved when they are read, and
   * again after each build. Keys that begin with "$" are variables of this sheet alone.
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
  /** The value of a variable, nothing when there is none of that name. */
  value: (name: string) => resolve(name, {}) as Value,
  build(table: Variables) {
    variables = { ...table };
    build++;
  },
};
