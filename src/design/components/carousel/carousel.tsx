/*
 * Shows the configured pictures as links in an endless carousel with dots. One size, computed from
 * the configuration and the inner width of the block, is shared by the band, the carousel, the
 * pictures and the requested image files, so that they fit each other. Without pictures nothing is
 * rendered.
 */
import { View } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import { Carousel as KitCarousel } from '@/kit/carousel/carousel';
import { PressArea } from '@/kit/press-area';
import { cdnPathForDesign, useScaledSize } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps, DesignPicture } from '../../design-component';
import { useInnerWidth } from '../widths';

export interface CarouselConfig {
  carousel: { carouselItems?: DesignPicture[] };
  /** For a window width of 375. */
  height: number;
  /** Seconds per picture. */
  time: number;
  /** "1" for rounded corners. */
  borderType: string;
}

/** A carousel of pictures that advances automatically. */
export function Carousel({ designContext, gotoPage }: DesignComponentProps<CarouselConfig>) {
  // The two defaults cover a missing `carousel` as well as a missing list inside it.
  const { carousel: { carouselItems = [] } = {}, time, borderType } = designContext;
  // A height of 0 counts as missing and becomes 88 before scaling.
  const height = useScaledSize(designContext.height || 88);
  const width = useInnerWidth(designContext);
  // Stays below the hooks, which have to run in each render, even without pictures.
  if (!carouselItems.length) return null;
  const isRound = borderType === '1';
  const box = { width, height, borderRadius: isRound ? 8 : 0 };
  // The interval is in milliseconds: a `time` of 5 gives 5000, and 0 or none gives 3000. "stretch"
  // fills the box exactly, so a picture with other proportions is distorted rather than cropped.
  return (
    <View style={[styles.band, { width, height }, isRound && styles.roundBand]}>
      <KitCarousel
        autoplay
        infinite
        autoplayInterval={(time || 3) * 1000}
        dots
        dotStyle={styles.dot}
        dotActiveStyle={styles.activeDot}
        style={box}
      >
        {carouselItems.map(({ src, link, title }, index) => (
          <PressArea key={index} aria-label={title} onPress={() => gotoPage(link)}>
            <CommonImage source={cdnPathForDesign({ src, width, height })} resizeMode="stretch" style={box} />
          </PressArea>
        ))}
      </KitCarousel>
    </View>
  );
}

const styles = createStyle({
  band: { alignSelf: 'center', backgroundColor: '$white' },
  // Rounder than the pictures. Otherwise it would shine through at their corners on a dark page.
  roundBand: { borderRadius: 10 },
  dot: { width: 4, height: 4, marginHorizontal: 2, borderRadius: 4, backgroundColor: '$white', opacity: 0.8 },
  activeDot: { backgroundColor: '$primaryColorRed', opacity: 1 },
});
