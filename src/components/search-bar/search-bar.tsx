/*
 * Search field that holds its own text and focus state, and draws an icon, a clear button and a
 * cancel button around one text input. Typing updates the text and then calls `onChange`. The
 * clear and cancel buttons set the text directly instead, and report through `onClear` and
 * `onCancel`. The same inner ref serves `InputBox`, the blur on cancelling and the caller's `ref`.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  Text,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/kit/icon/icon';
import { ClearButton, InputBox } from '@/kit/input-item/input-parts';
import { useComponentLocale } from '@/kit/locale/use-component-locale';
import { PressArea } from '@/kit/press-area';
import { PlainInput } from '@/kit/text-input/plain-input';
import { createKitStyle } from '@/kit/theme/create-kit-style';
import { type StyleOverrides, useStyles } from '@/kit/theme/use-styles';
import { useControllableState } from '@/kit/use-controllable-state';
import { themes } from '@/utils/theme';

interface SearchBarProps extends Omit<TextInputProps, 'onChange' | 'style'> {
  /** A change replaces the text in the field. An empty string is ignored. */
  value?: string;
  /** Shows a cancel button while the field has the focus. */
  showCancelButton?: boolean;
  /**
   * Falls back to the `cancel` text of the component locale.
   */
  cancelText?: string;
  /** False hides it. */
  searchIcon?: ReactNode;
  /**
   * False hides the clear button. Another value is handed to `ClearButton` as its icon.
   */
  clearIcon?: ReactNode;
  /**
   * Makes the field read-only and hides the clear button, even if there is text.
   */
  disabled?: boolean;
  /** Not called when the text is cleared or cancelled. */
  onChange?: (text: string) => void;
  /** Called by the keyboard's search key. */
  onSubmit?: (text: string) => void;
  /**
   * Called by the clear button, after the text was set to empty.
   */
  onClear?: () => void;
  /**
   * Called by the cancel button, after the text was set to empty and the field was told to lose
   * the focus.
   */
  onCancel?: () => void;
  /** Style of the text input. */
  style?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
  ref?: Ref<TextInput>;
}

/** Search field: `<SearchBar placeholder="商品名称" onSubmit={search} onClear={reset} />`. */
export function SearchBar({
  value,
  defaultValue,
  showCancelButton = false,
  cancelText,
  searchIcon = <Icon name="search" size={24} color={themes.$colorTextPlaceholder} />,
  clearIcon,
  disabled = false,
  onChange,
  onSubmit,
  onClear,
  onCancel,
  onFocus,
  onBlur,
  style,
  wrapperStyle,
  styles: overrides,
  ref,
  ...props
}: SearchBarProps) {
  const styles = useStyles(styleSheet, overrides);
  const { cancel } = useComponentLocale('SearchBar');
  const input = useRef<TextInput>(null);
  // The component needs a ref of its own, so the caller's one is filled from it. React does this
  // after attaching the refs of the children.
  useImperativeHandle(ref, () => input.current as TextInput);
  // With `||`, an empty `value` becomes undefined in the first argument and is skipped in the
  // second. For `value=""` and `defaultValue="茶"` the arguments are undefined and '茶'. A parent
  // therefore can't empty the field by passing an empty string.
  const [text, setText] = useControllableState(value || undefined, value || defaultValue || '');
  const [focused, setFocused] = useState(false);

  return (
    // Around the whole bar, because the cancel button disappears if a press on it removes the focus.
    <InputBox input={input} disabled={disabled} style={[styles.wrapper, wrapperStyle]}>
      <View style={styles.inputWrapper}>
        {searchIcon ? <View style={styles.searchIcon}>{searchIcon}</View> : null}
        <PlainInput
          ref={input}
          role="searchbox"
          aria-label={props.placeholder}
          returnKeyType="search"
          {...props}
          value={text}
          editable={!disabled}
          onChangeText={next => {
            // This handler stands after `{...props}`, so it replaces an `onChangeText` from the
            // caller. The same holds for `onSubmitEditing`: callers must use `onChange` and
            // `onSubmit`.
            setText(next);
            onChange?.(next);
          }}
          onSubmitEditing={() => onSubmit?.(text)}
          onFocus={event => {
            setFocused(true);
            // `onFocus` and `onBlur` are taken out of the props, so the caller's handlers would be
            // lost without these calls.
            onFocus?.(event);
          }}
          onBlur={event => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[styles.input, style]}
        />
        {text && clearIcon !== false && !disabled ? (
          <ClearButton
            icon={clearIcon}
            style={styles.clearIcon}
            onPress={() => {
              // Doesn't pass through `onChangeText`, so `onChange` stays silent. A parent that
              // mirrors the text has to handle `onClear` as well.
              setText('');
              onClear?.();
            }}
          />
        ) : null}
      </View>
      {showCancelButton && focused ? (
        <PressArea
          hitSlop={8}
          onPress={() => {
            setText('');
            // The blur sets `focused` to false through `onBlur`, which in turn removes this
            // button.
            input.current?.blur();
            onCancel?.();
          }}
          style={styles.cancelTextContainer}
        >
          <Text style={styles.cancelText}>{cancelText ?? cancel}</Text>
        </PressArea>
      ) : null}
    </InputBox>
  );
}

/**
 * The keys of this sheet are also the keys that the `styles` prop can override, so renaming one
 * affects callers.
 */
const styleSheet = createKitStyle({
  wrapper: {
    flexDirection: 'row',
    alignItems: 'stretch',
    gap: '$search_bar_item_padding',
    paddingHorizontal: '$search_bar_padding_horizontal',
    paddingVertical: '$search_bar_padding_vertical',
    backgroundColor: themes.$white,
  },
  inputWrapper: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: '$search_bar_item_padding',
    borderRadius: '$search_bar_input_border_radius',
    backgroundColor: '$fill_grey',
  },
  searchIcon: { marginRight: 12 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: '$search_bar_input_height',
    color: '$search_bar_color',
    fontSize: '$search_bar_font_size',
  },
  clearIcon: { marginLeft: 8 },
  cancelTextContainer: { justifyContent: 'center' },
  cancelText: { text: 'body', color: '$search_bar_color' },
});
