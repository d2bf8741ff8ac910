/*
 * Checks with fake timers that a failed request leaves the button usable and that a successful one
 * locks it until the countdown ends.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SmsCodeButton } from './sms-code-button';

beforeEach(() => jest.useFakeTimers());

const button = () => screen.getByRole('button');
/**
 * The async `act` lets the promise of `onSendSms` settle before the test goes on.
 */
const press = () => act(async () => void fireEvent.press(button()));
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

// Both answers resolve instead of rejecting, so they test the check of the result.
test.each([
  ['nothing', undefined],
  ['an error', { error: '该手机号尚未注册' }],
])('a code can be requested again after a failure with %s', async (_, answer) => {
  const onSendSms = jest.fn(async () => answer);
  render(<SmsCodeButton onSendSms={onSendSms} />);
  await press();
  await wait(2);
  await press();
  expect(onSendSms).toHaveBeenCalledTimes(2);
  expect(button()).toHaveTextContent('获取验证码');
});

test('the button is disabled for a minute after a code was sent', async () => {
  const onSendSms = jest.fn(async () => true);
  render(<SmsCodeButton onSendSms={onSendSms} />);
  await press();
  expect(button()).toHaveTextContent('60s后重新发送');
  await wait(59);
  await press();
  // The lock lasts 61 seconds, so about 2 remain after 59. The exact number depends on the tick.
  expect(button()).toHaveTextContent(/^[12]s后重新发送$/);
  // Makes 62 seconds in total, just past the lock.
  await wait(3);
  expect(button()).toHaveTextContent('获取验证码');
  await press();
  expect(onSendSms).toHaveBeenCalledTimes(2);
});
