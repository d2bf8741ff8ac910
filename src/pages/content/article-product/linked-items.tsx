/*
 * Lays out a post's products one per slide in a carousel as wide as the window, at most nine of
 * them. An empty list renders nothing, and the dots appear from two items on.
 */
import { useWindowDimensions, View } from 'react-native';
import { ProductHorizontal } from '@/components/product/product-horizontal';
import { Carousel } from '@/kit/carousel/carousel';
import type { ItemSummary } from '@/services/types/item';
import { createStyle } from '@/utils/theme';

const MAX_ITEMS = 9;

export function LinkedItems({ items }: { items: ItemSummary[] }) {
  // The card's text grows with the user's font setting, so the height does too: 118 at scale 1,
  // 177 at 1.5.
  const { width, fontScale } = useWindowDimensions();
  // Must stay below the hook, which has to run on each render.
  if (!items.length) return null;
  return (
    <Carousel
      cellSpacing={12}
      dots={items.length > 1}
      dotStyle={styles.dot}
      dotActiveStyle={styles.activeDot}
      style={{ width, height: 118 * fontScale }}
    >
      {items.slice(0, MAX_ITEMS).map(item => (
        <View key={item.id} style={styles.slide}>
          <ProductHorizontal item={item} imageSize={70} isShowTag={false} wrapStyle={styles.card} />
        </View>
      ))}
    </Carousel>
  );
}

const styles = createStyle({
  slide: { paddingHorizontal: 4, paddingBottom: 16 },
  card: { backgroundColor: '$panelBackground' },
  dot: { width: 4, height: 4, borderRadius: 2 },
  activeDot: { backgroundColor: '$primaryColor' },
});
