import { useNavigation } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useEffect, useRef } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { usePageUrl, useRouteParams } from '@/app/shell/route-params';
import { Portal } from '@/kit/portal/portal';
import { useIsInFront } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import type { ItemAggregations } from '@/services/types/item';
import type { Id } from '@/services/types/query';
import { usePagination } from '@/utils/hooks/use-pagination';
import { useRecord } from '@/utils/hooks/use-record';
import { refetchScreen } from '@/utils/hooks/use-refetch';
import { trackEvent } from '@/utils/tracking/track';
import { optionsOf } from './options';
import {
  type FoundPage,
  type Place,
  SEARCHES,
  type SearchArgs,
  type SearchKind,
  useFirstArgs,
} from './search-args';
import { searchParams } from './search-params';

type SortType = SearchArgs['sortType'];

interface SearchContextValue {
  kind: SearchKind;
  /** Only for distributors, who see the commission of each item. */
  distributorId?: Id;
  args: SearchArgs;
  /** Changes some of the arguments. */
  setArgs: (change: SearchArgs) => void;
  /** Resets all filters. Keeps the initial category if there are no others to select. */
  reset: () => void;
  /** Undefined sorts by relevance. */
  sort: (sortType?: SortType) => void;
  pages: ReturnType<typeof usePagination<SearchArgs, FoundPage>>;
  /** Filter options. They don't depend on the selected filters. */
  options: ItemAggregations;
  onAdded?: () => void;
}

const SearchContext = Portal.forwardContext(createContext<SearchContextValue | undefined>(undefined));

export function useSearch() {
  const search = useContext(SearchContext);
  if (!search) throw new Error('A part of the search stands outside of SearchProvider');
  return search;
}

const NO_FILTERS: SearchArgs = {
  inStock: false,
  shopType: undefined,
  commerceType: undefined,
  brandIds: undefined,
  attributes: undefined,
  lowPrc: undefined,
  highPrc: undefined,
};

interface SearchProviderProps {
  /** Position of the user. A change refetches the results. */
  initParams?: Place;
  /** Replaces the default sorting. */
  onSort?: (args: SearchArgs) => void;
  /** Called when an item may have been added to the cart. */
  onAdded?: () => void;
  children: ReactNode;
}

/** Holds the state of a search. The screen's parameters contain its initial arguments. */
export function SearchProvider(props: SearchProviderProps) {
  const { distributorInfo } = useCommonData();
  const { sortType, from: _, ...wanted } = useRouteParams();
  const distributorId = distributorInfo?.id;
  const kind = sortType === 'shop' ? 'shop' : distributorId ? 'distribution' : 'normal';
  // Resets the state when a link opens another search on this screen.
  const key = JSON.stringify([kind, distributorId, wanted]);
  return <Search key={key} kind={kind} distributorId={distributorId} {...props} />;
}

function Search({
  kind,
  distributorId,
  initParams,
  onSort,
  onAdded,
  children,
}: SearchProviderProps & Pick<SearchContextValue, 'kind' | 'distributorId'>) {
  const navigation = useNavigation();
  const first = useFirstArgs();
  const request = (args: SearchArgs) => SEARCHES[kind](args, initParams);
  const pages = usePagination({ getData: request, initArgs: { ...first, pageSize: 20 } });
  const { keyword, shopId, campaignId, frontCategoryId, sortType } = first;
  const options = useRecord(
    request,
    kind === 'shop' ? undefined : { keyword, shopId, campaignId, frontCategoryId, fetchAggregation: true },
    { hasToast: true },
  );
  useRefetchOnMove(initParams);
  useSearchTracking(kind, pages);

  const setArgs = usePersistFn((change: SearchArgs) => pages.setArgs(args => ({ ...args, ...change })));
  const reset = usePersistFn(() => {
    const hasCategories = optionsOf(options.answer ?? {}).frontCategories.length > 0;
    setArgs({ ...NO_FILTERS, frontCategoryId: hasCategories ? undefined : frontCategoryId });
  });
  const sort = usePersistFn((next?: SortType) => {
    const { pageNo: _, pageSize: __, ...args } = pages.args;
    if (onSort) onSort({ ...args, sortType: next });
    else if (next === sortType) setArgs({});
    // Stored in the parameters, so that a reload keeps it. Removes `from`, which only counts for the first search.
    else navigation.setParams({ sortType: next, from: undefined } as never);
  });
  const isReordered = pages.args.sortType !== sortType;
  useEffect(() => {
    if (isReordered) setArgs({ sortType });
  }, [isReordered, sortType]);
  return (
    <SearchContext
      value={{
        kind,
        distributorId,
        args: pages.args,
        setArgs,
        reset,
        sort,
        pages,
        options: options.answer ?? {},
        onAdded,
      }}
    >
      {children}
    </SearchContext>
  );
}

/** Refetches when the position changes. The first request doesn't wait for it. */
function useRefetchOnMove(place?: Place) {
  const isInFront = useIsInFront();
  const position = JSON.stringify(place);
  const lastPosition = useRef(position);
  useEffect(() => {
    if (!isInFront || lastPosition.current === position) return;
    lastPosition.current = position;
    refetchScreen({ isPulled: true });
  }, [isInFront, position]);
}

/** Tracks each search for items once its results have loaded, and again after sorting. */
function useSearchTracking(kind: SearchKind, { rows, loading, error, args }: SearchContextValue['pages']) {
  const { sortType } = args;
  const { user } = useCommonData();
  const { url = '' } = usePageUrl();
  const { keyword = '', from = '其他' } = useRouteParams(searchParams);
  const reported = useRef<SortType | null>(null);
  useEffect(() => {
    if (kind === 'shop' || loading || error || reported.current === sortType) return;
    reported.current = sortType;
    trackEvent({
      eventId: 'Um_Event_SerachSuc',
      args: {
        Um_Key_SearchKeyword: keyword,
        Um_Key_SearchPosition: from,
        Um_key_SearchResult: rows.length ? '是' : '否',
        Um_Key_Url: url,
        Um_Key_UserID: String(user?.id ?? ''),
      },
    });
  }, [kind, loading, error, sortType, keyword, from, rows.length, url, user?.id]);
}
