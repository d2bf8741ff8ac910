import { useRouteParams } from '@/app/shell/route-params';
import { postApiDistributeItemSearch } from '@/services/distribution';
import { postApiItemSearchFrontItem, postApiItemSearchShop } from '@/services/item';
import type { DistributorItem } from '@/services/types/distribution';
import type { FoundShop, ItemAggregations, ItemSearch } from '@/services/types/item';
import type { Paging } from '@/services/types/query';
import { searchParams } from './search-params';

type Read = { [Name in keyof typeof searchParams]?: ReturnType<(typeof searchParams)[Name]> };

/** What a search looks for. */
export interface SearchArgs extends Omit<Read, 'from' | 'optionalParams'> {
  pageNo?: number;
  pageSize?: number;
  /** Asks by what the items can be filtered, too. */
  fetchAggregation?: boolean;
}

/** Not what is looked for, though a link may name it. */
const NO_FILTERS = [...Object.keys(searchParams), 'pageNo', 'pageSize', 'selectKey'];

/** What the screen's parameters look for. */
export function useFirstArgs(): SearchArgs {
  const { from: _, optionalParams: __, ...known } = useRouteParams(searchParams);
  const others = Object.entries(useRouteParams()).filter(
    ([name, value]) => !NO_FILTERS.includes(name) && typeof value !== 'object',
  );
  return { ...Object.fromEntries(others), ...known, inStock: known.inStock ?? known.sortType !== 'shop' };
}

/** The same as the item search takes it. */
export function toServiceArgs({ attributes, inStock, ...args }: SearchArgs): ItemSearch {
  const chosen = Object.entries(attributes ?? {}).flatMap(([group, names]) =>
    names.map(name => `${group}:${name}`),
  );
  const all = {
    pageNo: 1,
    pageSize: 20,
    ...args,
    inStock: inStock || undefined,
    attributes: attributes && chosen,
  };
  return Object.fromEntries(Object.entries(all).filter(([, value]) => value !== ''));
}

export interface Place {
  lon: number;
  lat: number;
}

/** An item, or a shop. */
export type Found = DistributorItem | FoundShop;
export type FoundPage = Paging<Found> & ItemAggregations;
type Request = (args: SearchArgs, place?: Place) => Promise<FoundPage>;

/** Items, items to recommend for a reward, or shops. */
export type SearchKind = 'normal' | 'distribution' | 'shop';

export const SEARCHES: Record<SearchKind, Request> = {
  normal: (args, place) => postApiItemSearchFrontItem({ ...toServiceArgs(args), geoLocation: { ...place } }),
  distribution: args =>
    postApiDistributeItemSearch({ ...toServiceArgs(args), geoLocation: {}, fetchAggregation: true }),
  shop({ pageNo = 1, pageSize = 20, keyword, sortType: _, inStock, ...args }, place) {
    const page = { no: pageNo, size: pageSize };
    return postApiItemSearchShop({ ...args, ...place, inStock: inStock || undefined, page, name: keyword });
  },
};
