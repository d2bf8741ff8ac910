import { Children, cloneElement, isValidElement, type ReactNode, useState } from 'react';
import { type FlexStyle, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Icon } from '../icon/icon';
import { PressArea } from '../press-area';
import { RadioItem } from './radio-item';
import { type RadioProps, useRadio } from './use-radio';

/**
 * A radio button. Pressing it again doesn't uncheck it:
 * `<Radio checked={reason === 'late'} onChange={() => setReason('late')}>航班延误</Radio>`.
 */
export function Radio<Value = string>(props: RadioProps<Value>) {
  const { position = 'right', disabled, children } = props;
  const { styles, checked, choose, glyph } = useRadio(props);
  return (
    <View testID={props.testID} style={styles.container}>
      <PressArea
        testID="radio-touchable"
        role="radio"
        // Adjacent radio buttons are 8 apart, so their touch targets must not exceed 4.
        hitSlop={{ top: 12, right: 4, bottom: 12, left: 4 }}
        aria-checked={checked}
        aria-disabled={disabled}
        aria-label={props.accessibilityLabel}
        onPress={choose}
        style={[
          styles.wrapper,
          props.style,
          position === 'right' && { flexDirection: 'row-reverse' },
          disabled && styles.disabledWrapper,
        ]}
      >
        <Icon {...glyph} />
        {isValidElement(children) || !children ? (
          children
        ) : (
          <Text style={[styles.radioItemContent, props.textStyle]}>{children}</Text>
        )}
      </PressArea>
    </View>
  );
}

interface Option<Value> {
  label: string;
  value: Value;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface RadioGroupProps<Value> {
  /** Initial value. The group isn't controlled. */
  value?: Value | null;
  defaultValue?: Value;
  /** A string is both label and value. */
  options?: (string | Option<Value>)[] | null;
  direction?: FlexStyle['flexDirection'];
  /** Disables all `options`. */
  disabled?: boolean;
  onChange?: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
  /** `Radio`s, instead of `options`. */
  children?: ReactNode;
}

export function RadioGroup<Value = string>({
  value,
  defaultValue,
  options,
  direction = 'row',
  disabled,
  onChange,
  style,
  children,
}: RadioGroupProps<Value>) {
  const [chosen, setChosen] = useState(value ?? defaultValue);
  const choose = (next: Value) => {
    setChosen(() => next);
    onChange?.(next);
  };
  return (
    // Without the gap, an icon would be as close to the next label as to its own.
    <View testID="radio-group" role="radiogroup" style={[{ flexDirection: direction, columnGap: 12 }, style]}>
      {options?.length
        ? options.map((entry, index) => {
            const option = typeof entry === 'string' ? { label: entry, value: entry as Value } : entry;
            return (
              <Radio
                key={index}
                value={option.value}
                checked={chosen === option.value}
                disabled={disabled || option.disabled}
                onChange={choose}
                style={option.style}
              >
                {option.label}
              </Radio>
            );
          })
        : Children.map(children, child => {
            if (!isValidElement<RadioProps<Value>>(child)) return child;
            const own = child.props.value ?? child.props.children;
            return cloneElement(child, { checked: chosen === own, onChange: choose });
          })}
    </View>
  );
}

Radio.RadioItem = RadioItem;
Radio.Group = RadioGroup;
