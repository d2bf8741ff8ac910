import {
  centFormat,
  formatPercent,
  formatPointNumber,
  getPrecision,
  isShowOriginPrice,
  percentOff,
  round,
} from './numbers';

it.each([
  [1234567, '1,234,567'],
  ['-123456.5000', '-123,456.5000'],
  [999, '999'],
  [0, undefined],
  ['0', '0'],
  ['012', '012'],
  [undefined, undefined],
])('formats %p points as %p', (point, text) => {
  expect(formatPointNumber({ point })).toBe(text);
});

it('rounds half up, also where the binary number is slightly too small', () => {
  expect([round(1.005, 2), round(2.5), round(-2.5), round(1234.5678, 2), round(19.99, 0.5)]).toEqual([
    1.01, 3, -2, 1234.57, 20,
  ]);
});

it.each([
  [1.0005, 1.001],
  ['2.00049', 2],
  [0.1 + 0.2, 0.3],
  [1e-7, 0],
  [0, 0],
  ['', 0],
  [null, 0],
  ['three', 0],
])('rounds the weight %p to %p', (value, weight) => {
  expect(getPrecision(value)).toBe(weight);
});

it.each([
  [19.99, 1999],
  ['1.005 yuan', 101],
  [-1.005, -101],
  ['', ''],
  ['free', Number.NaN],
  [null, null],
])('converts %p yuan to %p cents', (yuan, cents) => {
  expect(centFormat<unknown>(yuan)).toBe(cents);
});

it('converts rates to the discount in percent, also with fractions', () => {
  expect([8.5, '9.9', 9.75].map(percentOff)).toEqual([15, 1, 2.5]);
});

it('formats discounts and decides whether to show a list price', () => {
  expect([formatPercent(85), formatPercent(80)]).toEqual(['8.5', '8']);
  expect([isShowOriginPrice(99, 99), isShowOriginPrice('99', 100), isShowOriginPrice(99)]).toEqual([
    false,
    true,
    false,
  ]);
});
