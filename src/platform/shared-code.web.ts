type Load = (path: string) => Promise<void>;
const runtime = globalThis as { __loadBundleAsync?: Load };
const load = runtime.__loadBundleAsync;

/**
 * The bundler puts everything that two pages share into one script, which would load with the app's start. The
 * build leaves a link to it instead (see scripts/lib.mjs), and it comes with the first page that is opened.
 */
export async function loadSharedCode() {
  const address = document.getElementById('shared-code')?.getAttribute('href');
  if (address) await load?.(address);
}

export function loadSharedCodeWithPages() {
  if (!load) return;
  runtime.__loadBundleAsync = async path => {
    await Promise.all([loadSharedCode(), load(path)]);
  };
}
