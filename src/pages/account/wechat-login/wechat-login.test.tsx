/*
 * Covers the login through WeChat: the link with its code, linking a mobile number when the back
 * end asks for one, the return to the earlier screen, and the unlinking at logout. The tests run
 * the app against the `world`, whose sessions, messages and accounts show the outcome. They all
 * run as if inside WeChat's browser.
 */
import { SHOWCASE } from '@backend/seed/mall/showcase';
import { logIn } from '@test/backend';
import { expectScreen, press, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { act, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { userStorage } from '@/utils/user-storage';

// Replaces `isWechat` alone; the other flags keep their real values. Jest moves this call above
// the imports, so the screens see the mocked flag when they are loaded.
jest.mock('@/platform/flags', () => ({ ...jest.requireActual('@/platform/flags'), isWechat: true }));

const WECHAT_PAGE = '/api/user/web/third-part/authorization?targetUrl=&type=wechat_mp';

test.each(['comes', 'is lost'])(
  'links a foreign number after a WeChat login and returns to the previous screen: the response %s',
  async answer => {
    const world = await renderApp({ stored: { countryCode: '{"key":"DE","value":"49"}' } });
    // Records the screen where the login began. The test expects to end there, not on the home
    // page.
    await userStorage().set('authorized_from', JSON.stringify({ routeName: 'UserCenter' }));
    // The group at the end requires the state to be exactly `s1`; a longer one such as `s12`
    // wouldn't match.
    const authorised = watch(/wechat_mp\?code=c1&state=s1(&|$)/);
    await open('WechatLogin', { code: 'c1', state: 's1' });
    await expectScreen('BindAccount');
    expect(authorised).toHaveLength(1);
    await type('手机号', '13812345678');
    await waitFor(() => expect(world.captchas.size).toBe(1));
    const [picture] = world.captchas.values();
    await type('图片验证码', picture && 'text' in picture ? picture.text : '');
    await press('获取验证码');
    // The prefix comes from the stored `countryCode`, since the user types only the number itself.
    await waitFor(() => expect(world.sms).toMatchObject([{ mobile: '+49 13812345678' }]));
    watch('bind/mobile-by-sms-code', { lost: answer === 'is lost' });
    await type('短信验证码', world.sms[0]?.code ?? '');
    await pressUntil('确认', () => expect(world.sessions.size).toBe(1));
    await expectScreen('UserCenter');
    await screen.findByText('13812345678');
  },
);

test('Back from linking a number doesn’t repeat the WeChat login', async () => {
  await renderApp();
  await open('About');
  // `About` lies beneath this screen, so reaching it with a single step back proves that the login
  // screen is no longer on the stack.
  await open('WechatLogin', { code: 'c1', state: 's1' });
  await expectScreen('BindAccount');
  await act(async () => NavigationService.pop());
  await expectScreen('About');
});

test('in WeChat a visitor logs in on its own page, and then returns to the item', async () => {
  // The app leaves for WeChat's page through `location.assign`. The fake records the address
  // instead of loading it, and the app stays on the item.
  const location = { assign: jest.fn(), replace: jest.fn() };
  Object.assign(window, { location, history: { length: 2 } });
  await renderApp();
  const item = { shopItemId: SHOWCASE.plain, shopId: 1 };
  await open('ItemDetail', item);
  await press('购物车');
  await waitFor(() => expect(location.assign.mock.calls).toEqual([[WECHAT_PAGE]]));
  await expectScreen('ItemDetail');
  // WeChat’s page has logged the user in and opens this one.
  await logIn();
  await open('WechatLogin', { code: 'c1', state: 's1' });
  await expectScreen('ItemDetail', item);
  await press('购物车');
  await expectScreen('Cart');
});

test('a wrong SMS code links no number, and the user can correct it', async () => {
  const world = await renderApp();
  await open('BindAccount');
  // Puts a message with a known code into the back end, valid for a minute, so the test needs no
  // picture or request for a code. The wrong code typed below swaps its last two digits.
  world.sms.push({ mobile: '13812345678', code: '123456', validUntil: Date.now() + 60_000 });
  await type('手机号', '13812345678');
  await type('短信验证码', '123465');
  await press('确认');
  await screen.findByText('短信验证码错误或已失效，请重新获取');
  await type('短信验证码', '123456');
  await pressUntil('确认', () => expect(world.sessions.size).toBe(1));
  await expectScreen('Home');
});

// In the second case the app can't even find out who is logged in. It must not send the code then
// either.
test.each(['', 'current-user'])(
  'a link with another user’s code doesn’t replace the login: %s',
  async failing => {
    const world = await renderApp({ loggedIn: true });
    world.mood.failing = failing;
    const asked = watch('auth/wechat_mp');
    await open({ path: '/wechat_mp_higo?code=his&state=s1' });
    await expectScreen('Home');
    expect(asked).toEqual([]);
  },
);

test('a logout unlinks WeChat, which would log the user in again', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    // Two links, so the test also notices a logout that removes more than the one to WeChat.
    prepare: ({ accounts: [lin] }) => Object.assign(lin ?? {}, { socialAccounts: ['qq', 'wechat_mp'] }),
  });
  await open('UserSetting');
  await press('退出登录');
  await press('确定退出');
  await expectScreen('Home');
  expect(accounts[0]?.socialAccounts).toEqual(['qq']);
});

test('shows an error after a failed WeChat login and returns home', async () => {
  const world = await renderApp();
  // This failure isn't the one that asks for a mobile number, so the message appears instead of
  // `BindAccount`.
  world.mood.failing = 'wechat_mp';
  await open('WechatLogin', { code: 'c1', state: 's1' });
  await screen.findByText('微信授权登录失败，请联系客服解决');
  await expectScreen('Home');
});
