import { File } from 'expo-file-system';
import { stripPhotoMetadata } from './strip-photo-metadata';

/** A file on this phone, or one that a browser was given. */
export interface LocalFile {
  uri: string;
  type: string;
  name: string;
}

/**
 * What a form sends for a file, a photo without the place where it was taken. The request client takes nothing but a
 * thing that can be read.
 */
export async function toFormFile({ uri, type, name }: LocalFile): Promise<Blob> {
  const file = new File(uri);
  return { type, name, bytes: async () => stripPhotoMetadata(await file.bytes()) } as unknown as Blob;
}
