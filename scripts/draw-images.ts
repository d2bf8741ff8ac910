// Renders the app's pictures from artwork/. Arguments such as "trip/plane" select some of them.
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import type { Page } from 'playwright-core';
import { PNG } from 'pngjs';
import { listArtwork, openPage, show } from './artwork';
import { encodePng } from './palette-png';

const ROOT = path.resolve(__dirname, '..');

/** Returns the target of a file in artwork/, or undefined for pictures of the back end. */
function targetOf(file: string) {
  const [folder] = file.split(path.sep);
  if (folder === 'themes' || folder === 'banners') return undefined;
  const picture = file.replace(/svg$/, 'png');
  if (picture === 'launch.png') return path.join('public', picture);
  return folder === 'design'
    ? path.join('src/design/images', path.relative(folder, picture))
    : path.join('src/images', picture);
}

async function draw(page: Page, file: string) {
  await show(page, file);
  const { data, width, height } = PNG.sync.read(await page.screenshot({ omitBackground: true }));
  return encodePng(data, width, height);
}

async function main() {
  const names = process.argv.slice(2);
  const { page, close } = await openPage();
  for (const file of listArtwork()) {
    const target = targetOf(file);
    if (!target || (names.length > 0 && !names.some(name => file.startsWith(name)))) continue;
    const png = await draw(page, file);
    mkdirSync(path.dirname(path.join(ROOT, target)), { recursive: true });
    writeFileSync(path.join(ROOT, target), png);
    console.log(`${(png.length / 1024).toFixed(1).padStart(6)} KB  ${target}`);
  }
  await close();
}

main();
