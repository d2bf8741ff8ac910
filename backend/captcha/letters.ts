import { randomInt } from 'node:crypto';
import { coverage, distanceToStroke, draw, mix, type Stroke, solid } from './canvas';

/** Letters of straight strokes that nobody takes for another, in a box 4 wide and 6 high. */
const STROKES: Record<string, Stroke[]> = {
  A: [
    [0, 6, 2, 0],
    [2, 0, 4, 6],
    [0.8, 4, 3.2, 4],
  ],
  E: [
    [0, 0, 0, 6],
    [0, 0, 4, 0],
    [0, 3, 3, 3],
    [0, 6, 4, 6],
  ],
  F: [
    [0, 0, 0, 6],
    [0, 0, 4, 0],
    [0, 3, 3, 3],
  ],
  H: [
    [0, 0, 0, 6],
    [4, 0, 4, 6],
    [0, 3, 4, 3],
  ],
  K: [
    [0, 0, 0, 6],
    [4, 0, 0, 3.4],
    [1.2, 2.6, 4, 6],
  ],
  L: [
    [0, 0, 0, 6],
    [0, 6, 4, 6],
  ],
  M: [
    [0, 6, 0, 0],
    [0, 0, 2, 3],
    [2, 3, 4, 0],
    [4, 0, 4, 6],
  ],
  N: [
    [0, 6, 0, 0],
    [0, 0, 4, 6],
    [4, 6, 4, 0],
  ],
  T: [
    [0, 0, 4, 0],
    [2, 0, 2, 6],
  ],
  X: [
    [0, 0, 4, 6],
    [4, 0, 0, 6],
  ],
  Y: [
    [0, 0, 2, 3],
    [4, 0, 2, 3],
    [2, 3, 2, 6],
  ],
  '4': [
    [3, 6, 3, 0],
    [3, 0, 0, 4],
    [0, 4, 4, 4],
  ],
  '7': [
    [0, 0, 4, 0],
    [4, 0, 1.4, 6],
  ],
};
const COLOURS = ['#0F2063', '#1E8C70', '#B3261E', '#7A3E9D'].map(hex => solid(hex));
const PAPER = solid('#EEF2FB');
const HAIR = solid('#8FAAEA');

const between = (low: number, high: number) => low + (randomInt(1000) / 1000) * (high - low);
const pick = <Value>(values: Value[]) => values[randomInt(values.length)] as Value;

/** Four letters that lean and hop, crossed by two hairs. */
export function drawLetters() {
  const text = Array.from({ length: 4 }, () => pick(Object.keys(STROKES))).join('');
  const letters = [...text].map((letter, index) => {
    const [left, top, size, lean] = [10 + index * 21, between(5, 9), between(2.9, 3.4), between(-0.35, 0.35)];
    const place = (x: number, y: number) => [left + (x + lean * (3 - y)) * size, top + y * size] as const;
    const strokes = (STROKES[letter] ?? []).map(
      ([fromX, fromY, toX, toY]): Stroke => [...place(fromX, fromY), ...place(toX, toY)],
    );
    return { colour: COLOURS[index] ?? HAIR, strokes };
  });
  const hairs = [0, 1].map((): Stroke => [0, between(4, 28), 96, between(4, 28)]);

  const imageUrl = draw(96, 32, (x, y) => {
    const thickness = (strokes: Stroke[], width: number) =>
      coverage(Math.min(...strokes.map(stroke => distanceToStroke(x, y, stroke))) - width);
    const paper = mix(PAPER, HAIR, thickness(hairs, 0.4));
    return letters.reduce(
      (colour, letter) => mix(colour, letter.colour, thickness(letter.strokes, 1.1)),
      paper,
    );
  });
  return { text, imageUrl };
}
