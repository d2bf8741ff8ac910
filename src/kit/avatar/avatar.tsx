import type { ImageProps } from 'expo-image';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/picture';
import { Icon, type IconName } from '../icon/icon';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { styleSheet } from './style';

interface AvatarProps extends Omit<ImageProps, 'source' | 'placeholder' | 'defaultSource' | 'style'> {
  shape?: 'circle' | 'square';
  size?: 'xs' | 'sm' | 'md' | 'lg' | 'xl' | number;
  src?: ImageProps['source'];
  /** Shown while the picture loads or if it fails. */
  defaultSource?: ImageProps['placeholder'];
  /** Replaces picture and text. */
  icon?: IconName;
  iconColor?: string;
  /** Shown without a picture. */
  text?: string;
  fontColor?: string;
  /** Only if `size` is a number. */
  fontSize?: number;
  backgroundColor?: string;
  /** Can't change size and shape: use `styles` for them. */
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
}

/** Shows a user or thing as a round or square picture, icon or text: `<Avatar size="md" text="李" />`. */
export function Avatar({
  shape,
  size = 'lg',
  src,
  defaultSource,
  icon,
  iconColor,
  text,
  fontColor = '#ffffff',
  fontSize,
  backgroundColor,
  style,
  styles: overrides,
  ...picture
}: AvatarProps) {
  const styles = useStyles(styleSheet, overrides);
  const hasNumericSize = typeof size === 'number';
  const boxSize = hasNumericSize ? { width: size, height: size } : styles[`${size}SizeWrap`];
  const textSize = hasNumericSize ? { fontSize } : styles[`${size}SizeText`];
  const shapeLook = shape === 'square' ? styles.avatarSquareWrap : styles.avatarCircleWrap;

  function draw() {
    if (icon !== undefined) {
      return <Icon name={icon} color={iconColor} size={hasNumericSize ? size : textSize.fontSize} />;
    }
    if (src || defaultSource) {
      return (
        <Picture
          testID="avatar-image"
          // Without a label, screen readers skip the picture.
          accessibilityLabel=""
          placeholderContentFit="cover"
          {...picture}
          source={src}
          placeholder={defaultSource}
          style={[boxSize, shapeLook]}
        />
      );
    }
    const isSingleHan = /^[一-龥]$/.test(text ?? '');
    return (
      <Text
        testID="avatar-text"
        allowFontScaling={false}
        style={[
          textSize,
          { color: fontColor },
          isSingleHan && !hasNumericSize && styles[`${size}SingleSizeText`],
        ]}
      >
        {text}
      </Text>
    );
  }

  return (
    <View
      testID="avatar-wrapper"
      style={[style, boxSize, shapeLook, backgroundColor ? { backgroundColor } : null]}
    >
      {draw()}
    </View>
  );
}
