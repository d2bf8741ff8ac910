/*
 * Checks `optionsOf` with listed attributes, an empty brand list and no lists at all.
 */
import { optionsOf } from './options';

const values = (...names: string[]) => names.map(name => ({ name }));

test('merges groups with the same name, and keeps selected options if the back end lists none', () => {
  // "Size" comes twice and shares "M", which must appear once, in the place of its first
  // occurrence.
  const attributes = [
    { group: 'Size', nameAndCounts: values('20″', 'M') },
    { group: 'Colour', nameAndCounts: values('Navy') },
    { group: 'Size', nameAndCounts: values('M', 'L') },
  ];
  // XS and XL must not show up in the first result, because the back end does list attributes
  // there.
  const chosen = [
    { type: 'BRAND' as const, key: '8101', name: 'Cloudway' },
    { type: 'ATTRIBUTE' as const, key: 'Size', name: 'XS' },
    { type: 'ATTRIBUTE' as const, key: 'Size', name: 'XL' },
  ];
  expect(optionsOf({ attributes, brands: [], chosen })).toMatchObject({
    attributes: [
      { group: 'Size', nameAndCounts: values('20″', 'M', 'L') },
      { group: 'Colour', nameAndCounts: values('Navy') },
    ],
    brands: [{ key: '8101', name: 'Cloudway' }],
    frontCategories: [],
  });
  // Each selected value starts as its own "Size" group, so this also covers merging after the
  // fallback.
  expect(optionsOf({ chosen }).attributes).toEqual([{ group: 'Size', nameAndCounts: values('XS', 'XL') }]);
});
