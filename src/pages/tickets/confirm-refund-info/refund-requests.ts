import { isUsable } from '@/components/ticket-order/order-trip';
import type { OrderAnclProduct, OrderTicket } from '@/services/types/flight/orders';
import type {
  RefundAmountReply,
  RefundApplication,
  RefundCoupon,
  RefundedExtra,
  RefundQuery,
} from '@/services/types/flight/refunds';
import { sumYuan } from '@/utils/numbers';
import type { RefundChoices } from '../refund-choices';
import { toChineseReason } from '../refund-reasons';

/** A coupon offered for one of the tickets. */
export interface OfferedCoupon extends RefundCoupon {
  ticketId: number | string;
  /** The same coupon may be offered for several tickets. */
  uid: string;
}

const toRefunded = (extras: OrderAnclProduct[]): RefundedExtra[] =>
  extras.map(({ subOrderId, count }) => ({ subOrderId, quantity: count }));

const toTickets = (tickets: OrderTicket[], isRefunded: (extra: OrderAnclProduct) => boolean = () => true) =>
  tickets.map(({ ticketId, orderAnclProducts }) => ({
    ticketId,
    anclProducts: orderAnclProducts && toRefunded(orderAnclProducts.filter(isRefunded)),
  }));

function toRequest({ orderDetail, refundList, refundReason, refundServiceList }: RefundChoices) {
  return {
    tickets: refundList.flatMap(({ tickets = [] }) => tickets),
    rest: {
      orderNo: orderDetail.itemInfo?.orderNo ?? '',
      passive: refundReason?.passive,
      refundAnclProducts: toRefunded(refundServiceList),
    },
  };
}

/** Builds the request for the expected refund, for everything that is still refundable. */
export function toQuery(choices: RefundChoices): RefundQuery {
  const { tickets, rest } = toRequest(choices);
  return {
    ...rest,
    ticketRefundInfos: toTickets(tickets.filter(isUsable), ({ status }) => status === 'TICKETED'),
  };
}

/** Includes all tickets of the passengers, because the back end knows which of them it can refund. */
export function toApplication(
  choices: RefundChoices,
  { refundMoney }: RefundAmountReply,
  coupon?: OfferedCoupon,
): RefundApplication {
  const { tickets, rest } = toRequest(choices);
  const { refundReason, refundRemark, orderDetail } = choices;
  const { name, telephone } = orderDetail.orderContact ?? orderDetail.contact ?? {};
  return {
    ...rest,
    ticketRefundInfos: toTickets(tickets),
    refundCouponInfo: coupon
      ? {
          ticketId: coupon.ticketId,
          flightCouponInfos: [
            { id: coupon.id, couponCash: coupon.couponCash ?? 0, couponPoint: coupon.couponPoint ?? 0 },
          ],
        }
      : null,
    refundReason: refundReason?.title.defaultMessage,
    refundAnnexs: (refundReason?.refundAnnexs ?? []).map(({ url }) => url),
    refundRemark: toChineseReason(refundRemark),
    refundTotalMoney: refundMoney === undefined ? undefined : sumYuan(refundMoney, coupon?.couponCash),
    contacts: { name, mobile: telephone },
  };
}

/** Lists the coupons that save most first, since the same one may save more on another ticket. */
export const toOffers = ({ refundCouponInfos = [] }: RefundAmountReply): OfferedCoupon[] =>
  refundCouponInfos
    .flatMap(({ ticketId, flightCouponInfos = [] }) =>
      flightCouponInfos.map(coupon => ({ ...coupon, ticketId, uid: `${ticketId}-${coupon.id}` })),
    )
    .sort(
      (one, other) =>
        (other.couponCash ?? 0) - (one.couponCash ?? 0) || (other.couponPoint ?? 0) - (one.couponPoint ?? 0),
    );
