import { formatPrice } from './price';

test.each([
  [{ price: 1234567.891 }, '1,234,567.89'],
  [{ price: 1234.5, isSimple: true }, '1,234.5'],
  [{ price: 100, isSimple: true }, '100'],
  [{ price: '1999', percent: 100 }, '19.99'],
  [{ price: 1234, needComma: false }, '1234.00'],
  [{ price: 5, decimal: 0 }, '5'],
  [{ price: 100, decimal: 0, isSimple: true }, '100'],
  [{ price: -123456 }, '-123,456.00'],
  [{ price: 0.1 + 0.2 - 0.3 }, '0.00'],
  [{ price: '面议' }, '面议'],
  [{ price: Number(undefined) }, '--'],
  [{ price: '012' }, '012'],
  [{ price: 5, percent: 0 }, 0],
])('formats %j as "%s"', (request, text) => {
  expect(formatPrice(request)).toBe(text);
});
