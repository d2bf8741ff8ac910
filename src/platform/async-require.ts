type Paths = Record<number, string> | null;
type AsyncRequire = (id: number, paths: Paths, name?: string) => Promise<unknown>;
const load: AsyncRequire & {
  prefetch(id: number, paths: Paths): void;
} = require('expo/internal/async-require-module');
const runtime = globalThis as { document?: Document; __loadBundleAsync?: (path: string) => Promise<void> };

/**
 * What the bundler makes of each `import()`. It puts everything that two pages share into one script, which would
 * load with the app's start: in the browser's build a link takes its place (see scripts/lib.mjs), and it comes with
 * the first page that is opened. A phone has all code from the start.
 */
const loadWithSharedCode: AsyncRequire = async (id, paths, name) => {
  const sharedCode = runtime.document?.getElementById('shared-code')?.getAttribute('href');
  if (sharedCode) {
    load.prefetch(id, paths);
    await runtime.__loadBundleAsync?.(sharedCode);
  }
  return load(id, paths, name);
};

module.exports = Object.assign(loadWithSharedCode, load);
