import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { PlainInput } from '@/kit/text-input/plain-input';
import { extrasStyles } from './extras-styles';

interface StoredInputProps extends Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText'> {
  /** What the field begins with. */
  value?: string;
  /** Called with each key, as people may book while the input still has the keyboard. */
  onChange: (text: string) => void;
}

/** An input for a text of the booking. It keeps what is typed itself, so that the cursor stays in its place. */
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
