import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Portal } from '@/kit/portal/portal';
import { errorModal, onUploadError, showConfirmDialog } from './dialogs';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  render(<Portal.Host />);
});

it('closes the confirmation before it calls the callback', () => {
  const onOk = jest.fn();
  const onCancel = jest.fn();
  showConfirmDialog('删除', '确认删除该地址？', onOk, { onCancel });
  pass(0);
  fireEvent.press(screen.getByText('取消'));
  pass(1000);
  expect(screen.queryByText('删除')).toBeNull();
  expect([onOk, onCancel].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);

  showConfirmDialog('删除', undefined, onOk);
  pass(0);
  fireEvent.press(screen.getByText('确定'));
  pass(1000);
  expect(screen.queryByText('删除')).toBeNull();
  expect(onOk).toHaveBeenCalledTimes(1);
});

it('returns a function that closes the error', () => {
  const onOk = jest.fn();
  const close = errorModal('提示', '座位已售完', onOk);
  pass(0);
  screen.getByText('座位已售完');
  act(close);
  pass(1000);
  expect(screen.queryByText('座位已售完')).toBeNull();
  expect(onOk).not.toHaveBeenCalled();
});

it.each([
  ['file type does not match', undefined, '上传图片类型错误'],
  ['file size exceeds limit', undefined, '图片应小于10M,请重新上传'],
  ['file size exceeds limit', 5, '图片应小于5M,请重新上传'],
  ['网络异常', undefined, '网络异常'],
])('explains the failed upload "%s" with limit %s', (message, limit, text) => {
  onUploadError(new Error(message), limit);
  pass(200);
  screen.getByText(text);
});
