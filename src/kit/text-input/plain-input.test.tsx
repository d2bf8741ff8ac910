import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { PressArea } from '../press-area';
import { PlainInput } from './plain-input';

const used = jest.fn();

/** An input whose text is used when the user leaves it, and by a button. */
function Field(props: TextInputProps) {
  const [text, setText] = useState('');
  return (
    <>
      <PlainInput
        {...props}
        placeholder="兑换码"
        value={text}
        onChangeText={setText}
        onBlur={() => used(text)}
      />
      <PressArea aria-label="兑换" onPress={() => used(text)} />
    </>
  );
}

test.each([
  ['copied with blanks', '', '139 0000 1001', '13900001001'],
  ['that is complete, and typed into', '13900001001', '139500001001', '13900001001'],
  [
    'from abroad whose digits could be Chinese, over another',
    '13900001001',
    '+1 (650) 253-0000',
    '+1650253000',
  ],
  ['copied with its country, over another', '13900001001', '+86 138 1234 5678', '13812345678'],
  ['filled in with its country', '', '+8613812345678', '13812345678'],
  ['copied with hyphens', '', '138-1234-5678', '13812345678'],
  ['copied with what it is', '', 'Tel: 138-1234-5678', '13812345678'],
  ['typed in wide digits', '', '１３８１２３４５６７８', '13812345678'],
  ['replaced by a longer one', '13900001001', '1381234567890', '13812345678'],
])('a number %s', (_, value, typed, shown) => {
  const onChange = jest.fn();
  render(
    <PlainInput
      aria-label="号码"
      keyboardType="phone-pad"
      maxLength={11}
      value={value}
      onChangeText={onChange}
    />,
  );
  // The phone applies `maxLength` before the app gets the text.
  const field = screen.getByDisplayValue(value);
  fireEvent.changeText(field, typed.slice(0, field.props.maxLength));
  expect(onChange).toHaveBeenCalledWith(shown);
});

test.each([
  ['a document’s number', {}, 'E12345678'],
  ['a password', { secureTextEntry: false }, 'Ｅ１２３４５６７８'],
])('wide letters and digits in %s', (_, props, kept) => {
  const onChange = jest.fn();
  render(
    <PlainInput aria-label="号码" autoCapitalize="characters" value="" onChangeText={onChange} {...props} />,
  );
  fireEvent.changeText(screen.getByDisplayValue(''), 'Ｅ１２３４５６７８');
  expect(onChange).toHaveBeenCalledWith(kept);
});

test('a code that begins like the number of a country stays when somebody types on', () => {
  const onChange = jest.fn();
  render(
    <PlainInput
      aria-label="号码"
      keyboardType="number-pad"
      maxLength={6}
      value="861234"
      onChangeText={onChange}
    />,
  );
  fireEvent.changeText(screen.getByDisplayValue('861234'), '8612345');
  expect(onChange).toHaveBeenCalledWith('861234');
});

test('a code keeps the spaces of a pinyin keyboard until the user leaves the input', () => {
  render(<Field autoCapitalize="characters" maxLength={8} />);
  const field = screen.getByPlaceholderText('兑换码');
  fireEvent.changeText(field, 'ab c');
  expect(field).toHaveDisplayValue('ab c');
  fireEvent(field, 'blur');
  expect(field).toHaveDisplayValue('abc');
  expect(used).toHaveBeenLastCalledWith('abc');
});

test.each([
  ['leaving the input', () => screen.getByPlaceholderText('兑换码'), 'blur'],
  ['a press', () => screen.getByRole('button', { name: '兑换' }), 'press'],
])('%s that arrives together with the last letter uses the whole text', async (_, find, event) => {
  render(<Field />);
  act(() => {
    fireEvent.changeText(screen.getByPlaceholderText('兑换码'), 'TRIP2026');
    fireEvent(find(), event, { persist() {} });
  });
  await act(async () => {});
  expect(used).toHaveBeenLastCalledWith('TRIP2026');
});
