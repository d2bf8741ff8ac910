import { now } from '@/platform/china-time';
import { postApiTradeOrderDetail, postApiTradeOrderPage } from '@/services/trade';
import type { OfOrder, TradeOrder, TradeOrderQuery } from '@/services/types/trade/orders';

export interface MallOrder extends TradeOrder {
  /** By when it has to be paid. */
  payBefore?: number;
}

/** The time that is left counts from the answer on, not from when a row happens to be drawn. */
const toMallOrder = (order: TradeOrder): MallOrder => ({
  ...order,
  payBefore: order.payDeadlineMillis ? now() + order.payDeadlineMillis : undefined,
});

export async function getMallOrders(query: TradeOrderQuery) {
  const page = await postApiTradeOrderPage(query);
  return { ...page, data: page?.data?.map(toMallOrder) };
}

export async function getMallOrder(question: OfOrder) {
  const order = await postApiTradeOrderDetail(question);
  return order?.id ? toMallOrder(order) : undefined;
}
