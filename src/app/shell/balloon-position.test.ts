import { dragged, released } from './balloon-position';

/**
 * With a balloon of 50, its top edge can go down to 800 - 65 - 50 = 685 while dragged, and rests
 * at 675. The finger holds its middle, so x 150 gives 125.
 */
const area = { width: 400, height: 800, top: 24, bottom: 65 };

it.each([
  ['follows the finger', { x: 150, y: 300 }, { x: 125, y: 275 }, { x: 0, y: 275 }],
  ['docks to the right side from the middle on', { x: 200, y: 300 }, { x: 175, y: 275 }, { x: 350, y: 275 }],
  ['stays below the status bar', { x: 390, y: 10 }, { x: 365, y: 24 }, { x: 350, y: 24 }],
  ['stays above the tab bar', { x: 10, y: 790 }, { x: -15, y: 685 }, { x: 0, y: 675 }],
])('%s', (_, finger, whileDragged, atRest) => {
  expect(dragged(finger, area)).toEqual(whileDragged);
  expect(released(finger, area)).toEqual(atRest);
});
