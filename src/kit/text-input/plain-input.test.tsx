import { fireEvent, render, screen } from '@testing-library/react-native';
import { PlainInput } from './plain-input';

test.each([
  ['copied with blanks', '', '139 0000 1001', '13900001001'],
  ['that is complete, and typed into', '13900001001', '139500001001', '13900001001'],
  ['replaced by a longer one', '13900001001', '+86 138 1234 5678', '+8613812345'],
])('a number %s', (_, value, typed, shown) => {
  const onChange = jest.fn();
  render(<PlainInput keyboardType="phone-pad" maxLength={11} value={value} onChangeText={onChange} />);
  // The phone cuts what it is told to before the app sees it.
  const field = screen.getByDisplayValue(value);
  fireEvent.changeText(field, typed.slice(0, field.props.maxLength));
  expect(onChange).toHaveBeenCalledWith(shown);
});
