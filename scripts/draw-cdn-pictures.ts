// Renders the image CDN's themes and banners into backend/pictures/.
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import type { Page, PageScreenshotOptions } from 'playwright-core';
import { listArtwork, openPage, show } from './artwork';

const TARGET = path.resolve(__dirname, '../backend/pictures');
const THEMES = ['default', 'spring', 'summer'];
const ICONS = 'themes/icons.svg';
const DESTINATIONS = 'banners/destinations.svg';

/** Saves the page as WebP, which supports smooth gradients and transparency in small files. */
async function save(page: Page, name: string, quality: number, clip?: PageScreenshotOptions['clip']) {
  const screenshot = await page.screenshot({ omitBackground: true, clip });
  const webp = await page.evaluate(
    async ([png, quality]) => {
      const picture = await createImageBitmap(await (await fetch(`data:image/png;base64,${png}`)).blob());
      const canvas = new OffscreenCanvas(picture.width, picture.height);
      canvas.getContext('2d')?.drawImage(picture, 0, 0);
      const blob = await canvas.convertToBlob({ type: 'image/webp', quality });
      const bytes = new Uint8Array(await blob.arrayBuffer());
      return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));
    },
    [screenshot.toString('base64'), quality] as const,
  );
  const target = path.join(TARGET, `${name}.webp`);
  mkdirSync(path.dirname(target), { recursive: true });
  writeFileSync(target, Buffer.from(webp, 'base64'));
}

/** Saves each nested picture of a sheet under its id. */
async function saveParts(page: Page, folder: string, quality: number) {
  const parts = await page.evaluate(() =>
    Array.from(document.querySelectorAll<SVGSVGElement>('svg svg'), ({ id, x, y, width, height }) => ({
      id,
      clip: {
        x: x.baseVal.value,
        y: y.baseVal.value,
        width: width.baseVal.value,
        height: height.baseVal.value,
      },
    })),
  );
  for (const { id, clip } of parts) await save(page, `${folder}/${id}`, quality, clip);
}

/** Renders the icons in the colours of each theme. */
async function drawIcons() {
  const { page, close } = await openPage(3);
  await show(page, ICONS);
  for (const theme of THEMES) {
    await page.evaluate(name => {
      document.documentElement.dataset.theme = name;
    }, theme);
    await saveParts(page, `themes/${theme}`, 1);
  }
  await close();
}

async function main() {
  await drawIcons();
  const { page, close } = await openPage();
  for (const file of [...listArtwork('themes'), ...listArtwork('banners')]) {
    if (file === ICONS || file === DESTINATIONS) continue;
    await show(page, file);
    await save(page, file.replace(/\.svg$/, ''), 0.9);
  }
  await show(page, DESTINATIONS);
  await saveParts(page, 'banners', 0.9);
  await close();
}

main();
