import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { saveToLibraryAsync } from 'expo-media-library/legacy';
import { ImagePickerManager } from '@/platform/image-picker';
import { NavigationService } from '@/platform/navigation';
import { PayChannel, PayMent } from '@/platform/payment';
import { storageOf } from '@/platform/storage';
import { PAY_CHANNEL_ENUM } from '@/utils/constants/payment';
import { deviceMethods } from './device-methods';

const storage = storageOf<string>();

jest.mock('expo-media-library/legacy', () => ({
  requestPermissionsAsync: async () => ({ granted: true }),
  saveToLibraryAsync: jest.fn(),
}));

it('doesn’t copy the phone’s files to the photo album', async () => {
  const url = 'file:///data/user/0/com.korvana.app/databases/RKStorage';
  await expect(deviceMethods.downloadFile?.({ type: 'jpg', url })).rejects.toThrow();
  expect(saveToLibraryAsync).not.toHaveBeenCalled();
});

it.each(['native_cookies', 'LOGIN_MOBILE', 'FILE_MANAGER_STORAGE_KEY', 'CHECK_SEAT_LIST', 'addressObj'])(
  'pages can’t access the app’s own data: %s',
  async type => {
    await storage.set(type, '"mine"');
    await expect(deviceMethods.getData?.({ type })).rejects.toThrow();
    await expect(deviceMethods.storeData?.({ type, value: 'his' })).rejects.toThrow();
    expect(await storage.get(type)).toBe('"mine"');
  },
);

it.each([
  [PAY_CHANNEL_ENUM.ALI_APP, 'signed=1', PayChannel.AliPay, { sign: 'signed=1' }],
  [PAY_CHANNEL_ENUM.ALI_HB_APP, 'signed=2', PayChannel.AliPay, { sign: 'signed=2' }],
  [PAY_CHANNEL_ENUM.WX_APP, '{"prepayId":"7"}', PayChannel.WechatPay, { prepayId: '7' }],
])('a page pays with %s', async (paychannel, payData, app, order) => {
  const pay = jest.spyOn(PayMent, 'pay').mockResolvedValue(undefined);
  await deviceMethods.nativePay?.({ paychannel, result: { payData } });
  expect(pay).toHaveBeenLastCalledWith(app, order);
});

it('gives a page the content of the chosen photo', async () => {
  const photo = { uri: 'file:///cache/me.jpg', type: 'image/jpeg', name: 'me.jpg', size: 9, content: 'SGk=' };
  const pick = jest.spyOn(ImagePickerManager, 'launchImageLibrary').mockResolvedValueOnce([photo]);
  const { uri, type } = photo;
  expect(await deviceMethods.choosePhoto?.({})).toEqual({
    result: { uri, type, fileName: 'me.jpg', fileSize: 9, data: 'SGk=' },
  });
  expect(pick).toHaveBeenCalledWith({ mediaType: 'photo', withContent: true });
  pick.mockResolvedValueOnce([]);
  expect(await deviceMethods.choosePhoto?.({})).toEqual({ result: { didCancel: true } });
});

it('leaves the English site for good, or for now if the phone’s storage is full', async () => {
  await storage.set('lang', 'en-US');
  const replace = jest.spyOn(NavigationService, 'replace').mockReturnValue(undefined as never);
  deviceMethods.changeToCn?.({});
  await waitFor(() => expect(replace).toHaveBeenCalledWith({ path: '/index' }));
  expect(await storage.get('lang')).toBeNull();

  jest.spyOn(AsyncStorage, 'removeItem').mockRejectedValue(new Error('database or disk is full'));
  deviceMethods.changeToCn?.({});
  await waitFor(() => expect(replace).toHaveBeenCalledTimes(2));
});
