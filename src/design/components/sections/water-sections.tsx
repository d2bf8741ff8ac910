/*
 * Renders the items that the back end loaded for the block as a column of horizontal product cards
 * under a section header. The block's settings go to the header as a whole, so the title is
 * configured there.
 */
import { ProductHorizontal } from '@/components/product/product-horizontal';
import type { ItemSummary } from '@/services/types/item';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps } from '../../design-component';
import { SectionHeader, type SectionHeaderConfig } from '../section-header/section-header';

/** A vertical list of products with a title. */
export function WaterSections({
  designContext,
  serviceDatas,
  gotoPage,
}: DesignComponentProps<SectionHeaderConfig, ItemSummary[]>) {
  const items = serviceDatas._DATA_ ?? [];
  // Without items the header is left out too, so no title stands above an empty list.
  if (!items.length) return null;
  return (
    <>
      <SectionHeader {...designContext} gotoPage={gotoPage} headerWrapStyle={styles.header} />
      {items.map((item, index) => (
        <ProductHorizontal key={index} item={item} wrapStyle={styles.card} />
      ))}
    </>
  );
}

const styles = createStyle({
  header: { paddingHorizontal: 0 },
  card: { marginBottom: 8, padding: 8 },
});
