import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';
import { requestCameraPermission } from './camera-permission';
import { compressPicture } from './compress-picture';
import type { LocalFile } from './form-file';

export interface PickedFile extends LocalFile {
  /** In bytes, as it was handed over. */
  size?: number;
  /** The file itself in Base64, if it was asked for. */
  content?: string;
}

export interface PickOptions {
  /** Both when absent. */
  mediaType?: 'photo' | 'video';
  /** From 0, the smallest file, to 1, the picture as it is. */
  quality?: number;
  /** How many files the album lets one choose, 1 when absent. */
  count?: number;
  /** Reads the file too, for those who can't reach it. */
  withContent?: boolean;
}

/** The user doesn't let the app use the camera. */
export class CameraRefused extends Error {}

const MEDIA_TYPES = { photo: ['images'], video: ['videos'], any: ['images', 'videos'] } as const;

const pickWith =
  (launch: (options: ImagePickerOptions) => Promise<ImagePickerResult>) =>
  async ({ mediaType, quality = 1, count = 1, withContent }: PickOptions = {}): Promise<PickedFile[]> => {
    const { assets } = await launch({
      mediaTypes: [...MEDIA_TYPES[mediaType ?? 'any']],
      quality,
      allowsMultipleSelection: count > 1,
      selectionLimit: count,
      base64: withContent,
    });
    const files = [];
    // One after the other: each may take its whole size in memory.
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

/** Pictures and videos from the phone. Without a choice the list is empty. */
export const ImagePickerManager = {
  async launchCamera(options?: PickOptions): Promise<PickedFile[]> {
    if (!(await requestCameraPermission())) throw new CameraRefused();
    return takePicture(options);
  },
  launchImageLibrary: pickWith(launchImageLibraryAsync),
};
