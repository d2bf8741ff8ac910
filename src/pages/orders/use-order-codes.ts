import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { getMallOrder } from '@/components/order/mall-order';
import type { TradeOrder } from '@/services/types/trade/orders';
import { useRecord } from '@/utils/hooks/use-record';

export const params = { orderId: needed(text) };

/** The order whose codes a screen shows. Shops use them up meanwhile. */
export function useOrderCodes() {
  const { orderId } = useRouteParams(params);
  return useRecord(getMallOrder, orderId ? { tradeOrderId: orderId } : undefined, { isOnShow: true });
}

/** Services and gift cards are the only thing in their order. */
export const codesOf = ({ tradeOrderLineList = [] }: TradeOrder) =>
  tradeOrderLineList[0]?.tradeOrderLineCoupon ?? [];
