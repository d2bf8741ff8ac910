import * as MediaLibrary from 'expo-media-library/legacy';
import { files } from './files';

/** The user doesn't let the app into the photo album. */
export class AlbumRefused extends Error {}

export const photoAlbum = {
  /**
   * Keeps a picture, given by its address or as a file of the phone. Fails when it can't be had or isn't allowed.
   * The album goes by the file's ending: `type`, else that of the address.
   */
  async save(picture: string, type = /\.(\w+)(?=$|[?#])/.exec(picture)?.[1] ?? 'jpg') {
    // For writing only: recent phones allow that unasked, and would refuse the permission of the old ones.
    const { granted } = await MediaLibrary.requestPermissionsAsync(true);
    if (!granted) throw new AlbumRefused('The photo album is closed to the app');
    if (picture.startsWith('file:')) return MediaLibrary.saveToLibraryAsync(picture);

    const path = files.cachePath(`picture-${Date.now()}.${type}`);
    try {
      const { status } = await files.download(picture, path);
      if (status !== 200) throw new Error(`The picture could not be downloaded (${status})`);
      await MediaLibrary.saveToLibraryAsync(path);
    } finally {
      await files.remove(path);
    }
  },
};
