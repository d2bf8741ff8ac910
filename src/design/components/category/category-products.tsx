/*
 * Shows the products of one category as a paged list that scrolls together with the given header.
 * The pagination supplies rows and further pages to `PagedList`, and the styles join the rows into
 * one card with rounded ends.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { PagedList } from '@/components/list/paged-list';
import { ProductHorizontal } from '@/components/product/product-horizontal';
import { postApiItemSearchFrontItem } from '@/services/item';
import type { Id } from '@/services/types/query';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';

interface CategoryProductsProps {
  categoryId: Id;
  /** Shown above the products. */
  header: ReactElement;
}

export function CategoryProducts({ categoryId, header }: CategoryProductsProps) {
  // Pages hold 20 products, and only products in stock are requested.
  const products = usePagination({
    getData: postApiItemSearchFrontItem,
    initArgs: {
      pageSize: 20,
      frontCategoryId: categoryId,
      inStock: true,
      fetchAggregation: true,
      geoLocation: {},
    },
  });
  // Moves with each page: after 20 rows it is 19, after 40 it is 39. Row 19 must then lose its
  // round corners, so the value is also passed as `extraData`, which makes the list render its
  // rows again. It is -1 without rows and matches none.
  const last = products.rows.length - 1;
  return (
    <PagedList
      pages={products}
      ending="products"
      empty={null}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={header}
      extraData={[last]}
      renderItem={({ item, index }) => (
        <ProductHorizontal
          item={item}
          imageSize={88}
          nameLines={2}
          wrapStyle={[index === 0 ? styles.first : styles.row, index === last && styles.end]}
        />
      )}
      style={styles.list}
    />
  );
}

/**
 * `end` comes last in the row's styles, so a single product, which is both first and last, still
 * gets round corners at the bottom.
 */
const styles = createStyle({
  list: { flex: 1, paddingTop: 8 },
  first: { padding: 8, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  row: {
    padding: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: '$colorBorder',
    borderRadius: 0,
  },
  end: { borderBottomLeftRadius: '$radius_common', borderBottomRightRadius: '$radius_common' },
});
