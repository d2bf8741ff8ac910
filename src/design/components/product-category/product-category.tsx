import { useState } from 'react';
import { View } from 'react-native';
import { LoadFailed } from '@/app/shell/load-failed';
import { FormattedMessage } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Tabs } from '@/kit/tabs/tabs';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps } from '../../design-component';
import { ItemList } from '../item-list/item-list';
import { useItemByType } from '../item-list/use-item-by-type';

type Ids = { [Tab in `idsStr${0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`]: string };

/** `idsStr0` contains the item ids of the first category, separated by commas, and so on. */
export interface ProductCategoryConfig extends Ids {
  categoryList: { name?: string }[];
  categoryCurrentColor: string;
  categoryDefaultColor: string;
  /** "2" for two items per line, any other value for three. */
  itemInLine: string;
}

/** Shows items by category, with tabs. */
export function ProductCategory({ id, designContext }: DesignComponentProps<ProductCategoryConfig>) {
  const { categoryList = [], itemInLine } = designContext;
  const { categoryCurrentColor = '#c62e2d', categoryDefaultColor = '#363433' } = designContext;
  const [current, setCurrent] = useState(0);
  const idsStr = designContext[`idsStr${current}` as keyof Ids];
  const { answer, loading, error, refresh } = useItemByType({ type: 'ITEMS', idsStr });
  // Keeps the items of the previous category until the new ones arrive.
  const [last, setLast] = useState(answer);
  if (answer && answer !== last) setLast(answer);
  const items = answer ?? (loading && idsStr ? last : undefined) ?? [];
  if (!categoryList.length) {
    return (
      <FormattedMessage
        id="design.productCategory.noCategories"
        defaultMessage="请配置类目个数及类目名称"
        style={styles.missing}
      />
    );
  }
  return (
    <View>
      <Tabs
        tabs={categoryList.map(({ name = '' }) => ({ title: name }))}
        onChange={setCurrent}
        tabTextStyle={{ color: categoryDefaultColor }}
        tabActiveTextStyle={{ color: categoryCurrentColor }}
        tabLineStyle={{ backgroundColor: categoryCurrentColor }}
        tabsBarWrapStyle={styles.bar}
        style={styles.tabs}
      />
      {items.length ? (
        <ItemList
          data={items}
          wrapperId={id}
          borderRadius={8}
          options={{
            itemListType: itemInLine === '2' ? 'twoInLine' : 'threeInLine',
            showName: true,
            showLowPrice: true,
          }}
        />
      ) : (
        <View style={styles.nothing}>
          {loading ? (
            <Loading />
          ) : error ? (
            <LoadFailed error={error} onRetry={refresh} />
          ) : (
            <FormattedMessage
              id="design.rankingList.temporarilyNoData"
              defaultMessage="暂无数据"
              style={styles.noItems}
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = createStyle({
  bar: { backgroundColor: 'transparent' },
  tabs: { marginBottom: 8 },
  missing: {
    text: 'body',
    borderTopWidth: 8,
    borderColor: '$colorBackground',
    backgroundColor: '$white',
  },
  nothing: {
    justifyContent: 'center',
    minHeight: 240,
    marginHorizontal: 12,
    paddingVertical: 16,
    borderRadius: 8,
    backgroundColor: '$white',
  },
  noItems: { text: 'quiet', textAlign: 'center' },
});
