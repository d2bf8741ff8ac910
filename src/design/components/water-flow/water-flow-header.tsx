/*
 * Supplies the heading and the tabs that feeds share. The heading is a picture or a text between
 * two groups of bars. The selected tab is held by the feed: a press on one of its own tabs is
 * reported to it, while the other tabs open a screen and leave the selection alone.
 */
import { Text, View } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import { NavigationService } from '@/platform/navigation';
import { cdnPath } from '@/utils/image-address';
import { createStyle } from '@/utils/theme';
import type { DesignPicture } from '../../design-component';

interface FeedTitleConfig {
  /** "image" shows `sectionTitle` instead of the text. */
  headerType: string;
  /**
   * Without a size of its own, the picture is 68 wide and 20 high.
   */
  sectionTitle: DesignPicture & { width?: number; height?: number };
  titleText: string;
  titleColor: string;
}

export interface FeedConfig extends FeedTitleConfig {
  /** Aligns the cards in rows. */
  isEqualHigh: boolean;
}

/**
 * Heights of the bars beside the title. They rise towards it, so the right group uses the reverse
 * order: 12, 8, 2. They also serve as React keys and must therefore differ from each other.
 */
const BARS = [2, 8, 12];

export function WaterFlowHeader({
  headerType,
  sectionTitle,
  titleText,
  titleColor,
}: Partial<FeedTitleConfig>) {
  // The size goes into both the image address and the style, so the requested picture fits the
  // space it gets.
  const { src, width = 68, height = 20 } = sectionTitle ?? {};
  return (
    <View style={styles.header}>
      {headerType === 'image' ? (
        <CommonImage
          source={{ uri: cdnPath({ src, width, height }) }}
          aria-label={titleText}
          style={{ width, height }}
        />
      ) : (
        <>
          <Bars heights={BARS} />
          <Text role="heading" style={[styles.title, !!titleColor && { color: titleColor }]}>
            {titleText}
          </Text>
          <Bars heights={[...BARS].reverse()} />
        </>
      )}
    </View>
  );
}

const Bars = ({ heights }: { heights: number[] }) => (
  <View style={styles.bars}>
    {heights.map(height => (
      <View key={height} style={[styles.bar, { height }]} />
    ))}
  </View>
);

/**
 * The order matters: `FeedTabs` decides by index what a press does, so adding or moving an entry
 * needs a change there too.
 */
const TABS: MessageDescriptor[] = [
  { id: 'app.feed.popular', defaultMessage: '热门' },
  { id: 'app.feed.travel', defaultMessage: '出行' },
  { id: 'app.tab.market', defaultMessage: '好物' },
  { id: 'member.search.service', defaultMessage: '服务' },
];

interface FeedTabsProps {
  /** 0 for popular posts, 1 for travel. */
  current: number;
  /**
   * Receives 0 or 1, since the tabs after these are handled here.
   */
  onChange: (tab: number) => void;
}

/** Tabs of a feed. The first two switch it, the others open screens. */
export function FeedTabs({ current, onChange }: FeedTabsProps) {
  const { formatMessage } = useIntl();
  return (
    <Tabs
      tabs={TABS.map(title => ({ title: formatMessage(title) }))}
      page={current}
      onChange={tab => {
        // Index 2 opens the market and index 3 the service center. `onChange` isn't called for
        // them, so the feed still shows its previous tab when the user comes back.
        if (tab < 2) onChange(tab);
        else NavigationService.navigate(tab === 2 ? 'Market' : 'ServiceCenter');
      }}
      tabsBarWrapStyle={styles.tabs}
      style={styles.bottom}
    />
  );
}

const styles = createStyle({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 12 },
  title: { text: 'title', marginHorizontal: 12 },
  bars: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  bar: { width: 2, borderRadius: 1, backgroundColor: '$primaryColor' },
  tabs: { backgroundColor: 'transparent' },
  bottom: { marginBottom: 8 },
});
