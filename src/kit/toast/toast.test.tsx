import { returnToApp } from '@test/person';
import { act, render, screen } from '@testing-library/react-native';
import { AppState, Dimensions } from 'react-native';
import { Portal } from '../portal/portal';
import { Toast } from './toast';

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const shown = () => screen.queryAllByRole('alert').length;

beforeEach(() => {
  jest.useFakeTimers();
  render(<Portal.Host />);
});
afterEach(() => act(() => jest.runOnlyPendingTimers()));

test('a toast closes by itself and then calls `onClose`', () => {
  const onClose = jest.fn();
  act(() => void Toast.info('保存失败', 1.4, onClose));
  expect(screen.getByText('保存失败')).toBeTruthy();
  wait(1399);
  expect(onClose).not.toHaveBeenCalled();
  wait(1);
  expect(onClose).toHaveBeenCalledTimes(1);
  wait(150);
  expect(shown()).toBe(0);
});

test('a toast that opens while the user is in another app can be read on return', async () => {
  AppState.currentState = 'background';
  act(() => void Toast.info('该座位已被选走', 3));
  wait(60_000);
  AppState.currentState = 'active';
  await returnToApp();
  wait(2999);
  expect(shown()).toBe(1);
  wait(151);
  expect(shown()).toBe(0);
});

test('with duration 0 a toast stays open, and closing it twice closes no other', () => {
  let close = () => {};
  act(() => {
    close = Toast.loading('请稍候', 0);
    Toast.info('别的', 0);
  });
  wait(60_000);
  expect(shown()).toBe(2);
  act(close);
  act(close);
  wait(150);
  expect(screen.getByText('别的')).toBeTruthy();
  expect(shown()).toBe(1);
  act(Toast.hide);
});

test('a message has more lines at a larger font size', () => {
  const window = Dimensions.get('window');
  const linesAt = (fontScale: number) => {
    act(() => Dimensions.set({ window: { ...window, fontScale } }));
    return screen.getByTestId('toast-message').props.numberOfLines;
  };
  act(() => void Toast.info('当前网络访问频率较高，建议稍等片刻或切换网络后重试'));
  expect(linesAt(2)).toBe(2 * linesAt(1));
  act(() => Dimensions.set({ window }));
});

test('hide() doesn’t close a toast that opens right after it', () => {
  act(() => {
    Toast.loading('提交中', 0);
    Toast.hide();
    Toast.success('提交成功', 2);
  });
  wait(1000);
  expect(screen.queryByText('提交中')).toBeNull();
  expect(screen.getByText('提交成功')).toBeTruthy();
});
