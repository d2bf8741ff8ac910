import type { OrderPassenger } from '@/services/types/flight/orders';
import { toFare } from './order-trip';

test('uses the price of an adult, even if a child comes first', () => {
  const passenger = (type: string, price: number) =>
    ({ passengerInfo: { type }, tickets: [{ flightNo: 'QZ5119', salePrice: { price } }] }) as OrderPassenger;
  const leg = { flightNo: 'QZ5119' } as Parameters<typeof toFare>[0];
  const child = passenger('CHD', 730);
  expect(toFare(leg, [child, passenger('ADT', 970)], false)?.salePrice?.price).toBe(970);
  expect(toFare(leg, [child], false)?.salePrice?.price).toBe(730);
  expect(toFare(leg, [passenger('UNN', 500)], false)?.salePrice?.price).toBe(500);
});
