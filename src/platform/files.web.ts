/**
 * Keeps downloads as responses in one named browser cache, with the paths from `cachePath` as
 * keys. Each operation opens the cache anew, which also creates it again after `clear`.
 */
const CACHE = 'korvana-files';
const open = () => window.caches.open(CACHE);

/** Replaces the phone's cache folder with the browser's Cache API. */
export const files = {
  cachePath: (name: string) => `/cached-files/${name}`,
  async download(address: string, path: string): Promise<{ status: number; md5: string }> {
    const answer = await fetch(address);
    // An error answer isn't stored, so it can't replace an earlier copy; the caller learns of it
    // from the status.
    if (answer.ok) await (await open()).put(path, answer);
    return { status: answer.status, md5: '' };
  },
  exists: async (path: string) => !!(await (await open()).match(path)),
  remove: async (path: string) => {
    await (await open()).delete(path);
  },
  async size() {
    const answers = await (await open()).matchAll();
    const files = await Promise.all(answers.map(answer => answer.blob()));
    return files.reduce((sum, file) => sum + file.size, 0);
  },
  clear: async () => {
    await window.caches.delete(CACHE);
  },
  async addressOf(path: string) {
    const file = await (await open()).match(path);
    // A path that isn't cached gives an empty string.
    return file ? URL.createObjectURL(await file.blob()) : '';
  },
};
