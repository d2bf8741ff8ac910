import * as FileSystem from 'expo-file-system/legacy';
import { nativeModule } from './native-module';

interface CacheModule {
  /** In bytes. */
  getCacheSize(): Promise<number | string>;
  clearCache(): Promise<void>;
}
const cache = () => nativeModule<CacheModule>('ReactCache');

/** The phone's cache folder. Paths come from `cachePath`. */
export const files = {
  cachePath: (name: string) => `${FileSystem.cacheDirectory}${name}`,
  /** Downloads a file. Resolves with the HTTP status and the file's MD5 hash. */
  async download(address: string, path: string): Promise<{ status: number; md5: string }> {
    // `FileSystem.downloadAsync` never settles if the connection is lost during the download.
    const download = FileSystem.createDownloadResumable(address, path, { md5: true });
    const { status = 0, md5 = '' } = (await download.downloadAsync()) ?? {};
    return { status, md5 };
  },
  exists: async (path: string) => (await FileSystem.getInfoAsync(path)).exists,
  remove: (path: string) => FileSystem.deleteAsync(path, { idempotent: true }),
  /** Returns the size of the cache in bytes, or 0 in builds without the native module. */
  size: async () => Number((await cache()?.getCacheSize?.()) ?? 0),
  clear: async () => {
    await cache()?.clearCache?.();
  },
  /** Returns the file's URL, for use as an image source. */
  addressOf: async (path: string) => (path.startsWith('file://') ? path : `file://${path}`),
};
