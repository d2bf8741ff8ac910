import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { withOwnHeight } from '../own-height';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { dotColorMap, styleSheet } from './style';

interface BadgeProps {
  /** A dot instead of the count. */
  dot?: boolean;
  /** A count or a short word. Nothing shows for the number 0 and for an empty text. */
  text?: number | string;
  /** A larger count shows as this one with a "+". */
  overflowCount?: number;
  /** Only of the dot: a name of `dotColorMap` or any colour. */
  dotColor?: string;
  dotStyle?: StyleProp<ViewStyle>;
  /** Of the box around the count. */
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
  /** What carries the badge at its top right corner. */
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
        <View testID="badge-text-container" style={[styles.textDom, withOwnHeight(containerStyle)]}>
          <Text testID="badge-text" style={[styles.domText, textStyle]}>
            {Number(text) > overflowCount ? `${overflowCount}+` : text}
          </Text>
        </View>
      ) : null}
    </View>
  );
}
