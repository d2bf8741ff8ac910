/*
 * Checks `place` in a window of 390 by 800 with an anchor of 40 by 20, one table row per rule.
 */
import { type Placement, place } from './place';

const area = { width: 390, height: 800 };
const anchor = (x: number, y: number) => ({ x, y, width: 40, height: 20 });

// Each row has the wanted placement, the anchor's position, the bubble's size and the expected
// result. In the second row, 12 + 150 doesn't fit into the 100 above, so the top becomes 100 + 20
// + 12 = 132.
test.each<[string, Placement, [number, number], [number, number], object]>([
  ['where there is room', 'top', [100, 400], [120, 100], { side: 'top', top: 288, left: 60 }],
  ['no room above', 'top-left', [100, 100], [120, 150], { side: 'bottom', top: 132, left: 92 }],
  ['no room below', 'bottom', [100, 700], [120, 150], { side: 'top', top: 538 }],
  ['no room at the left', 'left', [40, 400], [120, 100], { side: 'right', left: 92, top: 360 }],
  ['no room anywhere', 'top', [100, 100], [120, 750], { side: 'top' }],
  ['beside the right edge', 'bottom', [340, 400], [120, 100], { left: 262, triangle: 94 }],
  ['wider than the window', 'bottom', [10, 400], [400, 100], { left: 8, triangle: 18 }],
])('%s', (_, wanted, [x, y], [width, height], expected) => {
  // Compares just the fields that a row lists.
  expect(place(wanted, anchor(x, y), { width, height }, area)).toMatchObject(expected);
});
