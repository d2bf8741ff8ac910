import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { useControllableState } from '../use-controllable-state';

interface Options extends Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  /** The parent holds the text and can reject changes. */
  controlled: boolean;
  onChange?: (text: string) => void;
  ref?: Ref<TextInput>;
}

/** Holds the text and focus of an input. Each new `given` value replaces the text. */
export function useTyping(
  given: string | undefined,
  initial: string,
  { controlled, onChange, onFocus, onBlur, ref }: Options,
) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  const [own, setText] = useControllableState(given, initial);
  const text = controlled ? (given ?? '') : own;
  const [focused, setFocused] = useState(false);
  const change = (next: string) => {
    setText(next);
    onChange?.(next);
  };
  const typing: TextInputProps = {
    value: text,
    onChangeText: change,
    onFocus(event) {
      setFocused(true);
      onFocus?.(event);
    },
    onBlur(event) {
      onBlur?.(event);
      setFocused(false);
    },
  };
  return { input, text, setText, change, focused, typing };
}
