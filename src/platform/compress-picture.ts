import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

/** The phone's picker compresses a picture itself, but goes on telling name, size and type of the one before. */
export async function compressPicture(picture: ImagePickerAsset, quality: number): Promise<ImagePickerAsset> {
  if (quality === 1) return /^image\/hei[cf]/.test(picture.mimeType ?? '') ? toJpeg(picture) : picture;
  const { name, size, type } = new File(picture.uri);
  return { ...picture, fileName: name, fileSize: size, mimeType: type };
}

/** Many phones keep their photos in a kind that neither the back end nor browsers know. */
async function toJpeg(picture: ImagePickerAsset): Promise<ImagePickerAsset> {
  const { ImageManipulator } = await import('expo-image-manipulator');
  const context = ImageManipulator.manipulate(picture.uri);
  const image = await context.renderAsync();
  // Without any loss the file would be several times as large.
  const jpeg = await image.saveAsync({ compress: 0.9, base64: !!picture.base64 });
  for (const used of [context, image]) used.release();
  return { ...picture, ...jpeg, fileName: null, mimeType: 'image/jpeg' };
}
