/*
 * Redraws a picked JPEG on an offscreen canvas and encodes it again at the given quality; other
 * types and quality 1 pass through untouched.
 */
import type { ImagePickerAsset } from 'expo-image-picker';

/** Compresses JPEG photos, since a browser's file picker returns the originals. */
export async function compressPicture(picture: ImagePickerAsset, quality: number): Promise<ImagePickerAsset> {
  if (quality === 1 || picture.file?.type !== 'image/jpeg') return picture;
  const bitmap = await createImageBitmap(picture.file);
  const canvas = new OffscreenCanvas(bitmap.width, bitmap.height);
  canvas.getContext('2d')?.drawImage(bitmap, 0, 0);
  const smaller = await canvas.convertToBlob({ type: 'image/jpeg', quality });
  // The old URL stops working here, so callers must use the returned one.
  URL.revokeObjectURL(picture.uri);
  return { ...picture, uri: URL.createObjectURL(smaller), fileSize: smaller.size };
}
