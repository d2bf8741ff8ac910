import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

/** The phone's picker has already compressed the picture, but reports name, size and type of the original. */
export async function compressPicture(picture: ImagePickerAsset, quality: number): Promise<ImagePickerAsset> {
  if (quality === 1) return /^image\/hei[cf]/.test(picture.mimeType ?? '') ? toJpeg(picture) : picture;
  const { name, size, type } = new File(picture.uri);
  return { ...picture, fileName: name, fileSize: size, mimeType: type };
}

/** Converts HEIC photos, which neither the back end nor browsers support. */
async function toJpeg(picture: ImagePickerAsset): Promise<ImagePickerAsset> {
  const { ImageManipulator } = await import('expo-image-manipulator');
  const context = ImageManipulator.manipulate(picture.uri);
  const image = await context.renderAsync();
  // Without compression the file would be several times larger.
  const jpeg = await image.saveAsync({ compress: 0.9, base64: !!picture.base64 });
  for (const resource of [context, image]) resource.release();
  return { ...picture, ...jpeg, fileName: null, mimeType: 'image/jpeg' };
}
