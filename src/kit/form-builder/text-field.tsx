import { useState } from 'react';
import { InputItem } from '../input-item/input-item';
import { toInputText } from '../text-input/to-input-text';
import { useStyles } from '../theme/use-styles';
import { ControlledTextInput } from './controlled-text-input';
import type { BoundField, TextFieldConfig } from './field-config';
import { styleSheet } from './style';

interface TextFieldProps extends BoundField {
  config: TextFieldConfig;
  inline: boolean;
  alignment?: 'left';
  message?: string;
  onFocus: () => void;
  onBlur: () => void;
}

/** A text input. The label is only shown if `inline`. */
export function TextField({
  config,
  inline,
  alignment,
  labelView,
  message,
  rules,
  ...control
}: TextFieldProps) {
  const styles = useStyles(styleSheet, config.styles);
  const value = toInputText(control.value);
  /** The displayed text keeps a trailing space while the user types. */
  const [typed, setTyped] = useState('');
  const { inline: oneLine, rows = 1, count, ...fieldProps } = config.fieldProps ?? {};
  const input = {
    'aria-label': typeof config.label === 'string' ? config.label : undefined,
    ...fieldProps,
    ...control,
    value: typed.trim() === value ? typed : value,
    onChange(next: string) {
      setTyped(next);
      control.onChange(config.keepsSpaces ? next : next.trim());
    },
  };
  if (!inline) {
    return (
      <ControlledTextInput
        {...input}
        style={[styles.textInput, !input.multiline && { minHeight: 44 }, input.style]}
      />
    );
  }
  const item = { message, alignment, ...input, inline: oneLine, rows, count };
  return (
    <InputItem
      {...item}
      type={message ? 'error' : 'normal'}
      inputStyle={[input.multiline && { height: 'auto', paddingVertical: 4 }, input.inputStyle]}
      style={[styles.inputItem, rows > 1 && { minHeight: 'auto' }, input.style]}
    >
      {labelView}
    </InputItem>
  );
}
