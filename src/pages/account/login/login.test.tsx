/*
 * Runs the SMS login through the whole app against a simulated back end, the world. The tests
 * cover the way to a code through the puzzle, the screen shown after a login, the checks before a
 * request, and failures of the request or the device. Two helpers carry most of them: slide solves
 * the puzzle with the solution kept in the world, and logIn skips the puzzle by putting a valid
 * code there. Requests are observed with watch, which has to be set up before the press that sends
 * them.
 */
import type { World } from '@backend/world';
import { expectScreen, press, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { standIns } from '@test/stand-ins';
import { answerNext, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { loginIntercept } from '@/app/shell/login-intercept';
import { analytics } from '@/platform/analytics';
import { deviceStandIn } from '@/platform/device';
import { NavigationService } from '@/platform/navigation';
import { userStorage } from '@/utils/user-storage';

const mobile = '13812345678';

/**
 * QuickLogin stops with a toast while this box isn't checked, so logIn below needs it before the
 * button.
 */
const agree = () => fireEvent.press(screen.getByRole('checkbox'));

/** Moves the puzzle piece to its gap, off by `offset`. */
async function slide(world: World, offset = 0) {
  // The knob can be on the screen before it accepts a touch, so finding it isn't enough.
  const knob = await screen.findByRole('slider');
  await waitFor(() => expect(knob.props.onStartShouldSetResponder()).toBe(true));
  // Earlier puzzles can still be in the map. It keeps the order of insertion, so the last one is
  // the newest.
  const solution = [...world.captchas.values()].at(-1);
  const gap = solution && 'locationX' in solution ? solution.locationX : 0;
  // The start at 50 is arbitrary, as only the distance counts. With a gap of 120 and an offset of
  // -30, the knob goes from 50 to 140, so it moves by 90 and misses the gap by 30.
  const touch = (pageX: number) => ({ nativeEvent: { pageX } });
  fireEvent(knob, 'responderGrant', touch(50));
  fireEvent(knob, 'responderMove', touch(50 + gap + offset));
  fireEvent(knob, 'responderRelease', touch(50 + gap + offset));
}

/** Logs in as if a code had already been sent. */
async function logIn(world: World, smsCode = '123456') {
  // The valid code is 123456 whatever is typed below, so a test passes another smsCode to make the
  // login fail. It is valid for one minute.
  world.sms.push({ mobile, code: '123456', validUntil: Date.now() + 60_000 });
  await type('手机号', mobile);
  await type('短信验证码', smsCode);
  agree();
  await press('登录');
}

test('a first login with a foreign number creates the account and returns to the previous screen', async () => {
  const track = jest.spyOn(analytics, 'trackWithArgs');
  const world = await renderApp({ stored: { countryCode: '{"key":"DE","value":"49"}' } });
  await open('UserCenter');
  fireEvent.press(await screen.findByLabelText('登录/注册'));
  await type('手机号', mobile);
  await press('获取验证码');
  // Being off by 30 is too far: the puzzle reports it and then asks for another try without
  // closing.
  await slide(world, -30);
  await screen.findByText('请重新滑动进行验证');
  await screen.findByText('向右滑动左侧箭头填充拼图');
  answerNext('login-send-sms-code', { success: false, message: '发送过于频繁' });
  // Being off by 3 still solves the puzzle, so the prepared refusal of the SMS request is what the
  // user sees.
  await slide(world, 3);
  await screen.findByText('发送过于频繁');
  // The puzzle closed before the code was requested, so after the refusal the user has to open a
  // new one.
  await pressUntil('获取验证码', () => screen.getByRole('slider'));
  await slide(world);
  await screen.findByText('验证码发送成功');

  const smsCode = world.sms[0]?.code ?? '';
  await type('短信验证码', smsCode);
  agree();
  const sent = watch('login-by-sms-code');
  await press('登录');
  await screen.findByText(mobile);
  await expectScreen('UserCenter');
  const dfpToken = await deviceStandIn.getDeviceId?.();
  // The prefix 49 comes from the stored country, which reaches QuickLogin through AreaCodeMobile.
  // QuickLogin itself passes neither isApp nor origin: they are added on the way. Comparing the
  // whole list also proves that there was just one request.
  expect(sent).toEqual([{ mobile, smsCode, prefix: '49', dfpToken, isApp: true, origin: 'default' }]);
  const { user, member } = world.accounts.at(-1) ?? {};
  expect(user).toMatchObject({ mobile, prefix: '49' });
  expect(standIns.push.aliases).toEqual({ aliasName: String(user?.id) });
  expect(track).toHaveBeenCalledWith('USER_REGISTER', expect.objectContaining({ member_id: member?.id }));
});

const item = { shopId: '1', shopItemId: '30001' };
test.each([
  [
    'an order opened it',
    async () => {
      await open('OrderDetail', { orderId: '7' });
      await act(() => loginIntercept());
    },
    'OrderDetail',
    { orderId: '7' },
  ],
  [
    'the item that needed it was closed',
    async () => {
      // Writes the return screen directly, in the form in which the login reads it: JSON with a
      // route name and params.
      await userStorage().set('authorized_from', JSON.stringify({ routeName: 'ItemDetail', params: item }));
      await open('Login');
    },
    'ItemDetail',
    item,
  ],
  [
    'a link opened it',
    async () => {
      await open('About');
      await open({ path: '/login' });
    },
    'Home',
    undefined,
  ],
  [
    'the stored screen is unreadable',
    async () => {
      // A bare word isn't valid JSON, so the login has to cope with a text that it can't parse.
      await userStorage().set('authorized_from', 'ItemDetail');
      await open('Login');
    },
    'Home',
    undefined,
  ],
])('Back doesn’t return to the login: %s', async (_, arrange, name, params) => {
  const world = await renderApp();
  await arrange();
  await logIn(world);
  await expectScreen(name, params);
  // If the entry stayed, a later login would lead to the same screen again.
  expect(await userStorage().get('authorized_from')).toBeNull();
  // Rows without params have already ended at Home. The others go back once, and reaching Home
  // instead of Login shows that the login has left the history.
  if (params) await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

// Each row passes the checks that come before its own: no number, a number of the right length but
// the wrong form, a code that is one digit short, and valid input without the agreement.
test.each([
  ['获取验证码', '', '', '请输入手机号'],
  ['获取验证码', '12012345678', '', '请输入正确格式的手机号'],
  ['登录', mobile, '12345', '请输入正确的短信验证码'],
  ['登录', mobile, '123456', '您还未同意网站声明及隐私条款！'],
])('%s with number "%s" and code "%s": %s', async (button, number, code, message) => {
  await renderApp();
  await open('Login');
  await type('手机号', number);
  await type('短信验证码', code);
  await press(button);
  await screen.findByText(message);
  expect(screen.queryByRole('slider')).toBeNull();
});

test('a failed login keeps the input and disables the button for a while', async () => {
  const world = await renderApp();
  await open('Login');
  await logIn(world, '654321');
  await screen.findByText('短信验证码错误或已失效，请重新获取');
  // The button stays blocked for 3.5 seconds after a failure.
  expect(screen.getByRole('button', { name: '登录' })).toBeDisabled();
  const { registrationId, privacyId, cookiesId } = world.appConfig;
  // Opening an article and going back must not reset the form, whose input is checked after the
  // loop.
  for (const [title, articleId] of [
    ['注册须知', registrationId],
    ['隐私政策', privacyId],
    ['Cookies政策', cookiesId],
  ] as const) {
    fireEvent.press(screen.getByText(`《${title}》`));
    await expectScreen('Article', { title, articleId });
    await act(async () => NavigationService.pop());
  }
  expect(screen.getByDisplayValue('654321')).toBeTruthy();
  await type('短信验证码', '123456');
  // The agreement is still checked from the first try, so another press on its box isn't wanted.
  // The button may still be blocked, so a single press could come too early.
  await pressUntil('登录', () => expect(world.sessions.size).toBe(1));
  await expectScreen('Home');
});

test('logs in even if the response is lost, and the next login starts with the same number', async () => {
  const world = await renderApp();
  await open('Login');
  // The back end handles the login, but its answer never arrives. QuickLogin then finds that the
  // user is logged in and goes on as after a success, which includes storing the number.
  watch('login-by-sms-code', { lost: true });
  await logIn(world);
  await expectScreen('Home');
  await open('Login');
  await screen.findByDisplayValue(mobile);
});

test('a login without a device id fails', async () => {
  // Only the next call fails. logIn gets the device token before it sends anything, so no session
  // can come about.
  jest.spyOn(deviceStandIn, 'getDeviceId').mockRejectedValueOnce(new Error('no id'));
  const world = await renderApp();
  await open('Login');
  await logIn(world);
  await screen.findByText('登录失败，请稍后重试');
  expect(world.sessions.size).toBe(0);
});

test('outside WeChat, links with other users’ WeChat codes log nobody in and lead home', async () => {
  await renderApp();
  // Set up before the links open, or a request made at once would be missed.
  const asked = watch('auth/wechat_mp');
  for (const code of ['his', 'hers']) {
    await open({ path: `/wechat_mp_higo?code=${code}&state=s1` });
    await expectScreen('Home');
  }
  expect(asked).toEqual([]);
});
