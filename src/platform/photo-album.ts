import * as MediaLibrary from 'expo-media-library/legacy';
import { files } from './files';

/** Thrown when the user denies access to the photo album. */
export class AlbumRefused extends Error {}

export const photoAlbum = {
  /**
   * Saves a picture from a URL or a local file. Rejects if the download fails or access is denied. `type` is the file
   * extension, by default the URL's: the album uses it to detect the format.
   */
  async save(picture: string, type = /\.(\w+)(?=$|[?#])/.exec(picture)?.[1] ?? 'jpg') {
    // Requests write access only: recent Android versions grant it without asking, and deny the old full access.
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
