/*
 * Loads an article by id and frames it with the page header, the share button and the "more"
 * sheet. The record goes through `getArticle`, which drops users' posts, then `RecordView` hands
 * the data to `Article`, or shows the not-found page. The remaining props pass straight through to
 * `Article`.
 */
import { useState } from 'react';
import { useEnv } from '@/app/shell/contexts';
import { PageContainer } from '@/app/shell/page-container';
import { PageNotFound } from '@/app/shell/page-not-found';
import { RecordView } from '@/app/shell/record-view';
import { IconButton } from '@/components/icon/icon-button';
import { ViewMoreModal } from '@/components/more-sheet/view-more-modal';
import { useIntl } from '@/i18n/intl';
import { isNative } from '@/platform/flags';
import { getApiItemContentArticleQuery } from '@/services/item';
import type { Id } from '@/services/types/query';
import { useRecord } from '@/utils/hooks/use-record';
import { formatImgOssPath } from '@/utils/image-address';
import { formatContet } from '@/utils/rich-text';
import { createStyle } from '@/utils/theme';
import { Article, type ArticleProps } from './article';
import { ArticleShareButton } from './article-share-button';

interface ArticleViewProps extends Omit<ArticleProps, 'data'> {
  /**
   * Falls back to an empty string in `ArticleView`, so the query and the share link always have a
   * value to work with.
   */
  articleId?: string | number;
}

/** Returns an article of the airline. A link may contain the id of a user's post, which must not be rendered as HTML. */
async function getArticle(query: { id: Id }) {
  const { article } = await getApiItemContentArticleQuery(query);
  // Returning undefined makes a user's post look like a missing article: the page shows
  // `PageNotFound`, and no share button appears.
  return article?.articleType === 'UGC' ? undefined : article;
}

/** Shows an article. With a `headTitle` it is an agreement or a notice, otherwise the user can share it. */
export function ArticleView({ articleId = '', ...props }: ArticleViewProps) {
  const { formatMessage } = useIntl();
  const { url } = useEnv();
  const record = useRecord(getArticle, { id: articleId }, { showsCached: true });
  const [isMoreOpen, setIsMoreOpen] = useState(false);

  const article = record.answer;
  // Decides the header. With a title, neither the share button nor the "more" button is rendered,
  // so the sheet below has nothing to open it. The title also reaches `Article` through `props`,
  // which then omits its own heading.
  const { headTitle } = props;
  // Stays undefined until there is an article, which keeps the share button away while loading.
  // The link carries only the id, for example `/article?articleId=82002`, so a title or buttons
  // given to this page aren't shared.
  const shareData = article && {
    title: article.title,
    image: article.headImageUrl && formatImgOssPath(article.headImageUrl),
    url: `${url}/article?articleId=${articleId}`,
  };

  // `data` comes after the spread props, and its `content` is the formatted copy, so `Article`
  // doesn't see the raw text of the record.
  return (
    <PageContainer
      title={headTitle || formatMessage({ id: 'article.articleDetail.title', defaultMessage: '文章详情' })}
      rightContent={
        headTitle ? null : (
          <>
            {isNative && shareData ? <ArticleShareButton shareData={shareData} /> : null}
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
      <RecordView record={record} empty={<PageNotFound />}>
        {data => <Article {...props} data={{ ...data, content: formatContet(data.content) }} />}
      </RecordView>
      <ViewMoreModal
        visible={isMoreOpen}
        onClose={() => setIsMoreOpen(false)}
        btns={['message', 'home', 'cart']}
      />
    </PageContainer>
  );
}

const styles = createStyle({
  icon: { color: '$colorIconBase' },
});
