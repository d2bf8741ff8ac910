import type { MouseEvent, ReactNode, RefObject } from 'react';
import {
  Keyboard,
  Pressable,
  type StyleProp,
  type TextInput,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../icon/icon';
import { pressContainer } from '../inert';
import { useWords } from '../locale/use-words';
import { isWeb } from '../platform';
import { PressArea } from '../press-area';

interface InputBoxProps extends ViewProps {
  input: RefObject<TextInput | null>;
  /** Leaves presses to the parent. */
  disabled?: boolean;
}

/** Focuses the input when the user presses anywhere in the box. */
export function InputBox({ input, disabled, style, ...props }: InputBoxProps) {
  if (disabled) return <View {...props} style={style} />;
  function focus() {
    // An input keeps the focus when the user closes the keyboard. Without losing it, the keyboard wouldn't open again.
    if (!isWeb && !Keyboard.isVisible()) input.current?.blur();
    input.current?.focus();
  }
  return (
    <Pressable
      {...pressContainer}
      onPress={focus}
      {...(isWeb && { onMouseDown: keepFocus })}
      {...props}
      style={[{ cursor: 'text' as 'auto' }, style]}
    />
  );
}

/** Otherwise the browser would blur the input before the press on its clear button arrives. */
function keepFocus(event: MouseEvent<HTMLElement>) {
  if (!(event.target as HTMLElement).matches('input, textarea')) event.preventDefault();
}

interface ClearButtonProps {
  icon?: ReactNode;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function ClearButton({
  icon = <Icon name="error" size={16} color={['#C2C2C2', '#FFFFFF']} />,
  onPress,
  style,
}: ClearButtonProps) {
  const word = useWords();
  return (
    <PressArea
      testID="clearIcon"
      aria-label={word('clear')}
      tabIndex={-1}
      hitSlop={{ top: 12, right: 12, bottom: 12, left: 8 }}
      onPress={onPress}
      style={style}
    >
      {icon}
    </PressArea>
  );
}

export interface InputProps {
  /** Label. */
  children?: ReactNode;
  value?: unknown;
  defaultValue?: string;
  disabled?: boolean;
  /** Shows a clear button while the user types. */
  clear?: boolean;
  clearIcon?: ReactNode;
  onClear?: () => void;
  onChange?: (text: string) => void;
}
