/*
 * Renders a bar of fixed height in which messages rotate vertically beside a link to more. The
 * messages come from the launch plan when there is one, otherwise from the component's own
 * configuration, and both end up in the same shape so that rendering treats them alike. Without a
 * single message that has text, an empty block takes the place of the bar and receives the record
 * of the plan. A tap on a message goes through `open`, which tracks planned content before it
 * leaves the page. The link to more goes straight to `gotoPage` and sends no event here.
 */
import { Text, type TextStyle, View } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import { Touchable } from '@/components/layout/touchable';
import { FormattedMessage } from '@/i18n/intl';
import { Carousel } from '@/kit/carousel/carousel';
import { openAddress } from '@/platform/system';
import { useScale } from '@/utils/design-sizes';
import { cdnPath } from '@/utils/image-address';
import { createStyle, themes } from '@/utils/theme';
import { ExposeView } from '@/utils/tracking/expose';
import { trackEvent } from '@/utils/tracking/track';
import type { DesignComponentProps, DesignPicture } from '../../design-component';
import { EmptyBlock } from '../../empty-block';
import { toNodeStyle } from '../../node-style';
import { NO_TEXT } from '../text/text';
import { type LaunchedConfig, useLaunchPlan } from '../use-launch-plan';

/**
 * News of a launch plan are mapped to this shape too, so a field added here needs a counterpart
 * there.
 */
export interface AnnouncementMessage {
  content?: string;
  linkUrl?: string;
  iconImg?: DesignPicture;
  /** With or without "#". */
  backgroundColor?: string;
}

export interface AnnouncementConfig extends LaunchedConfig {
  message: AnnouncementMessage[];
  fontSize: number;
  /** Relative to the font size. */
  lineHeight: number;
  fontColor: string;
  fontWeight: number | string;
  moreLink: string;
}

/**
 * Bar, carousel and slides share this height, and the empty block gets it as its loading height.
 * Change it only here, or the slides no longer fill the bar.
 */
const HEIGHT = 40;

/**
 * "ff0000" becomes "#ff0000", while "#fff" stays as it is. An empty or missing colour passes
 * through unchanged, so that the style never gets a lone "#".
 */
const withSign = (colour?: string) => (colour && !colour.includes('#') ? `#${colour}` : colour);

/** Shows news one at a time, with a link to more. */
export function Announcement({
  id,
  designContext,
  gotoPage,
  ...page
}: DesignComponentProps<AnnouncementConfig>) {
  // The default weight applies only when the value is undefined. The font colour falls back to the
  // theme further down, and does so for an empty string too.
  const { fontColor, fontWeight = 400, moreLink } = designContext;
  // An empty value also counts as none: Android crashes on texts of size 0.
  const fontSize = designContext.fontSize || 16;
  // A factor, not a height: with font size 16, scale 1 and factor 1.5 the line is 24 high. 0
  // counts as none, because the product would be a line without height.
  const lineHeight = designContext.lineHeight || 1;
  const scale = useScale();
  const { plan, record, isPlanned, tracking } = useLaunchPlan(designContext, page.currentPageName);
  // An existing plan wins even without news: a missing `newsList` gives an empty list, not the
  // configured messages. The icon address is wrapped in `src` because the slides read it from
  // there.
  const messages: AnnouncementMessage[] = plan
    ? (plan.newsList ?? []).map(news => ({ ...news, iconImg: { src: news.iconUrl } }))
    : (designContext.message ?? []);
  // One message with text is enough to show the bar. Messages without text then stay in the
  // rotation and show the NO_TEXT message in a quieter colour. Hooks have to stay above this
  // return, since their number must not change between renders.
  if (!messages.some(({ content }) => content)) return <EmptyBlock record={record} loadingHeight={HEIGHT} />;

  // The default covers messages without a `linkUrl`, so that both the event and `startsWith` get a
  // string.
  function open(link = '') {
    // The event is sent before the navigation, and only for content of a launch plan.
    if (isPlanned) {
      trackEvent({
        eventId: 'Um_Event_pageClick',
        args: {
          ...tracking,
          Um_Key_TargetUrl: link,
          Um_Key_Url: page.currentUrl ?? '',
          Um_Key_GoodsID: '',
          Um_key_ShopID: '',
          Um_Key_SalePrice: '',
          Um_Key_ActivityPrice: '',
        },
      });
    }
    // The prefix matches "https" as well. Everything else, including an empty link, is left to
    // `gotoPage`.
    if (link.startsWith('http')) openAddress(link);
    else gotoPage(link);
  }

  // Only the corner radii of the block's own styles are used here.
  const { borderTopLeftRadius, borderTopRightRadius, borderBottomLeftRadius, borderBottomRightRadius } =
    toNodeStyle({ ...designContext.__styles });
  // The slides need the corners as well as the bar: a slide with its own background colour would
  // otherwise paint square corners over the rounded ones.
  const corners = {
    borderTopLeftRadius,
    borderTopRightRadius,
    borderBottomLeftRadius,
    borderBottomRightRadius,
  };
  return (
    <View style={[styles.bar, corners]}>
      <ExposeView
        nativeID={id}
        isExpose={isPlanned}
        exposeParams={{ Um_Event_Id: 'Um_Event_PageExposure', ...tracking }}
        style={styles.news}
      >
        <Carousel vertical autoplay infinite autoplayInterval={2000} style={styles.slides}>
          {messages.map(({ content, linkUrl, iconImg, backgroundColor }, index) => (
            <Touchable
              key={index}
              role="link"
              onPress={() => open(linkUrl)}
              style={[styles.slide, corners, { backgroundColor: withSign(backgroundColor) }]}
            >
              <CommonImage
                source={
                  iconImg?.src
                    ? { uri: cdnPath({ src: iconImg.src, width: 40, height: 40 }) }
                    : require('../../images/alert.png')
                }
                style={styles.icon}
              />
              <Text
                numberOfLines={1}
                style={[
                  styles.text,
                  {
                    color: fontColor || themes.$colorTextBase,
                    fontSize,
                    fontWeight: String(fontWeight) as TextStyle['fontWeight'],
                    lineHeight: fontSize * scale * lineHeight,
                  },
                  !content && styles.missing,
                ]}
              >
                {content || <FormattedMessage {...NO_TEXT} />}
              </Text>
            </Touchable>
          ))}
        </Carousel>
      </ExposeView>
      <Touchable role="link" onPress={() => gotoPage(moreLink)} style={styles.more}>
        <FormattedMessage id="common.viewMoreModal.viewMore" defaultMessage="更多" style={styles.moreText} />
      </Touchable>
    </View>
  );
}

/**
 * `news` takes the width that the link to more leaves free, and `text` does the same beside the
 * icon, so a long message is cut to one line instead of pushing the link out.
 */
const styles = createStyle({
  bar: { flexDirection: 'row', alignItems: 'center', height: HEIGHT, backgroundColor: '$white' },
  news: { flex: 1 },
  slides: { height: HEIGHT },
  slide: { flexDirection: 'row', alignItems: 'center', width: '100%', height: HEIGHT, overflow: 'hidden' },
  icon: { width: 40, height: 40, marginRight: 12 },
  text: { flex: 1 },
  missing: { color: '$colorTextAssist' },
  more: { justifyContent: 'center', height: HEIGHT, paddingLeft: 12, paddingRight: 8 },
  moreText: { text: 'hint', lineHeight: 16 },
});
