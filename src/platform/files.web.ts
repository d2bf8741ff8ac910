const CACHE = 'korvana-files';
const open = () => window.caches.open(CACHE);

/** The browser's stand-in for the phone's cache folder. */
export const files = {
  cachePath: (name: string) => `/cached-files/${name}`,
  async download(address: string, path: string): Promise<{ status: number; md5: string }> {
    const answer = await fetch(address);
    if (answer.ok) await (await open()).put(path, answer);
    return { status: answer.status, md5: '' };
  },
  exists: async (path: string) => !!(await (await open()).match(path)),
  remove: async (path: string) => {
    await (await open()).delete(path);
  },
  async addressOf(path: string) {
    const file = await (await open()).match(path);
    return file ? URL.createObjectURL(await file.blob()) : '';
  },
};
