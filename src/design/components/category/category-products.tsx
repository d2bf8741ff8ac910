import type { ReactElement } from 'react';
import { PagedList } from '@/components/list/paged-list';
import { ProductHorizontal } from '@/components/product/product-horizontal';
import { postApiItemSearchFrontItem } from '@/services/item';
import type { Id } from '@/services/types/query';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';

interface CategoryProductsProps {
  categoryId: Id;
  /** Above the products. */
  header: ReactElement;
}

export function CategoryProducts({ categoryId, header }: CategoryProductsProps) {
  const products = usePagination({
    getData: postApiItemSearchFrontItem,
    initArgs: { pageSize: 20, frontCategoryId: categoryId, inStock: true, fetchAggregation: true },
  });
  return (
    <PagedList
      pages={products}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={header}
      renderItem={({ item }) => (
        <ProductHorizontal item={item} imageSize={88} nameLines={2} wrapStyle={styles.card} />
      )}
      style={styles.list}
    />
  );
}

const styles = createStyle({
  list: { flex: 1, paddingTop: 8, paddingRight: 8 },
  card: { marginBottom: 8, padding: 8 },
});
