import { isValidElement, type Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { PlainInput } from '../text-input/plain-input';
import { toInputText } from '../text-input/to-input-text';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { ClearButton, InputBox, type InputProps } from './input-parts';
import { styleSheet } from './style';
import { useTyping } from './use-typing';

export interface TextAreaProps extends InputProps, Omit<TextInputProps, keyof InputProps | 'style'> {
  /** Number of visible lines. */
  rows?: number;
  /** Maximum number of characters. Also shows a counter. */
  count?: number;
  autoHeight?: boolean;
  showUnderLine?: boolean;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
  ref?: Ref<TextInput>;
}

const ROW = 24;

/** A multi-line input with its label above. */
export function TextArea({
  children: label,
  rows = 1,
  count = 0,
  autoHeight = false,
  showUnderLine = false,
  value,
  defaultValue,
  disabled = false,
  clear = true,
  clearIcon,
  onClear,
  onChange,
  onFocus,
  onBlur,
  style,
  inputStyle,
  styles: overrides,
  ref,
  ...props
}: TextAreaProps) {
  const styles = useStyles(styleSheet, overrides);
  const { input, text, change, focused, typing } = useTyping(
    toInputText(value),
    toInputText(value ?? defaultValue),
    { controlled: value !== undefined, onChange, onFocus, onBlur, ref },
  );

  const multiline = rows > 1 || autoHeight;
  const height = rows > 1 ? ROW * rows : 44;
  const clearable = clear && !disabled;
  return (
    <InputBox
      testID="text-area-wrap"
      input={input}
      style={[
        styles.areaContainer,
        style,
        { paddingBottom: count > 0 ? 30 : 10 },
        showUnderLine && { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#DDDDDD' },
      ]}
    >
      {isValidElement(label) || !label ? (
        label
      ) : (
        <Text style={[styles.label, styles.labelVertical]}>{label}</Text>
      )}
      <PlainInput
        ref={input}
        testID="text-area"
        aria-label={typeof label === 'string' ? label : undefined}
        {...props}
        {...typing}
        multiline={multiline}
        // On Android, this would limit the height.
        numberOfLines={multiline && !autoHeight ? rows : undefined}
        maxLength={count || undefined}
        style={[
          styles.inputArea,
          autoHeight ? ({ minHeight: height, fieldSizing: 'content' } as TextStyle) : { height },
          multiline && { textAlignVertical: 'top' },
          clearable && { paddingRight: 20 },
          inputStyle,
        ]}
      />
      {clearable && focused && text ? (
        <ClearButton
          icon={clearIcon}
          style={[styles.clearIcon, styles.clearIconWrap]}
          onPress={() => {
            change('');
            onClear?.();
          }}
        />
      ) : null}
      {count > 0 ? (
        <Text style={styles.countText}>
          {text.length}/{count}
        </Text>
      ) : null}
    </InputBox>
  );
}
