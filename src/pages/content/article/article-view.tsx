import { useEffect, useState } from 'react';
import { useEnv } from '@/app/shell/contexts';
import { LoadFailed } from '@/app/shell/load-failed';
import { NoPage } from '@/app/shell/no-page';
import { PageContainer } from '@/app/shell/page-container';
import { IconButton } from '@/components/icon/icon-button';
import { ViewMoreModal } from '@/components/more-sheet/view-more-modal';
import { useIntl } from '@/i18n/intl';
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
  useEffect(() => {
    ask({ id: articleId });
  }, [ask, articleId]);
  const [isMoreOpen, setIsMoreOpen] = useState(false);

  const article = answer?.article;
  const shareData = article && {
    title: article.title,
    image: article.headImageUrl && formatImgOssPath(article.headImageUrl),
    url: `${url}/article?articleId=${articleId}`,
  };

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
              onPress={() => setIsMoreOpen(true)}
              iconStyle={styles.icon}
            />
          </>
        )
      }
    >
      {failed ? (
        <LoadFailed onRetry={() => ask({ id: articleId })} />
      ) : article ? (
        <Article {...props} data={{ ...article, content: formatContet(article.content) }} />
      ) : answer ? (
        <NoPage />
      ) : null}
      <ViewMoreModal
        visible={isMoreOpen}
        onClose={() => setIsMoreOpen(false)}
        btns={['message', 'home', 'cart']}
      />
      <Loading toast visible={loading} />
    </PageContainer>
  );
}

const styles = createStyle({
  icon: { color: '$colorIconBase' },
});
