/*
 * Checks the password login through the rendered app, from a wrong password to the home screen.
 * The login screen is swapped for AccountLogin before the tests, then one user journey runs
 * against a simulated back end, the world. Each step builds on the state left by the one before:
 * the failed login leads to the captcha, and the captcha's solution is read from the world.
 */
import type { World } from '@backend/world';
import { expectScreen, press, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { act, screen, waitFor } from '@testing-library/react-native';
import { deviceStandIn } from '@/platform/device';
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { authRouterArray } from '@/router/route-table';
import { AccountLogin } from './account-login';

// No screen uses this form, so the test shows it in the login screen.
beforeAll(() => {
  const login = authRouterArray.find(({ routeName }) => routeName === 'Login');
  // Changes the found route object itself, so the router array, which holds the same object, shows
  // AccountLogin too.
  Object.assign(login ?? {}, { screen: async () => ({ default: AccountLogin }) });
});

/**
 * Gives the text of the first captcha, or an empty text if there is none or it is a puzzle without
 * text.
 */
const readCaptcha = (world: World) => {
  const [solution] = world.captchas.values();
  return solution && 'text' in solution ? solution.text : '';
};

test('asks for a picture’s text after a wrong password', async () => {
  const mobile = '13900001001';
  const world = await renderApp({ stored: { LOGIN_MOBILE: mobile } });
  await open('Login');
  expect(await screen.findByDisplayValue(mobile)).toBeTruthy();
  expect(await screen.findByText(/输入错误5次.*2小时以后/)).toBeTruthy();

  await type('密码', 'wrong');
  await pressUntil('登录', () => screen.getByText('账号或密码错误'));
  await type('密码', 'Korvana2026');
  await pressUntil('登录', () => screen.getByPlaceholderText('图形验证码'));
  // The password was right this time, but logIn returned after revealing the captcha field, before
  // it sent anything to log in with.
  expect(world.sessions.size).toBe(0);
  await press('忘记密码');
  await expectScreen('ForgetPassword');
  await act(async () => NavigationService.pop());

  // Polls, because the text stays empty until a picture exists.
  await waitFor(() => expect(readCaptcha(world)).toHaveLength(4));
  await type('图形验证码', readCaptcha(world));
  const sent = watch('login/identify');
  await pressUntil('登录', () => expect(NavigationService.getCurrentNav()?.name).toBe('Home'));
  expect(world.sessions.size).toBe(1);
  expect(sent.at(-1)).toMatchObject({ identify: mobile, dfpToken: await deviceStandIn.getDeviceId?.() });
  expect(await appStorage.get('LOGIN_ACCOUNT')).toBe(mobile);
});
