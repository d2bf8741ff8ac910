/*
 * Takes Lin's account through two reservations, a cancellation, a payment and a refund, and
 * compares the balance, frozen points and soon expiring points along the way.
 */
import { createWorld } from '../../world';
import { expiringPoints, frozenPoints, holdPoints, returnPoints, spendHeldPoints } from './points';

test('points are reserved until an order is paid or cancelled, and the balance is the sum of the records', () => {
  const [lin] = createWorld().accounts;
  if (!lin) throw new Error('Lin is missing');
  const stand = () => {
    const counted = lin.pointRecords.filter(
      ({ transDetailStatusDict }) => transDetailStatusDict !== 'CANCEL',
    );
    const sum = counted.reduce(
      (total, { operateTypeDict, totalAmt = 0 }) => total + (operateTypeDict === 'UP' ? totalAmt : -totalAmt),
      0,
    );
    expect(lin.member.pointAccount?.availableAmt).toBe(sum);
    return [sum, frozenPoints(lin), expiringPoints(lin, 30)];
  };
  // The oldest points are spent first. Refunded points keep their expiry date.
  expect(stand()).toEqual([12_860, 0, 1_480]);
  // The reservations of 860 and 2,000 leave the balance at once: 12,860 − 2,860 = 10,000.
  holdPoints(lin, 860, '商城购物抵扣', 'A');
  holdPoints(lin, 2_000, '商城购物抵扣', 'B');
  expect(stand()).toEqual([10_000, 2_860, 0]);
  returnPoints(lin, 860, '商城订单退回', 'A');
  spendHeldPoints(lin, 'B');
  expect(stand()).toEqual([10_860, 0, 0]);
  // B is paid by now, so this adds a new record instead of cancelling the reservation.
  returnPoints(lin, 2_000, '商城订单退回', 'B');
  expect(stand()).toEqual([12_860, 0, 1_480]);
});
