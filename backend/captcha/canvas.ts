import { PNG } from 'pngjs';

/** Pictures are drawn twice as fine as they show. */
export const SCALE = 2;

export type Colour = readonly [red: number, green: number, blue: number];

export const canvas = (width: number, height: number) =>
  new PNG({ width: width * SCALE, height: height * SCALE });

/** Without a filter: choosing one for each row takes longer than all the drawing. */
export const encodePng = (picture: PNG) => PNG.sync.write(picture, { filterType: 0, deflateStrategy: 0 });

export const toInlineImage = (picture: PNG) =>
  `data:image/png;base64,${encodePng(picture).toString('base64')}`;

/** How much of a point lies inside a shape, given its distance from the outline (negative inside): edges come out smooth. */
export const coverage = (distance: number) => Math.min(1, Math.max(0, 0.5 - distance * SCALE));

/** Lays a colour over a pixel, as thick as `share` says. */
export function blend(picture: PNG, x: number, y: number, colour: Colour, share: number) {
  const at = (y * picture.width + x) * 4;
  for (let channel = 0; share && channel < 3; channel++) {
    const below = picture.data[at + channel] ?? 0;
    picture.data[at + channel] = below + ((colour[channel] ?? 0) - below) * share;
  }
}
