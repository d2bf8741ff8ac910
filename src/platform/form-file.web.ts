import type { LocalFile } from './form-file';
import { stripPhotoMetadata } from './strip-photo-metadata';

/** What a form sends for a file, a photo without the place where it was taken. */
export async function toFormFile({ uri, type, name }: LocalFile): Promise<Blob> {
  const content = new Uint8Array(await (await fetch(uri)).arrayBuffer());
  return new File([stripPhotoMetadata(content)], name, { type });
}
