/*
 * Offers the drawing components under the same names as the native variant, each as a thin wrapper
 * around an SVG tag.
 */
import { createElement } from 'react';
import { unstable_createElement as createStyled } from 'react-native-web';

const shape = (tag: string) => (props: object) => createElement(tag, props);

/** Uses the browser's own SVG elements: `react-native-svg` is larger and slower. */
const elements: unknown = {
  Circle: shape('circle'),
  Defs: shape('defs'),
  Ellipse: shape('ellipse'),
  Line: shape('line'),
  LinearGradient: shape('linearGradient'),
  Path: shape('path'),
  RadialGradient: shape('radialGradient'),
  Rect: shape('rect'),
  Stop: shape('stop'),
  // Only the root accepts React Native styles, which `createStyled` translates; the shapes hand
  // their props to React DOM unchanged.
  Svg: (props: object) => createStyled('svg', props),
};

export const { Circle, Defs, Ellipse, Line, LinearGradient, Path, RadialGradient, Rect, Stop, Svg } =
  elements as typeof import('./drawing');
