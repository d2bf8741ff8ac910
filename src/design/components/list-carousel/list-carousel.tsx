/*
 * Shows products in a looping carousel, two per page, below a section header. The products come
 * from the block's service data and are split into pages, while colours and autoplay come from its
 * configuration. Widths are calculated from the window and have to agree with the margins and
 * paddings in the styles. A tap anywhere on a product opens it; the button below it is only a
 * label without a handler of its own.
 */
import { Text, useWindowDimensions, View } from 'react-native';
import { ProductImage } from '@/components/image/product-image';
import { Touchable } from '@/components/layout/touchable';
import { itemNameOf } from '@/components/product/item-name';
import { openItem } from '@/components/product/open-item';
import { FormattedMessage } from '@/i18n/intl';
import { Carousel } from '@/kit/carousel/carousel';
import type { ItemSummary } from '@/services/types/item';
import { createStyle, themes } from '@/utils/theme';
import { toPages } from '@/utils/to-pages';
import type { DesignComponentProps } from '../../design-component';
import { SectionHeader, type SectionHeaderConfig } from '../section-header/section-header';

export interface ListCarouselConfig extends SectionHeaderConfig {
  bgColor: string;
  autoPlay: boolean;
  /** For the button below each product. */
  textColor: string;
  buttonColor: string;
}

/** A carousel with two products per page. */
export function ListCarousel({
  designContext,
  serviceDatas,
  gotoPage,
}: DesignComponentProps<ListCarouselConfig, ItemSummary[]>) {
  // Whatever is not taken out here goes to the section header, so an option added for the carousel
  // should be taken out as well.
  const { bgColor, autoPlay, textColor, buttonColor, ...header } = designContext;
  // The 64 in the next calculation is the block margins (24), the page paddings (24) and the
  // paddings of two products (16). A window of 320 gives pictures of 128; one of 375 would give
  // 155.5 and is capped at 148.
  const { width } = useWindowDimensions();
  // Two pictures fit next to each other, even on narrow phones.
  const pictureWidth = Math.min(148, (width - 64) / 2);
  // The slider is 24 narrower than the window, which matches the block's margin of 12 on both
  // sides. The place in the key separates two equal items on one page. An empty colour falls back
  // to the theme, as a missing one does.
  return (
    <View style={[styles.block, { backgroundColor: bgColor }]}>
      <SectionHeader {...header} gotoPage={gotoPage} />
      <Carousel
        infinite
        autoplay={!!autoPlay}
        dots
        dotStyle={styles.dot}
        dotActiveStyle={styles.activeDot}
        sliderWidth={width - 24}
        style={styles.pages}
      >
        {toPages(serviceDatas._DATA_ ?? [], 2).map((pair, index) => (
          <View key={index} style={styles.page}>
            {pair.map((item, place) => (
              <Touchable key={`${item.id}-${place}`} onPress={() => openItem(item)} style={styles.product}>
                <ProductImage src={item.mainImage} size={pictureWidth} />
                <Text numberOfLines={1} style={[styles.name, { width: pictureWidth }]}>
                  {itemNameOf(item)}
                </Text>
                <View style={[styles.button, { backgroundColor: buttonColor || themes.$primaryColor }]}>
                  <FormattedMessage
                    id="design.listCarousel.toViewMore"
                    defaultMessage="查看更多"
                    style={[styles.more, { color: textColor || themes.$white }]}
                  />
                </View>
              </Touchable>
            ))}
          </View>
        ))}
      </Carousel>
    </View>
  );
}

/**
 * The fixed height of 268 has to hold a whole product. With a picture 148 high, the page padding
 * (12), the padding above the name (8) and the button with its margins (52) add up to 220, which
 * leaves 48 for the line of the name and the dots. space-between puts a lone product at the start
 * of its page.
 */
const styles = createStyle({
  block: { margin: 12, borderRadius: 8, overflow: 'hidden' },
  pages: { height: 268 },
  page: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingTop: 12,
  },
  product: { alignItems: 'center', paddingHorizontal: 4 },
  name: { text: 'body', paddingTop: 8, textAlign: 'center' },
  button: {
    justifyContent: 'center',
    minWidth: 96,
    height: 28,
    marginVertical: 12,
    paddingHorizontal: 10,
    borderRadius: 14,
  },
  more: { size: 'small', textAlign: 'center' },
  dot: { width: 4, height: 4, marginHorizontal: 2, borderRadius: 4, backgroundColor: themes.$lightGray },
  activeDot: { backgroundColor: '$primaryColor' },
});
