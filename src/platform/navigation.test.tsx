import { renderApp } from '@test/render-app';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from './navigation';

const move = (go: () => void) => act(async () => go());
const { navigate, push, replace } = NavigationService;
const current = () => {
  const { name, params } = NavigationService.getCurrentNav() ?? {};
  return [name, params];
};

/** Type checks: a wrong parameter, a missing one, and one for a screen without parameters. */
void [
  // @ts-expect-error
  () => navigate('ConfirmOrder', { orderNumber: 'KV1' }),
  // @ts-expect-error
  () => navigate('ConfirmOrder', {}),
  // @ts-expect-error
  () => navigate('About', { id: 1 }),
];

test('moves between screens as the app asks for them', async () => {
  await renderApp();
  expect(current()[0]).toBe('Home');

  await move(() => navigate('Search', { keyword: 'a' }));
  await move(() => push('ShopHome', { shopId: 1 }));
  await move(() => push('ShopHome', { shopId: 2 }));
  expect(current()).toEqual(['ShopHome', { shopId: 2 }]);
  // A double tap opens the screen once.
  await move(() => push('ShopHome', { shopId: 2 }));
  await move(() => NavigationService.pop());
  expect(current()).toEqual(['ShopHome', { shopId: 1 }]);
  // So does one on a link to a tab.
  await move(() => navigate({ path: '/trip' }));
  await move(() => navigate({ path: '/trip' }));
  expect(current()[0]).toBe('Trip');
  await move(() => NavigationService.pop());
  expect(current()).toEqual(['ShopHome', { shopId: 1 }]);

  // Returns to the open screen, with new parameters.
  await move(() => navigate('Search', { keyword: 'b' }));
  expect(current()).toEqual(['Search', { keyword: 'b' }]);
  await move(() => NavigationService.pop());
  expect(current()[0]).toBe('Home');

  await move(() => navigate('Trip'));
  expect(current()[0]).toBe('Trip');

  await move(() => replace('AliasTabCart'));
  expect(current()[0]).toBe('AliasTabCart');
  await move(() => replace('Login'));
  expect(current()[0]).toBe('Login');
  // Closing the only screen of the stack opens the tabs.
  await move(() => NavigationService.pop());
  expect(current()[0]).toBe('Home');
});

test('the second tap of a double tap on the back button doesn’t close the next screen, too', async () => {
  await renderApp();
  await move(() => push('ServiceCenter'));
  await move(() => push('About'));
  await move(() => push('AppSetting'));
  async function tapBack(timestamp: number) {
    const button = (await screen.findAllByRole('button', { name: '返回' })).at(-1);
    await move(() => fireEvent.press(button as never, { nativeEvent: { timestamp, pageX: 20, pageY: 40 } }));
  }
  await tapBack(1000);
  await tapBack(1150);
  expect(current()[0]).toBe('About');
  // More quick taps go on.
  await tapBack(1300);
  expect(current()[0]).toBe('ServiceCenter');
  await tapBack(2000);
  expect(current()[0]).toBe('Home');
});

test('an article opens above the current screen and closes nothing', async () => {
  await renderApp();
  await move(() => navigate('Article', { articleId: 1 }));
  await move(() => navigate('Search', { keyword: 'a' }));
  await move(() => navigate('Article', { articleId: 2 }));
  await move(() => navigate('Article', { articleId: 2 }));
  await move(() => NavigationService.pop());
  expect(current()).toEqual(['Search', { keyword: 'a' }]);
});

test('a screen that waits for a choice stays open', async () => {
  await renderApp();
  await move(() => navigate('CitySelect', { choice: { id: '1' } }));
  await move(() => navigate('FlightSearch'));
  await move(() => navigate('CitySelect', { choice: { id: '2' } }));
  await move(() => NavigationService.pop());
  expect(current()[0]).toBe('FlightSearch');
});

test('a link can’t open another screen with a "screen" parameter', async () => {
  await renderApp();
  await move(() => navigate({ path: '/about?screen=RiskConsent' }));
  expect(current()).toEqual(['About', { screen: 'RiskConsent' }]);
});

const OPEN = ['About', 'AppSetting', 'ServiceCenter', 'TicketVerify'] as const;

test('drops the screens of a finished flow, but not the tabs beneath', async () => {
  await renderApp();
  for (const name of OPEN) await move(() => push(name));
  await move(() => NavigationService.resetAndNavigate('Search', { keyword: '1' }, 4));
  expect(current()).toEqual(['Search', { keyword: '1' }]);
  await move(() => NavigationService.pop());
  expect(current()[0]).toBe('Home');

  // Asks for more screens than are open.
  await move(() => push('ServiceCenter'));
  await move(() => NavigationService.resetAndNavigate('Search', {}, 6));
  await move(() => NavigationService.pop());
  expect(current()[0]).toBe('Home');

  for (const name of OPEN) await move(() => push(name));
  await move(() => NavigationService.replaceFlow(['TicketVerify', 'AppSetting'], 'Search', {}));
  await move(() => NavigationService.pop());
  expect(current()[0]).toBe('About');

  await move(() => push('AppSetting'));
  await move(() => NavigationService.resetAndNavigate('UserCenter', {}, 20));
  expect(current()[0]).toBe('UserCenter');
});
