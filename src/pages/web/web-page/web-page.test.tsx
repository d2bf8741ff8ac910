/*
 * Tests the web page screen inside the whole app, with a simple element in place of the native web
 * view. Helpers play the web view's part: `show` starts a load, `endLoading` ends it and `post`
 * delivers a page's message. What the app does to the page shows up in `mockCommands`, and where
 * it leads the user in `expectScreen`. Tests wait for `view` before they send events, because the
 * element has to be rendered first.
 */
import { HOST } from '@test/backend';
import { expectScreen, press, returnToApp } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { AppState, Linking } from 'react-native';
import { useChoice } from '@/app/shell/choice';
import { loggedInAddress, trustAddress } from '@/app/shell/logged-in-pages';
import { NavigationService } from '@/platform/navigation';
import { ShareHandler } from '@/platform/social-sharing';

/**
 * Jest moves `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with `mock`. The object is read when a view renders, by which time it exists.
 */
const mockCommands = { goBack: jest.fn(), reload: jest.fn(), injectJavaScript: jest.fn() };
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle } = require('react');
  return {
    WebView({ ref, ...props }: { ref: unknown }) {
      useImperativeHandle(ref, () => mockCommands);
      // Passes the props on untouched, so tests can fire the events of the web view and read its
      // settings.
      return createElement('WebView', props);
    },
  };
});

/**
 * Looks the element up anew each time, because a reload can replace it. It throws while there is
 * none, which is what `waitFor(view)` relies on.
 */
const view = () => screen.UNSAFE_getByType('WebView' as never);
/** In new web views `url` is the sender's origin, in old ones the address of the main page. */
const post = (data: string, url = HOST) =>
  act(async () => fireEvent(view(), 'message', { nativeEvent: { data, url } }));
/**
 * `more` adds fields beside `data`, such as `actionHandler`, which names the page's function to
 * call back.
 */
const call = (func: string, data: object, more?: object) => post(JSON.stringify({ func, data, ...more }));
/** Simulates that the web view opens another page. */
const show = (url: string, canGoBack = true) =>
  act(async () => fireEvent(view(), 'loadStart', { nativeEvent: { url, canGoBack } }));
/**
 * `details` becomes the native event, for example `{ isDownload: true }`.
 */
const endLoading = (details = {}) => fireEvent(view(), 'loadEnd', { nativeEvent: details });
const backButton = () => screen.queryByRole('button', { name: '返回' });

// `mockCommands` is shared by the tests, so counts and last calls would otherwise include those of
// earlier tests.
beforeEach(jest.clearAllMocks);

it('lets a page change the header until it navigates', async () => {
  await renderApp();
  await open('WebPage', { url: '/pages/feedback', title: '反馈' });
  await screen.findByRole('heading', { name: '反馈' });
  // The link held only a path, which is completed with the back end's address.
  expect(view().props.source).toEqual({ uri: `${HOST}/pages/feedback` });

  // The page's own title replaces the one from the link.
  await post('pageTitle:旅客反馈');
  screen.getByRole('heading', { name: '旅客反馈' });
  // A title set by a call outranks both the document's title and the one from the link.
  await call('setTitle', { title: '行程单' });
  await call('setHeaderLeft', { leftText: '取消' });
  await call('setHeaderRight', { rightText: '保存' }, { actionHandler: 'save' });
  screen.getByRole('heading', { name: '行程单' });
  fireEvent.press(screen.getByRole('button', { name: '保存' }));
  // The press reaches the page as a script that contains the name of its handler.
  await waitFor(() => expect(mockCommands.injectJavaScript.mock.lastCall?.[0]).toMatch('"save"'));
  expect(backButton()).toBeNull();

  // After a change of the history the buttons may no longer fit, so both go and Back returns.
  await post('navigationStateChange');
  expect(backButton()).toBeTruthy();
  expect(screen.queryByRole('button', { name: '保存' })).toBeNull();
});

