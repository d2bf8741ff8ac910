import { SHOWCASE } from '@backend/seed/mall/showcase';
import type { World } from '@backend/world';
import { expectScreen, press, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack } from '@test/watch';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { appStorage, storageOf } from '@/platform/storage';
import { personStorage } from '@/utils/person-storage';
import { loginIntercept, takeReturnRoute } from './login-intercept';

const home = { routeName: 'Home' };

test.each([
  ['a tab, unasked', 'Home', undefined, false, 'Home', home],
  ['a tab, asked for', 'Home', undefined, true, 'Login', { ...home, isOpen: true }],
  [
    'an order',
    'OrderDetail',
    { orderId: '7' },
    false,
    'Login',
    { routeName: 'OrderDetail', params: { orderId: '7' }, isOpen: false },
  ],
  [
    'a payment with points',
    'About',
    { orderNo: '7', pointPassword: 'e10adc39' },
    false,
    'Login',
    { routeName: 'About', params: { orderNo: '7' }, isOpen: false },
  ],
  ['a search', 'SearchPop', {}, true, 'SearchPop', { routeName: 'SearchPop', params: {} }],
  ['the login itself', 'Login', {}, true, 'Login', {}],
] as const)('from %s', async (_, from, params, force, opened, stored) => {
  await renderApp();
  await open(...([from, params] as Parameters<typeof open>));
  await act(() => loginIntercept(force));
  expect(NavigationService.getCurrentNav()?.name).toBe(opened);
  expect((await storageOf<string>().get('authorized_from')) ?? '').not.toContain('routeName');
  expect(await takeReturnRoute()).toEqual(stored);
});

test('leads back to its own screen though another tab has asked for a login since', async () => {
  await renderApp();
  await open('OrderDetail', { orderId: '7' });
  await act(() => loginIntercept());
  await personStorage().set('authorized_from', JSON.stringify(home));
  expect(await takeReturnRoute()).toMatchObject({ routeName: 'OrderDetail' });
});

test('opens the login on a phone that can store no more', async () => {
  await renderApp();
  jest.spyOn(console, 'warn').mockImplementation();
  const set = jest.spyOn(appStorage, 'set').mockRejectedValue(new Error('full'));
  await act(() => loginIntercept(true));
  expect(NavigationService.getCurrentNav()?.name).toBe('Login');
  set.mockRestore();
});

async function logIn({ sms }: World, mobile: string) {
  sms.push({ mobile, code: '123456', validUntil: Date.now() + 60_000 });
  await type('手机号', mobile);
  await type('短信验证码', '123456');
  fireEvent.press(screen.getByRole('checkbox'));
  await press('登录');
}

test('who goes on from a login to a campaign and is asked there comes back to it', async () => {
  const world = await renderApp();
  await open('AddressManage');
  await expectScreen('Login');
  await open('RAactivity', {});
  await press('立即参与');
  await expectScreen('Login');
  await logIn(world, '13900001001');
  await expectScreen('RAactivity');
});

test('a page that learns under another one that nobody is logged in asks for the login when people come back', async () => {
  const { mood } = await renderApp({
    prepare: ({ mood }) => {
      mood.failing = 'current-user';
    },
  });
  mood.failing = '';
  const answer = holdBack('current-user');
  await open('UpdatePhone');
  await open('About');
  await answer();
  await act(async () => NavigationService.pop());
  await expectScreen('Login');
});

const title = '请填写个人抬头';

test('a form asks a visitor for the login before anything is typed', async () => {
  await renderApp();
  await open('InvoiceCreate');
  await expectScreen('Login');
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

test.each([
  ['the same user goes on with it', '13900001001', 'InvoiceCreate'],
  ['it is nothing for somebody else', '13812345678', 'Home'],
])('a form outlives the end of the session, and after the login %s', async (_, mobile, shown) => {
  const world = await renderApp({ loggedIn: true });
  await open('InvoiceCreate');
  await type(title, '林晓');
  world.sessions.clear();
  await press('保存发票抬头');
  await expectScreen('Login');
  await act(async () => NavigationService.pop());
  await expectScreen('InvoiceCreate');
  // Whoever declined is asked again only for what they do.
  await act(() => loginIntercept());
  await expectScreen('InvoiceCreate');
  await type(title, '林晓航公司');
  await pressUntil('保存发票抬头', () => expect(NavigationService.getCurrentNav()?.name).toBe('Login'));

  await logIn(world, mobile);
  await expectScreen(shown);
  expect(screen.queryAllByDisplayValue('林晓航公司')).toHaveLength(shown === 'Home' ? 0 : 1);
});

test('on a screen for visitors a press that needs the login opens it when the session has ended', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('ItemDetail', { shopId: 1, shopItemId: SHOWCASE.plain });
  await press('加入购物车');
  await screen.findByRole('button', { name: '增加' });
  world.sessions.clear();
  fireEvent.press(screen.getAllByRole('button', { name: '加入购物车' }).at(-1) ?? screen.root);
  await expectScreen('Login');
  await act(async () => NavigationService.pop());
  await open('Trip');
  await press('立即登录');
  await expectScreen('Login');
});

test('a link to a web page for members opens the login when the session has ended', async () => {
  const world = await renderApp({ loggedIn: true });
  await screen.findByText('热门目的地');
  world.sessions.clear();
  await press('航变自助');
  await expectScreen('Login');
});
