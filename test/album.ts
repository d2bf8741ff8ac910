import { act, fireEvent, screen } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { press } from './person';

jest.mock('expo-image-picker');

export const photoOf = (fileName: string) => ({
  uri: `file:///cache/${fileName}`,
  fileName,
  mimeType: 'image/jpeg',
  fileSize: 9,
});

/** Picks these photos from the phone's album in an upload field. */
export const choosePhotos = (...photos: object[]) => choosePhotosFor('图片', ...photos);

/** Like `choosePhotos`, for a field with another name. */
export async function choosePhotosFor(field: string, ...photos: object[]) {
  const answer = { canceled: !photos.length, assets: photos };
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce(answer as never);
  await press(field);
  await act(async () => fireEvent.press(screen.getByText('相册')));
}
