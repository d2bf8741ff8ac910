import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

/** The phone's picker compresses a picture itself, but goes on telling name, size and type of the one before. */
export async function compressPicture(picture: ImagePickerAsset, quality: number): Promise<ImagePickerAsset> {
  if (quality === 1) return picture;
  const { name, size, type } = new File(picture.uri);
  return { ...picture, fileName: name, fileSize: size, mimeType: type };
}
