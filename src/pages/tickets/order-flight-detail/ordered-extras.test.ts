import { addMinutes } from 'date-fns/addMinutes';
import { formatISO } from 'date-fns/formatISO';
import { isReturnable, type OrderedExtra, quantityOf } from './ordered-extras';

const now = new Date(2026, 4, 10, 9).getTime();
const extra = (hours: number, minutes: number, fields: OrderedExtra): OrderedExtra => ({
  status: 'TICKETED',
  salePrice: 40,
  count: 1,
  departTime: formatISO(addMinutes(now, hours * 60 + minutes)),
  ...fields,
});

test.each<[string, OrderedExtra, boolean]>([
  ['a meal 13 hours ahead', extra(13, 0, { productType: 'CS' }), true],
  ['a meal a minute later', extra(12, 59, { productType: 'CS' }), false],
  ['a free meal', extra(99, 0, { productType: 'CS', salePrice: 0 }), false],
  ['baggage 4 hours ahead', extra(4, 0, { productType: 'XL' }), true],
  ['baggage a minute later', extra(3, 59, { productType: 'XL' }), false],
  ['free baggage', extra(99, 0, { productType: 'XL', salePrice: 0 }), false],
  ['baggage that was returned', extra(99, 0, { productType: 'XL', status: 'REFUND' }), false],
  ['insurance of a refund', extra(99, 0, { productType: 'BX', insuranceType: 'REFUND' }), false],
  ['insurance on the day of travel', extra(14, 0, { productType: 'BX', insuranceType: 'ZHX' }), false],
  ['insurance the night before', extra(15, 0, { productType: 'BX', insuranceType: 'ZHX' }), true],
  ['a lounge that was bought', extra(1, 0, { productType: 'XXS' }), true],
  ['delivery of the whole order', extra(0, 0, { productType: 'XLJS', departTime: undefined }), true],
])('%s can be returned: %#', (_, line, expected) => {
  expect(isReturnable(line, now)).toBe(expected);
});

test.each([
  ['{"bagUnit":"KG","totalWeight":20}', '40KG'],
  ['{"bagUnit":"PC","totalWeight":20}', 'x2'],
  ['no JSON', 'x2'],
])('baggage of %s counts %s', (productSpecification, quantity) => {
  expect(quantityOf({ productType: 'XL', count: 2, productSpecification })).toBe(quantity);
});
