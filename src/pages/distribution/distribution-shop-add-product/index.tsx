/*
 * Lists the items that are not in a shop yet, page by page, with a button to add each. The rows
 * come from usePagination, and useAddedItems lays the items added on this screen over them, so
 * that a row doesn't vanish when the list is refreshed. If there are rows but neither the answer
 * nor the common data shows a shop or distributor, NoShop takes the place of the list.
 */
import { useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { number, useRouteParams } from '@/app/shell/route-params';
import { PagedList } from '@/components/list/paged-list';
import { ProductItem } from '@/components/product/product-item';
import { useIntl } from '@/i18n/intl';
import { getApiDistributeShopItemPageExclude } from '@/services/distribution';
import type { DistributorItem } from '@/services/types/distribution';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { NoShop } from '../no-shop';

export const params = { shopId: number };

/** Lists the items that the user can add to their own shop. */
export default function DistributionShopAddProduct() {
  const { formatMessage } = useIntl();
  const { shopId } = useRouteParams(params);
  const { distributorInfo } = useCommonData();
  const items = usePagination({
    getData: getApiDistributeShopItemPageExclude,
    initArgs: { distributeShopId: shopId, excludeCurrentShop: true },
    dataPath: 'shopItemPaging.data',
    totalPath: 'shopItemPaging.total',
  });
  const { rows, markAdded } = useAddedItems(items.rows);
  const title = formatMessage({ id: 'distribution.shop.addItem', defaultMessage: '添加商品' });
  // This return must stay below the hooks, which have to run in the same order on each render.
  if (rows.length && !items.result.shop && !distributorInfo?.id) {
    return (
      <PageContainer title={title}>
        <NoShop />
      </PageContainer>
    );
  }

  // The total grows by the rows that only this screen still holds. With 30 of 50 rows loaded, one
  // is added: after the refresh the back end has 49, the merged rows are 31, and the total is 49 +
  // 31 - 30 = 50.
  return (
    <PageContainer title={title}>
      <PagedList
        pages={{ ...items, rows, total: items.total + rows.length - items.rows.length }}
        keyExtractor={({ id }) => String(id)}
        empty={
          <Empty
            imgOpt={{ img: require('@/images/empty/shop.png'), width: 160, height: 160 }}
            emptyLabel={formatMessage({
              id: 'distribution.shop.nothingToAdd',
              defaultMessage: '暂无商品可添加',
            })}
          />
        }
        renderItem={({ item }) => (
          <ProductItem
            data={item}
            distributorId={items.result.shop?.distributorId}
            actions={['add']}
            onAdded={() => {
              // The position is taken from the rows as drawn, which still hold the item.
              markAdded(item);
              // The back end's list is now shorter by one, so its next page would skip an item.
              items.refresh();
            }}
            wrapStyle={styles.item}
          />
        )}
        contentContainerStyle={styles.list}
      />
    </PageContainer>
  );
}

/** Keeps added items at their position on this screen. The back end removes them from its list. */
function useAddedItems(listed: DistributorItem[]) {
  const [addedItems, setAddedItems] = useState<{ item: DistributorItem; position: number }[]>([]);
  // Until the refresh is done, an added item is in both lists. Without the filter it would appear
  // twice, with the same key.
  const rows = listed.filter(({ id }) => !addedItems.some(({ item }) => item.id === id));
  // Positions count the added items too, so they must be filled from the lowest up. With positions
  // 0 and 2, inserting 2 first would push that item to 3.
  for (const { item, position } of addedItems) rows.splice(position, 0, item);
  return {
    rows,
    markAdded(item: DistributorItem) {
      const position = rows.findIndex(({ id }) => id === item.id);
      const added = { item: { ...item, inDistributionVirtualShop: true }, position };
      setAddedItems(old => [...old, added].sort((one, other) => one.position - other.position));
    },
  };
}

const styles = createStyle({
  list: { paddingTop: 12 },
  item: { marginHorizontal: 12, marginBottom: 8 },
});
