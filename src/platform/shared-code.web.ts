type Load = (path: string) => Promise<void>;
const runtime = globalThis as { __loadBundleAsync?: Load };

/**
 * The bundler puts everything that two pages share into one script, which would load with the app's start. The
 * build leaves a link to it instead (see scripts/lib.mjs), and it comes beside the first page that is opened.
 */
export function loadSharedCodeWithPages() {
  const shared = document.getElementById('shared-code')?.getAttribute('href');
  const load = runtime.__loadBundleAsync;
  if (!shared || !load) return;
  runtime.__loadBundleAsync = async path => {
    await Promise.all([load(shared), load(path)]);
  };
}
