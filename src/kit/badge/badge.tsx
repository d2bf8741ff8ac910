import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { withFixedHeight } from '../fixed-height';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { dotColorMap, styleSheet } from './style';

interface BadgeProps {
  /** Shows a dot instead of the count. */
  dot?: boolean;
  /** A count or short text. 0 and "" show nothing. */
  text?: number | string;
  /** Larger counts are shown as "99+". */
  overflowCount?: number;
  /** Name in `dotColorMap` or any other colour. */
  dotColor?: string;
  dotStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
  /** The badge is at the top right of this element. */
  children?: ReactNode;
}

/** `<Badge text={unread}><Icon name="speaker" /></Badge>` */
export function Badge({
  dot = false,
  text,
  overflowCount = 99,
  dotColor,
  dotStyle,
  containerStyle,
  textStyle,
  style,
  styles: overrides,
  children,
}: BadgeProps) {
  const styles = useStyles(styleSheet, overrides);
  const backgroundColor = dotColorMap[dotColor as keyof typeof dotColorMap] ?? dotColor;
  return (
    <View testID="badge-wrapper" style={[styles.wrapper, style]}>
      {children}
      {dot ? (
        <View
          testID="badge-dot"
          style={[styles.dot, backgroundColor ? { backgroundColor } : null, dotStyle]}
        />
      ) : null}
      {!dot && text ? (
        <View testID="badge-text-container" style={[styles.textDom, withFixedHeight(containerStyle)]}>
          {/* Otherwise the count would cover a small icon. */}
          <Text testID="badge-text" maxFontSizeMultiplier={1.3} style={[styles.domText, textStyle]}>
            {Number(text) > overflowCount ? `${overflowCount}+` : text}
          </Text>
        </View>
      ) : null}
    </View>
  );
}
