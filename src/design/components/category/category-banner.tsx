/*
 * Shows linked pictures at the width of the right-hand column, as a carousel only if there are at
 * least two. The size is computed once and used for the image request, the pictures and the
 * carousel alike.
 */
import { useWindowDimensions } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import { Carousel } from '@/kit/carousel/carousel';
import { PressArea } from '@/kit/press-area';
import { cdnPathForDesign } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';
import type { DesignPicture } from '../../design-component';
import type { GotoPage } from '../../use-goto-page';

interface CategoryBannerProps {
  items?: DesignPicture[];
  /** For a column width of 267. */
  height: number;
  /**
   * Seconds per picture. 0 or none counts as 1.
   */
  speed?: number;
  gotoPage: GotoPage;
}

/** Advertisement at the top of a category. */
export function CategoryBanner({ items = [], height, speed, gotoPage }: CategoryBannerProps) {
  // 96 is the width of the column with the first level in category.tsx. Change both together.
  const width = useWindowDimensions().width - 96;
  // Keeps the proportions: with a window of 630 the width is 534, twice 267, so a height of 96
  // becomes 192.
  const box = { width, height: (width / 267) * height };
  const pictures = items.map(({ src, link, title }, index) => (
    <PressArea key={index} aria-label={title} onPress={() => gotoPage(link)}>
      <CommonImage source={cdnPathForDesign({ src, ...box })} style={[styles.picture, box]} />
    </PressArea>
  ));
  // An empty array renders nothing, and a single picture needs no rotation.
  if (pictures.length < 2) return pictures;
  return (
    <Carousel autoplay infinite autoplayInterval={(speed || 1) * 1000} style={[styles.picture, box]}>
      {pictures}
    </Carousel>
  );
}

const styles = createStyle({
  picture: { marginBottom: 8, borderRadius: '$radius_common', backgroundColor: '$white' },
});