it('lets a page share itself, and open others, the login and screens of the app', async () => {
  await renderApp();
  await open('WebPage', { url: `${HOST}/pages/feedback` });
  await waitFor(view);
  const share = jest.spyOn(ShareHandler, 'share').mockResolvedValue('SUCCESS');
  const shared = { channel: 'qq', shareType: 'webpage', title: '春节', url: `${HOST}/pages/feedback?id=2` };
  await call('share', shared);
  // `toEqual` skips undefined properties, so the fields that the page left out don't matter here.
  expect(share.mock.calls).toEqual([[shared]]);

  await call('openWebview', { url: `${HOST}/pages/pay?amount=1`, title: '支付' });
  await expectScreen('WebPage', { url: `${HOST}/pages/pay?amount=1`, title: '支付' });
  // `openWebview` puts a second page on top, so one pop leads to the first one.
  await act(async () => NavigationService.pop());
  await expectScreen('WebPage', { url: `${HOST}/pages/feedback` });
  await call('navToLogin', {});
  await expectScreen('Login');
  // Another request of the page may have failed, too.
  await call('navToLogin', {});
  expect(screen.queryByText('未登录')).toBeNull();
  await act(async () => NavigationService.pop());
  await call('navigateTo', { path: '/search?keyword=a' });
  await expectScreen('Search', { keyword: 'a' });
  // `navigateTo` has replaced the web page, so this pop leads to Home and not back to it.
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

it('lets the user select how to share, and reports the result to the page', async () => {
  await renderApp();
  await open('WebPage', { url: `${HOST}/pages/feedback` });
  await waitFor(view);
  const share = jest
    .spyOn(ShareHandler, 'share')
    .mockResolvedValueOnce('FAILED')
    .mockResolvedValue('SUCCESS');
  const card = {
    shareType: 'miniProgram',
    title: '春节',
    content: '回家',
    userName: 'gh_1',
    path: '/trip?id=2',
  };
  // Collects the JSON that injected scripts pass to the page's `shared` handler. Scripts without
  // it yield an empty array, which `flatMap` drops.
  const events = () =>
    mockCommands.injectJavaScript.mock.calls.flatMap(
      ([script]) => /"shared", (.*)\)/.exec(script)?.[1] ?? [],
    );
  // The order matches the mocked results: the first attempt fails, which the page sees as null,
  // and the second succeeds.
  for (const result of [null, true]) {
    await call('openSharePanel', card, { actionHandler: 'shared' });
    await press('QQ好友');
    await waitFor(() => expect(JSON.parse(events().at(-1) ?? '{}').result).toBe(result));
    // The sheet has to be gone before the next round, since `openSharePanel` ignores calls while
    // it is open.
    await waitFor(() => expect(screen.queryByText('QQ好友')).toBeNull());
  }
  expect(share).toHaveBeenCalledTimes(2);
  // Without an address of its own, the page shares the app's.
  expect(share.mock.lastCall).toEqual([expect.objectContaining({ ...card, channel: 'qq', url: HOST })]);
});

it.each(['/web-page?url=/pages/feedback', '/article?articleId=82002'])(
  'pauses the videos of %s when another screen opens',
  async path => {
    await renderApp();
    await open({ path });
    await waitFor(view);
    const pauses = () => mockCommands.injectJavaScript.mock.calls.filter(([script]) => /pause/.test(script));
    // No pause may come while the page is on top, so the single one below belongs to the opening
    // of the other screen.
    expect(pauses()).toEqual([]);
    await open('About');
    expect(pauses()).toHaveLength(1);
  },
);

it('closes for good from each button and call, also after the user has followed links', async () => {
  await renderApp();
  for (const close of [
    () => press('关闭'),
    () => call('closeWindow', {}),
    () => call('goBack', {}),
    async () => {
      // Without an `actionHandler` the page has nothing to run, so its button closes the screen.
      await call('setHeaderLeft', { leftText: '取消' });
      await press('取消');
    },
  ]) {
    // Each round puts `About` below the web page, so arriving there proves that the whole screen
    // was left.
    await open('About');
    await open('WebPage', { url: `${HOST}/pages/feedback` });
    await waitFor(view);
    // Gives the web view a history, which makes the Close button appear and going back possible.
    await show(`${HOST}/pages/pay`);
    await close();
    await expectScreen('About');
  }
  // Even the page's `goBack` call leaves the screen instead of stepping back in the web view.
  expect(mockCommands.goBack).not.toHaveBeenCalled();
});

it('tells the page that the user pressed its own Back button, and hides the header for it', async () => {
  await renderApp();
  await open('WebPage', { url: `${HOST}/pages/feedback`, title: '反馈' });
  await waitFor(view);
  await call('setHeaderLeft', { leftText: '上一步' }, { actionHandler: 'previous' });
  await press('上一步');
  await waitFor(() => expect(mockCommands.injectJavaScript.mock.lastCall?.[0]).toMatch('"previous"'));
  // With a handler the press belongs to the page, so the screen stays open.
  await expectScreen('WebPage');
  await call('hideTitle', {});
  expect(screen.queryByText('反馈')).toBeNull();
  await call('showTitle', {});
  screen.getByText('反馈');
});

// Each row holds the main page's address and the sender that the event names. In the second row
// both are the same full address, so the message can't prove that it comes from the main page.
it.each([
  ['a page in a frame of another site', 'https://other.test/', HOST],
  ['a frame in an old web view, which only names the main page', `${HOST}/a`, `${HOST}/a`],
])('ignores calls from %s', async (_, shown, sender) => {
  await renderApp();
  await open('WebPage', { url: HOST, title: '反馈' });
  await waitFor(view);
  await show(shown);
  await post(JSON.stringify({ func: 'setTitle', data: { title: '中奖' } }), sender);
  // The title from the link is still there, so `setTitle` didn't run.
  expect(screen.getByText('反馈')).toBeTruthy();
});

it('lets the main page call the app in an old web view', async () => {
  await renderApp();
  await open('WebPage', { url: HOST, title: '反馈' });
  await waitFor(view);
  // Two pages in a row, because the app has to set up the channel again after each navigation.
  for (const address of [`${HOST}/a`, `${HOST}/b`]) {
    await show(address);
    const channel = { postMessage: (text: string) => post(text, address) };
    const page = { ReactNativeWebView: channel };
    const [script] = mockCommands.injectJavaScript.mock.lastCall;
    // Runs the injected script with a made-up `window` and `location`, which are simply the
    // parameters of the new function.
    new Function('window', 'location', script)(page, new URL(address));
    // Reads the channel from `page` again, as the script may have replaced it.
    await page.ReactNativeWebView.postMessage(JSON.stringify({ func: 'setTitle', data: { title: address } }));
    screen.getByRole('heading', { name: address });
  }
});

it('loads the page again after Android has ended its process in the background', async () => {
  await renderApp();
  await open('WebPage', { url: `${HOST}/pages/pay` });
  await waitFor(view);
  // Moves on from the first address, so the check below can tell the last page from the one that
  // was opened.
  await show(`${HOST}/pages/payresult`);
  const endProcess = () => fireEvent(view(), 'renderProcessGone');
  // The state decides how the end of the process is treated, so it must be set before the event.
  AppState.currentState = 'background';
  endProcess();
  AppState.currentState = 'active';
  await returnToApp();
  expect(view().props.source).toEqual({ uri: `${HOST}/pages/payresult` });

  // After a second end so soon, the page would probably crash again.
  const crashed = view();
  endProcess();
  fireEvent.press(screen.getByText('重试'));
  // The retry makes a new view instead of reloading the crashed one.
  expect(view()).not.toBe(crashed);
  endProcess();
  fireEvent.press(backButton() as never);
  await expectScreen('Home');
});

it('may change data, so the screen below refetches', async () => {
  await renderApp({ loggedIn: true });
  await open('TopContacts');
  await screen.findByText('周屿');
  // Watching starts after the first list has arrived, so the one request counted below is the
  // refetch.
  const asked = watch('contact/list');
  await open('WebPage', { url: `${HOST}/pages/feedback` });
  await waitFor(view);
  fireEvent.press(backButton() as never);
  await waitFor(() => expect(asked).toHaveLength(1));
});

it('closes again if the phone downloads the file', async () => {
  await renderApp();
  await open('WebPage', { url: `${HOST}/receipt.pdf` });
  await waitFor(view);
  // A download leaves nothing to show, so the screen closes instead of staying empty.
  await act(async () => endLoading({ isDownload: true }));
  await expectScreen('Home');
});

it('reports each address to the screen that opened the page', async () => {
  const onChange = jest.fn();
  // The callback travels as a route parameter, in the form that `useChoice` gives it.
  const handleUrlChange = renderHook(() => useChoice(onChange)).result.current;
  await renderApp();
  await open('WebPage', { url: `${HOST}/pages/pay`, handleUrlChange });
  await waitFor(view);
  await show(`${HOST}/pages/payresult`);
  // The start address is missing, because only navigations that the web view reports are passed
  // on.
  expect(onChange.mock.calls).toEqual([[`${HOST}/pages/payresult`]]);
});

// A link asks through `onShouldStartLoadWithRequest` before it loads, while a form is noticed only
// when its load starts. Both ways have to end at the app's own screen.
it.each([
  ['a link', (url: string) => act(async () => view().props.onShouldStartLoadWithRequest({ url }))],
  ['a form', show],
])('opens the app’s own screen for the result of a ticket payment, after %s', async (_, lead) => {
  await renderApp({ loggedIn: true });
  // Starts on another site, because it is the next address that counts and not the current page.
  await open('WebPage', { url: 'https://pay.test/' });
  await waitFor(view);
  await lead(`${HOST}/pages/tkt-checkout?tradeId=KV1`);
  await expectScreen('TktCheckout', { tradeId: 'KV1' });
});

it('shows the names of other sites, which can’t hide the header', async () => {
  await renderApp();
  await open('WebPage', { url: HOST, hideHeader: true, title: 'Korvana 登录' });
  await waitFor(view);
  expect(backButton()).toBeNull();
  // The name begins like one of the app's sites but belongs to `other.test`. Only an exact origin
  // counts, so the header returns.
  await show('https://korvana.test.other.test/login');
  expect(backButton()).toBeTruthy();
  screen.getByText('korvana.test.other.test');
  // The end of a long name shows who owns the site.
  await show(`https://app.korvana.test.${'a'.repeat(30)}.other.test/`);
  // The start of the name is cut and its end remains.
  screen.getByText(/^….+\.other\.test$/);
});

it('offers Back and a retry when a later page fails', async () => {
  await renderApp();
  await open('WebPage', { url: `${HOST}/pages/pay`, hideHeader: true });
  await waitFor(view);
  await show('https://pay.test/result');
  const fail = () =>
    act(async () => {
      // The failed load also ends, as in a real web view, and the error has to outlast that.
      fireEvent(view(), 'error');
      endLoading();
    });
  await fail();
  fireEvent.press(screen.getByText('重试'));
  expect(mockCommands.reload).toHaveBeenCalledTimes(1);
  // The error disappears at once, although the mocked reload never finishes.
  expect(screen.queryByText('重试')).toBeNull();

  await fail();
  fireEvent.press(screen.getByRole('button', { name: '返回' }));
  expect(mockCommands.goBack).toHaveBeenCalledTimes(1);
  // This time the load ends without an error, so the page is shown again.
  endLoading();
  expect(screen.queryByText('重试')).toBeNull();
  await expectScreen('WebPage');
});

it('goes back to the app if the English site is down', async () => {
  await renderApp({ stored: { lang: 'en-US' } });
  await expectScreen('WebPage');
  await waitFor(view);
  // No navigation has been reported, so there is no history and Back leaves the screen.
  await act(async () => fireEvent(view(), 'httpError'));
  fireEvent.press(screen.getByRole('button', { name: '返回' }));
  await screen.findByText('热门目的地');
  await expectScreen('Home');
});

describe('in a release', () => {
  // React Native's global flag is true in tests, so a release has to be simulated.
  const build = globalThis as { __DEV__?: boolean };
  beforeEach(() => {
    build.__DEV__ = false;
  });
  // Runs even after a failed test, so the flag can't leak into others.
  afterEach(() => {
    build.__DEV__ = true;
  });

  it("opens pages without https in the phone's browser", async () => {
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    await renderApp();
    await open('WebPage', { url: 'http://old.test/a' });
    // With no page to show, the screen closes once the address has gone to the browser.
    await expectScreen('Home');

    await open('WebPage', { url: 'https://new.test/' });
    await waitFor(view);
    await show('https://new.test/', false);
    // False keeps the web view from loading the link itself. The page that is already shown stays
    // open.
    expect(view().props.onShouldStartLoadWithRequest({ url: 'http://old.test/b' })).toBe(false);
    await expectScreen('WebPage');
    expect(openURL.mock.calls).toEqual([['http://old.test/a'], ['http://old.test/b']]);
  });
});

// Covers a missing address and schemes that aren't web addresses.
it.each([undefined, 'javascript:alert(1)', 'file:///data/data/app'])('shows no page for %s', async url => {
  await renderApp();
  await open('WebPage', { url });
  await screen.findByText('抱歉，您访问的页面不存在');
});

it("opens a page with the user's login, never with one from a link", async () => {
  await renderApp();
  const own = await loggedInAddress(`${HOST}/pages/en`, HOST);
  await open('WebPage', { url: own });
  // The app made this address itself, so it opens unchanged.
  expect((await waitFor(view)).props.source).toEqual({ uri: own });

  const desktop = 'api/user/web/qrcode/quire-qr-code-state?uid=his';
  const chat = `api/member/web/chat/%68%35?url=${HOST}&token=his`;
  const foreign = `${HOST}/${chat}`;
  const follows = (url: string) => view().props.onShouldStartLoadWithRequest({ url });
  // Spells the two login addresses in several ways: with encoded letters, a doubled slash, a `..`
  // segment and a `;a` segment. `desktop.slice(3)` drops the plain `api`, whose encoded form
  // stands before it.
  for (const path of [chat, desktop, `/${desktop}`, `x/..%2f%61pi${desktop.slice(3)}`, `;a/${desktop}`]) {
    // The path is part of the comparison so that a failure names it.
    expect([path, follows(`${HOST}/${path}`)]).toEqual([path, false]);
  }
  // Not each API address is a login: one marked by `trustAddress` may open, and so may the
  // unrelated one below.
  expect(follows(trustAddress(`${HOST}/api/pay/cashier?order=1`))).toBe(true);
  expect(follows(`${HOST}/api/drovel/app/inject/upgradeKey?key=1`)).toBe(true);
  // Another site could load the address as an image.
  expect(view().props.thirdPartyCookiesEnabled).toBe(false);
  // Encoding keeps the inner address whole. Otherwise its `&token` would become a parameter of the
  // app's own link.
  await open({ path: `/web-page?url=${encodeURIComponent(foreign)}` });
  await screen.findByText('抱歉，您访问的页面不存在');
});
