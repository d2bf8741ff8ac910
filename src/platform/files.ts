import * as FileSystem from 'expo-file-system/legacy';
import { nativeModule } from './native-module';

interface CacheModule {
  /** Bytes, as a number or its text. */
  getCacheSize(): Promise<number | string>;
  clearCache(): Promise<void>;
}
const cache = () => nativeModule<CacheModule>('ReactCache');

/** The phone's cache folder. A path is what `cachePath` gives. */
export const files = {
  cachePath: (name: string) => `${FileSystem.cacheDirectory}${name}`,
  /** Downloads an address into a file and tells the answer's status and the file's MD5 digest. */
  async download(address: string, path: string): Promise<{ status: number; md5: string }> {
    const { status, md5 = '' } = await FileSystem.downloadAsync(address, path, { md5: true });
    return { status, md5 };
  },
  exists: async (path: string) => (await FileSystem.getInfoAsync(path)).exists,
  remove: (path: string) => FileSystem.deleteAsync(path, { idempotent: true }),
  /** How many bytes the whole folder takes. Only the app's own native part knows: without it there is nothing to clear. */
  size: async () => Number((await cache()?.getCacheSize?.()) ?? 0),
  clear: async () => {
    await cache()?.clearCache?.();
  },
  /** The address under which a picture shows the file. */
  addressOf: async (path: string) => (path.startsWith('file://') ? path : `file://${path}`),
};
