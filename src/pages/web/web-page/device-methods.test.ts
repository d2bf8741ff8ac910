import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { saveToLibraryAsync } from 'expo-media-library/legacy';
import { NavigationService } from '@/platform/navigation';
import { storageOf } from '@/platform/storage';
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

it('leaves the English site even if the phone’s storage is full', async () => {
  jest.spyOn(AsyncStorage, 'removeItem').mockRejectedValue(new Error('database or disk is full'));
  const replace = jest.spyOn(NavigationService, 'replace').mockReturnValue(undefined as never);
  deviceMethods.changeToCn?.({});
  await waitFor(() => expect(replace).toHaveBeenCalledWith({ path: '/index' }));
});
