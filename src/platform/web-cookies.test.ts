/*
 * Checks that clearing the cookies still resolves when the native module never calls back, as this
 * mock never does.
 */
import { NativeModules } from 'react-native';
import { clearWebCookies } from './web-cookies';

test('a logout doesn’t wait forever on a phone without a web view', async () => {
  const clearCookies = jest.fn();
  NativeModules.Networking = { clearCookies };
  await clearWebCookies();
  expect(clearCookies).toHaveBeenCalled();
});
