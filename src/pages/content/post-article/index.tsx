/*
 * Loads the post named by the route, checks that it belongs to the logged-in user, and hands it to
 * `PostEditor`. Without an `id` the editor opens empty right away.
 */
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useIntl } from '@/i18n/intl';
import { getApiItemContentArticleQuery } from '@/services/item';
import { useRecord } from '@/utils/hooks/use-record';
import { PostEditor } from './post-editor';

/** `id` of the post to edit. */
export const params = { id: text };

async function getPost(id: string) {
  const { article, items } = await getApiItemContentArticleQuery({ id });
  return article && { article, items };
}

/** Creates or edits a post. */
export default function PostArticle() {
  const { formatMessage } = useIntl();
  const { id } = useRouteParams(params);
  const { answer: user } = useLoginOnly();
  // A refetch would overwrite the user's changes.
  const post = useRecord(getPost, id, { isOnShow: false });
  // Users can only edit their own posts.
  const isOwn = post.answer && post.answer.article.createdBy?.id === user?.id;
  // The editor reads its initial values once, so the `key` forces a new one for another post.
  if (!id || isOwn) return <PostEditor key={id} post={post.answer} />;
  // Covers loading, failure and posts of other users. Dropping the answer makes a foreign post
  // look like an empty record.
  return (
    <PageContainer title={formatMessage({ id: 'contentArea.postArticle.title', defaultMessage: '发布文章' })}>
      <RecordView record={{ ...post, answer: undefined }}>{() => null}</RecordView>
    </PageContainer>
  );
}
