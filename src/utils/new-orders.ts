import { chinaDay, mayBeSince, momentOf } from '@/platform/china-time';
import { fetchAnclList, getFlightOrderDetail, getFlightOrderItemList } from '@/services/flight/orders';
import { postApiTradeOrderPage } from '@/services/trade';
import type { FlightOrder, FlightOrderQuery } from '@/services/types/flight/orders';

// For `sendOnce`: they look for an order whose response was lost. An order without a time may be this one. Ignoring it could
// lead to a second order.

/** Whether the user has ordered something from the mall since then. */
export async function hasNewMallOrder(since: number) {
  const { data = [] } = await postApiTradeOrderPage({
    pageNo: 1,
    pageSize: 50,
    searchStatus: { value: 'ALL_ORDER' },
    orderedTime: { rangeValue: { startValue: momentOf(chinaDay(since)) } },
  });
  return data.some(({ timeline }) => mayBeSince(since, timeline?.orderedTime));
}

/** Whether the user has ordered extras for an issued ticket since then. */
export async function hasNewExtras(since: number) {
  const reqData = { startBookDate: chinaDay(since), endBookDate: chinaDay() };
  const { data } = await fetchAnclList({ pageNo: 1, pageSize: 50, reqData });
  return data.some(({ createTime }) => mayBeSince(since, createTime));
}

/** Whether a ticket order was created since then that matches the query and the condition. */
export async function hasNewTicketOrder(
  since: number,
  reqData: FlightOrderQuery,
  isRight: (order: FlightOrder) => boolean = () => true,
) {
  const { data } = await getFlightOrderItemList({ pageNo: 1, pageSize: 10, reqData });
  const orders = await Promise.all(data.map(({ orderNo }) => getFlightOrderDetail({ orderNo })));
  return orders.some(order => !order || (isRight(order) && mayBeSince(since, order.itemInfo?.createTime)));
}
