import * as FileSystem from 'expo-file-system/legacy';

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
  /** The address under which a picture shows the file. */
  addressOf: async (path: string) => (path.startsWith('file://') ? path : `file://${path}`),
};
