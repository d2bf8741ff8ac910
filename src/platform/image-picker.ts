import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';
import { duringCamera } from './camera-app';
import { requestCameraPermission } from './camera-permission';
import { compressPicture } from './compress-picture';
import { onAppEvent, WINDOW_DESTROYED_EVENT } from './events';
import type { LocalFile } from './form-file';

export interface PickedFile extends LocalFile {
  /** In bytes. */
  size?: number;
  /** The file in Base64, if `withContent` was set. */
  content?: string;
}

export interface PickOptions {
  /** Both by default. */
  mediaType?: 'photo' | 'video';
  /** From 0 (smallest file) to 1 (original). */
  quality?: number;
  /** Maximum number of files, 1 by default. */
  count?: number;
  /** Also returns the file's content, for web pages that can't read the file. */
  withContent?: boolean;
}

/** Thrown when the user denies a permission that photos need. */
export class CameraRefused extends Error {}

const MEDIA_TYPES = { photo: ['images'], video: ['videos'], any: ['images', 'videos'] } as const;

let isOpen = false;
// Android loses the result of an open picker when it destroys the app's window. The picker then still counts as open, and
// cancels its next launch.
onAppEvent(WINDOW_DESTROYED_EVENT, () => {
  if (isOpen) launchImageLibraryAsync().catch(() => {});
  isOpen = false;
});

const pickWith =
  (launch: (options: ImagePickerOptions) => Promise<ImagePickerResult>) =>
  async ({ mediaType, quality = 1, count = 1, withContent }: PickOptions = {}): Promise<PickedFile[]> => {
    isOpen = true;
    const { assets } = await launch({
      mediaTypes: [...MEDIA_TYPES[mediaType ?? 'any']],
      quality,
      allowsMultipleSelection: count > 1,
      selectionLimit: count,
      base64: withContent,
    }).finally(() => {
      isOpen = false;
    });
    const files = [];
    // One after the other, since each file may be loaded into memory.
    for (const asset of assets ?? []) files.push(await compressPicture(asset, quality));
    return files.map(({ uri, mimeType = 'application/octet-stream', fileName, fileSize, base64 }) => ({
      uri,
      type: mimeType,
      name: fileName || uri.slice(uri.lastIndexOf('/') + 1),
      size: fileSize,
      content: base64 ?? undefined,
    }));
  };

const takePicture = pickWith(launchCameraAsync);

/** Picks pictures and videos. Resolves with an empty list if the user cancels. */
export const ImagePickerManager = {
  async launchCamera(options?: PickOptions): Promise<PickedFile[]> {
    if (!(await requestCameraPermission())) throw new CameraRefused();
    return duringCamera(() => takePicture(options)).catch(error => {
      // Up to Android 9, photos also need access to the phone's files.
      throw error.code === 'ERR_USER_REJECTED_PERMISSIONS' ? new CameraRefused() : error;
    });
  },
  launchImageLibrary: pickWith(launchImageLibraryAsync),
};
