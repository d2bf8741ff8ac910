/*
 * Lays out a configured set of pictures as a plain stack, an autoplaying carousel, a horizontal
 * strip or pages of icons. The exported group takes its pictures from a launch plan if there is
 * one and from the design otherwise, and shows an empty block when the list is empty. It wraps
 * navigation in a handler that also records taps on planned pictures, then passes that handler and
 * the whole config down. A switch on the image type chooses the container. Containers and large
 * pictures get their height from the same hook, so they have to keep using it to stay aligned.
 */
import { Text, View } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { Touchable } from '@/components/layout/touchable';
import { Wrapper } from '@/components/layout/wrapper';
import { Carousel } from '@/kit/carousel/carousel';
import { cdnPathForDesign, useScaledSize } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';
import { toPages } from '@/utils/to-pages';
import { ExposeView } from '@/utils/tracking/expose';
import { trackEvent } from '@/utils/tracking/track';
import type { DesignComponentProps, DesignPicture } from '../../design-component';
import { EmptyBlock } from '../../empty-block';
import type { GotoPage } from '../../use-goto-page';
import { type LaunchedConfig, useLaunchPlan } from '../use-launch-plan';
import { useFullWidth } from '../widths';

export interface ImageGroupConfig extends LaunchedConfig {
  imageType: 'single' | 'carousel' | 'bigImageScroll' | 'smallImageScroll';
  imageItems: DesignPicture[];
  /** Height of a full-width picture for a window width of 375. */
  listHeight: number;
  /** Seconds per slide. */
  carouselSlider: number;
  /** Number of small pictures per page. */
  rowCount: number;
  columnCount: number;
  /** "circle" for rounded corners. */
  chamfer: string;
}

/**
 * The whole design context is passed along because the hooks for width and height read it as well
 * as the picture's own options.
 */
interface PictureProps {
  picture: DesignPicture;
  config: DesignComponentProps<ImageGroupConfig>['designContext'];
  open: GotoPage;
}

/** Shows pictures in a column, a row, a carousel, or pages of icons. */
export function ImageGroup({ id, designContext, gotoPage, ...page }: DesignComponentProps<ImageGroupConfig>) {
  const { plan, record, isPlanned, tracking } = useLaunchPlan(designContext, page.currentPageName);
  // A plan takes precedence even if it has no imageList: the list is then empty and the design's
  // own pictures are not used instead. Plan entries get src and link because the picture
  // components read those names.
  const pictures = plan
    ? (plan.imageList ?? []).map(entry => ({ ...entry, src: entry.imageUrl, link: entry.linkUrl }))
    : (designContext.imageItems ?? []);
  // Must stay above the early return, because React needs the same hooks in the same order on
  // every render.
  const height = useHeight(designContext);
  if (!pictures.length) {
    const { imageType, rowCount = 0 } = designContext;
    // Icons have a fixed height per row, so 2 rows reserve 2 * 88 = 176. A missing rowCount
    // reserves 0. The other types reserve the scaled height of a large picture.
    const loadingHeight = imageType === 'smallImageScroll' ? rowCount * ICON_HEIGHT : height;
    return <EmptyBlock record={record} loadingHeight={loadingHeight} />;
  }

  const open: GotoPage = link => {
    // The event is sent before gotoPage runs, and only for planned pictures. Pictures of the
    // design itself navigate without this event.
    if (isPlanned) {
      const args = { Um_Key_TargetUrl: link, Um_Key_Url: page.currentUrl ?? '', ...NO_ITEM };
      trackEvent({ eventId: 'Um_Event_pageClick', args });
    }
    gotoPage(link);
  };
  return (
    <ExposeView
      nativeID={id}
      isExpose={isPlanned}
      exposeParams={{ Um_Event_Id: 'Um_Event_PageExposure', ...tracking }}
    >
      <Pictures pictures={pictures} config={designContext} open={open} />
    </ExposeView>
  );
}

/** Includes the title. */
const ICON_HEIGHT = 88;

/**
 * A listHeight of 0 counts as not set and becomes 148, just like a missing one.
 */
const useHeight = ({ listHeight }: Partial<ImageGroupConfig>) => useScaledSize(listHeight || 148);

const NO_ITEM = { Um_Key_GoodsID: '', Um_key_ShopID: '', Um_Key_ActivityPrice: '' };

