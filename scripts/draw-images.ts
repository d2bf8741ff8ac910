// Draws the pictures of artwork/ into src/images/, each at the size its SVG names.
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Page } from 'playwright-core';
import { launchChromium } from './launch-chromium';
import { encodePng } from './palette-png';

const SOURCE = path.resolve(__dirname, '../artwork');
const TARGET = path.resolve(__dirname, '../src/images');
const SHARED_SHAPES = 'parts.svg';

async function draw(page: Page, file: string) {
  await page.goto(pathToFileURL(path.join(SOURCE, file)).href);
  const size = await page.evaluate(() => {
    const { width, height } = document.documentElement.getBoundingClientRect();
    return { width, height };
  });
  await page.setViewportSize(size);
  const screenshot = await page.screenshot({ omitBackground: true });
  const pixels = await page.evaluate(async png => {
    const image = await createImageBitmap(await (await fetch(`data:image/png;base64,${png}`)).blob());
    const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d');
    canvas?.drawImage(image, 0, 0);
    const data = canvas?.getImageData(0, 0, image.width, image.height).data ?? [];
    let text = '';
    for (const value of data) text += String.fromCharCode(value);
    return btoa(text);
  }, screenshot.toString('base64'));
  return encodePng(Buffer.from(pixels, 'base64'), size.width, size.height);
}

async function main() {
  const files = readdirSync(SOURCE, { recursive: true, encoding: 'utf8' }).filter(
    file => file.endsWith('.svg') && file !== SHARED_SHAPES,
  );
  // A picture takes shapes from the shared file, which the browser refuses between local files by default.
  const browser = await launchChromium(['--allow-file-access-from-files']);
  const page = await browser.newPage();
  for (const file of files) {
    const target = path.join(TARGET, file.replace(/svg$/, 'png'));
    mkdirSync(path.dirname(target), { recursive: true });
    const png = await draw(page, file);
    writeFileSync(target, png);
    console.log(`${(png.length / 1024).toFixed(1).padStart(6)} KB  ${path.relative(process.cwd(), target)}`);
  }
  await browser.close();
}

main();
