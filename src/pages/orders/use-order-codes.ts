import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { getMallOrder } from '@/components/order/mall-order';
import type { TradeOrder } from '@/services/types/trade/orders';
import { useRecord } from '@/utils/hooks/use-record';

export const params = { orderId: needed(text) };

/** Loads an order with its codes. Refetches on return, because a shop may have used some of them. */
export function useOrderCodes() {
  const { orderId } = useRouteParams(params);
  return useRecord(getMallOrder, orderId ? { tradeOrderId: orderId } : undefined, { isOnShow: true });
}

/** Returns the codes of an order. A service or gift card is the only item of its order. */
export const codesOf = ({ tradeOrderLineList = [] }: TradeOrder) =>
  tradeOrderLineList[0]?.tradeOrderLineCoupon ?? [];
