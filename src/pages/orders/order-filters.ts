/*
 * Reads the tab, the search and the filters of the order list from the route. The parameters are
 * declared in two groups, so that useOrderParams can keep the filters apart from the rest, and
 * `params` joins them for the route.
 */
import { number, oneOf, text, useRouteParams } from '@/app/shell/route-params';

/**
 * The order matters: the Orders screen turns a tab's position into its key and back. OrderTab is
 * derived from this list.
 */
export const ORDER_TABS = ['flight', 'extraService', 'shop'] as const;
export type OrderTab = (typeof ORDER_TABS)[number];

/** Filters of an order list. Dates are "yyyy-MM-dd". */
export interface OrderFilters {
  orderStatus?: string;
  orderType?: string;
  productType?: string;
  startDepDate?: string;
  endDepDate?: string;
  startBookDate?: string;
  endBookDate?: string;
}

/** Default filters of each tab. */
export const ALL_ORDERS: Record<OrderTab, OrderFilters> = {
  flight: {},
  extraService: {},
  shop: { orderStatus: 'ALL_ORDER' },
};

const filterParams = {
  orderStatus: text,
  orderType: text,
  productType: text,
  startDepDate: text,
  endDepDate: text,
  startBookDate: text,
  endBookDate: text,
};
const searchParams = { tab: oneOf(...ORDER_TABS), keyword: text, pageSize: number, backToFrom: text };
export const params = { ...searchParams, ...filterParams };

/** Returns the parameters with which the screen was opened. */
export function useOrderParams() {
  const { tab = 'flight', ...search } = useRouteParams(searchParams);
  const { startDepDate, endDepDate, ...filters } = useRouteParams(filterParams);
  // Departure dates reach only the flight tab. The shop tab ignores the filters of the route and
  // starts with ALL_ORDERS.shop.
  const given: Record<OrderTab, OrderFilters> = {
    flight: { ...filters, startDepDate, endDepDate },
    extraService: filters,
    shop: ALL_ORDERS.shop,
  };
  return { tab, ...search, filters: given[tab] };
}
