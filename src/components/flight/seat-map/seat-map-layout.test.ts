/*
 * Checks how a row of seat values becomes cells: neighbouring aisle places merge into one cell,
 * and a missing seat keeps its place if its column has a letter. Each case compares two drawn
 * strings.
 */
import { cellsOf } from './seat-map-layout';

/** Draws a row: "|" is an aisle. */
const draw = (row: string, letters?: string) =>
  cellsOf(
    [...row].map(seatValue => ({ seatValue })),
    letters,
  )
    .map(({ seat, isAisle }) => (isAisle ? '|' : seat.seatValue))
    .join('');

test.each([
  ['an aisle', '***=XX*', 'ABC DEF', '***|XX*'],
  ['a wide aisle', '***=E***', 'ABC  DEF', '***|***'],
  ['missing seats, which keep their place', 'E**=*EE', 'ABC DEF', 'E**|*EE'],
  ['no letters', '***EE***', undefined, '***|***'],
])('a row with %s lines up with the letters', (_, row, letters, cells) => {
  expect(draw(row, letters)).toBe(cells);
});
