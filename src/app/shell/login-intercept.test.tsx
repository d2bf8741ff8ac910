import { renderApp } from '@test/render-app';
import { act } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { loginIntercept, RETURN_ROUTE_KEY } from './login-intercept';

const home = { routeName: 'Home' };

test.each([
  ['a tab, unasked', 'Home', undefined, false, 'Home', home],
  ['a tab, asked for', 'Home', undefined, true, 'Login', home],
  [
    'an order',
    'OrderDetail',
    { orderId: '7' },
    false,
    'Login',
    { routeName: 'OrderDetail', params: { orderId: '7' } },
  ],
  [
    'a payment with points',
    'TktCashier',
    { orderNo: '7', pointPassword: 'e10adc39' },
    false,
    'Login',
    { routeName: 'TktCashier', params: { orderNo: '7' } },
  ],
  ['a search', 'SearchPop', {}, true, 'SearchPop', { routeName: 'SearchPop', params: {} }],
  ['the login itself', 'Login', {}, true, 'Login', null],
] as const)('from %s', async (_, from, params, force, opened, stored) => {
  await renderApp();
  await act(async () => NavigationService.navigate(from, params));
  await act(() => loginIntercept(force));
  expect(NavigationService.getCurrentNav()?.name).toBe(opened);
  expect(JSON.parse((await appStorage.get(RETURN_ROUTE_KEY)) ?? 'null')).toEqual(stored);
});

test('opens the login on a phone that can store no more', async () => {
  await renderApp();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(appStorage, 'set').mockRejectedValue(new Error('full'));
  await act(() => loginIntercept(true));
  expect(NavigationService.getCurrentNav()?.name).toBe('Login');
});