function Pictures({ pictures, config, open }: Omit<PictureProps, 'picture'> & { pictures: DesignPicture[] }) {
  const { imageType, carouselSlider, rowCount = 0, columnCount = 0 } = config;
  const height = useHeight(config);
  const width = useFullWidth(config);
  // The elements are created for every type, but those that no branch returns are never mounted.
  // For the icon pages this costs no image request.
  const large = pictures.map((picture, index) => (
    <ImageView key={index} picture={picture} config={config} open={open} />
  ));
  const dots = { dots: true, dotStyle: styles.dot, dotActiveStyle: styles.activeDot };
  switch (imageType) {
    case 'single':
      return large;
    // The interval is converted from seconds to milliseconds: 3 gives 3000, while 0 or a missing
    // value gives 1500. The ground is clipped to the same height as the pictures, so both must
    // come from useHeight.
    case 'carousel':
      return (
        <Carousel
          autoplay
          infinite
          autoplayInterval={(carouselSlider || 1.5) * 1000}
          {...dots}
          sliderWidth={width}
          style={[styles.ground, config.chamfer === 'circle' && styles.roundGround, { height }]}
        >
          {large}
        </Carousel>
      );
    case 'bigImageScroll':
      return (
        <ScrollView horizontal style={{ height }}>
          {large}
        </ScrollView>
      );
    case 'smallImageScroll': {
      // Number of icons on a full page, for example 2 rows of 4 columns = 8.
      const size = rowCount * columnCount;
      // Rows on the fullest page, so a short list leaves no blank rows. With 4 columns and a size
      // of 8, 3 pictures need 1 row (88 high), 5 need 2 (176), and 20 are capped at 8 and also
      // need 2. Without columns this is 0 / 0, or NaN, which the fallback in the height below
      // turns into 0.
      const lines = Math.ceil(Math.min(pictures.length, size) / columnCount);
      return (
        <Carousel
          {...dots}
          dotStyle={[styles.dot, styles.dotOnWhite]}
          sliderWidth={width}
          style={[styles.ground, { height: lines * ICON_HEIGHT || 0 }]}
        >
          {toPages(pictures, size).map((page, index) => (
            <View key={index} style={styles.iconPage}>
              {page.map((picture, place) => (
                <SmallImageView key={place} picture={picture} config={config} open={open} />
              ))}
            </View>
          ))}
        </Carousel>
      );
    }
    // The type comes from configuration, so an unknown value can arrive at run time. It renders
    // nothing inside the exposure wrapper.
    default:
      return null;
  }
}

/** A full-width picture with a title at the bottom. */
export function ImageView({ picture: { src, link, title }, config, open }: PictureProps) {
  // One box serves both the image request and the style, so the requested size matches the
  // displayed one. The picture is stretched to fill it, whatever its own proportions are.
  const box = { width: useFullWidth(config), height: useHeight(config) };
  return (
    <Touchable
      aria-label={title}
      onPress={() => link && open(link)}
      style={[styles.picture, config.chamfer === 'circle' && styles.round]}
    >
      <CommonImage source={cdnPathForDesign({ src, ...box })} resizeMode="stretch" style={box} />
      {title ? (
        <Wrapper start="rgba(0,0,0,0)" end="#000" style={styles.band}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </Wrapper>
      ) : null}
    </Touchable>
  );
}

/** An icon with a title below it. */
export function SmallImageView({ picture: { src, link, title }, config, open }: PictureProps) {
  // The share of the row decides where icons wrap: 4 columns give 25% each, so the fifth icon
  // starts a new row. A columnCount of 0 or none gives 100% instead of dividing by zero. A picture
  // without a link still reacts to touch but opens nothing.
  return (
    <Touchable
      aria-label={title}
      onPress={() => link && open(link)}
      style={[styles.icon, { width: `${100 / (config.columnCount || 1)}%` }]}
    >
      <CommonImage
        source={cdnPathForDesign({ src, width: 48, height: 48 })}
        resizeMode="stretch"
        style={[styles.small, config.chamfer === 'circle' && styles.roundIcon]}
      />
      {title ? (
        <Text numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.caption}>
          {title}
        </Text>
      ) : null}
    </Touchable>
  );
}

/**
 * The icon's height has to hold its content: 8 padding + 48 picture + 16 caption + 8 padding = 80
 * of the 88. Enlarging one of these means raising ICON_HEIGHT, from which the carousel's height is
 * calculated.
 */
const styles = createStyle({
  ground: { backgroundColor: '$white' },
  // Rounder than the pictures. Otherwise it would shine through at their corners on a dark page.
  roundGround: { borderRadius: 10 },
  dot: { width: 4, height: 4, marginHorizontal: 2, borderRadius: 4, backgroundColor: '$white' },
  dotOnWhite: { backgroundColor: '$lightGray' },
  activeDot: { backgroundColor: '#CC342C' },
  picture: { flexShrink: 0, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  round: { borderRadius: 8 },
  band: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Leaves space for the dots of the carousel.
  title: { text: 'body', width: 158, marginBottom: 16, color: '$white', textAlign: 'center' },
  iconPage: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: '$white' },
  icon: { alignItems: 'center', height: ICON_HEIGHT, paddingVertical: 8 },
  small: { width: 48, height: 48 },
  roundIcon: { borderRadius: 16 },
  // Above the dots.
  caption: { text: 'note', lineHeight: 16, textAlign: 'center' },
});
