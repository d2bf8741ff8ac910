/*
 * Shows products, posts and videos in one mixed waterfall. `mixPages` first spreads all entries
 * over pages, and reaching the end of the list reveals the next page without a request. The second
 * tab has no entries in this feed and shows the empty state.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { ArticleItem } from '@/components/article/article-item';
import { VideoCard, type VideoEntry } from '@/components/article/video-card';
import { ProductCard } from '@/components/product/product-card';
import { Waterfall } from '@/components/scroll/waterfall';
import type { Article } from '@/services/types/content';
import type { ItemSummary } from '@/services/types/item';
import { ListFooter } from '@/utils/hooks/list-footer';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps } from '../../design-component';
import { ComingSoon } from './coming-soon';
import { mixPages } from './mixed-pages';
import { type FeedConfig, FeedTabs, WaterFlowHeader } from './water-flow-header';

export interface WaterFlowConfig extends FeedConfig {
  videoList: VideoEntry[];
  /** Entries per page. */
  itemSize: number;
}

interface WaterFlowData {
  itemData?: ItemSummary[];
  articleData?: Article[];
}
/**
 * Entries of different kinds may share an id, so the key of a card also tells whether it is a
 * product: "true7" for product 7, "false7" for post 7.
 */
type Entry = ItemSummary | Article | VideoEntry;

/**
 * Tells the kinds apart by a characteristic field. The order decides if an entry has several of
 * them: one with `itemId` is shown as a product. An entry with none of the fields renders nothing.
 */
function renderEntry(entry: Entry) {
  if ('itemId' in entry) return <ProductCard item={entry} wrapStyle={styles.card} />;
  if ('articleType' in entry) return <ArticleItem data={entry} />;
  return 'videoFrame' in entry ? <VideoCard item={entry} /> : null;
}

/** A feed of products, posts and videos. Its data is part of the page. */
export function WaterFlow({
  designContext,
  serviceDatas,
}: DesignComponentProps<WaterFlowConfig, WaterFlowData>) {
  const { videoList, itemSize, isEqualHigh, ...title } = designContext;
  const data = serviceDatas._DATA_;
  // Memoized, so that revealing a page or switching the tab doesn't mix the entries again. Videos
  // without a `src` are dropped before mixing and take no places on a page. An empty or zero
  // `itemSize` counts as 50, because the number of pages is the total divided by it.
  const pages = useMemo(() => {
    const { itemData = [], articleData = [] } = data ?? {};
    return mixPages<Entry>(
      [itemData, articleData, (videoList ?? []).filter(({ src }) => src)],
      itemSize || 50,
    );
  }, [data, videoList, itemSize]);
  // Number of revealed pages. For 120 entries and a size of 50 it grows from 1 to 3 and stays
  // there.
  const [shown, setShown] = useState(1);
  const [tab, setTab] = useState(0);
  // Without entries the heading and the tabs are left out as well, and a gap of 40 remains.
  if (!pages.length) return <View style={styles.nothing} />;
  return (
    <View>
      <WaterFlowHeader {...title} />
      <FeedTabs current={tab} onChange={setTab} />
      {tab === 0 ? (
        <Waterfall
          data={pages.slice(0, shown).flat()}
          keyOf={(entry, index) => ('id' in entry ? `${'itemId' in entry}${entry.id}` : index)}
          isEqualHigh={isEqualHigh}
          renderItem={renderEntry}
          onEndReached={() => setShown(Math.min(shown + 1, pages.length))}
          footer={isEqualHigh && <ListFooter loading={false} hasMore={shown < pages.length} ending="feed" />}
        />
      ) : (
        <ComingSoon />
      )}
    </View>
  );
}

const styles = createStyle({ card: { marginBottom: 8 }, nothing: { height: 40 } });
