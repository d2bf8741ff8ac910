import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { InputItem } from './input-item';

test.each([
  [true, '13'],
  [true, ''],
  [false, ''],
])('inline %s: never shows letters that the parent rejects after "%s"', (inline, typed) => {
  function Phone() {
    const [phone, setPhone] = useState(typed);
    return (
      <InputItem inline={inline} value={phone} onChange={text => setPhone(text.replace(/\D/g, ''))}>
        手机号
      </InputItem>
    );
  }
  render(<Phone />);
  const input = screen.getByLabelText('手机号');
  fireEvent.changeText(input, `${typed}a`);
  expect(input.props.value).toBe(typed);
  fireEvent.changeText(input, `${typed}8`);
  expect(input.props.value).toBe(`${typed}8`);
});
