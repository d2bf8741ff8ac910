import { File } from 'expo-file-system';
import { stripPhotoMetadata } from './strip-photo-metadata';

/** A file on the phone, or one that the user picked in a browser. */
export interface LocalFile {
  uri: string;
  type: string;
  name: string;
}

/**
 * Converts a file for an upload and removes photo metadata, such as the position. The request client only accepts
 * objects whose content it can read.
 */
export async function toFormFile({ uri, type, name }: LocalFile): Promise<Blob> {
  const file = new File(uri);
  const { size } = file;
  return { type, name, size, bytes: async () => stripPhotoMetadata(read(file)) } as unknown as Blob;
}

/** Needs half the memory of `file.bytes()`, which fails for long videos. */
function read(file: File) {
  const handle = file.open();
  try {
    return handle.readBytes(file.size);
  } finally {
    handle.close();
  }
}
