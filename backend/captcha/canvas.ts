import { PNG } from 'pngjs';

/** Pixels per point. */
export const SCALE = 2;

export type Colour = readonly [red: number, green: number, blue: number];

export const canvas = (width: number, height: number) =>
  new PNG({ width: width * SCALE, height: height * SCALE });

/** Encodes without a filter: choosing one for each row takes longer than the drawing. */
export const encodePng = (picture: PNG) => PNG.sync.write(picture, { filterType: 0, deflateStrategy: 0 });

export const toInlineImage = (picture: PNG) =>
  `data:image/png;base64,${encodePng(picture).toString('base64')}`;

/** Returns how much of a pixel a shape covers, for antialiasing. `distance` is from the outline and negative inside. */
export const coverage = (distance: number) => Math.min(1, Math.max(0, 0.5 - distance * SCALE));

/** Blends a colour into a pixel with the opacity `share`. */
export function blend(picture: PNG, x: number, y: number, colour: Colour, share: number) {
  const at = (y * picture.width + x) * 4;
  for (let channel = 0; share && channel < 3; channel++) {
    const below = picture.data[at + channel] ?? 0;
    picture.data[at + channel] = below + ((colour[channel] ?? 0) - below) * share;
  }
}
