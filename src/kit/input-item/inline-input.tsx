import { isValidElement, type ReactNode, type Ref } from 'react';
import {
  type StyleProp,
  Text,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Collapsible } from '../collapsible';
import { PlainInput } from '../text-input/plain-input';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { InlineText } from './inline-text';
import { ClearButton, InputBox, type InputProps } from './input-parts';
import { MessagePopover } from './message-popover';
import { styleSheet } from './style';
import { useTyping } from './use-typing';

export interface InlineInputProps extends InputProps, Omit<TextInputProps, keyof InputProps | 'style'> {
  type?: string;
  alignment?: 'left' | 'right';
  /** Shown below the row or, with `popover`, in a popover next to the label. */
  message?: ReactNode;
  popover?: boolean;
  messageStyle?: StyleProp<ViewStyle>;
  messageTextStyle?: StyleProp<TextStyle>;
  extra?: ReactNode;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
  ref?: Ref<TextInput>;
}

/** Width of a code with six digits. It is scaled with the phone's font size. */
const MIN_WIDTH = 58;

/** A single-line input with its label at the left. */
export function InlineInput({
  children: label,
  type = 'normal',
  alignment = 'right',
  message,
  popover = false,
  messageStyle,
  messageTextStyle,
  value,
  defaultValue = '',
  disabled = false,
  clear = true,
  clearIcon,
  onClear,
  onChange,
  onFocus,
  onBlur,
  extra,
  style,
  inputStyle,
  styles: overrides,
  ref,
  ...props
}: InlineInputProps) {
  const styles = useStyles(styleSheet, overrides);
  const { fontScale } = useWindowDimensions();
  const given = typeof value === 'string' ? value : undefined;
  const callbacks = { controlled: given !== undefined, onChange, onFocus, onBlur, ref };
  const { input, text, setText, focused, typing } = useTyping(given, given ?? defaultValue, callbacks);

  return (
    <>
      <InputBox
        testID="inline-input"
        input={input}
        disabled={disabled}
        style={[styles.inputContainer, extra ? styles.withExtra : null, style]}
      >
        {label || popover ? (
          <View style={[styles.labelBox, { marginRight: styles.label.marginRight }]}>
            {isValidElement(label) ? (
              label
            ) : (
              <Text style={[styles.label, { marginRight: 0 }, type === 'error' && styles.errorLabel]}>
                {label}
              </Text>
            )}
            {popover ? <MessagePopover message={message} /> : null}
          </View>
        ) : null}
        <View
          testID="clear-view"
          style={[
            styles.inputExtraContainer,
            extra ? [styles.besideExtra, { minWidth: MIN_WIDTH * fontScale }] : null,
          ]}
        >
          <PlainInput
            ref={input}
            testID="text-input"
            aria-label={typeof label === 'string' ? label : undefined}
            {...props}
            {...(type === 'error' && { 'aria-invalid': true })}
            {...typing}
            editable={!disabled}
            style={[styles.inputText, inputStyle, alignment === 'right' && { textAlign: 'right' }]}
          />
          {clear && !disabled && focused && text ? (
            <ClearButton
              icon={clearIcon}
              style={styles.clearIconWrap}
              onPress={() => {
                setText('');
                onClear?.();
                onChange?.('');
              }}
            />
          ) : null}
        </View>
        {extra}
      </InputBox>
      {popover ? null : (
        <Collapsible>
          {isValidElement(message) || !message ? (
            message
          ) : (
            <InlineText
              type={type === 'error' ? 'error' : 'normal'}
              text={message}
              style={messageStyle}
              textStyle={messageTextStyle}
            />
          )}
        </Collapsible>
      )}
    </>
  );
}
