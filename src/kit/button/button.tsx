import { cloneElement, isValidElement, type ReactElement, type ReactNode, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableHighlight,
  type TouchableHighlightProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../icon/icon';
import { isWeb } from '../platform';
import { Portal } from '../portal/portal';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { styleSheet } from './style';

type ButtonType = 'default' | 'primary' | 'warning' | 'secondary' | 'ghost';
type ButtonSize = 'large' | 'medium' | 'small';

export interface ButtonProps extends Omit<TouchableHighlightProps, 'children' | 'style'> {
  type?: ButtonType;
  size?: ButtonSize;
  /** Round ends. */
  capsule?: boolean;
  /** A block of full height without corners. */
  full?: boolean;
  /** Only the label, in the primary colour. */
  transparent?: boolean;
  disabled?: boolean;
  /** A spinner before the label. The button still takes presses. */
  loading?: boolean;
  /** Name of a kit icon before the label. */
  icon?: string;
  /** A round button that floats over the page, placed by `offset`. */
  suspension?: boolean;
  offset?: ViewStyle;
  /** Added while the button is pressed. */
  activeStyle?: ViewStyle;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
  children?: ReactNode;
}

/** The kit's push button: `<Button type="primary" onPress={save}>保存</Button>`. */
export function Button({
  type = 'default',
  size = 'medium',
  capsule,
  full,
  transparent,
  disabled = false,
  loading,
  icon,
  suspension,
  offset,
  activeStyle = {},
  style,
  textStyle,
  styles: overrides,
  onPressIn,
  onPressOut,
  children,
  ...props
}: ButtonProps) {
  const styles = useStyles(styleSheet, overrides);
  const [pressed, setPressed] = useState(false);

  const pressedLook = [styles[`${type}Pressed`], activeStyle];
  const look = suspension
    ? [styles.base, styles.suspension, styles[type], offset, style]
    : [
        styles.base,
        styles[size],
        styles[type],
        capsule && styles[`${size}Capsule`],
        pressed && pressedLook,
        full && styles.full,
        disabled && styles[`${type}Disabled`],
        transparent && styles.transparent,
        style,
      ];
  const labelLook = transparent
    ? [
        styles.transparentLabel,
        styles[`${size}TransparentLabel`],
        pressed && styles.transparentLabelPressed,
        disabled && styles.transparentLabelDisabled,
      ]
    : [
        styles[`${size}Label`],
        styles[`${type}Label`],
        isWeb && styles.webLabel,
        pressed && styles[`${type}LabelPressed`],
        disabled && styles[`${type}LabelDisabled`],
      ];
  const spinnerColor = StyleSheet.flatten([
    styles[`${type}Label`],
    pressed && styles[`${type}LabelPressed`],
  ]).color;

  const change =
    (next: boolean, report?: (event: GestureResponderEvent) => void) => (event: GestureResponderEvent) => {
      setPressed(next);
      report?.(event);
    };

  const button = (
    <TouchableHighlight
      accessibilityRole="button"
      accessibilityState={{ disabled, busy: !!loading }}
      activeOpacity={1}
      {...props}
      disabled={disabled}
      underlayColor={
        transparent || disabled ? 'transparent' : StyleSheet.flatten(pressedLook).backgroundColor
      }
      onPressIn={change(true, onPressIn ?? undefined)}
      onPressOut={change(false, onPressOut ?? undefined)}
      style={look}
    >
      <View style={styles.content}>
        {loading ? (
          <ActivityIndicator
            testID="button-activity-indicator"
            size="small"
            color={spinnerColor}
            style={styles.spinner}
          />
        ) : null}
        {icon ? (
          <Icon
            name={icon}
            size={20}
            color={StyleSheet.flatten<TextStyle>(labelLook as TextStyle[]).color as string}
            style={styles.icon}
          />
        ) : null}
        {isValidElement(children) ? (
          styled(children as ReactElement<{ style?: StyleProp<TextStyle> }>, [labelLook, textStyle])
        ) : (
          <Text testID="button-text" numberOfLines={1} style={[labelLook, textStyle]}>
            {children}
          </Text>
        )}
      </View>
    </TouchableHighlight>
  );
  return suspension ? <Portal.Host>{button}</Portal.Host> : button;
}

const styled = (element: ReactElement<{ style?: StyleProp<TextStyle> }>, style: StyleProp<TextStyle>) =>
  cloneElement(element, { style: [style, element.props.style] });
