import { fireEvent, render, screen } from '@testing-library/react-native';
import { PlainInput } from './plain-input';

test.each([
  ['copied with blanks', '', '139 0000 1001'],
  ['that is complete, and typed into', '13900001001', '139500001001'],
])('a number %s', (_, value, typed) => {
  const onChange = jest.fn();
  render(<PlainInput keyboardType="phone-pad" maxLength={11} value={value} onChangeText={onChange} />);
  // The phone cuts what it is told to before the app sees it.
  const field = screen.getByDisplayValue(value);
  fireEvent.changeText(field, typed.slice(0, field.props.maxLength));
  expect(onChange).toHaveBeenCalledWith('13900001001');
});
