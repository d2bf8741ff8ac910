import { now } from '@/platform/china-time';
import { postApiTradeOrderDetail, postApiTradeOrderPage } from '@/services/trade';
import type { ByOrderId, TradeOrder, TradeOrderQuery } from '@/services/types/trade/orders';

export interface MallOrder extends TradeOrder {
  /** Payment deadline, in milliseconds. */
  payBefore?: number;
}

/** Calculates the deadline when the response arrives, because `payDeadlineMillis` is the remaining time. */
const toMallOrder = (order: TradeOrder): MallOrder => ({
  ...order,
  payBefore: order.payDeadlineMillis ? now() + order.payDeadlineMillis : undefined,
});

export async function getMallOrders(query: TradeOrderQuery) {
  const page = await postApiTradeOrderPage(query);
  return { ...page, data: page?.data?.map(toMallOrder) };
}

export async function getMallOrder(query: ByOrderId) {
  const order = await postApiTradeOrderDetail(query);
  return order?.id ? toMallOrder(order) : undefined;
}
