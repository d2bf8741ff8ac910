/*
 * Checks that the settings page clears the cache only after a confirmation, and then shows an
 * empty cache that can't be pressed.
 */
import { press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { fireEvent, screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';

test('clears the cache after a confirmation', async () => {
  const clearCache = jest.fn(async () => {});
  // The native module reports the size as a string of bytes: 1572864 / 1024 / 1024 = 1.5, shown as
  // "1.5M".
  NativeModules.ReactCache = { getCacheSize: async () => '1572864', clearCache };
  await renderApp();
  await open('AppSetting');
  await press('1.5M');
  const confirm = await screen.findByText('确定');
  expect(clearCache).not.toHaveBeenCalled();
  fireEvent.press(confirm);
  await screen.findByText('清除缓存成功');
  expect(clearCache).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button', { name: /清除缓存/ })).toBeNull();
  screen.getByText('0.0M');
});
