// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import { flight } from './flight/envelope';
import type {
  BatchCabinLeg,
  BatchCabinResult,
  ExchangeCheck,
  ExchangeChoices,
  ExchangeCity,
  ExchangeInfo,
  ExchangeQuery,
  ExchangeTicketOrderReply,
  ExchangeTicketOrderRequest,
  OpenedBox,
  PassExchangeInfo,
  ProductRule,
  WishItem,
  WishQuery,
  WishRecord,
  WishRequest,
} from './types/exchange';
import type { Id, Paging } from './types/query';
import type { ByOrderId } from './types/trade/orders';

/** Opens a box. Returns the same contents if it is already open. */
export const getExchangeCalculateResultInstant = post('/api/innovation/exchange/calculate-result-instant').body<ByOrderId, OpenedBox>();
export const getExchangeCalculateResult = post('/api/innovation/exchange/calculate-result', 'readOnly').body<ByOrderId, ExchangeChoices>();
export const chekBeforeExchange = post('/api/lucky-bag/check-before-exchange', 'readOnly').body<ByOrderId, ExchangeCheck>();

export const getWishItem = post('/api/innovation/wish/wishItem', 'readOnly').body<ByOrderId, WishItem>();
export const wish = post('/api/innovation/wish/makeWish').body<WishRequest, boolean>();
export const getWishHistory = post('/api/innovation/wish/history', 'readOnly').body<WishQuery, Paging<WishRecord>>();

export const getExchangeInfo = post('/api/innovation/exchange/exchange-info', 'readOnly').body<ExchangeQuery, ExchangeInfo>();
export const getFlyfreelyExchangeInfo = post('/api/fly-freely/exchange-info', 'readOnly').body<ByOrderId, PassExchangeInfo>();
export const queryProductRule = post('/api/fly-freely/query-order-product-rule', 'readOnly').body<ByOrderId & { shopSkuId?: Id }, ProductRule | undefined>();

/** Returns the departure cities of a lucky bag or, with a city, the destinations from there. */
export const getCityList = post('/api/lucky-bag/query-stations', 'readOnly').body<{ tradeOrderCode: string; cityCode3?: string }, ExchangeCity[]>();
export const getValidDateList = post('/api/lucky-bag/query-available-date', 'readOnly').body<{ tradeOrderCode: string; depCityCode: string; arrCityCode: string }, { availableDates?: string[] }>();

export const queryBatchCabin = flight('/api/tkt/xbe/search/queryBatchCabin', 'readOnly').data<BatchCabinLeg[], BatchCabinResult>();

export const createTicketOrder = post('/api/innovation/exchange/create-ticket-order').body<ExchangeTicketOrderRequest, ExchangeTicketOrderReply>();
export const createLuckybagTicketOrder = post('/api/lucky-bag/create-ticket-order').body<ExchangeTicketOrderRequest, ExchangeTicketOrderReply>();
export const createFlyfreelyTicketOrder = post('/api/fly-freely/create-ticket-order').body<ExchangeTicketOrderRequest, ExchangeTicketOrderReply>();
