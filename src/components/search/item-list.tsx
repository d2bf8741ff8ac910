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
  /** How many items share a row. */
  itemCols?: 1 | 2;
}

/** What the search has found. */
export function ItemList({ itemCols = 1 }: ItemListProps) {
  // No room where the page has kept it free already.
  const bottom = useSafeAreaInsets().bottom - use(BottomInset);
  const { kind, pages } = useSearch();
  const isGathering = !!useRouteParams(searchParams).optionalParams;
  const columns = kind === 'distribution' ? 1 : itemCols;
  const isWaiting = pages.loading && pages.args.pageNo === 1 && pages.rows.length > 0;
  return (
    <View style={styles.results}>
      <PagedList
        key={columns}
        pages={pages}
        // Otherwise the list follows its first item to where another order puts it.
        maintainVisibleContentPosition={{ disabled: true }}
        numColumns={columns}
        masonry={columns === 2}
        keyExtractor={({ id, shopId }) => `${shopId}_${id}`}
        // Whatever can be pressed in a card beside the card itself has a state of its own.
        reusesRows={kind !== 'distribution' && !isGathering}
        renderItem={({ item }) => (
          <Result row={item} kind={kind} isHalf={columns === 2} isGathering={isGathering} />
        )}
        empty={<NothingFound isOfShops={kind === 'shop'} />}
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
  row: Found;
  kind: SearchKind;
  /** Shares its line with another. */
  isHalf: boolean;
  isGathering: boolean;
}

function Result({ row, kind, isHalf, isGathering }: ResultProps) {
  if (kind === 'shop') {
    const Shop = isHalf ? ShopCard : ShopHorizontal;
    return <Shop item={row as FoundShop} />;
  }
  const item = row as DistributorItem;
  if (kind === 'distribution') return <ProductItem data={item} wrapStyle={styles.card} />;
  const Product = isHalf ? ProductCard : ProductHorizontal;
  return (
    <Product
      item={item}
      nameLines={item.advertise ? 1 : 2}
      isShowShopName
      showPromotionTag
      priceExtra={isGathering ? <SkuCart item={item} /> : undefined}
      wrapStyle={isHalf ? styles.halfCard : styles.card}
    />
  );
}

const NothingFound = ({ isOfShops }: { isOfShops: boolean }) => (
  <Empty
    imgOpt={{ img: require('@/images/empty/search.png'), width: 160, height: 160 }}
    emptyLabel={
      isOfShops ? (
        <FormattedMessage id="member.search.emptyShopText" defaultMessage="暂无店铺信息" />
      ) : (
        <FormattedMessage id="member.search.emptyItemText" defaultMessage="暂无商品信息" />
      )
    }
    style={styles.empty}
    textStyle={styles.nothing}
  />
);

const styles = createStyle({
  results: { flex: 1 },
  list: { paddingHorizontal: 12, paddingTop: 8 },
  // With the cards in the middle of their columns the same room is left beside and between them.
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
