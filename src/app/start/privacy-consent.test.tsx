import { startBackend } from '@test/backend';
import { press } from '@test/person';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter, Linking } from 'react-native';
import { versionEntryKey } from '@/app/shell/version-entry';
import { push } from '@/platform/push';
import { appStorage } from '@/platform/storage';
import { App } from './app';
import { start } from './entry';

const back = () => void DeviceEventEmitter.emit('hardwareBackPress');

beforeAll(start);
beforeEach(startBackend);

it('shows the policies before they are accepted, and lets the user refuse or change their mind', async () => {
  const openURL = jest.spyOn(Linking, 'openURL');
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation();
  render(<App />);
  await press('暂不使用');
  expect(screen.getByText('您需要同意本隐私政策和Cookie政策才能继续使用商城')).toBeTruthy();
  await press('查看协议');
  for (const [link, text] of [
    ['《隐私政策》', '个人信息'],
    ['《Cookie政策》', 'Cookie'],
  ] as const) {
    await press(link);
    await waitFor(() =>
      expect(screen.UNSAFE_getByType('WebView' as never).props.source.html).toContain(text),
    );
    act(back);
  }
  // Their addresses are links into the app.
  expect(openURL).not.toHaveBeenCalled();
  await press('暂不使用');
  await press('残忍退出');
  expect(exitApp).toHaveBeenCalledTimes(1);
  act(back);
  expect(exitApp).toHaveBeenCalledTimes(2);
  expect(await appStorage.get('agreePrivacy')).toBeNull();
});

it('asks again if the consent can’t be stored, and opens the app even if notifications fail', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(push, 'onNotification').mockRejectedValue(new Error('no service'));
  const set = jest.spyOn(appStorage, 'set').mockRejectedValueOnce(new Error('full'));
  render(<App />);
  await press('同意并继续');
  expect(await screen.findByText('暂时无法打开，请稍后重试')).toBeTruthy();
  await press('同意并继续');
  expect(await screen.findByRole('tab', { name: '首页' })).toBeTruthy();
  await waitFor(() => expect(set).toHaveBeenCalledWith(versionEntryKey(), '1'));
  expect(await appStorage.get('agreePrivacy')).toBe('1');
});
