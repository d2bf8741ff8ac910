import type { ViewStyle } from 'react-native';

const LENGTHS = new Set(
  [
    'textShadowRadius borderRadius borderTopLeftRadius borderTopRightRadius borderBottomLeftRadius',
    'borderBottomRightRadius borderWidth borderTopWidth borderRightWidth borderBottomWidth borderLeftWidth',
    'shadowRadius fontSize lineHeight maxHeight minHeight height maxWidth minWidth width bottom left right top',
    'margin marginBottom marginLeft marginRight marginTop marginHorizontal marginVertical',
    'padding paddingBottom paddingLeft paddingRight paddingTop paddingHorizontal paddingVertical',
  ].flatMap(names => names.split(' ')),
);

/** Converts "12px" to 12, "100%" to 100, and other texts to 0. */
const toLength = (value: unknown) => (typeof value === 'string' ? Number.parseFloat(value) || 0 : value);

const AXES = ['X', 'Y'];
const UNKNOWN_TRANSFORMS = ['scaleZ', 'translateZ', 'matrix', 'matrix3d', 'rotate3d'];

/** Converts a CSS transform such as `translate(10px, 20px)`. Returns undefined if it isn't supported. */
export function convertTransformStyles(text: unknown): ViewStyle['transform'] {
  const [, name = '', inner = ''] = /^\s*(\w+)\((.*)\)\s*$/.exec(String(text)) ?? [];
  if (!name || !inner.trim() || UNKNOWN_TRANSFORMS.includes(name)) return undefined;
  const values = inner.split(',').map(value => value.trim());
  const key = name.replace('3d', '');
  // Angles remain texts with a unit.
  const convert = (value: string) => (/^(rotate|skew)/.test(name) ? value : Number.parseFloat(value) || 0);
  const steps = values.slice(0, 2);
  return steps.map((value, index) => ({
    [steps.length > 1 ? key + AXES[index] : key]: convert(value),
  })) as unknown as ViewStyle['transform'];
}

/** Converts the CSS of a design to a React Native style. */
export function toNodeStyle(styles: Record<string, unknown> = {}): ViewStyle {
  return Object.fromEntries(
    Object.entries(styles).flatMap(([name, value]) => {
      if (LENGTHS.has(name)) return [[name, toLength(value)]];
      if (name !== 'transform') return [[name, value]];
      const transform = convertTransformStyles(value);
      return transform ? [[name, transform]] : [];
    }),
  );
}
