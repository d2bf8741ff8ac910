/*
 * Shows the comments of one article as a paged list of threads, and lets the user write, answer or
 * delete them. Two requests feed it: the pages of comments, and the statistics that supply the
 * number in the title. The composer and the deletion hook each bring a sheet, rendered at the end
 * of the page, and report back through callbacks that refresh the list and the count together.
 */
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { PagedList } from '@/components/list/paged-list';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { getApiItemContentCommentPageCommentWithChildren } from '@/services/item';
import { CONTENT_TARGET_TYPE } from '@/utils/constants/content';
import { usePagination } from '@/utils/hooks/use-pagination';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { CommentFoot } from '../discussion/comment-foot';
import { CommentThread } from '../discussion/comment-thread';
import { useComposer } from '../discussion/use-composer';
import { useDeletion } from '../discussion/use-deletion';
import { getStatistics } from '../statistics';

/**
 * Only `articleId` is required; `ownerId` is merely handed on to the composer.
 */
export const params = { articleId: needed(text), ownerId: text };

/**
 * The key remounts the whole page for another article, so its pages, count and sheets start anew
 * instead of keeping the state of the previous one.
 */
export default function ArticleComment() {
  const { articleId = '', ownerId } = useRouteParams(params);
  return <Comments key={articleId} articleId={articleId} ownerId={ownerId} />;
}

function Comments({ articleId, ownerId }: { articleId: string; ownerId?: string }) {
  const { formatMessage } = useIntl();
  const statistics = useRecord(getStatistics, articleId, { hasToast: true });
  const comments = usePagination({
    getData: getApiItemContentCommentPageCommentWithChildren,
    initArgs: { targetId: articleId, targetType: CONTENT_TARGET_TYPE.ugcArticle, replySize: 4 },
  });
  // Refreshes both sources, because a change to the comments affects the number in the title too.
  // It serves deletions and replies, which concern threads that are already in the list, so it
  // doesn't ask for a fresh start with `'init'`.
  const refetch = () => {
    comments.refresh();
    statistics.refresh();
  };
  const composer = useComposer({
    articleId,
    ownerId,
    // `repliedTo` is set when the text answers a comment, as opposed to one written from the foot
    // of the page.
    onSent(repliedTo) {
      // A new comment is at the top.
      if (repliedTo) return refetch();
      comments.refresh('init');
      statistics.refresh();
    },
  });
  const deletion = useDeletion(refetch);
  // The zeros only keep the sum valid while there is no answer; the title then shows no number at
  // all. Replies count as comments here: 12 comments and 5 replies give 评论(17).
  const { commentCount = 0, replyCommentCount = 0 } = statistics.answer ?? {};
  return (
    <PageContainer
      title={
        statistics.answer
          ? formatMessage(
              { id: 'article.articleComment.title', defaultMessage: '评论({commentNum})' },
              { commentNum: commentCount + replyCommentCount },
            )
          : formatMessage({ id: 'ugc.message.tab.comment', defaultMessage: '评论' })
      }
      style={styles.page}
    >
      <PagedList
        pages={comments}
        keyExtractor={({ id }) => String(id)}
        // Each refetch also updates texts such as "3小时前".
        extraData={[comments.refetching]}
        renderItem={({ item }) => (
          <CommentThread comment={item} onReply={composer.write} onDelete={deletion.offer} />
        )}
        empty={
          <Empty
            imgOpt={{ img: require('@/images/empty/comment.png'), width: 160, height: 160 }}
            emptyLabel={<FormattedMessage id="member.browserRecord.noRecord" defaultMessage="暂无记录" />}
            style={styles.empty}
          />
        }
        contentContainerStyle={styles.list}
      />
      <CommentFoot
        placeholder={formatMessage({ id: 'content.comment.placeholder', defaultMessage: '说点什么吧… …' })}
        onPress={() => composer.write()}
      />
      {composer.sheet}
      {deletion.sheet}
    </PageContainer>
  );
}

const styles = createStyle({
  page: { backgroundColor: '$white' },
  list: { paddingHorizontal: 12 },
  empty: { flex: 0 },
});
