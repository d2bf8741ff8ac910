import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Path, Svg } from '@/platform/drawing';
import { getIcons } from './registry';

export const IconSize = { xxs: 15, xs: 18, sm: 21, md: 22, lg: 36 };

export type IconSvgProps = {
  type: string;
  size?: keyof typeof IconSize | number;
  /** Overrides `size`. A width without a height makes a square. */
  width?: number;
  height?: number;
  /** One colour for the whole icon or one for each path. By default the icon's own colours. */
  color?: ColorValue | ColorValue[];
  /** Its width and height override all other sizes. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Without it, screen readers skip the icon. */
  accessibilityLabel?: string;
};

export function IconSvg({
  type,
  size,
  width,
  height,
  color,
  style,
  testID,
  accessibilityLabel,
}: IconSvgProps) {
  const icons = getIcons('svg');
  const paths = icons?.[type];
  const layout = StyleSheet.flatten(style) ?? {};
  const side = (typeof size === 'string' ? IconSize[size] : size) || 22;
  const drawnWidth = layout.width || width;

  return (
    <Svg
      viewBox={icons?.viewBox?.[type] ?? '0 0 1024 1024'}
      // Browsers would shrink the icon next to a long text.
      style={{
        flexShrink: 0,
        ...layout,
        width: drawnWidth || side,
        height: layout.height || height || drawnWidth || side,
      }}
      testID={testID}
      {...(accessibilityLabel && { accessibilityRole: 'image', accessibilityLabel })}
    >
      {Array.isArray(paths) &&
        paths.map(({ d, fill }, index) => (
          <Path key={index} d={d} fill={Array.isArray(color) ? color[index] : color || fill} />
        ))}
    </Svg>
  );
}
