// biome-ignore-all format: a table reads best with a line for each address
import { post } from '../endpoint';
import type {
  AnclOrder,
  AnclOrderQuery,
  AnclRefund,
  Cancellation,
  FlightOrder,
  FlightOrderItem,
  FlightOrderQuery,
  ItemNumber,
  OrderNumber,
} from '../types/flight/orders';
import type { TripTicket } from '../types/flight/trips';
import { flight } from './envelope';

export const getFlightOrderItemList = flight('/api/tkt/xbe/order/queryItemList', 'readOnly').rowsIn('items')<FlightOrderQuery, FlightOrderItem>();
export const getFlightOrderList = flight('/api/tkt/xbe/order/list', 'readOnly').rowsIn('orders')<FlightOrderQuery, FlightOrder>();
export const fetchAnclList = flight('/api/tkt/xbe/order/ancl/list', 'readOnly').rowsIn('anclorders')<AnclOrderQuery, AnclOrder>();

/** The whole order, and one item of it. */
export const getFlightOrderDetail = flight('/api/tkt/xbe/order/detail', 'readOnly').data<OrderNumber, FlightOrder>();
export const getFlightOrderItemDetail = flight('/api/tkt/xbe/order/queryItemDetail', 'readOnly').data<ItemNumber, FlightOrder>();
export const getTripListByOrderNo = flight('/api/tkt/xbe/trip/listByOrderNo', 'readOnly').data<OrderNumber, TripTicket[]>();

/** Cancels an unpaid order. */
export const cancelOrder = flight('/api/tkt/xbe/order/cancel').data<{ orderId: string }, Cancellation>();
/** Leaves the waiting list, or requests a refund for tickets that couldn't be issued. */
export const applyRefund = flight('/api/tkt/xbe/order/invalidOrder').data<ItemNumber, boolean>();
export const anclRefund = flight('/api/tkt/xbe/ancl/refund').reply<AnclRefund>();
export const cancelAnclOrder = flight('/api/tkt/xbe/ancl/cancel').reply<{ anclOrderId: number | string }>();

/** Terms of the product that was exchanged for the ticket. */
export const getProductArticleFromTradeCode = post('/api/innovation/exchange/product-article', 'readOnly').body<{ tradeOrderCode: string }, { articleId?: number | string }>();
