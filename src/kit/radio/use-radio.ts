import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { IconName } from '../icon/icon';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { useControllableState } from '../use-controllable-state';
import { styleSheet } from './style';

export interface RadioProps<Value> {
  /** Applied on every render of the parent. */
  checked?: boolean;
  /** Initial state if uncontrolled. */
  defaultChecked?: boolean;
  /** Passed to `onChange`, by default the label. */
  value?: Value | null;
  /** Called on every press, even if already checked. */
  onChange?: (value: Value) => void;
  disabled?: boolean;
  /** Position of the icon relative to the label. */
  position?: 'left' | 'right';
  iconSize?: number;
  checkedIconColor?: ColorValue;
  unCheckIconColor?: ColorValue;
  /** Label. */
  children?: ReactNode;
  /** Accessibility label when there is no visible one. */
  accessibilityLabel?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  styles?: StyleOverrides<typeof styleSheet>;
}

/** Shared logic of `Radio` and `RadioItem`. Pass their props unchanged. */
export function useRadio<Value>(props: RadioProps<Value>) {
  const { iconSize = 20, checkedIconColor, unCheckIconColor, disabled, defaultChecked = false } = props;
  const styles = useStyles(styleSheet, props.styles);
  const given = Boolean(props.checked);
  const owner = props.checked === undefined ? undefined : props;
  const [checked, setChecked] = useControllableState(given, given || defaultChecked, owner);
  const name: IconName = checked ? 'single-choice' : 'not-selected';
  return {
    styles,
    checked,
    choose() {
      if (disabled) return;
      setChecked(true);
      props.onChange?.((props.value ?? props.children ?? '') as Value);
    },
    glyph: {
      name,
      size: iconSize,
      color: checked
        ? (checkedIconColor ?? styles.checkedColor.color)
        : (unCheckIconColor ?? styles.unCheckedColor.color),
    },
  };
}
