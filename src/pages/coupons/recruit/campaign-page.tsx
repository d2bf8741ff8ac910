/*
 * Lays out a page of the sign-up campaign: a header with the records button, a background picture,
 * the title picture, the caller's children, the description and the foot. The design comes from
 * campaign.answer, which is undefined until it has loaded, so each part of the design has a
 * fallback or is left out. The children are outside RecordView and show whatever the state of the
 * request.
 */
import type { ReactNode } from 'react';
import { Text, useWindowDimensions } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { StartOver } from '@/app/shell/start-over';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { Section } from '@/components/page/section';
import { AutoHeightImage } from '@/components/product/auto-height-image';
import { HtmlContentView } from '@/components/rich-text/html-content-view';
import { PageScroll } from '@/components/scroll/page-scroll';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { canRetry } from '@/services/request-error';
import { hasContent } from '@/utils/rich-text';
import { createStyle } from '@/utils/theme';
import type { useCampaign } from './campaign';

interface CampaignPageProps {
  /** Name of the page for screen readers. The picture contains the visible title. */
  name: string;
  /**
   * The whole record and not only its answer, because RecordView needs it and the foot depends on
   * its error.
   */
  campaign: ReturnType<typeof useCampaign>;
  /** Selects the campaign's title picture and description. */
  audience: 'inviter' | 'friend';
  /** Header button that opens the list of sign-ups. */
  records: { label: string; onPress: () => void };
  /**
   * Follows the scroll area, so it stays in place while the content scrolls. It appears once there
   * is an answer, or after an error that canRetry accepts.
   */
  foot?: ReactNode;
  children?: ReactNode;
}

/** Page frame with the design that the back end defines for the campaign. */
export function CampaignPage({ name, campaign, audience, records, foot, children }: CampaignPageProps) {
  const { formatMessage } = useIntl();
  const { width } = useWindowDimensions();
  // Without the two fallbacks, reading images.title would throw before the answer arrives. An
  // empty bgColor also gets the default colour, because of the || below.
  const { bgColor, images = {}, ...words } = campaign.answer ?? {};
  // For 'friend' this gives images.shareTitle and words.shareDesc. Neither audience falls back to
  // the other's texts: a missing title or description is left out.
  const [title, desc] =
    audience === 'inviter' ? [images.title, words.desc] : [images.shareTitle, words.shareDesc];
  // The back icon turns white only over a background picture, because white would hardly show on
  // the default colour.
  return (
    <PageContainer
      trackTitle={audience === 'inviter' ? '招募报名活动' : '活动报名'}
      isHideChat
      isHideHome
      rightContent={
        <PressArea hitSlop={6} onPress={records.onPress} style={styles.records}>
          <Text style={styles.recordsText}>{records.label}</Text>
        </PressArea>
      }
      headerStyle={styles.header}
      iconStyle={images.bg ? styles.back : undefined}
      style={{ backgroundColor: bgColor || '#F2F2F2' }}
    >
      {images.bg ? <TopImgBg source={{ uri: images.bg }} /> : null}
      <PageScroll contentStyle={styles.content}>
        <RecordView record={campaign} inline notFound={() => <StartOver />} style={styles.waiting}>
          {() =>
            title ? (
              <AutoHeightImage
                src={title}
                width={width}
                height={width / 2}
                accessibilityLabel={name}
                style={styles.title}
              />
            ) : null
          }
        </RecordView>
        {children}
        {hasContent(desc) ? (
          <Section title={formatMessage({ id: 'coupons.region.about', defaultMessage: '活动说明' })}>
            <HtmlContentView source={{ html: desc }} />
          </Section>
        ) : null}
      </PageScroll>
      {campaign.answer || (campaign.error && canRetry(campaign.error)) ? foot : null}
    </PageContainer>
  );
}

/**
 * The title's side margins of -12 cancel the content's padding of 12, so a picture as wide as the
 * window reaches both edges. Change the two together.
 */
const styles = createStyle({
  header: { backgroundColor: 'transparent' },
  back: { color: '$white' },
  records: {
    minWidth: 95,
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 12,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: '$white',
  },
  recordsText: { text: 'small', color: '$primaryColor' },
  content: { gap: 12, paddingHorizontal: 12, paddingBottom: 24 },
  waiting: { marginVertical: 24 },
  // The first card overlaps the people in the picture.
  title: { marginHorizontal: -12, marginBottom: -12 },
});
