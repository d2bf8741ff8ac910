/*
 * Runs the screen inside the whole app against a test back end. The helper below presses the
 * signature button, takes the return address out of the page that opens and adds a picture name to
 * it, as the signature page would. With that address the tests come back signed, sign twice, or
 * change the identifier on the way. They check what is sent, which waiting time is shown, and what
 * remains after a lost response or a refused request.
 */
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

const agree = () => screen.findByRole('button', { name: '我已阅读同意' });

/** Opens the signature page. Returns the address that it would open afterwards. */
async function sign(button = '请签名', picture = 'me.png') {
  await press(button);
  await expectScreen('WebPageLandscape');
  // The addresses are nested: the web screen's url contains the signature page, whose query
  // contains the return address. Each searchParams.get removes one level of encoding.
  const site = new URL(String(NavigationService.getParams().url));
  const page = new URL(site.searchParams.get('url') ?? '');
  expect(page.pathname).toBe('/signature');
  // The return address already has a query, so the picture is added with '&'.
  return `${page.searchParams.get('redirect_uri')}&memberSignature=${picture}`;
}

test.each([
  [0, /我们会立即处理/],
  [15, /15个工作日内/],
  [null, /30个工作日内/],
])('applies, logs out and shows how long it takes: %p days', async (days, message) => {
  await renderApp({ loggedIn: true });
  // The account is closed even if the logout fails.
  watch('/logout', { change: () => new Response('', { status: 500 }) });
  const applied = watch('/cancel/apply', { change: () => Response.json({ success: true, data: days }) });
  await open({ path: '/risk-consent?cancelReason=A%26B&reasonType=PRIVACY,OTHER' });
  // Signs twice. The expected application below contains only 'me.png', so the second picture must
  // have replaced 'blot.png'.
  await open({ path: await sign('请签名', 'blot.png') });
  await open({ path: await sign('重签') });
  await press('我已阅读同意');
  await screen.findByText(message);
  expect(applied).toEqual([
    { cancelReason: 'A&B', reasonType: ['PRIVACY', 'OTHER'], memberSignature: 'me.png' },
  ]);
  await expectScreen('Home');
});

test('doesn’t send the application again if the response is lost', async () => {
  const world = await renderApp({ loggedIn: true });
  await open({ path: '/risk-consent?reasonType=OTHER' });
  await open({ path: await sign() });
  const { accounts } = world;
  // Puts back the accounts as they were before the request and then fails like a broken
  // connection. The application has arrived, but the app doesn't learn of it.
  const sent = watch('/cancel/apply', {
    change() {
      // The account stays open for some working days.
      world.accounts = accounts;
      throw new TypeError('offline');
    },
  });
  await press('我已阅读同意');
  fireEvent.press(await screen.findByText('联系客服'));
  await expectScreen('WebPage');
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
  expect(sent).toHaveLength(1);
});

test('keeps the signature if the user goes back without signing again', async () => {
  const { mood, sessions } = await renderApp({ loggedIn: true });
  await open({ path: '/risk-consent?reasonType=OTHER' });
  await open({ path: await sign() });
  await press('重签');
  await expectScreen('WebPageLandscape');
  await act(async () => NavigationService.pop());
  mood.failing = 'cancel/apply';
  await press('我已阅读同意');
  await screen.findByText('系统繁忙，请稍后重试');
  expect(await agree()).toBeEnabled();
  expect(sessions.size).toBe(1);
});

test('a link with a signature doesn’t close the account', async () => {
  await renderApp({ loggedIn: true });
  // The identifier '1' can't equal the generated one, although the signature itself is present.
  await open({ path: '/risk-consent?reasonType=OTHER&signing=1&memberSignature=me.png' });
  expect(await agree()).toBeDisabled();
  const back = await sign();
  // Keeps the picture of a real signing and changes only the identifier, which shows that the two
  // must arrive together.
  await open({ path: back.replace(/signing=\w+/, 'signing=1') });
  expect(await agree()).toBeDisabled();
});
