/*
 * Checks the methods that web pages can call through `deviceMethods`, by calling them directly
 * without a web view. Platform services such as payment, photo album and image picker are replaced
 * by spies, so the tests compare what a method passes on with what the page gets back. The storage
 * tests use the same `storageOf` store as the methods, which lets them look behind a refused call.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { saveToLibraryAsync } from 'expo-media-library/legacy';
import { ImagePickerManager } from '@/platform/image-picker';
import { NavigationService } from '@/platform/navigation';
import { PayChannel, PayMent } from '@/platform/payment';
import { photoAlbum } from '@/platform/photo-album';
import { storageOf } from '@/platform/storage';
import { PAY_CHANNEL_ENUM } from '@/utils/constants/payment';
import { deviceMethods } from './device-methods';

const storage = storageOf<string>();

// Permission is granted here, so a refusal in the next test can't come from a missing permission.
jest.mock('expo-media-library/legacy', () => ({
  requestPermissionsAsync: async () => ({ granted: true }),
  saveToLibraryAsync: jest.fn(),
}));

it('doesn’t copy the phone’s files to the photo album', async () => {
  // The type `jpg` is on the list of accepted types, so the call gets as far as the address check.
  // With another type it would return false instead of throwing.
  const url = 'file:///data/user/0/com.korvana.app/databases/RKStorage';
  await expect(deviceMethods.downloadFile?.({ type: 'jpg', url })).rejects.toThrow();
  expect(saveToLibraryAsync).not.toHaveBeenCalled();
});

it.each(['native_cookies', 'LOGIN_MOBILE', 'FILE_MANAGER_STORAGE_KEY', 'CHECK_SEAT_LIST', 'addressObj'])(
  'pages can’t access the app’s own data: %s',
  async type => {
    // The value is valid JSON, so `getData` would return it if the key check let the call through.
    await storage.set(type, '"mine"');
    await expect(deviceMethods.getData?.({ type })).rejects.toThrow();
    await expect(deviceMethods.storeData?.({ type, value: 'his' })).rejects.toThrow();
    // The key is checked before anything is written, so the old value survives the refused call.
    expect(await storage.get(type)).toBe('"mine"');
  },
);

// Alipay gets `payData` unchanged as `sign`, while WeChat's `payData` is JSON and arrives as an
// object.
it.each([
  [PAY_CHANNEL_ENUM.ALI_APP, 'signed=1', PayChannel.AliPay, { sign: 'signed=1' }],
  [PAY_CHANNEL_ENUM.ALI_HB_APP, 'signed=2', PayChannel.AliPay, { sign: 'signed=2' }],
  [PAY_CHANNEL_ENUM.WX_APP, '{"prepayId":"7"}', PayChannel.WechatPay, { prepayId: '7' }],
])('a page pays with %s', async (paychannel, payData, app, order) => {
  const outcome = { status: 'paid' };
  const pay = jest.spyOn(PayMent, 'pay').mockResolvedValue(outcome);
  // `toBe` demands the same object, so the page gets the outcome just as `PayMent` returned it.
  expect(await deviceMethods.nativePay?.({ paychannel, result: { payData } })).toBe(outcome);
  expect(pay).toHaveBeenLastCalledWith(app, order);
});

it('a page pays with WeChat by itself, and knows that a simulated payment isn’t done yet', async () => {
  const pay = jest.spyOn(PayMent, 'pay').mockResolvedValue(undefined);
  await deviceMethods.wxPay?.({ prepayId: '7', sign: 'a', appendHandler() {} });
  // `appendHandler` is the page's callback and not part of the order, so it must be gone here.
  expect(pay.mock.lastCall).toEqual([PayChannel.WechatPay, { prepayId: '7', sign: 'a' }]);
  // Forgets the WeChat call, so that the last check covers the simulated payment alone.
  pay.mockClear();
  const order = { paychannel: PAY_CHANNEL_ENUM.MOCK_PAY, result: { payData: '', payOrderNo: 'P2' } };
  expect(await deviceMethods.nativePay?.(order)).toEqual({ status: 'pending', payOrderNo: 'P2' });
  expect(pay).not.toHaveBeenCalled();
});

it('a page stores data under the keys that it chose, and gets it again', async () => {
  // Values pass through JSON both ways: the object keeps its number, and `tea` comes back without
  // the quotes that it has in the store. An unknown key gives null.
  await deviceMethods.storeData?.({ type: 'seat', value: { row: 12 } });
  await deviceMethods.storeData?.({ type: 'meal', value: 'tea' });
  expect(await deviceMethods.getData?.({ type: 'seat' })).toEqual({ row: 12 });
  expect(await deviceMethods.getData?.({ type: 'meal' })).toBe('tea');
  expect(await deviceMethods.getData?.({ type: 'none' })).toBeNull();
});

it('saves a picture of a page to the photo album, but no other files', async () => {
  const save = jest.spyOn(photoAlbum, 'save').mockResolvedValue(undefined);
  const url = 'https://cdn.korvana.test/ticket';
  expect(await deviceMethods.downloadFile?.({ type: 'png', url })).toEqual({ result: true });
  expect(await deviceMethods.downloadFile?.({ type: 'apk', url })).toBe(false);
  // The one entry shows that the `apk` file was turned down before the album was called.
  expect(save.mock.calls).toEqual([[url, 'png']]);
  // An error of the album must reach the page instead of turning into a result.
  save.mockRejectedValueOnce(new Error('no space'));
  await expect(deviceMethods.downloadFile?.({ type: 'png', url })).rejects.toThrow('no space');
});

it('gives a page the content of the chosen photo', async () => {
  const photo = { uri: 'file:///cache/me.jpg', type: 'image/jpeg', name: 'me.jpg', size: 9, content: 'SGk=' };
  const pick = jest.spyOn(ImagePickerManager, 'launchImageLibrary').mockResolvedValueOnce([photo]);
  const { uri, type } = photo;
  // Pages expect other names than the picker uses: `name` becomes `fileName`, `size` becomes
  // `fileSize` and `content` becomes `data`.
  expect(await deviceMethods.choosePhoto?.({})).toEqual({
    result: { uri, type, fileName: 'me.jpg', fileSize: 9, data: 'SGk=' },
  });
  expect(pick).toHaveBeenCalledWith({ mediaType: 'photo', withContent: true });
  // An empty selection means that the user cancelled.
  pick.mockResolvedValueOnce([]);
  expect(await deviceMethods.choosePhoto?.({})).toEqual({ result: { didCancel: true } });
  const take = jest.spyOn(ImagePickerManager, 'launchCamera').mockResolvedValueOnce([photo]);
  expect(await deviceMethods.takePhoto?.({})).toMatchObject({ result: { fileName: 'me.jpg', data: 'SGk=' } });
  expect(take).toHaveBeenCalledWith({ mediaType: 'photo', withContent: true });
});

it('leaves the English site for good, or for now if the phone’s storage is full', async () => {
  await storage.set('lang', 'en-US');
  const replace = jest.spyOn(NavigationService, 'replace').mockReturnValue(undefined as never);
  deviceMethods.changeToCn?.({});
  // `changeToCn` returns no promise, so the test has to wait for its effect.
  await waitFor(() => expect(replace).toHaveBeenCalledWith({ path: '/index' }));
  expect(await storage.get('lang')).toBeNull();

  jest.spyOn(AsyncStorage, 'removeItem').mockRejectedValue(new Error('database or disk is full'));
  deviceMethods.changeToCn?.({});
  // The count includes the first call, so 2 means that the app also opened after the failed
  // removal.
  await waitFor(() => expect(replace).toHaveBeenCalledTimes(2));
});
