import { dragWithin, moveItem } from './drag-order';

const grid = { count: 5, columns: 3, width: 100, height: 100 };

it.each([
  ['a cell and a half to the right', 0, 150, 0, 'BCADE'],
  ['less than half a cell', 0, 40, 0, 'ABCDE'],
  ['up and to the right', 3, 100, -100, 'ADBCE'],
  ['past the last one', 1, 500, 500, 'ACDEB'],
  ['above the first row', 1, 0, -300, 'ABCDE'],
])('drags %s', (_, from, dx, dy, order) => {
  const { to } = dragWithin({ ...grid, from, dx, dy });
  expect(moveItem([...'ABCDE'], from, to).join('')).toBe(order);
});
