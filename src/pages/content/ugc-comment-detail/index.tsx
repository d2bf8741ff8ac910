/*
 * Shows a comment with the answers to it and lets the user reply or delete. The route's values go
 * to an inner component that owns the paged answers, the composer and the deletion. After a reply
 * is sent or a comment deleted, the answers are loaded again instead of being changed locally. The
 * sheets of both hooks are rendered at the end of the page.
 */
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, text, useRouteParams } from '@/app/shell/route-params';
import { PagedList } from '@/components/list/paged-list';
import { useIntl } from '@/i18n/intl';
import { getApiItemContentCommentPageCommentWithChildren } from '@/services/item';
import type { Comment } from '@/services/types/content';
import { CONTENT_TARGET_TYPE } from '@/utils/constants/content';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { CommentFoot } from '../discussion/comment-foot';
import { CommentRow, CommentThread, nameOf } from '../discussion/comment-thread';
import { useComposer } from '../discussion/use-composer';
import { useDeletion } from '../discussion/use-deletion';

/**
 * The two ids are enough to load the answers. The comment itself is an object handed over by the
 * previous screen, so it can't be part of a link.
 */
export const params = { commentId: needed(text), articleId: needed(text), comment: handedOver<Comment>() };

export default function CommentDetail() {
  const { commentId = '', articleId = '', comment } = useRouteParams(params);
  // The key gives another comment a fresh component, so that no answers or half-written reply
  // carry over.
  return <Answers key={commentId} commentId={commentId} articleId={articleId} comment={comment} />;
}

/**
 * Values from the route. The ids are text, so `commentId` is converted with `Number` where the
 * composer needs a numeric id.
 */
interface AnswersProps {
  commentId: string;
  articleId: string;
  /** Missing when a link has opened the screen. */
  comment?: Comment;
}

/**
 * Works without `comment`: the header is left out, and the foot replies to a substitute that
 * carries just the id and a parent id.
 */
function Answers({ commentId, articleId, comment }: AnswersProps) {
  const { formatMessage } = useIntl();
  // `topId` limits the list to answers below this comment. The comment itself isn't taken from
  // this list but from the route.
  const answers = usePagination({
    getData: getApiItemContentCommentPageCommentWithChildren,
    initArgs: { topId: commentId, targetId: articleId, targetType: CONTENT_TARGET_TYPE.ugcArticle },
  });
  const composer = useComposer({ articleId, onSent: () => answers.refresh() });
  const deletion = useDeletion(() => answers.refresh());
  // `isLast` depends on the number of rows, not only on the row's own data. `extraData` therefore
  // contains that number, so that the former last row is drawn again when more rows arrive. A
  // reply to an answer also passes the id of the top comment, which keeps it in this thread.
  return (
    <PageContainer
      title={formatMessage({ id: 'article.commentDetail.title', defaultMessage: '评论详情' })}
      style={styles.page}
    >
      <PagedList
        pages={answers}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={
          comment ? (
            <View style={styles.comment}>
              <CommentRow comment={comment} size={36} />
            </View>
          ) : null
        }
        extraData={[answers.rows.length]}
        renderItem={({ item, index }) => (
          <View style={styles.answer}>
            <CommentThread
              comment={item}
              isLast={index === answers.rows.length - 1}
              onReply={reply => composer.write(reply, Number(commentId))}
              onDelete={deletion.offer}
            />
          </View>
        )}
        empty={null}
      />
      <CommentFoot
        placeholder={formatMessage(
          { id: 'content.comment.replyTo', defaultMessage: '回复：{name}' },
          { name: nameOf(comment?.commentator) },
        )}
        onPress={() => composer.write(comment ?? { id: Number(commentId), parentId: -1 })}
      />
      {composer.sheet}
      {deletion.sheet}
    </PageContainer>
  );
}

const styles = createStyle({
  page: { backgroundColor: '$white' },
  comment: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderBottomWidth: 8,
    borderColor: '$colorBackground',
  },
  answer: { paddingHorizontal: 12 },
});
