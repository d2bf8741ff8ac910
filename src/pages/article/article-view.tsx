/*
 * Loads one article by its id and shows a spinner, a retry screen, the article or an empty page
 * inside a page frame. `load` asks the service through `useLatestAnswer`, runs on mount and again
 * when `articleId` changes, and doubles as the retry handler. The answer is turned into display
 * data and share data, and its state picks the one `content` node to show. `headTitle` shapes the
 * frame: with it, the default title is replaced and the share and more buttons disappear.
 */
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useEnv } from '@/app/shell/contexts';
import { Empty } from '@/app/shell/empty';
import { LoadFailed } from '@/app/shell/load-failed';
import { PageContainer } from '@/app/shell/page-container';
import { IconButton } from '@/components/icon/icon-button';
import { ViewMoreModal } from '@/components/more-sheet/view-more-modal';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { getApiItemContentArticleQuery } from '@/services/item';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { formatImgOssPath } from '@/utils/image-address';
import { formatContet } from '@/utils/rich-text';
import { createStyle } from '@/utils/theme';
import { Article, type ArticleProps } from './article';
import { ArticleShareButton } from './article-share-button';

interface ArticleViewProps extends Omit<ArticleProps, 'data'> {
  articleId?: string | number;
}

/** A page with one article. Under a `headTitle` it is an agreement or a notice, else a story to share. */
export function ArticleView({ articleId = '', ...props }: ArticleViewProps) {
  const { formatMessage } = useIntl();
  const { url } = useEnv();
  const { answer, loading, failed, ask } = useLatestAnswer(getApiItemContentArticleQuery);
  // Keeps its identity as long as `ask` and `articleId` stay the same. The effect below depends on
  // that: a new function on each render would send a request each time.
  const load = useCallback(() => ask({ id: articleId }), [ask, articleId]);
  useEffect(() => {
    load();
  }, [load]);
  // Runs `formatContet` once per answer instead of on each render, and copies the article so that
  // the answer itself stays unchanged. The result is falsy if the answer holds no article, which
  // leads to the empty page below.
  const article = useMemo(
    () => answer?.article && { ...answer.article, content: formatContet(answer.article.content) },
    [answer],
  );
  // Falsy without an article, which keeps the share button away. For id 12 the shared address ends
  // in `/article?articleId=12`.
  const shareData = article && {
    title: article.title,
    image: article.headImageUrl && formatImgOssPath(article.headImageUrl),
    url: `${url}/article?articleId=${articleId}`,
  };
  const [isMoreOpen, setMoreOpen] = useState(false);
  const closeMore = () => setMoreOpen(false);

  let content: ReactNode;
  // The second test covers a render with neither an answer nor a failure, such as one before the
  // effect has run, where the empty page would otherwise flash up. Failure is checked before the
  // article, so it wins over an answer that is still held.
  if (loading || !(answer || failed)) {
    content = (
      <View style={styles.loading}>
        <Loading />
      </View>
    );
  } else if (failed) content = <LoadFailed onRetry={load} />;
  else if (article) content = <Article {...props} data={article} />;
  else {
    content = (
      <Empty
        imgOpt={{ img: require('@/images/empty/content.png'), width: 160, height: 160 }}
        emptyLabel={<FormattedMessage id="common.busy.content" defaultMessage="抱歉，您访问的页面不存在" />}
      />
    );
  }

  return (
    <PageContainer
      title={
        props.headTitle || formatMessage({ id: 'article.articleDetail.title', defaultMessage: '文章详情' })
      }
      isHideHome={!props.headTitle}
      rightContent={
        props.headTitle ? null : (
          <>
            {shareData ? <ArticleShareButton shareData={shareData} /> : null}
            <IconButton
              icon="more"
              label={formatMessage({ id: 'common.viewMoreModal.viewMore', defaultMessage: '更多' })}
              onPress={() => setMoreOpen(true)}
              iconStyle={styles.icon}
            />
          </>
        )
      }
    >
      {content}
      <ViewMoreModal visible={isMoreOpen} onClose={closeMore} btns={['message', 'home', 'cart']} />
    </PageContainer>
  );
}

const styles = createStyle({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$colorIconBase' },
});
