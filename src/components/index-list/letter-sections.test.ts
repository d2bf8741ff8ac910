import { getDefaultIndex, pinyinSort } from './letter-sections';

const country = (countryCode: string, countryPinyin?: string, phoneCode = '1') => ({
  countryCode,
  countryPinyin,
  phoneCode,
});

test('groups records by letter, and only the first one of a group has the letter', () => {
  const sections = pinyinSort(
    [
      country('CN', 'zhongguo'),
      country('AU', 'aodaliya'),
      country('AT', 'Aodili'),
      country('AQ', 'nanjizhou', '(null)'),
      country('??', '~'),
      country('US'),
    ],
    'countryPinyin',
  );
  expect(sections.map(({ title, data }) => [title, data.map(row => row.countryCode + row.letter)])).toEqual([
    ['A', ['AUA', 'AT']],
    ['Z', ['CNZ']],
  ]);
  expect(['AT', 'CN', 'FR'].map(code => getDefaultIndex(sections, code))).toEqual([0, 1, 1]);
});
