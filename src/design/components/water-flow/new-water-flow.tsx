/*
 * Shows posts that the settings select by id, with one list of ids for each of two tabs. Each list
 * has its own record, and the selected tab decides which record supplies the articles, the loading
 * state, the error and the retry. Articles that are present take precedence over loading and
 * error, so neither of these hides them.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LoadFailed } from '@/app/shell/load-failed';
import { ArticleItem } from '@/components/article/article-item';
import { Waterfall } from '@/components/scroll/waterfall';
import { Loading } from '@/kit/loading/loading';
import { getApiItemContentArticlePage } from '@/services/item';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps } from '../../design-component';
import { ComingSoon } from './coming-soon';
import { type FeedConfig, FeedTabs, WaterFlowHeader } from './water-flow-header';

export interface NewWaterFlowConfig extends FeedConfig {
  /** Ids for the first tab, separated by commas. */
  hotArticleIdsStr: string;
  /**
   * Ids for the second tab, in the same format.
   */
  travelArticleIdsStr: string;
}

/**
 * "70001,70002" becomes two ids in one request for up to 50 posts. Defined outside the component,
 * so that the function stays the same across renders.
 */
const getArticles = (ids: string) => getApiItemContentArticlePage({ id: ids.split(','), size: 50 });

/** A feed of users' posts, with tabs for popular ones and travel. */
export function NewWaterFlow({ designContext }: DesignComponentProps<NewWaterFlowConfig>) {
  const { hotArticleIdsStr, travelArticleIdsStr, isEqualHigh, ...title } = designContext;
  const [tab, setTab] = useState(0);
  // An empty string becomes undefined, because splitting it would give a list with one empty id.
  const hot = useRecord(getArticles, hotArticleIdsStr || undefined);
  const travel = useRecord(getArticles, travelArticleIdsStr || undefined);
  const { answer, loading, error, refresh } = tab === 0 ? hot : travel;
  const articles = answer?.data ?? [];
  return (
    <View>
      {title.headerType === 'none' ? null : <WaterFlowHeader {...title} />}
      <FeedTabs current={tab} onChange={setTab} />
      {articles.length ? (
        <Waterfall
          data={articles}
          keyOf={({ id }) => id}
          isEqualHigh={isEqualHigh}
          renderItem={article => <ArticleItem data={article} />}
        />
      ) : loading ? (
        <Loading styles={styles.loading} />
      ) : error ? (
        <LoadFailed error={error} onRetry={refresh} />
      ) : (
        <ComingSoon />
      )}
    </View>
  );
}

const styles = createStyle({ loading: { height: 200 } });
