import { Children, cloneElement, isValidElement, type ReactNode, useState } from 'react';
import { type FlexStyle, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Icon } from '../icon/icon';
import { PressArea } from '../press-area';
import { RadioItem } from './radio-item';
import { type RadioProps, useRadio } from './use-radio';

/**
 * One of several choices. A press chooses it and never takes the choice back:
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
        // Two radios beside each other are 8 apart.
        reach={{ top: 12, right: 4, bottom: 12, left: 4 }}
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
  /** The first choice; afterwards the group keeps its own. */
  value?: Value | null;
  defaultValue?: Value;
  /** A text is label and value in one. */
  options?: (string | Option<Value>)[] | null;
  direction?: FlexStyle['flexDirection'];
  /** Of the radios made from `options`. */
  disabled?: boolean;
  onChange?: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
  /** Radios, in place of `options`. */
  children?: ReactNode;
}

/** Radios of which one is chosen. */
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
    // Otherwise a glyph is as near to the next label as to its own.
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
