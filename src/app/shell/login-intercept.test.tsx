/*
 * Runs the whole app against a simulated back end and checks when the login opens, how it opens
 * and where the user lands afterwards. Some tests call `loginIntercept` directly, others reach it
 * through presses and failed requests. Tests about an expired session clear `world.sessions` while
 * the app still believes that the user is logged in, so the next request reveals it. The outcome
 * depends on the login rule of the screen, on whether the user has touched the screen, and on the
 * route kept for the way back.
 */
import { SHOWCASE } from '@backend/seed/mall/showcase';
import { expectScreen, logInAs, press, pressNth, pressUntil, returnToApp, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, rewrite, watch } from '@test/watch';
import { act, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { appStorage, storageOf } from '@/platform/storage';
import { userStorage } from '@/utils/user-storage';
import { loginIntercept, takeReturnRoute } from './login-intercept';

const home = { routeName: 'Home' };

// Columns: description, start screen, its parameters, `force`, the screen shown afterwards and the
// route kept. Home has a rule, so a forced login covers it and `isOpen` is true. OrderDetail has
// none, so the login replaces it and `isOpen` is false. SearchPop stays open even with `force`,
// and from Login nothing is kept, which gives {}.
test.each([
  ['a tab, without force', 'Home', undefined, false, 'Home', home],
  ['a tab, with force', 'Home', undefined, true, 'Login', { ...home, isOpen: true }],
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
  // Has to come before `takeReturnRoute`, which removes the stored route. The route was written
  // through `userStorage`, and must not turn up under the plain key.
  expect((await storageOf<string>().get('authorized_from')) ?? '').not.toContain('routeName');
  expect(await takeReturnRoute()).toEqual(stored);
});

test('returns to its own screen even if another browser tab has opened a login since', async () => {
  await renderApp();
  await open('OrderDetail', { orderId: '7' });
  await act(() => loginIntercept());
  // Plays the other tab by overwriting the stored route. The copy in `ownRoutes` still names
  // OrderDetail and takes precedence.
  await userStorage().set('authorized_from', JSON.stringify(home));
  expect(await takeReturnRoute()).toMatchObject({ routeName: 'OrderDetail' });
});

test('a login doesn’t return to a screen of an earlier run of the app', async () => {
  // The route is in the storage before the app starts, so this run hasn't kept it itself. The
  // login must end on Home and not on order 70403.
  const stored = { authorized_from: '{"routeName":"OrderDetail","params":{"orderId":"70403"}}' };
  const world = await renderApp({ stored });
  await open({ path: '/login' });
  await logInAs(world);
  await expectScreen('Home');
});

test('opens the login on a phone with a full storage', async () => {
  await renderApp();
  jest.spyOn(console, 'warn').mockImplementation();
  // `keepReturnRoute` catches the rejected write and warns, which is why the console is silenced
  // above. Without that catch, `openLogin` would stop before it navigates.
  const set = jest.spyOn(appStorage, 'set').mockRejectedValue(new Error('full'));
  await act(() => loginIntercept(true));
  expect(NavigationService.getCurrentNav()?.name).toBe('Login');
  set.mockRestore();
});

test('a login from a second screen returns to that screen', async () => {
  const world = await renderApp();
  await open('AddressManage');
  await expectScreen('Login');
  await open('RAactivity', {});
  // The first login has kept a way back to AddressManage. This press has to replace it with
  // RAactivity.
  await press('立即参与');
  await expectScreen('Login');
  await logInAs(world, '13900001001');
  await expectScreen('RAactivity');
});

test('after the login, the open item shows the member’s price, and the next one the distributor’s commission', async () => {
  const world = await renderApp({
    prepare({ accounts: [, chen, zhou], items }) {
      Object.assign(chen?.member ?? {}, { isPaid: true });
      Object.assign(chen ?? {}, { distributor: zhou?.distributor });
      Object.assign(items.find(({ id }) => id === SHOWCASE.seckillSoonOnSale) ?? {}, { memberPrc: 35 });
    },
  });
  // Marks the items as open to distribution, so that a commission can appear for the next item.
  rewrite('shopItem/static', { isDistributionItem: true });
  await open('ItemDetail', { shopItemId: SHOWCASE.seckillSoonOnSale, shopId: 1 });
  await act(() => loginIntercept(true));
  await logInAs(world, '13900001002');
  await expectScreen('ItemDetail');
  // The screen was first loaded for a visitor. The member price of 35 arrives some time after the
  // login, so the test has to wait for it.
  await waitFor(() => expect(screen.getAllByText('¥35.00')).toHaveLength(2));
  await open('ItemDetail', { shopItemId: SHOWCASE.variants, shopId: 1 });
  await screen.findByText(/^最高赚/);
});

test('a covered page that gets a 401 response opens the login when the user returns to it', async () => {
  const { mood } = await renderApp({
    prepare: ({ mood }) => {
      mood.failing = 'current-user';
    },
  });
  // Requests work again from here, but the next answer about the user is held back until About
  // covers UpdatePhone.
  mood.failing = '';
  const answer = holdBack('current-user');
  await open('UpdatePhone');
  await open('About');
  // The 401 now reaches a page that isn't on top. Going back to that page has to bring up the
  // login.
  await answer();
  await act(async () => NavigationService.pop());
  await expectScreen('Login');
});

const title = '请填写个人抬头';

test('a form asks a visitor to log in before anything is typed', async () => {
  await renderApp();
  await open('InvoiceCreate');
  await expectScreen('Login');
  // Nothing was typed, so the login replaced the form instead of covering it. Going back therefore
  // leads to Home.
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

test.each([
  ['the same user can continue', '13900001001', 'InvoiceCreate'],
  ['another user can’t see it', '13812345678', 'Home'],
])('a form stays open when the session expires, and after the login %s', async (_, mobile, shown) => {
  const world = await renderApp({ loggedIn: true });
  await open('InvoiceCreate');
  await type(title, '林晓');
  // Ends the session in the back end alone. The app learns about it from the 401 response to the
  // next press.
  world.sessions.clear();
  await press('保存发票抬头');
  await expectScreen('Login');
  // The form was in use, so the login was pushed above it, and closing the login uncovers the
  // form.
  await press('返回');
  await expectScreen('InvoiceCreate');
  // After the user has closed the login, only a press opens it again.
  await act(() => loginIntercept());
  // The screen is still marked 'asked', so the call without `force` returns early.
  await expectScreen('InvoiceCreate');
  await type(title, '林晓航公司');
  // Input counts as use again, so `unauthorized` passes `force` and the login opens a second time.
  await pressUntil('保存发票抬头', () => expect(NavigationService.getCurrentNav()?.name).toBe('Login'));

  await logInAs(world, mobile);
  await expectScreen(shown);
  // The typed text has to survive for the same user, which gives one match, and be gone for
  // another user, which gives none.
  expect(screen.queryAllByDisplayValue('林晓航公司')).toHaveLength(shown === 'Home' ? 0 : 1);
});

test.each([
  ['ServiceCertification', () => screen.getByDisplayValue('林晓航')],
  ['DistributionAudit', () => screen.getByText('审核中')],
  ['PointsUpdatePassword', () => screen.getByDisplayValue('13900001001')],
] as const)(
  '%s keeps its content when the user returns to the app after the session has expired',
  async (name, find) => {
    const world = await renderApp({
      loggedIn: true,
      // Gives the first account a pending application, without which DistributionAudit wouldn't
      // show 审核中.
      prepare: ({ accounts: [lin] }) => Object.assign(lin ?? {}, { distributor: { status: 'AUDITING' } }),
    });
    await open(name);
    await waitFor(find);
    world.sessions.clear();
    // Has to start before the return to the app, or the request that it waits for could be missed.
    const answered = watch('current-user');
    await returnToApp();
    await waitFor(() => expect(answered).toHaveLength(1));
    // Leaves time for an unwanted login to replace the screen. `find` then throws if the content
    // is gone.
    await wait(50);
    find();
  },
);

test('on a screen for visitors a press that needs a login opens it after the session has expired', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('ItemDetail', { shopId: 1, shopItemId: SHOWCASE.plain });
  await press('加入购物车');
  await screen.findByRole('button', { name: '增加' });
  world.sessions.clear();
  // The first press opened a panel with a second button of the same name, so -1 picks the last
  // one.
  await pressNth('加入购物车', -1);
  await expectScreen('Login');
  await act(async () => NavigationService.pop());
  await open('Trip');
  await press('立即登录');
  await expectScreen('Login');
});

test('on the login screen the chat says that it needs a login', async () => {
  await renderApp();
  await open('Login');
  await pressNth('联系客服', -1);
  await press('在线客服');
  // `openLogin` doesn't put a second login above the first, but shows this toast.
  await screen.findByText('未登录');
});

test('a link to a web page for members opens the login after the session has expired', async () => {
  const world = await renderApp({ loggedIn: true });
  // Waits until Home has loaded with a valid session, so that the 401 comes from the press.
  await screen.findByText('热门目的地');
  world.sessions.clear();
  await press('航变自助');
  await expectScreen('Login');
});
