/*
 * Tests the builders of the refund request as plain functions, without rendering: what an
 * application contains, and in which order coupons are offered.
 */
import type { RefundChoices } from '../refund-choices';
import { REFUND_REASONS } from '../refund-reasons';
import { toApplication, toOffers } from './refund-requests';

test('a request contains the chosen extras, the coupon that lowers the fee, and the proofs of an illness', () => {
  // If this reason were missing from the list, refundReason would be undefined and the check of
  // passive would fail.
  const illness = REFUND_REASONS.find(({ type }) => type === 'illness');
  const choices = {
    orderDetail: {},
    refundList: [],
    refundServiceList: [{ subOrderId: '7', count: 2 }],
    refundReason: illness && { ...illness, refundAnnexs: [{ url: 'certificate.png' }] },
    refundRemark: '',
  } as unknown as RefundChoices;
  // The discount is added to the refund: 100 + 20 gives the expected 120.
  const coupon = { id: 61005, ticketId: 't1', uid: 't1-61005', couponCash: 20 };
  expect(toApplication(choices, { refundMoney: 100 }, coupon)).toMatchObject({
    passive: true,
    refundAnclProducts: [{ subOrderId: '7', quantity: 2 }],
    refundCouponInfo: { ticketId: 't1', flightCouponInfos: [{ id: 61005, couponCash: 20 }] },
    refundAnnexs: ['certificate.png'],
    refundTotalMoney: 120,
  });
  // No amount was shown, so none is sent.
  expect(toApplication(choices, {}, coupon).refundTotalMoney).toBeUndefined();
});

test('of the same coupon for several tickets, the offer that saves most comes first', () => {
  // The index serves as ticketId, so ticket 0 saves 75, ticket 1 saves 200 and ticket 2 saves 150.
  // Sorted by savings, that is 1, 2, 0.
  const refundCouponInfos = [75, 200, 150].map((couponCash, ticketId) => ({
    ticketId,
    flightCouponInfos: [{ id: 61007, couponCash }],
  }));
  expect(toOffers({ refundCouponInfos }).map(({ ticketId }) => ticketId)).toEqual([1, 2, 0]);
});
