import { saveToLibraryAsync } from 'expo-media-library/legacy';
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
