import { saveToLibraryAsync } from 'expo-media-library/legacy';
import { appStorage } from '@/platform/storage';
import { deviceMethods } from './device-methods';

jest.mock('expo-media-library/legacy', () => ({
  requestPermissionsAsync: async () => ({ granted: true }),
  saveToLibraryAsync: jest.fn(),
}));

it('keeps files of the phone out of the photo album', async () => {
  const url = 'file:///data/user/0/com.korvana.app/databases/RKStorage';
  await expect(deviceMethods.downloadFile?.({ type: 'jpg', url })).rejects.toThrow();
  expect(saveToLibraryAsync).not.toHaveBeenCalled();
});

it('gives no page the stored login', async () => {
  await appStorage.set('native_cookies', '{"tokenId":{"value":"tokenId=mine"}}');
  await expect(deviceMethods.getData?.({ type: 'native_cookies' })).rejects.toThrow();
  await expect(deviceMethods.storeData?.({ type: 'native_cookies', value: 'his' })).rejects.toThrow();
  expect(await appStorage.get('native_cookies')).toContain('mine');
});
