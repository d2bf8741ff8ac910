import { useWindowDimensions, View } from 'react-native';
import { ItemSmall } from '@/components/product/item-small';
import { ProductCard, useProductCardWidth } from '@/components/product/product-card';
import { Carousel } from '@/kit/carousel/carousel';
import type { ItemSummary } from '@/services/types/item';
import { useColumnWidth } from '@/utils/design-sizes';
import { createStyle, themes } from '@/utils/theme';
import { toPages } from '@/utils/to-pages';
import type { DesignComponentProps } from '../../design-component';
import { SectionHeader, type SectionHeaderConfig } from '../section-header/section-header';
import { useFullWidth } from '../widths';

export interface SectionsPopularConfig extends SectionHeaderConfig {
  /** "2" for two products per line, any other value for three. */
  itemInLine: string;
}

const ON_A_PAGE = 6;
/** Heights of the texts below a picture, with all optional ones. They are scaled with the phone's font size. */
const PAIR_TEXTS = 97;
const TRIPLE_TEXTS = 75;
const DOTS_HEIGHT = 12;

/** A carousel of products that advances automatically. */
export function SectionsPopular({
  designContext,
  serviceDatas,
  gotoPage,
}: DesignComponentProps<SectionsPopularConfig, ItemSummary[]>) {
  const { itemInLine, ...header } = designContext;
  const items = serviceDatas._DATA_ ?? [];
  const inPairs = itemInLine === '2';
  const lines = Math.ceil(Math.min(items.length, ON_A_PAGE) / (inPairs ? 2 : 3));
  const Card = inPairs ? ProductCard : ItemSmall;
  const { width, fontScale } = useWindowDimensions();
  const sliderWidth = useFullWidth(designContext);
  const pairHeight = useProductCardWidth() + 28 + PAIR_TEXTS * fontScale;
  const tripleHeight = useColumnWidth(3, 40) + 18 + TRIPLE_TEXTS * fontScale;
  return (
    <View style={styles.block}>
      <SectionHeader {...header} moreColor={themes.$colorTextAssist} gotoPage={gotoPage} />
      <Carousel
        autoplay
        infinite
        dots
        dotStyle={styles.dot}
        dotActiveStyle={styles.activeDot}
        sliderWidth={sliderWidth}
        style={{ height: lines * (inPairs ? pairHeight : tripleHeight) + DOTS_HEIGHT }}
      >
        {toPages(items, ON_A_PAGE).map((page, index) => (
          <View key={index} style={[styles.page, { width: width - 24 }]}>
            {page.map((item, place) => (
              <Card key={`${item.id}-${place}`} item={item} />
            ))}
          </View>
        ))}
      </Carousel>
    </View>
  );
}

const styles = createStyle({
  block: { backgroundColor: '$white' },
  dot: { width: 4, height: 4, marginHorizontal: 2, borderRadius: 4, backgroundColor: themes.$lightGray },
  activeDot: { backgroundColor: '$primaryColor' },
  page: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    alignSelf: 'center',
    gap: 8,
  },
});
