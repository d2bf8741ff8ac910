/*
 * Shows one shop with its header and its items, which can be sorted. The route gives the shop's
 * id, ShopPage loads the shop and sets up the paged items, and Items draws them. Comparing the
 * shop's distributor with the user's own decides isOwn, which turns on sharing, removing and the
 * button that leads to adding items.
 */
import { View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { number, text, useRouteParams } from '@/app/shell/route-params';
import { PagedList } from '@/components/list/paged-list';
import { FootBar } from '@/components/page/foot-bar';
import { ProductItem } from '@/components/product/product-item';
import { OrderColumn, SortColumn } from '@/components/search/sort-column';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import {
  getApiDistributeShopItemPage,
  postApiDistributeShopItemRemoveByItemId,
} from '@/services/distribution';
import type { DistributorShop, ShopItemPage, ShopItemQuery } from '@/services/types/distribution';
import type { Id } from '@/services/types/query';
import { usePagination } from '@/utils/hooks/use-pagination';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { decodeObject, getQueryData } from '@/utils/url';
import { getShop, isClosed } from '../get-shop';
import { ShopHeader } from './shop-header';

export const params = {
  /** Defaults to the user's own shop. */
  shopId: number,
  /** Parameters from the QR code of a mini program, such as "shopId=42". */
  scene: text,
};

/** Shows a distributor's shop. Its owner can add items and share it. */
export default function DistributionShop() {
  const { shopId, scene = '' } = useRouteParams(params);
  // An id in the route wins over the one in the scene. The question mark makes the decoded scene a
  // query that can be parsed, so "shopId=42" gives 42.
  const shownId = shopId ?? number(getQueryData(`?${decodeObject(scene)}`).shopId);
  // A link may open another shop in this screen.
  return <ShopPage key={shownId} shopId={shownId} />;
}

/**
 * Its key is the shop's id, so another shop mounts a new page, and no rows or sort order carry
 * over from the last one.
 */
function ShopPage({ shopId }: { shopId?: number }) {
  const { formatMessage } = useIntl();
  const { distributorInfo } = useCommonData();
  const shop = useRecord(getShop, { id: shopId }, { showsCached: true });
  // Set up here and not in Items, so it doesn't depend on the shop having been found first.
  const items = usePagination({
    getData: getApiDistributeShopItemPage,
    initArgs: { distributeShopId: shopId },
    dataPath: 'shopItemPaging.data',
    totalPath: 'shopItemPaging.total',
  });
  const ownerId = shop.answer?.distributorId;
  // The first check matters while data is missing: two undefined ids would be equal and show the
  // owner's buttons to everybody. Until both ids are there, the page counts as somebody else's.
  const isOwn = !!ownerId && ownerId === distributorInfo?.id;
  return (
    <PageContainer
      title={
        isOwn
          ? formatMessage({ id: 'distribution.shop.myShop', defaultMessage: '我的店铺' })
          : formatMessage({ id: 'distribution.shop.title', defaultMessage: '店铺' })
      }
    >
      <RecordView record={shop} empty={<NoItems />}>
        {found => (
          <>
            <ShopHeader shop={found} isOwn={isOwn} />
            <Items items={items} shop={found} isOwn={isOwn} />
            {isOwn ? (
              <FootBar>
                <Button
                  type="primary"
                  onPress={() =>
                    NavigationService.navigate('DistributionShopAddProduct', { shopId: found.id })
                  }
                >
                  {formatMessage({ id: 'distribution.shop.addItems', defaultMessage: '添加店铺商品' })}
                </Button>
              </FootBar>
            ) : null}
          </>
        )}
      </RecordView>
    </PageContainer>
  );
}

interface ItemsProps {
  /**
   * The type arguments tie the rows and the sort order to this one request.
   */
  items: ReturnType<typeof usePagination<ShopItemQuery, ShopItemPage, 'shopItemPaging.data'>>;
  shop: DistributorShop;
  isOwn: boolean;
}

function Items({ items, shop, isOwn }: ItemsProps) {
  const { formatMessage } = useIntl();
  // The chosen order is read from the query itself, so the bar can't differ from what was asked
  // for.
  const { sortType } = items.args;
  // Without an argument the order is cleared, which is the comprehensive sorting. The user's own
  // shop is asked for with null instead of its id.
  const sort = (next?: ShopItemQuery['sortType']) =>
    items.setArgs({ distributeShopId: isOwn ? null : shop.id, sortType: next });

  async function handleRemove({ shopItemId }: { shopItemId: Id }) {
    // The request takes shopItemId, not the id that serves as the list's key. Waiting for it keeps
    // the refresh from loading the item again, and a failure skips the refresh.
    await postApiDistributeShopItemRemoveByItemId({ itemId: shopItemId });
    items.refresh();
  }

  // The sort bar is hidden while there are no rows. Since the rows' actions depend on isOwn, which
  // may change after they are drawn, it is passed as extraData too. Each row is marked as being in
  // the shop, because the list holds only the shop's items.
  return (
    <>
      {items.rows.length ? (
        <View style={styles.bar}>
          <SortColumn
            title={formatMessage({ id: 'member.search.comprehensive', defaultMessage: '综合' })}
            isChosen={!sortType}
            aria-selected={!sortType}
            onPress={() => sort()}
          />
          <OrderColumn
            title={formatMessage({ id: 'member.search.price', defaultMessage: '价格' })}
            orders={['PRICE_ASC', 'PRICE_DESC']}
            chosen={sortType}
            onChange={sort}
          />
        </View>
      ) : null}
      <PagedList
        pages={items}
        keyExtractor={({ id }) => String(id)}
        empty={<NoItems isClosed={isClosed(shop)} />}
        extraData={[isOwn]}
        renderItem={({ item }) => (
          <ProductItem
            data={{ ...item, inDistributionVirtualShop: true }}
            distributorId={shop.distributorId}
            actions={isOwn ? ['share', 'remove'] : []}
            handleRemove={handleRemove}
            wrapStyle={styles.item}
          />
        )}
      />
    </>
  );
}

/**
 * The flag has the same name as the imported isClosed and hides it in here. It is left out when no
 * shop was found, which then gives the text for a shop without items.
 */
function NoItems({ isClosed }: { isClosed?: boolean }) {
  const { formatMessage } = useIntl();
  const size = { width: 160, height: 160 };
  return isClosed ? (
    <Empty
      imgOpt={{ img: require('@/images/empty/shop-closed.png'), ...size }}
      emptyLabel={formatMessage({ id: 'distribution.shop.closed', defaultMessage: '店铺已打烊' })}
    />
  ) : (
    <Empty
      imgOpt={{ img: require('@/images/empty/shop.png'), ...size }}
      emptyLabel={formatMessage({ id: 'distribution.shop.empty', defaultMessage: '店铺暂无商品' })}
    />
  );
}

const styles = createStyle({
  bar: { flexDirection: 'row', height: 40, paddingHorizontal: 12 },
  item: { marginHorizontal: 12, marginBottom: 8 },
});
