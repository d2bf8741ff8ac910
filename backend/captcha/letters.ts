/*
 * Draws a captcha of four random letters and returns its text along with the picture as an inline
 * image. Letters are stored as points on a small grid, which are scaled, slanted and joined by
 * thick antialiased lines. Sizes are in points, and only `drawLine` converts them to pixels.
 */
import { randomInt } from 'node:crypto';
import type { PNG } from 'pngjs';
import { blend, type Colour, canvas, coverage, SCALE, toInlineImage } from './canvas';

const WIDTH = 96;
const HEIGHT = 32;

/** Letters that are hard to confuse, as lines through points: "4003" runs from the top right to the middle left. */
const LINES: Record<string, string> = {
  A: '062046 1434',
  E: '40000646 0333',
  F: '400006 0333',
  H: '0006 4046 0343',
  K: '0006 400346',
  L: '000646',
  M: '0600234046',
  N: '06004640',
  T: '0040 2026',
  X: '0046 4006',
  Y: '002340 2326',
  '7': '004016',
};
/**
 * Also sets the length of the text: one letter for each ink.
 */
const INKS: Colour[] = [
  [15, 32, 99],
  [30, 140, 112],
  [179, 38, 30],
  [122, 62, 157],
];
const PAPER = 0xee;
const HAIR: Colour = [143, 170, 234];

interface Point {
  x: number;
  y: number;
}

/**
 * Limits the nearest point to the line's ends: from (0, 0) to (10, 0), the point (13, 4) has the
 * share 1.3, which becomes 1, and the distance 5. The ends must differ, or the division gives NaN.
 */
function distanceToLine(x: number, y: number, from: Point, to: Point): number {
  const along = { x: to.x - from.x, y: to.y - from.y };
  const share = ((x - from.x) * along.x + (y - from.y) * along.y) / (along.x ** 2 + along.y ** 2);
  const nearest = Math.min(1, Math.max(0, share));
  return Math.hypot(x - from.x - nearest * along.x, y - from.y - nearest * along.y);
}

function drawLine(picture: PNG, from: Point, to: Point, thickness: number, colour: Colour) {
  // Skips columns that the line can't reach. Two points of margin suffice for half of 2.2 plus the
  // soft edge.
  const start = Math.max(0, Math.floor(Math.min(from.x, to.x) - 2) * SCALE);
  const end = Math.min(picture.width, Math.ceil(Math.max(from.x, to.x) + 2) * SCALE);
  for (let y = 0; y < picture.height; y++) {
    for (let x = start; x < end; x++) {
      const distance = distanceToLine(x / SCALE, y / SCALE, from, to) - thickness / 2;
      blend(picture, x, y, colour, coverage(distance));
    }
  }
}

const between = (low: number, high: number) => low + (randomInt(1000) / 1000) * (high - low);

/** Draws four slanted letters, crossed by two thin lines. */
export function drawLetters() {
  const letters = Object.keys(LINES);
  const text = INKS.map(() => letters[randomInt(letters.length)]).join('');
  const picture = canvas(WIDTH, HEIGHT);
  // Only blue and alpha become 0xff, which gives an opaque, bluish paper.
  picture.data.fill(PAPER).forEach((_, at, data) => {
    if (at % 4 > 1) data[at] = 0xff;
  });
  // Drawn first, so that the letters cover the hairs.
  for (let hairs = 0; hairs < 2; hairs++) {
    drawLine(picture, { x: 0, y: between(4, 28) }, { x: WIDTH, y: between(4, 28) }, 0.8, HAIR);
  }
  INKS.forEach((ink, index) => {
    const [top, size, lean] = [between(5, 9), between(2.9, 3.4), between(-0.35, 0.35)];
    // Slants around row 3. Even the fourth letter, which starts at 73, ends before 91 of 96
    // points.
    const place = ([x, y]: string): Point => ({
      x: 10 + index * 21 + (Number(x) + lean * (3 - Number(y))) * size,
      y: top + Number(y) * size,
    });
    for (const line of LINES[text.charAt(index)]?.split(' ') ?? []) {
      const points = (line.match(/../g) ?? []).map(place);
      // Without a start value, `reduce` begins at the first point: "062046" gives two lines.
      points.reduce((from, to) => {
        drawLine(picture, from, to, 2.2, ink);
        return to;
      });
    }
  });
  return { text, imageUrl: toInlineImage(picture) };
}
