import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { IconName } from '../icon/icon';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { useSteeredState } from '../use-steered-state';
import { styleSheet } from './style';

export interface RadioProps<Value> {
  /** What the radio shows whenever its owner draws. */
  checked?: boolean;
  /** Where a radio starts that nobody else steers. */
  defaultChecked?: boolean;
  /** What `onChange` reports; without it the label. */
  value?: Value | null;
  /** Called on every press, also on that of a checked radio. */
  onChange?: (value: Value) => void;
  disabled?: boolean;
  /** Where the glyph stands, seen from the label. */
  position?: 'left' | 'right';
  iconSize?: number;
  checkedIconColor?: ColorValue;
  unCheckIconColor?: ColorValue;
  /** The label. */
  children?: ReactNode;
  /** What a screen reader says of a radio without a label. */
  accessibilityLabel?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  styles?: StyleOverrides<typeof styleSheet>;
}

/** What the radio and its row have in common. Takes the properties as the owner gave them. */
export function useRadio<Value>(props: RadioProps<Value>) {
  const { iconSize = 20, checkedIconColor, unCheckIconColor, disabled, defaultChecked = false } = props;
  const styles = useStyles(styleSheet, props.styles);
  const given = Boolean(props.checked);
  const owner = props.checked === undefined ? undefined : props;
  const [checked, setChecked] = useSteeredState(given, given || defaultChecked, owner);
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
