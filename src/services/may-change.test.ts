/*
 * Runs `mayChange` against addresses and expected results, then against two payloads for one
 * address.
 */
import { mayChange } from './may-change';

// `update-selected-status` may be repeated, so its word `update` alone makes it count.
test.each([
  ['POST', '/api/trade/order/create', true],
  ['POST', '/api/trade/cart/update-selected-status', true],
  ['POST', '/api/item/content/article/update-status', true],
  ['PUT', '/api/basic/notice/station-letter/read/7', true],
  ['DELETE', '/api/basic/address/delete/7', true],
  ['GET', '/api/basic/address/list', false],
  ['POST', '/api/tkt/xbe/order/detail', false],
  ['POST', '/api/operation-log/record-v2', false],
  ['POST', '/api/member/campaign/access', false],
] as const)('%s %s may change what people see: %s', (method, address, changes) => {
  expect(mayChange(method, address)).toBe(changes);
});

test('a favourite changes something, a footprint does not', () => {
  // Both calls share method and address, so only `opType` can explain the difference.
  const mark = (opType: string) => mayChange('POST', '/api/item/content/up/create', { opType });
  expect([mark('COLLECT'), mark('LOOK')]).toEqual([true, false]);
});
