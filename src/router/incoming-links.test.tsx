/*
 * Feeds links and notifications to the running app and checks which screen opens and what Back
 * returns to. The mocked Linking listener hands its callback to the tests, which call it as the
 * phone would. The later tests hold a response back to see whether a link waits for the request:
 * it does for saving a form, but not for a like.
 */
import { HOST } from '@test/backend';
import { expectScreen, press, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { standIns } from '@test/stand-ins';
import { holdBack, watch } from '@test/watch';
import { act, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, Linking } from 'react-native';
import { NavigationService } from '@/platform/navigation';

let follow: (event: { url: string }) => void = () => {};
// Must run before the app renders, since the app's own listener is caught when it subscribes.
beforeEach(() => {
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
    follow = listener;
    return { remove() {} } as ReturnType<typeof Linking.addEventListener>;
  });
});

test('links open above the current screen, and Back closes them', async () => {
  await renderApp({ loggedIn: true });
  await open('Search', { keyword: 'a' });
  // Runs an event, waits for its updates and returns the name and parameters of the screen that is
  // then on top.
  const after = async (event: () => void) => {
    await act(async () => event());
    const { name, params } = NavigationService.getCurrentNav() ?? {};
    return [name, params];
  };
  const back = () => DeviceEventEmitter.emit('hardwareBackPress');

  expect(await after(() => follow({ url: 'korvana://items/5001/30005' }))).toEqual([
    'ItemDetail',
    { shopId: '5001', shopItemId: '30005' },
  ]);
  // Another item opens above the first instead of replacing its parameters.
  expect(await after(() => follow({ url: 'korvana://items/5001/30108' }))).toEqual([
    'ItemDetail',
    { shopId: '5001', shopItemId: '30108' },
  ]);
  // The same link again adds no second visit: a single Back leads from item 30108 to item 30005.
  await after(() => follow({ url: 'korvana://items/5001/30108' }));
  expect(await after(back)).toEqual(['ItemDetail', { shopId: '5001', shopItemId: '30005' }]);
  expect(await after(() => follow({ url: `${HOST}/flight-search?dst=SYX` }))).toEqual([
    'FlightSearch',
    { dst: 'SYX' },
  ]);
  // A link to a foreign host leaves the current screen as it is.
  expect(await after(() => follow({ url: 'https://other.test/login' }))).toEqual([
    'FlightSearch',
    { dst: 'SYX' },
  ]);
  expect(await after(back)).toEqual(['ItemDetail', { shopId: '5001', shopItemId: '30005' }]);
  expect(await after(back)).toEqual(['Search', { keyword: 'a' }]);
  // A tab opens above Search in its navigator. Back therefore goes to the home tab first, and only
  // the next one to Search.
  expect(await after(() => follow({ url: 'korvana://buyer/index' }))).toEqual(['UserCenter', undefined]);
  expect(await after(back)).toEqual(['Home', undefined]);
  expect(await after(back)).toEqual(['Search', { keyword: 'a' }]);
});

test.each<[string, (path: string) => void]>([
  ['link', path => follow({ url: `korvana:/${path}` })],
  ['notification', path => standIns.push.deliver({ redirect: { url: path } })],
])('a %s to the current page refetches its data', async (_, tell) => {
  const world = await renderApp({ loggedIn: true });
  const path = `/buyer/order/detail/${world.accounts[0]?.mallOrders[0]?.id}`;
  await open({ path });
  await expectScreen('OrderDetail');
  await wait(300);
  // Starts watching after the screen has had time to load, so that the one expected request comes
  // from the link or notification.
  const asked = watch('order/detail');
  await act(async () => tell(path));
  await waitFor(() => expect(asked).toHaveLength(1));
});

test('a link that opens while a form is being saved waits, so that the form closes first', async () => {
  await renderApp({ loggedIn: true });
  await open('InvoiceCreate');
  await type('请填写个人抬头', '林晓航');
  const saved = watch('invoice/save');
  // Keeps the save unanswered until `answer` is called, so that the link arrives in the middle of
  // it.
  const answer = holdBack('invoice/save');
  await press('保存发票抬头');
  await waitFor(() => expect(saved).toHaveLength(1));
  await act(async () => void follow({ url: 'korvana://about' }));
  await expectScreen('InvoiceCreate');
  await answer();
  await expectScreen('About');
  // Popping About leads straight to Home, which shows that the form had closed before About
  // opened.
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

test('a link opens without waiting for the response to a like', async () => {
  await renderApp({ loggedIn: true });
  await open('ArticleProduct', { articleId: 70_001 });
  const sent = watch('up/create');
  const answer = holdBack('up/create');
  await press(/^喜欢/);
  await waitFor(() => expect(sent).toHaveLength(1));
  await act(async () => void follow({ url: 'korvana://about' }));
  await expectScreen('About');
  // Sent only after About has been reached, so the link can't have waited for it.
  await answer();
});
