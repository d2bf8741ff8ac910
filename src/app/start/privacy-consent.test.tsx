import { HOST, startBackend } from '@test/backend';
import { press } from '@test/person';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler, Linking } from 'react-native';
import { push } from '@/platform/push';
import { appStorage } from '@/platform/storage';
import { App } from './app';
import { start } from './entry';

beforeAll(start);
beforeEach(startBackend);

it('shows the policies outside the app, and lets the user refuse or think again', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation();
  render(<App />);
  await press('暂不使用');
  expect(screen.getByText('您需要同意本隐私政策和Cookie政策才能继续使用商城')).toBeTruthy();
  await press('查看协议');
  fireEvent.press(screen.getByText('《隐私政策》'));
  fireEvent.press(screen.getByText('《Cookie政策》'));
  expect(openURL.mock.calls).toEqual([
    [`${HOST}/article?articleId=4009&title=隐私政策`],
    [`${HOST}/article?articleId=6010&title=Cookie政策`],
  ]);
  await press('暂不使用');
  await press('残忍退出');
  expect(exitApp).toHaveBeenCalledTimes(1);
  expect(await appStorage.get('agreePrivacy')).toBeNull();
});

it('keeps asking while the consent can’t be stored, and opens the app without notifications', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(push, 'onNotification').mockRejectedValue(new Error('no service'));
  const set = jest.spyOn(appStorage, 'set').mockRejectedValueOnce(new Error('full'));
  render(<App />);
  await press('同意并继续');
  expect(await screen.findByText('暂时无法打开，请稍后重试')).toBeTruthy();
  await press('同意并继续');
  expect(await screen.findByRole('tab', { name: '首页' })).toBeTruthy();
  await waitFor(() => expect(set).toHaveBeenCalledWith('version1.0.0isEnter', '1'));
  expect(await appStorage.get('agreePrivacy')).toBe('1');
});
