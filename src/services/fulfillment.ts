// biome-ignore-all format: a table reads best with a line for each address
import { lowCode } from './brontal';
import { post } from './endpoint';
import type { ById } from './types/query';
import type { LogisticsCarrier, PickupBooking, PickupOrder, PickupQuestion, PickupTimeQuestion } from './types/trade/after-sales';

export const postApiFulfillmentCarrierList = post('/api/fulfillment/carrier/list', 'asks').none<LogisticsCarrier[]>();
export const postApiFulfillmentLimitById = post('/api/fulfillment/limit/:id').body<ById>();
export const postApiFulfillmentOrderCallback = post('/api/fulfillment/order/callback').body();

// Pickup of returned goods by a courier.
export const getSingleReverseOrder = lowCode('/api/brontal/flow/bbc_trade_QueryReverseTradeOrderFlow', 'asks')<PickupQuestion, PickupOrder | undefined>();
export const getPickupTime = lowCode('/api/brontal/flow/bbc_trade_QueryAndCheckPickupTimeFlow', 'asks')<PickupTimeQuestion, { msgData?: { startTm?: string; endTm?: string } } | undefined>();
export const createPickupOrder = lowCode('/api/brontal/flow/bbc_trade_CreatePickupOrderFlow')<PickupBooking>();
