import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { PressArea } from '../press-area';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { styleSheet } from './style';

interface PopoverItemProps {
  text?: string;
  icon?: ReactNode;
  /** Red dot on the icon or, without an icon, after the text. */
  dot?: boolean;
  /** Shows a line at the bottom. */
  hasline?: boolean;
  onPress?: () => void;
  itemStyle?: StyleProp<ViewStyle>;
  testID?: string;
  styles?: StyleOverrides<typeof styleSheet>;
  /** Shown after the text. */
  children?: ReactNode;
}

/** A row of a menu in a popover. */
export function PopoverItem({
  text,
  icon,
  dot,
  hasline = true,
  onPress,
  itemStyle,
  testID,
  styles: overrides,
  children,
}: PopoverItemProps) {
  const styles = useStyles(styleSheet, overrides);
  return (
    <PressArea
      testID={testID}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.popoverItem, itemStyle, pressed && styles.itemPressed]}
    >
      {icon ? (
        <View testID="popover-item-icon" style={styles.marginRightStyle}>
          {icon}
          {dot ? <View style={[styles.redDotStyle, styles.iconDot]} /> : null}
        </View>
      ) : null}
      {text ? (
        <Text testID="popover-item-text" numberOfLines={1} style={styles.itemText}>
          {text}
        </Text>
      ) : null}
      {text && dot && !icon ? <View style={styles.redDotStyle} /> : null}
      {children}
      {hasline ? <View testID="popover-item-line" style={styles.thinLineStyle} /> : null}
    </PressArea>
  );
}
