import type { LocalFile } from './form-file';

/** What a form sends for a file. */
export async function toFormFile({ uri, type, name }: LocalFile): Promise<Blob> {
  const content = await (await fetch(uri)).blob();
  return new File([content], name, { type });
}
