import type { OrderPassenger } from '@/services/types/flight/orders';
import { toFare } from './order-trip';

const leg = { flightNo: 'QZ5119' } as Parameters<typeof toFare>[0];

const passenger = (type: string, price: number, rules = {}) =>
  ({
    passengerInfo: { type },
    tickets: [{ flightNo: 'QZ5119', salePrice: { price }, ...rules }],
  }) as OrderPassenger;

test('uses the price of an adult, even if a child comes first', () => {
  const child = passenger('CHD', 730);
  expect(toFare(leg, [child, passenger('ADT', 970)], false)?.salePrice?.price).toBe(970);
  expect(toFare(leg, [child], false)?.salePrice?.price).toBe(730);
  expect(toFare(leg, [passenger('UNN', 500)], false)?.salePrice?.price).toBe(500);
});

test('shows no rules for children if none fly', () => {
  const adult = passenger('ADT', 970, { refundRuleText: '成人', chdRefundRuleText: '儿童' });
  expect(toFare(leg, [adult], false)).toMatchObject({ refundRuleText: '成人', chdRefundRuleText: undefined });
});
