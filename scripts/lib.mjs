import { execFileSync, spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));
const at = (...path) => join(root, ...path);

/** Runs Expo without network access. */
const environment = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', FORCE_COLOR: '0' };

/** Runs a command in the project's folder. Resolves with its exit code and output. */
export function run(command, args, { show = false, env = {} } = {}) {
  return new Promise(resolve => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...environment, PATH: `${at('node_modules/.bin')}:${process.env.PATH}`, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', data => {
        output += data;
        if (show) process.stdout.write(data);
      });
    }
    child.on('error', error => resolve({ code: 1, output: `${output}\n${error.message}` }));
    child.on('close', code => resolve({ code: code ?? 1, output }));
  });
}

function hashOf(paths) {
  const hash = createHash('sha1');
  const add = path => {
    if (!existsSync(path)) return;
    if (statSync(path).isDirectory()) for (const name of readdirSync(path).sort()) add(join(path, name));
    else hash.update(path.slice(root.length)).update(readFileSync(path));
  };
  for (const path of paths) add(at(path));
  return hash.digest('hex');
}

const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

/** Skips the work if its input files and the settings haven't changed since the last run. */
async function unlessUnchanged(marker, inputs, work) {
  const hash = hashOf(inputs) + JSON.stringify(settings.sort());
  if (existsSync(marker) && readFileSync(marker, 'utf8') === hash) return;
  await work();
  writeFileSync(marker, hash);
}

export function installPackages() {
  return unlessUnchanged(at('node_modules/.installed'), ['package-lock.json'], () => {
    console.log('Installing packages …');
    execFileSync('npm', ['install', '--no-audit', '--no-fund'], {
      cwd: root,
      stdio: ['ignore', 'ignore', 'inherit'],
    });
  });
}

const WEB_INPUTS = [
  'index.ts',
  'src',
  'public',
  'app.json',
  'babel.config.js',
  'scripts/lib.mjs',
  'metro.config.js',
  'tsconfig.json',
  'package-lock.json',
];

/** Folder of the browser build. */
const dist = resolve(root, process.env.DIST || 'dist');

/** Prefetches the shared code two seconds after loading, so that the first page opens fast. */
const SHARED_CODE = `<link id="shared-code" href="$1" />
<script>
  addEventListener('load', () => setTimeout(() => (document.getElementById('shared-code').rel = 'prefetch'), 2000));
</script>`;

function startFast(script) {
  // Makes Chromium compile all functions while the script loads, instead of at their first call.
  const compiled = '//# allFunctionsCalledOnLoad';
  // React creates errors while it loads. Their stack traces are slow while a script runs, so a microtask starts the app.
  const [calls] = /(__r\(\d+\);\s*)+$/.exec(script);
  return `${compiled}\n${script.slice(0, -calls.length)}queueMicrotask(() => {${calls}});\n`;
}

export function buildWeb() {
  return unlessUnchanged(join(dist, '.built'), WEB_INPUTS, async () => {
    console.log('Building the app …');
    const { code, output } = await run('expo', ['export', '--platform', 'web', '--output-dir', dist]);
    if (code) throw new Error(`The browser build failed:\n${output}`);
    const page = readFileSync(join(dist, 'index.html'), 'utf8');
    // Removes the shared code from the start: src/platform/async-require.ts loads it later.
    const shared = /<script src="([^"]*__common[^"]*)" defer><\/script>/;
    writeFileSync(join(dist, 'index.html'), page.replace(shared, SHARED_CODE));
    const [, entry] = /<script src="([^"]*\/index-[^"]*)" defer>/.exec(page);
    const script = readFileSync(join(dist, entry), 'utf8');
    writeFileSync(join(dist, entry), startFast(script));
  });
}
