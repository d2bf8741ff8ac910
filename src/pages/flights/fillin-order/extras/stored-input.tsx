import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { PlainInput } from '@/kit/text-input/plain-input';
import { extrasStyles } from './extras-styles';

interface StoredInputProps extends Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText'> {
  /** The initial text. */
  value?: string;
  /** Called on each key press, because the user may submit while the input still has the focus. */
  onChange: (text: string) => void;
}

/** An input for a text of the booking. It keeps its own state, so that the cursor doesn't jump. */
export function StoredInput({ value = '', onChange, ...props }: StoredInputProps) {
  const [text, setText] = useState(value);
  return (
    <PlainInput
      {...props}
      value={text}
      onChangeText={next => {
        setText(next);
        onChange(next);
      }}
      style={extrasStyles.input}
    />
  );
}
