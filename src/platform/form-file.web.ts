import type { LocalFile } from './form-file';
import { stripPhotoMetadata } from './strip-photo-metadata';

/** Converts a file for an upload and removes photo metadata, such as the position. */
export async function toFormFile({ uri, type, name }: LocalFile): Promise<Blob> {
  const content = new Uint8Array(await (await fetch(uri)).arrayBuffer());
  return new File([stripPhotoMetadata(content)], name, { type });
}
