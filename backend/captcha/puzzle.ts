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
  { colour: solid('#A9BFEA'), middle: 88, waves: [[31, 13], [11, 4]] },
  { colour: solid('#6F93CF'), middle: 106, waves: [[43, 10], [17, 5]] },
  { colour: solid('#3C7F78'), middle: 126, waves: [[57, 9], [23, 4]] },
] as const;
const CLOUDS = [[52, 34, 9], [64, 29, 12], [78, 35, 9], [196, 52, 7], [206, 48, 10], [218, 53, 7]] as const;
/** Body, wings and tail. */
const PLANE: Stroke[] = [[126, 44, 160, 32], [144, 38, 134, 24], [144, 38, 148, 52], [128, 43, 122, 35]];

/** A landscape under a plane. `drift` makes it another one each time. */
function landscape(x: number, y: number, drift: number): Colour {
  let colour = mix(SKY[0], SKY[1], Math.min(1, y / 100));
  colour = mix(colour, SUN, coverage(Math.hypot(x - 252, y - 30) - 14));
  const clouds = Math.min(...CLOUDS.map(([left, top, radius]) => Math.hypot(x - left, (y - top) * 1.3) - radius));
  colour = mix(colour, WHITE, coverage(clouds) * 0.85);
  colour = mix(colour, WHITE, coverage(Math.min(...PLANE.map(part => distanceToStroke(x, y, part))) - 2));
  for (const { colour: ridge, middle, waves } of RIDGES) {
    const top = waves.reduce((sum, [length, rise]) => sum - Math.sin((x + drift) / length) * rise, middle);
    colour = mix(colour, ridge, coverage(top - y));
  }
  return colour;
}

/** Distance from the outline of the piece: a square with a knob at its top and one at its right. */
function toOutline(x: number, y: number) {
  const square = Math.max(Math.abs(x - 20), Math.abs(y - 30)) - 17;
  return Math.min(square, Math.hypot(x - 20, y - 9) - 7, Math.hypot(x - 41, y - 30) - 7);
}

/** A picture with a gap, the piece that is missing there and how far it has to slide. */
export function drawPuzzle() {
  const drift = randomInt(1000);
  const locationX = randomInt(70, 190);
  const locationY = randomInt(20, HEIGHT - PIECE - 10);
  const srcImage = draw(WIDTH, HEIGHT, (x, y) => {
    const distance = toOutline(x - locationX, y - locationY);
    const shaded = mix(landscape(x, y, drift), SHADE, coverage(distance) * 0.55);
    return mix(shaded, WHITE, coverage(Math.abs(distance) - 0.5) * 0.7);
  });
  const markImage = draw(PIECE, PIECE, (x, y) => {
    const distance = toOutline(x, y);
    const [red, green, blue] = mix(
      landscape(x + locationX, y + locationY, drift),
      WHITE,
      coverage(Math.abs(distance) - 1),
    );
    return [red, green, blue, coverage(distance - 0.5)];
  });
  return { srcImage, markImage, locationX, locationY };
}
