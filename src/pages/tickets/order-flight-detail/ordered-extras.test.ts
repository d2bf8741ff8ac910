/*
 * Pins down when an extra can be refunded on its own and how its quantity is written. The refund
 * rows share a fixed clock and a factory for paid, ticketed extras, so a row states only what sets
 * it apart.
 */
import { addMinutes } from 'date-fns/addMinutes';
import { formatISO } from 'date-fns/formatISO';
import { isReturnable, type OrderedExtra, quantityOf } from './ordered-extras';

/**
 * Months count from 0, so 4 is May, at nine in the morning local time. From there, 14 hours ahead
 * is 23:00 on the same day and 15 hours ahead is midnight, the edge that the insurance rows test.
 */
const now = new Date(2026, 4, 10, 9).getTime();
/**
 * `fields` is spread last, so a row can replace a default or clear it, as the delivery row does
 * with `departTime`.
 */
const extra = (hours: number, minutes: number, fields: OrderedExtra): OrderedExtra => ({
  status: 'TICKETED',
  salePrice: 40,
  count: 1,
  departTime: formatISO(addMinutes(now, hours * 60 + minutes)),
  ...fields,
});

test.each<[string, boolean, OrderedExtra]>([
  ['a meal 13 hours ahead', true, extra(13, 0, { productType: 'CS' })],
  ['a meal a minute later', false, extra(12, 59, { productType: 'CS' })],
  ['a free meal', false, extra(99, 0, { productType: 'CS', salePrice: 0 })],
  ['baggage 4 hours ahead', true, extra(4, 0, { productType: 'XL' })],
  ['baggage a minute later', false, extra(3, 59, { productType: 'XL' })],
  ['free baggage', false, extra(99, 0, { productType: 'XL', salePrice: 0 })],
  ['baggage that was returned', false, extra(99, 0, { productType: 'XL', status: 'REFUND' })],
  ['insurance of a refund', false, extra(99, 0, { productType: 'BX', insuranceType: 'REFUND' })],
  ['insurance on the day of travel', false, extra(14, 0, { productType: 'BX', insuranceType: 'ZHX' })],
  ['insurance the night before', true, extra(15, 0, { productType: 'BX', insuranceType: 'ZHX' })],
  ['a lounge that was bought', true, extra(1, 0, { productType: 'XXS' })],
  ['delivery of the whole order', true, extra(0, 0, { productType: 'XLJS', departTime: undefined })],
])('%s can be returned: %s', (_, expected, line) => {
  expect(isReturnable(line, now)).toBe(expected);
});

// Two pieces of 20 KG make 40KG. Another unit or unreadable text falls back to the plain count.
test.each([
  ['{"bagUnit":"KG","totalWeight":20}', '40KG'],
  ['{"bagUnit":"PC","totalWeight":20}', 'x2'],
  ['no JSON', 'x2'],
])('baggage of %s counts %s', (productSpecification, quantity) => {
  expect(quantityOf({ productType: 'XL', count: 2, productSpecification })).toBe(quantity);
});
