// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type { ExchangeCheck, ExchangeChoices, OpenedBox, WishItem, WishRequest } from './types/exchange';
import type { OfOrder } from './types/trade/orders';

/** Opens a box. Opened again, it answers what it holds. */
export const getExchangeCalculateResultInstant = post('/api/innovation/exchange/calculate-result-instant').body<OfOrder, OpenedBox>();
export const getExchangeCalculateResult = post('/api/innovation/exchange/calculate-result').body<OfOrder, ExchangeChoices>();
export const chekBeforeExchange = post('/api/lucky-bag/check-before-exchange').body<OfOrder, ExchangeCheck>();

export const getWishItem = post('/api/innovation/wish/wishItem').body<OfOrder, WishItem>();
export const wish = post('/api/innovation/wish/makeWish').body<WishRequest, boolean>();
