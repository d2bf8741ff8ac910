/*
 * Covers reading, cleaning and decoding of URL data, including repeated parameters and broken
 * percent escapes.
 */
import { compressQuery, decodeObject, getQueryData } from './url';

it.each([
  ['?a=1&a=2&b', { a: ['1', '2'], b: '' }],
  [
    '?url=https%3A%2F%2Fexample.com%2F%3Fa%3D1&q=a+b&token=x==',
    { url: 'https://example.com/?a=1', q: 'a b', token: 'x==' },
  ],
  ['?discount=100%&&', { discount: '100%' }],
  ['?', {}],
  [undefined, {}],
])('reads the query %p', (search, data) => {
  expect(getQueryData(search)).toEqual(data);
});

it('removes empty fields in place', () => {
  const query = { pageNo: 1, name: '', type: 0, sort: null, isAll: false };
  // `toBe` checks identity: callers get their own object back, changed.
  expect(compressQuery(query)).toBe(query);
  expect(query).toEqual({ pageNo: 1 });
});

it('decodes texts, also in lists and records', () => {
  // `100%` is no valid escape and stays as it is, while null turns into an empty record.
  const link = { path: '%2Fitems%2F1', names: ['%E5%8C%97%E4%BA%AC', '100%'], page: 2, shop: null };
  expect(decodeObject(link)).toEqual({ path: '/items/1', names: ['北京', '100%'], page: 2, shop: {} });
});
