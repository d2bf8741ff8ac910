import { readdirSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Page } from 'playwright-core';
import { launchChromium } from './launch-chromium';

const ARTWORK = path.resolve(__dirname, '../artwork');

/** The pictures of a folder of artwork/. Files named parts.svg hold shapes that several pictures share. */
export const listArtwork = (folder = '') =>
  readdirSync(path.join(ARTWORK, folder), { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.svg') && path.basename(file) !== 'parts.svg')
    .map(file => path.join(folder, file));

/** A browser page for drawing, with so many pixels to a point. */
export async function openPage(deviceScaleFactor = 1) {
  // A picture takes shapes from other files, which the browser refuses between local files by default.
  const browser = await launchChromium(['--allow-file-access-from-files']);
  const page = await browser.newPage({ deviceScaleFactor });
  return { page, close: () => browser.close() };
}

/** Shows a picture at the size that it names. */
export async function show(page: Page, file: string) {
  await page.goto(pathToFileURL(path.join(ARTWORK, file)).href);
  const size = await page.evaluate(() => {
    const { width, height } = document.documentElement.getBoundingClientRect();
    return { width, height };
  });
  await page.setViewportSize(size);
  return size;
}
