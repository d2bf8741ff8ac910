import { useRouteParams } from '@/app/shell/route-params';
import { postApiDistributeItemSearch } from '@/services/distribution';
import { postApiItemSearchFrontItem, postApiItemSearchShop } from '@/services/item';
import type { DistributorItem } from '@/services/types/distribution';
import type { FoundShop, ItemAggregations, ItemSearch } from '@/services/types/item';
import type { Paging } from '@/services/types/query';
import { searchParams } from './search-params';

type Read = { [Name in keyof typeof searchParams]?: ReturnType<(typeof searchParams)[Name]> };

/** Keyword and filters of a search. */
export interface SearchArgs extends Omit<Read, 'from' | 'optionalParams'> {
  pageNo?: number;
  pageSize?: number;
  /** Also requests the filter options. */
  fetchAggregation?: boolean;
}

/** Parameters that the app handles itself. All others are passed on to the search as filters. */
const KNOWN_PARAMS = [...Object.keys(searchParams), 'pageNo', 'pageSize', 'selectKey'];

/** Returns the search arguments from the screen's parameters. */
export function useFirstArgs(): SearchArgs {
  const { from: _, optionalParams: __, ...args } = useRouteParams(searchParams);
  const others = Object.entries(useRouteParams()).filter(
    ([name, value]) => !KNOWN_PARAMS.includes(name) && typeof value !== 'object',
  );
  return { ...Object.fromEntries(others), ...args, inStock: args.inStock ?? args.sortType !== 'shop' };
}

/** Converts the arguments to a request of the item search. */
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

export type Found = DistributorItem | FoundShop;
export type FoundPage = Paging<Found> & ItemAggregations;
type Request = (args: SearchArgs, place?: Place) => Promise<FoundPage>;

/** "distribution" searches items that distributors can recommend. */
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
