import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { useSteeredState } from '../use-steered-state';

interface Options extends Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  /** The owner keeps the text: what it refuses doesn't show. */
  controlled: boolean;
  onChange?: (text: string) => void;
  ref?: Ref<TextInput>;
}

/** The text of an input, which each change of `given` sets, and whether somebody types there. */
export function useTyping(
  given: string | undefined,
  initial: string,
  { controlled, onChange, onFocus, onBlur, ref }: Options,
) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  const [own, setText] = useSteeredState(given, initial);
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
