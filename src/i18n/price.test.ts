import { formatPrice } from './price';

test.each([
  [{ price: 1234567.891 }, '1,234,567.89'],
  [{ price: 1234.5 }, '1,234.50'],
  [{ price: 100 }, '100'],
  [{ price: '1999', percent: 100 }, '19.99'],
  [{ price: 5, decimal: 0 }, '5'],
  [{ price: -123456 }, '-123,456'],
  [{ price: 0.1 + 0.2 - 0.3 }, '0'],
  [{ price: '面议' }, '面议'],
  [{ price: Number(undefined) }, '--'],
  [{ price: '012' }, '012'],
  [{ price: 5, percent: 0 }, 0],
])('%j reads "%s"', (request, text) => {
  expect(formatPrice(request)).toBe(text);
});
