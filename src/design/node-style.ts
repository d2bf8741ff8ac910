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

/** "12px" is 12, "100%" is 100, and a text without a number 0. */
const toLength = (value: unknown) => (typeof value === 'string' ? Number.parseFloat(value) || 0 : value);

const AXES = ['X', 'Y'];
const UNKNOWN_TRANSFORMS = ['scaleZ', 'translateZ', 'matrix', 'matrix3d', 'rotate3d'];

/** `translate(10px, 20px)` as the framework takes it; nothing for what it can't do. */
export function convertTransformStyles(text: unknown): ViewStyle['transform'] {
  const [, name = '', inner = ''] = /^\s*(\w+)\((.*)\)\s*$/.exec(String(text)) ?? [];
  if (!name || !inner.trim() || UNKNOWN_TRANSFORMS.includes(name)) return undefined;
  const values = inner.split(',').map(value => value.trim());
  const key = name.replace('3d', '');
  // An angle stays a text with its unit.
  const convert = (value: string) => (/^(rotate|skew)/.test(name) ? value : Number.parseFloat(value) || 0);
  const steps = values.slice(0, 2);
  return steps.map((value, index) => ({
    [steps.length > 1 ? key + AXES[index] : key]: convert(value),
  })) as unknown as ViewStyle['transform'];
}

/** A designer's style as the framework takes it. */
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
