import { startBackend } from '@test/backend';
import { renderApp } from '@test/render-app';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { appStorage } from '@/platform/storage';
import { App } from './app';
import { start } from './entry';

test('the first start asks for consent and then opens the main tabs', async () => {
  startBackend();
  start();
  render(<App />);
  fireEvent.press(await screen.findByText('同意并继续'));
  expect(await screen.findByText('首页')).toBeTruthy();
  expect(await screen.findByText('热门目的地')).toBeTruthy();
  expect(await appStorage.get('agreePrivacy')).toBe('1');
});

test('a response that can’t be rendered breaks only one screen, not the app', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  await renderApp({
    loggedIn: true,
    prepare: ({ appVersion, accounts: [lin] }) => {
      Object.assign(appVersion, { id: 7, num: '9.0', desc: { zh: '新版本' } });
      Object.assign(lin?.member ?? {}, {
        verifyStatus: 'UNVERIFIED',
        memberVerifyDO: { userName: { zh: '林' } },
      });
    },
  });
  fireEvent.press(await screen.findByRole('tab', { name: '我的' }));
  expect(await screen.findByRole('button', { name: '重试' })).toBeTruthy();
  fireEvent.press(screen.getByRole('tab', { name: '首页' }));
  expect(await screen.findByText('热门目的地')).toBeTruthy();
  expect(log).toHaveBeenCalled();
});
