import { File } from 'expo-file-system';

/** A file on this phone, or one that a browser was given. */
export interface LocalFile {
  uri: string;
  type: string;
  name: string;
}

/** What a form sends for a file: the request client takes nothing but a thing that can be read. */
export async function toFormFile({ uri, type, name }: LocalFile): Promise<Blob> {
  const file = new File(uri);
  return { type, name, bytes: () => file.bytes() } as unknown as Blob;
}
