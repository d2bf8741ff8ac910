import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { PNG } from 'pngjs';
import { encode } from 'uqr';
import { encodePng } from './captcha/canvas';

const POSTERS = join(__dirname, 'pictures/posters');

/** White square for the QR code in the poster files, in pixels. */
export const CODE_AREA = { left: 456, top: 552, size: 172 };
const INK = [0x0f, 0x20, 0x63];

/** Draws a QR code. */
export function drawCode(text: string) {
  const { data, size } = encode(text, { border: 2 });
  const side = 6;
  const picture = new PNG({ width: size * side, height: size * side });
  picture.data.fill(255);
  for (let y = 0; y < picture.height; y++) {
    for (let x = 0; x < picture.width; x++) {
      if (data[Math.floor(y / side)]?.[Math.floor(x / side)])
        picture.data.set(INK, (y * picture.width + x) * 4);
    }
  }
  return encodePng(picture);
}

/** Adds a QR code with the link to a poster that scripts/draw-posters.ts generated. */
export function drawPoster(name: string, link: string, isEnglish = false) {
  const ending = isEnglish ? '-en.png' : '.png';
  const file = [name, 'mall'].map(ready => join(POSTERS, ready + ending)).find(existsSync) ?? '';
  const poster = PNG.sync.read(readFileSync(file));
  const { data, size } = encode(link, { border: 0 });
  const { left, top, size: room } = CODE_AREA;
  const side = Math.floor(room / size);
  const margin = Math.floor((room - side * size) / 2);
  for (let y = 0; y < side * size; y++) {
    for (let x = 0; x < side * size; x++) {
      if (!data[Math.floor(y / side)]?.[Math.floor(x / side)]) continue;
      poster.data.set(INK, ((top + margin + y) * poster.width + left + margin + x) * 4);
    }
  }
  return encodePng(poster);
}
