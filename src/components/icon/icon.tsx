import { memo } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Icon as KitIcon } from '@/kit/icon/icon';
import { IconSize } from '@/kit/icon/icon-svg';
import { svgIcon } from './svg-icon';

KitIcon.load('svg', svgIcon);

const sizes = { ...IconSize, big: 28 };

type Key = Exclude<keyof typeof svgIcon, 'viewBox'>;
type WithoutPrefix<Name> = Name extends `icon-${infer Rest}` ? Rest : never;
export type IconName = Key | WithoutPrefix<Key>;

type IconProps = {
  /** The prefix "icon-" is optional. */
  type: IconName;
  size?: keyof typeof sizes | number;
  width?: number;
  height?: number;
  /** One colour for the whole icon, or one for each of its paths. */
  color?: ColorValue | ColorValue[];
  /** `color` overrides its colour. Its width and height override all other sizes. */
  style?: StyleProp<TextStyle>;
  testID?: string;
  accessibilityLabel?: string;
};

export const Icon = memo(function Icon({ type, size, width, height, color, style, ...rest }: IconProps) {
  const { color: styleColor, ...layout } = StyleSheet.flatten(style) ?? {};
  const side = (typeof size === 'string' ? sizes[size] : size) || 22;
  return (
    <KitIcon
      {...rest}
      type={type.includes('icon-') ? type : `icon-${type}`}
      width={width || side}
      height={height || side}
      color={color || styleColor}
      style={layout}
    />
  );
});
