/*
 * Checks how `mixPages` spreads entries over pages: the length of the pages, that no entry is lost
 * or repeated, and the order within a page.
 */
import { mixPages } from './mixed-pages';

const make = (kind: string, length: number) => Array.from({ length }, (_, index) => `${kind}${index + 1}`);

test.each([
  ['nothing', [0, 0, 0], 50, []],
  ['what fits on one page', [12, 3, 2], 50, [17]],
  ['one kind', [120, 0, 0], 50, [50, 50, 20]],
  ['a mixture', [100, 5, 0], 50, [50, 50, 5]],
])('distributes %s, each entry once', (_, [items = 0, articles = 0, videos = 0], size, lengths) => {
  const kinds = [make('i', items), make('a', articles), make('v', videos)];
  const pages = mixPages(kinds, size);
  expect(pages.map(({ length }) => length)).toEqual(lengths);
  // Sorting both sides ignores the order, so just a lost or doubled entry fails here.
  expect(pages.flat().sort()).toEqual(kinds.flat().sort());
});

test('a page contains its shares first, then the remaining entries', () => {
  const [first = []] = mixPages([make('i', 100), make('a', 5), []], 50);
  // Of 50 places, 35 go to items and up to 10 to articles. The 5 articles take indexes 35 to 39,
  // and items 36 to 45 fill the rest.
  expect([first[34], first[35], first[39], first[40], first[49]]).toEqual(['i35', 'a1', 'a5', 'i36', 'i45']);
});
