import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { useSteeredState } from '../use-steered-state';

interface Callbacks extends Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  onChange?: (text: string) => void;
  ref?: Ref<TextInput>;
}

/** The text of an input, which each change of `given` sets, and whether somebody types there. */
export function useTyping(
  given: string | undefined,
  initial: string,
  { onChange, onFocus, onBlur, ref }: Callbacks,
) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  const [text, setText] = useSteeredState(given, initial);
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
