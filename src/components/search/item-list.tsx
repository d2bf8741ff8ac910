/*
 * Draws the rows of the current search as a paged list and chooses a card for each. The rows,
 * paging state and kind of search come from `useSearch`, so this must be rendered inside
 * `SearchProvider`, otherwise that hook throws. `PagedList` passes each row to `Result`, which
 * picks a component by kind and number of columns. Old rows stay visible under a veil while a new
 * first page loads.
 */
import { use } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Empty } from '@/app/shell/empty';
import { useRouteParams } from '@/app/shell/route-params';
import { BottomInset } from '@/app/shell/safe-area-view';
import { FormattedMessage } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import type { DistributorItem } from '@/services/types/distribution';
import type { FoundShop } from '@/services/types/item';
import { createStyle } from '@/utils/theme';
import { PagedList } from '../list/paged-list';
import { ProductCard } from '../product/product-card';
import { ProductHorizontal } from '../product/product-horizontal';
import { ProductItem } from '../product/product-item';
import type { Found, SearchKind } from './search-args';
import { useSearch } from './search-context';
import { searchParams } from './search-params';
import { ShopCard, ShopHorizontal } from './shop-cards';
import { SkuCart } from './sku-cart';

interface ItemListProps {
  /** Number of columns. */
  itemCols?: 1 | 2;
}

/** Search results: items or shops. */
export function ItemList({ itemCols = 1 }: ItemListProps) {
  // 0 if the page already has this padding.
  const bottom = useSafeAreaInsets().bottom - use(BottomInset);
  const { kind, pages } = useSearch();
  // Set when the screen was opened with `optionalParams`. The product cards then get a `SkuCart`
  // beside the price.
  const isForCampaign = !!useRouteParams(searchParams).optionalParams;
  // Distribution ignores `itemCols`, because `Result` has only a full-width card for it.
  const columns = kind === 'distribution' ? 1 : itemCols;
  // True only when a first page is loading over rows of the previous arguments, for example after
  // a filter change with 20 rows on screen. Loading page 3 just appends, and a first load has no
  // rows to cover, so neither shows the veil.
  const isWaiting = pages.loading && pages.args.pageNo === 1 && pages.rows.length > 0;
  return (
    <View style={styles.results}>
      <PagedList
        key={columns}
        pages={pages}
        // Otherwise the list scrolls along with its first item when the order changes.
        maintainVisibleContentPosition={{ disabled: true }}
        numColumns={columns}
        masonry={columns === 2}
        keyExtractor={({ id, shopId }) => `${shopId}_${id}`}
        // Cards with buttons have state, which must not pass to another item.
        reusesRows={kind !== 'distribution' && !isForCampaign}
        renderItem={({ item }) => (
          <Result row={item} kind={kind} isHalf={columns === 2} isForCampaign={isForCampaign} />
        )}
        empty={<NothingFound isShopSearch={kind === 'shop'} />}
        contentContainerStyle={[styles.list, columns === 2 && styles.grid, { paddingBottom: bottom }]}
      />
      {isWaiting ? (
        <View style={styles.veil}>
          <Loading />
        </View>
      ) : null}
    </View>
  );
}

interface ResultProps {
  /**
   * Carries no mark of its own type, so `kind` must belong to the search that returned it.
   */
  row: Found;
  kind: SearchKind;
  /** In a list with two columns. */
  isHalf: boolean;
  /**
   * Has no effect on shops and distribution items, whose cards take no `priceExtra`.
   */
  isForCampaign: boolean;
}

/**
 * Narrows the row by `kind` alone. The casts aren't checked at runtime, so a new kind of search
 * needs its own branch here, or its rows are drawn as ordinary products.
 */
function Result({ row, kind, isHalf, isForCampaign }: ResultProps) {
  if (kind === 'shop') {
    const Shop = isHalf ? ShopCard : ShopHorizontal;
    return <Shop item={row as FoundShop} />;
  }
  // Shops have returned by now, so the row is an item. Normal searches share this type with
  // distribution.
  const item = row as DistributorItem;
  if (kind === 'distribution') return <ProductItem data={item} wrapStyle={styles.card} />;
  // Both components must accept the same props, since they are filled in one place below.
  const Product = isHalf ? ProductCard : ProductHorizontal;
  return (
    <Product
      item={item}
      nameLines={item.advertise ? 1 : 2}
      isShowShopName
      showPromotionTag
      priceExtra={isForCampaign ? <SkuCart item={item} /> : undefined}
      wrapStyle={isHalf ? styles.halfCard : styles.card}
    />
  );
}

/**
 * Distribution and normal searches share the text about items.
 */
const NothingFound = ({ isShopSearch }: { isShopSearch: boolean }) => (
  <Empty
    imgOpt={{ img: require('@/images/empty/search.png'), width: 160, height: 160 }}
    emptyLabel={
      isShopSearch ? (
        <FormattedMessage id="member.search.emptyShopText" defaultMessage="暂无店铺信息" />
      ) : (
        <FormattedMessage id="member.search.emptyItemText" defaultMessage="暂无商品信息" />
      )
    }
    style={styles.empty}
    textStyle={styles.nothing}
  />
);

/**
 * `grid` comes after `list` in the style array, so its padding of 8 replaces the 12. `veil` is
 * positioned against `results`, so it leaves the header and filters outside this component
 * uncovered and usable.
 */
const styles = createStyle({
  results: { flex: 1 },
  list: { paddingHorizontal: 12, paddingTop: 8 },
  // The cards are centred in their columns, so this makes all gaps equal.
  grid: { paddingHorizontal: 8 },
  card: { marginBottom: 8 },
  halfCard: { alignSelf: 'center', marginBottom: 8 },
  empty: {
    flexGrow: 0,
    flexBasis: 'auto',
    alignSelf: 'stretch',
    justifyContent: 'flex-start',
    height: 300,
    marginBottom: 'auto',
    paddingTop: 38,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  nothing: { marginTop: 8 },
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    paddingTop: 96,
    backgroundColor: 'rgba(245, 245, 245, 0.7)',
  },
});
