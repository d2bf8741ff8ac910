/*
 * Shows a section header and below it the published articles of the configured categories, page by
 * page. The header is rendered in any case. Without category ids the empty state replaces the
 * list, so `Articles` isn't mounted and its pagination never starts. With ids, `Articles` decides
 * between loading, failure, empty state and rows, and uses the same `loadMore` for retries and for
 * further pages. A tap on an article navigates directly by its id, while the links of the header
 * and the empty state go through `gotoPage`.
 */
import { Text, View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { LoadFailed, RetryLine } from '@/app/shell/load-failed';
import { CommonImage } from '@/components/image/common-image';
import { Touchable } from '@/components/layout/touchable';
import { FeedEnd } from '@/components/scroll/page-scroll';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { NavigationService } from '@/platform/navigation';
import { getApiItemContentArticlePage } from '@/services/item';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { cdnPath } from '@/utils/image-address';
import { createStyle, themes } from '@/utils/theme';
import type { DesignComponentProps, DesignPicture } from '../../design-component';
import { SectionHeader } from '../section-header/section-header';

export interface ArticleCenterConfig {
  /** Category ids. */
  ids: string;
  /**
   * Only a missing title is replaced by the translated default. An empty string is passed on as it
   * is.
   */
  titleWords: string;
  /**
   * Becomes the title only if its `src` contains "http". Otherwise the header shows the text.
   */
  titlePicUrl: DesignPicture;
  titlePicWidth: number;
  iconUrl: DesignPicture;
  moreWords: string;
  moreColor: string;
  moreNavigateUrl: string;
  blockBackgroundColor: string;
  /** Margin below each article. */
  blockMargin: number | string;
  /** "1" shows the dates of the articles. */
  isShowContentTime: string;
}

type Props = DesignComponentProps<ArticleCenterConfig>;

/** Shows the articles of some categories. */
export function DesignArticleCenter({ designContext, gotoPage }: Props) {
  const { formatMessage } = useIntl();
  const { ids, titleWords, titlePicUrl, titlePicWidth = 50, iconUrl } = designContext;
  // One colour serves both the words and the icon of the link, so they can't differ.
  const { moreWords, moreColor = themes.$colorTextAssist, moreNavigateUrl } = designContext;
  // `ids` is also the key of `Articles`: when the categories change, the list is mounted anew and
  // its pagination starts over instead of keeping rows of the former categories.
  return (
    <View>
      <SectionHeader
        showTitle
        headerType={titlePicUrl?.src?.includes('http') ? 'image' : 'text'}
        sectionTitle={titlePicUrl}
        picWidth={titlePicWidth}
        titleText={
          titleWords ?? formatMessage({ id: 'user.articleCenter.articleCenter', defaultMessage: '文章中心' })
        }
        titleColor={themes.$colorText}
        showIcon={!!iconUrl?.src}
        iconImage={iconUrl}
        moreWords={moreWords}
        moreColor={moreColor}
        moreIconColor={moreColor}
        moreLink={moreNavigateUrl}
        gotoPage={gotoPage}
      />
      {ids ? (
        <Articles key={ids} ids={ids} designContext={designContext} gotoPage={gotoPage} />
      ) : (
        <NoArticles gotoPage={gotoPage} />
      )}
    </View>
  );
}

/**
 * Expects `ids` not to be empty, which the caller checks. They come as a separate prop for that
 * reason, although `designContext` holds them too.
 */
function Articles({
  ids,
  designContext,
  gotoPage,
}: Pick<Props, 'designContext' | 'gotoPage'> & { ids: string }) {
  const { formatMessage } = useIntl();
  const { blockBackgroundColor, blockMargin = 8, isShowContentTime } = designContext;
  // The whole string of ids goes into one request argument, and only articles with the status
  // PUBLISHED are asked for.
  const articles = usePagination({
    getData: getApiItemContentArticlePage,
    initArgs: { categoryId: ids, status: 'PUBLISHED' },
  });
  // `loadMore` has three uses below: retrying a failed first load, retrying a failed later page,
  // and fetching the next page at the end of the feed.
  const { rows, loading, error, loadMore, renderFooter } = articles;
  // Loading and failure take over the whole block only while there are no rows. Later they appear
  // below the articles, which stay readable.
  if (!rows.length) {
    // Checked before the error, so that a running request shows as loading even if an earlier
    // error is still set.
    if (loading) {
      const text = formatMessage({ id: 'design.rankingList.isLoading', defaultMessage: '加载中...' });
      return <Loading text={text} styles={styles.loading} />;
    }
    // Nothing is loading at this point, so no rows and no error means that the categories have no
    // articles.
    return error ? <LoadFailed error={error} onRetry={loadMore} /> : <NoArticles gotoPage={gotoPage} />;
  }
  // The margin can be a number or a string: 8 stays 8, "12px" gives 12, and an empty string gives
  // NaN, which becomes 0. Only an undefined margin gets the default of 8.
  const ground = {
    marginBottom: Number.parseInt(String(blockMargin), 10) || 0,
    backgroundColor: blockBackgroundColor || themes.$white,
  };
  // After an error the retry line replaces `FeedEnd`. Otherwise reaching the end would request the
  // failed page again without a tap by the user.
  return (
    <View>
      {rows.map(({ id, title, headImageUrl, createdAt }, index) => (
        <Touchable
          key={index}
          onPress={() => NavigationService.navigate('Article', { articleId: id })}
          style={[styles.card, ground]}
        >
          <View style={styles.texts}>
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            {isShowContentTime === '1' ? (
              <Text style={styles.day}>{formatDate(createdAt, 'day')}</Text>
            ) : null}
          </View>
          {headImageUrl ? (
            <CommonImage
              source={{ uri: cdnPath({ src: headImageUrl, width: 48, height: 48 }) }}
              style={styles.picture}
            />
          ) : (
            <View style={styles.picture} />
          )}
        </Touchable>
      ))}
      {error ? (
        <RetryLine error={error} onRetry={loadMore} style={styles.retry} />
      ) : (
        <FeedEnd onReach={loadMore}>{renderFooter('articles')}</FeedEnd>
      )}
    </View>
  );
}

/**
 * Serves two cases: no categories configured, and categories without articles. The button offers
 * the search page as a way on.
 */
function NoArticles({ gotoPage }: Pick<Props, 'gotoPage'>) {
  const { formatMessage } = useIntl();
  return (
    <Empty
      imgOpt={{ img: require('@/images/empty/search.png'), width: 150, height: 150 }}
      emptyLabel={<FormattedMessage id="design.rankingList.temporarilyNoData" defaultMessage="暂无数据" />}
      buttonText={
        <Button type="primary" onPress={() => gotoPage('/search')} style={styles.look}>
          {formatMessage({ id: 'design.rankingList.justLookAround', defaultMessage: '随便逛逛' })}
        </Button>
      }
      style={styles.nothing}
    />
  );
}

/**
 * `loading` and `nothing` share the height of 190, so the block doesn't shrink when loading ends
 * without articles. `picture` also sizes the blank view of articles without an image, which keeps
 * the text column equally wide in each card.
 */
const styles = createStyle({
  loading: { height: 190 },
  nothing: { minHeight: 190, paddingVertical: 24, backgroundColor: '$white' },
  look: { width: 152, marginTop: 16 },
  card: { flexDirection: 'row', justifyContent: 'space-between', padding: 12, borderRadius: 8 },
  texts: { flex: 1 },
  title: { text: 'body' },
  day: { text: 'hint', marginTop: 8 },
  picture: { width: 48, height: 48, marginLeft: 16, borderRadius: 4 },
  retry: { paddingTop: 8, paddingBottom: 16 },
});
