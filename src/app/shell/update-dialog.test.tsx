import { renderInShell } from '@test/render-in-shell';
import { act, fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { DeviceEventEmitter, Linking, NativeModules, Text } from 'react-native';
import { appStorage } from '@/platform/storage';
import type { AppVersionInfo } from '@/services/types/app';
import { AppUpdate } from './update-dialog';

const offer: AppVersionInfo = {
  id: 7,
  num: '2.0',
  desc: '全新的航班查询',
  unofficialUrl: 'https://a.test/2.apk',
};

const show = (appUpdate: AppVersionInfo) =>
  renderInShell(
    <AppUpdate>
      <Text>首页</Text>
    </AppUpdate>,
    { commonData: { appUpdate } },
  );

it.each([
  ['an offered version', offer, null, true],
  ['a version that was declined', offer, '2.0', false],
  ['another version than the declined one', offer, '1.9', true],
  ['a forced version that was declined', { ...offer, isForced: true }, '2.0', true],
  ['no version', {}, null, false],
])('%s', async (_, appUpdate, closed, shows) => {
  if (closed) await appStorage.set('appUpdateCancelVersion', closed);
  await show(appUpdate);
  await act(async () => {});
  expect(!!screen.queryByText('全新的航班查询')).toBe(shows);
  expect(screen.getByText('首页')).toBeTruthy();
});

it('downloads the package and stays until the user closes it', async () => {
  const gotAppUpdatePager = jest.fn();
  NativeModules.PXRBAppUpdateModule = { gotAppUpdatePager };
  await show(offer);
  fireEvent.press(await screen.findByRole('button', { name: '立即更新' }));
  const configure = { showDownloading: true, showNotification: false, useInternalStorage: true };
  expect(gotAppUpdatePager.mock.calls).toEqual([
    [expect.objectContaining(configure), offer.unofficialUrl, undefined],
  ]);
  fireEvent.press(screen.getByRole('button', { name: '暂不更新' }));
  await waitForElementToBeRemoved(() => screen.queryByText('全新的航班查询'));
  expect(await appStorage.get('appUpdateCancelVersion')).toBe('2.0');
});

it.each([
  ['the package, where the app can’t install it', offer, offer.unofficialUrl],
  [
    'the store, where there is no package',
    { ...offer, unofficialUrl: '', officialUrl: 'https://s.test' },
    'https://s.test',
  ],
])('opens %s, in the phone’s browser', async (_, appUpdate, address) => {
  NativeModules.PXRBAppUpdateModule = undefined;
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await show({ ...appUpdate, isForced: true });
  fireEvent.press(await screen.findByRole('button', { name: '立即更新' }));
  expect(openURL).toHaveBeenCalledWith(address);
});

it('can’t be closed when the update is forced', async () => {
  await show({ ...offer, isForced: true });
  await screen.findByRole('button', { name: '立即更新' });
  expect(screen.queryByRole('button', { name: '暂不更新' })).toBeNull();
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(await appStorage.get('appUpdateCancelVersion')).toBeNull();
  expect(screen.getByText('全新的航班查询')).toBeTruthy();
});
