import { encodePng } from '../../scripts/palette-png';

/** Red, green and blue up to 255, the opacity up to 1. */
export type Colour = [red: number, green: number, blue: number, opacity: number];

export const solid = (hex: string, opacity = 1): Colour => [
  Number.parseInt(hex.slice(1, 3), 16),
  Number.parseInt(hex.slice(3, 5), 16),
  Number.parseInt(hex.slice(5, 7), 16),
  opacity,
];

/** Most points lie wholly inside or outside a shape: those cost nothing. */
export function mix(from: Colour, to: Colour, share: number): Colour {
  if (share === 0) return from;
  if (share === 1) return to;
  const at = (channel: 0 | 1 | 2 | 3) => from[channel] + (to[channel] - from[channel]) * share;
  return [at(0), at(1), at(2), at(3)];
}

/** How much of a point lies inside a shape, given its distance from the outline (negative inside): edges come out smooth. */
export const coverage = (distance: number) => Math.min(1, Math.max(0, 0.5 - distance * 2));

/** How far a point lies from a stroke's middle line. */
export function distanceToStroke(x: number, y: number, [fromX, fromY, toX, toY]: Stroke): number {
  const [alongX, alongY] = [toX - fromX, toY - fromY];
  const length = alongX ** 2 + alongY ** 2 || 1;
  const share = Math.min(1, Math.max(0, ((x - fromX) * alongX + (y - fromY) * alongY) / length));
  return Math.hypot(x - fromX - share * alongX, y - fromY - share * alongY);
}

export type Stroke = [fromX: number, fromY: number, toX: number, toY: number];

/** Draws a picture from the colour of each point, twice as fine as its size, as an inline image. */
export function draw(width: number, height: number, colourAt: (x: number, y: number) => Colour): string {
  const pixels = new Uint8Array(width * height * 16);
  for (let row = 0, at = 0; row < height * 2; row++) {
    for (let column = 0; column < width * 2; column++, at += 4) {
      const [red, green, blue, opacity] = colourAt(column / 2, row / 2);
      pixels.set([red, green, blue, opacity * 255], at);
    }
  }
  return `data:image/png;base64,${encodePng(pixels, width * 2, height * 2).toString('base64')}`;
}
