import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import type { ComponentLocale } from '../locale/component-locale';
import { useComponentLocale } from '../locale/use-component-locale';
import { PlainInput } from '../text-input/plain-input';
import { toInputText } from '../text-input/to-input-text';
import { createKitStyle } from '../theme/create-kit-style';
import { type StyleOverrides, useStyles } from '../theme/use-styles';

const styleSheet = createKitStyle({
  textInput: {
    backgroundColor: 'transparent',
    paddingVertical: 0,
    color: '$form_input_color',
    fontSize: '$form_input_font_size',
    textAlign: 'left',
  },
});

export interface ControlledTextInputProps extends Omit<TextInputProps, 'value' | 'onChange'> {
  value?: unknown;
  onChange?: (text: string) => void;
  /** Focuses or blurs the input when it changes. */
  focused?: boolean;
  styles?: StyleOverrides<typeof styleSheet>;
  locale?: ComponentLocale<'Form'>;
  ref?: Ref<TextInput>;
}

/** A fully controlled text input. */
export function ControlledTextInput({
  value,
  onChange,
  onChangeText,
  placeholder,
  focused,
  style,
  styles: overrides,
  locale,
  ref,
  ...props
}: ControlledTextInputProps) {
  const styles = useStyles(styleSheet, overrides);
  const texts = useComponentLocale('Form', locale);
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  const wasFocused = useRef<boolean>(undefined);
  useEffect(() => {
    if (focused) input.current?.focus();
    else if (wasFocused.current) input.current?.blur();
    wasFocused.current = focused;
  }, [focused]);

  return (
    <PlainInput
      testID="form-text-input"
      {...props}
      ref={input}
      value={toInputText(value)}
      placeholder={placeholder || texts.placeholder}
      onChangeText={text => {
        onChange?.(text);
        onChangeText?.(text);
      }}
      style={[styles.textInput, style]}
    />
  );
}
