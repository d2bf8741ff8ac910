import { readdirSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Page } from 'playwright-core';
import { launchChromium } from './launch-chromium';

const ARTWORK = path.resolve(__dirname, '../artwork');

/** Lists the pictures in a folder of artwork/, without parts.svg files, which contain shared shapes. */
export const listArtwork = (folder = '') =>
  readdirSync(path.join(ARTWORK, folder), { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.svg') && path.basename(file) !== 'parts.svg')
    .map(file => path.join(folder, file));

/** Opens a browser page to render pictures. */
export async function openPage(deviceScaleFactor = 1) {
  // Pictures use shapes from other local files, which browsers block by default.
  const browser = await launchChromium(['--allow-file-access-from-files']);
  const page = await browser.newPage({ deviceScaleFactor });
  return { page, close: () => browser.close() };
}

/** Opens a picture and fits the page to its size. */
export async function show(page: Page, file: string) {
  await page.goto(pathToFileURL(path.join(ARTWORK, file)).href);
  const size = await page.evaluate(() => {
    const { width, height } = document.documentElement.getBoundingClientRect();
    return { width, height };
  });
  await page.setViewportSize(size);
  return size;
}
