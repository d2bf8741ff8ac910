// biome-ignore-all format: a table reads best with a line for each address
import { lowCode } from './brontal';
import { post } from './endpoint';
import type { ById } from './types/query';
import type { LogisticsCarrier, PickupBooking, PickupOrder, PickupQuery, PickupTimeQuery } from './types/trade/after-sales';

/**
 * Has no parameters: `none` defines a function without a query.
 */
export const postApiFulfillmentCarrierList = post('/api/fulfillment/carrier/list', 'readOnly').none<LogisticsCarrier[]>();
export const postApiFulfillmentLimitById = post('/api/fulfillment/limit/:id').body<ById>();
export const postApiFulfillmentOrderCallback = post('/api/fulfillment/order/callback').body();

// Pickup of returned goods by a courier.
export const getSingleReverseOrder = lowCode('/api/brontal/flow/bbc_trade_QueryReverseTradeOrderFlow', 'readOnly')<PickupQuery, PickupOrder | undefined>();
/**
 * The result, its `msgData` and both times may each be missing, so check every level before
 * offering a pickup time.
 */
export const getPickupTime = lowCode('/api/brontal/flow/bbc_trade_QueryAndCheckPickupTimeFlow', 'readOnly')<PickupTimeQuery, { msgData?: { startTm?: string; endTm?: string } } | undefined>();
/**
 * Not `readOnly`, unlike the two queries above, because it creates an order. No result type is
 * given, so don't rely on fields of the response.
 */
export const createPickupOrder = lowCode('/api/brontal/flow/bbc_trade_CreatePickupOrderFlow')<PickupBooking>();
