/** Drawings: `<Svg viewBox="0 0 24 24"><Path d="M5 12h14" /></Svg>`. */
export {
  Circle,
  Defs,
  Ellipse,
  Line,
  LinearGradient,
  Path,
  RadialGradient,
  Rect,
  Stop,
  Svg,
} from 'react-native-svg';
