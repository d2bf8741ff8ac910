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
/** Replaced files, which may still be on the screen: the next start deletes them. */
const REPLACED_KEY = 'FILE_MANAGER_REPLACED_FILES';

let index: Promise<Index> | undefined;

/** Deletes what earlier runs replaced, and reads what is there. */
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

/** The extension of the last path segment, with its dot. */
const extensionOf = (address: string) =>
  /\.\w+$/.exec(formatUrl(address).pathname.split('/').at(-1) ?? '')?.[0] ?? '';

/** A download cache: it remembers, for each address, the file that lies on the phone. */
export const FileManager = {
  async prefetch(fromUrl: string): Promise<void> {
    const path = files.cachePath(uuidV4() + extensionOf(fromUrl));
    const { status, md5 } = await files.download(fromUrl, path);
    if (status < 200 || status >= 300) return files.remove(path);

    const known = await readIndex();
    const replaced = known[fromUrl]?.path;
    known[fromUrl] = { hash: md5, path };
    await appStorage.set(INDEX_KEY, JSON.stringify(known));
    if (!replaced) return;
    const earlier = Object.values((await readRecord<string[]>(REPLACED_KEY)) ?? []);
    await appStorage.set(REPLACED_KEY, JSON.stringify([...earlier, replaced]));
  },

  /** The local address of the file, or null when there is none (any more). */
  async queryCache(address: string): Promise<string | null> {
    const path = (await readIndex())[address]?.path;
    return path && (await files.exists(path)) ? files.addressOf(path) : null;
  },
};
