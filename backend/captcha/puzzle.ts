import { randomInt } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { PNG } from 'pngjs';
import { blend, canvas, coverage, SCALE, toInlineImage } from './canvas';

const CITIES = join(__dirname, '../../src/images/city');
const WIDTH = 300;
const HEIGHT = 150;
/** Size of the piece. */
const PIECE = 50;

/** Returns a point's distance from the outline of the piece: a square with a knob at its top and its right. */
function distanceToOutline(x: number, y: number) {
  const square = Math.max(Math.abs(x - 20), Math.abs(y - 30)) - 17;
  return Math.min(square, Math.hypot(x - 20, y - 9) - 7, Math.hypot(x - 41, y - 30) - 7);
}

/** Returns the lower part of a random city picture. */
function pickScene() {
  const cities = readdirSync(CITIES);
  const city = PNG.sync.read(readFileSync(join(CITIES, cities[randomInt(cities.length)] ?? '')));
  const scene = canvas(WIDTH, HEIGHT);
  PNG.bitblt(city, scene, 0, city.height - scene.height, scene.width, scene.height, 0, 0);
  return scene;
}

/** Adds line breaks, which some encoders produce. */
const withLineBreaks = (picture: PNG) => toInlineImage(picture).replace(/.{76}/g, '$&\n');

/** Draws a picture with a gap and the missing piece. `locationX` is the correct position. */
export function drawPuzzle() {
  const locationX = randomInt(70, 190);
  const locationY = randomInt(20, HEIGHT - PIECE - 10);
  const [left, top] = [locationX * SCALE, locationY * SCALE];
  const scene = pickScene();
  const piece = canvas(PIECE, PIECE);
  PNG.bitblt(scene, piece, left, top, piece.width, piece.height, 0, 0);

  for (let y = 0; y < piece.height; y++) {
    for (let x = 0; x < piece.width; x++) {
      const distance = distanceToOutline(x / SCALE, y / SCALE);
      const edge = coverage(Math.abs(distance) - 0.8);
      blend(scene, left + x, top + y, [15, 32, 99], coverage(distance) * 0.6);
      blend(scene, left + x, top + y, [255, 255, 255], edge * 0.8);
      blend(piece, x, y, [255, 255, 255], edge);
      piece.data[(y * piece.width + x) * 4 + 3] = coverage(distance - 0.8) * 255;
    }
  }
  return { srcImage: withLineBreaks(scene), markImage: withLineBreaks(piece), locationX, locationY };
}
