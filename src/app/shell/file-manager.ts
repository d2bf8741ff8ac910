import { files } from '@/platform/files';
import { uuidV4 } from '@/platform/random';
import { appStorage, readRecord } from '@/platform/storage';
import { formatUrl } from '@/utils/url';

interface CachedFile {
  /** MD5 digest of the file. */
  hash: string;
  path: string;
}
type Index = Record<string, CachedFile>;

const INDEX_KEY = 'FILE_MANAGER_STORAGE_KEY';
/** Replaced files. They may still be on screen, so they are deleted at the next start. */
const REPLACED_KEY = 'FILE_MANAGER_REPLACED_FILES';

let index: Promise<Index> | undefined;

/** Deletes the replaced files and reads the index. */
async function load(): Promise<Index> {
  const replaced = (await readRecord<string[]>(REPLACED_KEY)) ?? [];
  await Promise.all(Object.values(replaced).map(path => files.remove(String(path)).catch(() => {})));
  await appStorage.remove(REPLACED_KEY);
  return ((await readRecord<Index>(INDEX_KEY)) ?? {}) as Index;
}

const readIndex = () => {
  index ??= load();
  return index;
};

/** Returns the file extension with its dot. */
const extensionOf = (address: string) =>
  /\.\w+$/.exec(formatUrl(address).pathname.split('/').at(-1) ?? '')?.[0] ?? '';

/** A download cache: it maps each address to a local file. */
export const FileManager = {
  async prefetch(fromUrl: string): Promise<void> {
    const path = files.cachePath(uuidV4() + extensionOf(fromUrl));
    const { status, md5 } = await files.download(fromUrl, path);
    if (status < 200 || status >= 300) return files.remove(path);

    const index = await readIndex();
    const replaced = index[fromUrl]?.path;
    index[fromUrl] = { hash: md5, path };
    await appStorage.set(INDEX_KEY, JSON.stringify(index));
    if (!replaced) return;
    const earlier = Object.values((await readRecord<string[]>(REPLACED_KEY)) ?? []);
    await appStorage.set(REPLACED_KEY, JSON.stringify([...earlier, replaced]));
  },

  /** Returns the local address of the file, or null if it isn't cached. */
  async queryCache(address: string): Promise<string | null> {
    const path = (await readIndex())[address]?.path;
    return path && (await files.exists(path)) ? files.addressOf(path) : null;
  },
};
