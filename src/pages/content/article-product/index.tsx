/*
 * Loads a user's post together with its like data and lays it out as pictures, text, linked items
 * and a like bar. `getPost` merges three requests into one record, which `useRecord` holds and
 * `RecordView` turns into the content or the note about a deleted post. The like bar gets
 * `post.refresh`, so a sent like reloads the whole record. The bar sits outside the scroll view
 * and so stays in place while the post scrolls.
 */
import { Text, View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { PureImage } from '@/components/image/pure-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { getApiItemContentArticleQuery, getApiItemContentUpListIsOp } from '@/services/item';
import type { Article } from '@/services/types/content';
import type { ItemSummary } from '@/services/types/item';
import { ARTICLE_STATUS, CONTENT_TARGET_TYPE } from '@/utils/constants/content';
import { getTimeInfo } from '@/utils/dates';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { getStatistics } from '../statistics';
import { AuthorActions } from './author-actions';
import { LikeBar } from './like-bar';
import { LinkedItems } from './linked-items';
import { PostPictures } from './post-pictures';

export const params = { articleId: needed(text) };

interface Post {
  article: Article;
  items: ItemSummary[];
}

/** Returns a post with its number of likes and the user's own like, or undefined if it was deleted. */
async function getPost(articleId: string): Promise<Post | undefined> {
  const target = { targetId: articleId, targetType: CONTENT_TARGET_TYPE.ugcArticle };
  // The requests run at the same time. Only the article is essential: if its query fails,
  // `getPost` rejects, while a failure of either of the others becomes undefined and the post can
  // still be read.
  const [{ article, items = [] }, statistics, operations] = await Promise.all([
    getApiItemContentArticleQuery({ id: articleId }),
    getStatistics(articleId).catch(() => undefined),
    getApiItemContentUpListIsOp(target).catch(() => undefined),
  ]);
  // An answer without an article id counts as deleted, and the undefined result selects the
  // `empty` node of `RecordView`.
  if (!article?.id) return undefined;
  // The separate answer wins over the article's own value, which steps in if the request failed,
  // the list is empty or the entry has no `operated`.
  const { operated = article.operated } = operations?.[0] ?? {};
  // Statistics of 19 win over 18 in the article. `??` also keeps a count of 0 from the statistics,
  // where `||` would fall back to the article's number.
  const likeCount = statistics?.likeCount ?? article.likeCount;
  return { article: { ...article, operated, likeCount }, items };
}

/**
 * Posts in either of these states are still shown, but without the like bar.
 */
const { intercepted, disabled } = ARTICLE_STATUS;

/** Shows a user's post with its items. */
export default function ArticleProduct() {
  const { formatMessage } = useIntl();
  const { articleId } = useRouteParams(params);
  const post = useRecord(getPost, articleId);
  return (
    <PageContainer
      title={formatMessage({ id: 'article.articleDetail.title', defaultMessage: '文章详情' })}
      style={styles.page}
    >
      <RecordView record={post} empty={<Deleted />}>
        {({ article, items }) => (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <PostText article={article} />
              <LinkedItems items={items} />
            </ScrollView>
            {article.status === intercepted || article.status === disabled ? null : (
              <LikeBar article={article} onSent={post.refresh} />
            )}
          </>
        )}
      </RecordView>
    </PageContainer>
  );
}

const Deleted = () => (
  <Empty
    imgOpt={{ img: require('@/images/empty/content.png'), width: 160, height: 160 }}
    emptyLabel={<FormattedMessage id="common.article.deleted" defaultMessage="该内容已被删除" />}
  />
);

function PostText({ article }: { article: Article }) {
  // `images` and `createdAt` may be missing: the pictures then get undefined, and the line with
  // the time is left out. A `createdAt` of 0 counts as missing too.
  const { title, content, images, createdAt } = article;
  return (
    <>
      <View style={styles.author}>
        <PureImage source={require('@/images/article-avatar.png')} style={styles.avatar} />
        <Text style={styles.name}>Korvana</Text>
        <AuthorActions article={article} />
      </View>
      <PostPictures files={images?.files} />
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {/* Plain text: a user's post must never be rendered as HTML. */}
        <Text selectable style={styles.text}>
          {content}
        </Text>
        {createdAt ? (
          <FormattedMessage
            id="content.post.publishedAt"
            defaultMessage="发布于 {time}"
            values={{ time: getTimeInfo(createdAt) }}
            style={styles.time}
          />
        ) : null}
      </View>
    </>
  );
}

/**
 * `name` takes up the free width of the author row, which pushes the more button to the right
 * edge.
 */
const styles = createStyle({
  page: { backgroundColor: '$white' },
  content: { paddingBottom: 24 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingLeft: 12 },
  avatar: { width: 24, height: 24, borderRadius: 12 },
  name: { text: 'body', flex: 1 },
  texts: { gap: 8, padding: 12 },
  title: { text: 'heading' },
  text: { text: 'body', lineHeight: 24 },
  time: { text: 'hint' },
});
