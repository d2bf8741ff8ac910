import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from '../provider/provider';
import { Button, type ButtonProps } from './button';

const show = (props: ButtonProps) =>
  render(<Button {...props}>{props.children ?? '预订'}</Button>, { wrapper: Provider });
const button = () => screen.getByRole('button');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a disabled button ignores presses, a loading one handles them', async () => {
  const onPress = jest.fn();
  show({ onPress, loading: true });
  await userEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(1);
  screen.rerender(
    <Button onPress={onPress} disabled>
      预订
    </Button>,
  );
  await userEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(button()).toBeDisabled();
});

test.each<[string, ButtonProps, object, object]>([
  ['primary', { type: 'primary' }, { backgroundColor: '#CC342C' }, { color: '#ffffff' }],
  [
    'disabled primary',
    { type: 'primary', disabled: true },
    { backgroundColor: '#F5C2BF', borderColor: '#F5C2BF' },
    { color: 'rgba(255, 255, 255, 0.8)' },
  ],
  [
    'disabled transparent',
    { type: 'primary', transparent: true, disabled: true, size: 'small' },
    { backgroundColor: 'transparent', borderColor: 'transparent' },
    { color: '#F5C2BF', fontSize: 12 },
  ],
  [
    'large capsule',
    { size: 'large', capsule: true },
    { borderRadius: 40, paddingVertical: 9 },
    { lineHeight: 20 },
  ],
  ['full', { full: true, capsule: true }, { height: 44, borderRadius: 0, borderWidth: 0 }, {}],
  [
    'floating',
    { suspension: true, full: true, type: 'primary', offset: { right: 12 } },
    { position: 'absolute', width: 44, height: 44, borderRadius: 22, right: 12, backgroundColor: '#CC342C' },
    {},
  ],
  [
    'with styles of its own',
    { style: { borderRadius: 1 }, textStyle: { color: 'red' } },
    { borderRadius: 1 },
    { color: 'red' },
  ],
])('looks: %s', (_name, props, box, label) => {
  show(props);
  expect(button()).toHaveStyle(box);
  expect(screen.getByText('预订')).toHaveStyle(label);
});

test('looks pressed until the press ends', () => {
  show({ type: 'primary', activeStyle: { backgroundColor: '#0F2063' } });
  const touch = { persist() {}, nativeEvent: {}, currentTarget: { measure() {} } };
  fireEvent(button(), 'responderGrant', touch);
  expect(button()).toHaveStyle({ backgroundColor: '#0F2063' });
  fireEvent(button(), 'responderRelease', touch);
  act(() => jest.advanceTimersByTime(1000));
  expect(button()).toHaveStyle({ backgroundColor: '#CC342C' });
});

test('an element as label inherits the label’s style', () => {
  show({
    type: 'secondary',
    textStyle: { fontSize: 18 },
    children: <Text style={{ fontSize: 20 }}>改签</Text>,
  });
  expect(screen.getByText('改签')).toHaveStyle({ color: '#CC342C', fontSize: 20 });
});
