import { randomInt } from 'node:crypto';
import { type Colour, coverage, distanceToStroke, draw, mix, type Stroke, solid } from './canvas';

const WIDTH = 300;
const HEIGHT = 150;
/** The piece fills a square of this size. */
const PIECE = 50;

const SKY = [solid('#5B8DEF'), solid('#E3EEFF')] as const;
const SUN = solid('#FFE3A3');
const WHITE = solid('#FFFFFF');
const SHADE = solid('#0F2063');

/** Ridges from the farthest to the nearest: where their middle lies and how they wave. */
const RIDGES = [
  {
    colour: solid('#A9BFEA'),
    middle: 88,
    waves: [
      [31, 13],
      [11, 4],
    ],
  },
  {
    colour: solid('#6F93CF'),
    middle: 106,
    waves: [
      [43, 10],
      [17, 5],
    ],
  },
  {
    colour: solid('#3C7F78'),
    middle: 126,
    waves: [
      [57, 9],
      [23, 4],
    ],
  },
] as const;
const CLOUDS = [
  [52, 34, 9],
  [64, 29, 12],
  [78, 35, 9],
  [196, 52, 7],
  [206, 48, 10],
  [218, 53, 7],
] as const;
/** Body, wings and tail. */
const PLANE: Stroke[] = [
  [126, 46, 160, 34],
  [146, 38, 130, 27],
  [148, 39, 142, 56],
  [128, 44, 121, 38],
  [129, 46, 126, 52],
];

const HIGHEST_RIDGE = 64;

function paint(x: number, y: number): Colour {
  let colour = mix(SKY[0], SKY[1], Math.min(1, y / 100));
  if (y < HIGHEST_RIDGE) {
    const clouds = CLOUDS.map(([left, top, radius]) => Math.hypot(x - left, (y - top) * 1.3) - radius);
    const plane = PLANE.map(part => distanceToStroke(x, y, part));
    colour = mix(colour, SUN, coverage(Math.hypot(x - 252, y - 30) - 14));
    colour = mix(colour, WHITE, coverage(Math.min(...clouds)) * 0.85);
    return mix(colour, WHITE, coverage(Math.min(...plane) - 2));
  }
  for (const { colour: ridge, middle, waves } of RIDGES) {
    const top = waves.reduce((sum, [length, rise]) => sum - Math.sin(x / length) * rise, middle);
    colour = mix(colour, ridge, coverage(top - y));
  }
  return colour;
}

/** Painted once: only the gap moves. */
const painted: Colour[] = [];
function landscape(x: number, y: number): Colour {
  const at = y * 4 * WIDTH + x * 2;
  painted[at] ??= paint(x, y);
  return painted[at];
}

/** Distance from the outline of the piece: a square with a knob at its top and one at its right. */
function toOutline(x: number, y: number) {
  const square = Math.max(Math.abs(x - 20), Math.abs(y - 30)) - 17;
  return Math.min(square, Math.hypot(x - 20, y - 9) - 7, Math.hypot(x - 41, y - 30) - 7);
}

/** A picture with a gap, the piece that is missing there and how far it has to slide. */
export function drawPuzzle() {
  const locationX = randomInt(70, 190);
  const locationY = randomInt(20, HEIGHT - PIECE - 10);
  const srcImage = draw(WIDTH, HEIGHT, (x, y) => {
    const distance = toOutline(x - locationX, y - locationY);
    const shaded = mix(landscape(x, y), SHADE, coverage(distance) * 0.55);
    return mix(shaded, WHITE, coverage(Math.abs(distance) - 0.5) * 0.7);
  });
  const markImage = draw(PIECE, PIECE, (x, y) => {
    const distance = toOutline(x, y);
    const [red, green, blue] = mix(
      landscape(x + locationX, y + locationY),
      WHITE,
      coverage(Math.abs(distance) - 1),
    );
    return [red, green, blue, coverage(distance - 0.5)];
  });
  return { srcImage, markImage, locationX, locationY };
}
