import * as MediaLibrary from 'expo-media-library/legacy';
import { files } from './files';

export const photoAlbum = {
  /** Keeps a picture, given by its address or as a file of the phone. Fails when it can't be had or isn't allowed. */
  async save(picture: string) {
    const { granted } = await MediaLibrary.requestPermissionsAsync(true);
    if (!granted) throw new Error('The photo album is closed to the app');
    if (picture.startsWith('file:')) return MediaLibrary.saveToLibraryAsync(picture);

    const ending = /\.\w+(?=$|[?#])/.exec(picture)?.[0] ?? '.jpg';
    const path = files.cachePath(`picture-${Date.now()}${ending}`);
    try {
      const { status } = await files.download(picture, path);
      if (status !== 200) throw new Error(`The picture could not be downloaded (${status})`);
      await MediaLibrary.saveToLibraryAsync(path);
    } finally {
      await files.remove(path);
    }
  },
};
