import { number, oneOf, text, useRouteParams } from '@/app/shell/route-params';

export const ORDER_TABS = ['flight', 'extraService', 'shop'] as const;
export type OrderTab = (typeof ORDER_TABS)[number];

/** What the orders of a tab can be narrowed by. Days are "yyyy-MM-dd". */
export interface OrderFilters {
  orderStatus?: string;
  orderType?: string;
  productType?: string;
  startDepDate?: string;
  endDepDate?: string;
  startBookDate?: string;
  endBookDate?: string;
}

/** What a tab shows unless somebody filters. */
export const ALL_ORDERS: Record<OrderTab, OrderFilters> = {
  flight: {},
  extraService: {},
  shop: { orderStatus: 'ALL_ORDER' },
};

const filters = {
  orderStatus: text,
  orderType: text,
  productType: text,
  startDepDate: text,
  endDepDate: text,
  startBookDate: text,
  endBookDate: text,
};
const shape = { tab: oneOf(...ORDER_TABS), keyword: text, pageSize: number, backToFrom: text };

/** With what the screen was opened. */
export function useOrderParams() {
  const { tab = 'flight', ...params } = useRouteParams(shape);
  const given = useRouteParams(filters);
  return { tab, ...params, filters: tab === 'shop' ? ALL_ORDERS.shop : given };
}
