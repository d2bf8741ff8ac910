import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { InputItem } from './input-item';

test('letters that the owner refuses never show', () => {
  function Phone() {
    const [phone, setPhone] = useState('13');
    return (
      <InputItem value={phone} onChange={text => setPhone(text.replace(/\D/g, ''))}>
        手机号
      </InputItem>
    );
  }
  render(<Phone />);
  const input = screen.getByLabelText('手机号');
  fireEvent.changeText(input, '13a');
  expect(input.props.value).toBe('13');
  fireEvent.changeText(input, '138');
  expect(input.props.value).toBe('138');
});
