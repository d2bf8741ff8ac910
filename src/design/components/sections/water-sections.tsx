import { View } from 'react-native';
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
  if (!items.length) return null;
  return (
    <View style={styles.block}>
      <SectionHeader {...designContext} gotoPage={gotoPage} headerWrapStyle={styles.header} />
      {items.map((item, index) => (
        <ProductHorizontal key={index} item={item} wrapStyle={styles.card} />
      ))}
    </View>
  );
}

const styles = createStyle({
  block: { gap: 8, paddingHorizontal: 12 },
  header: { paddingHorizontal: 0 },
  card: { padding: 8 },
});
