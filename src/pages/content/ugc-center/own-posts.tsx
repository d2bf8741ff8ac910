/*
 * Lists the user's own posts, either the drafts or the rest, from one paged request whose status
 * filter makes the difference. Published posts use the article list's own way of drawing items,
 * while drafts get a card defined here. Pressing a draft opens the editor with its id, and the
 * button of the empty list opens the editor without one.
 */
import { Text } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { useArticleWidth } from '@/components/article/article-item';
import { ArticleList } from '@/components/article/article-list';
import { CommonImage } from '@/components/image/common-image';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { getApiItemContentArticlePagePersonalArticle } from '@/services/item';
import type { Article } from '@/services/types/content';
import { ARTICLE_STATUS } from '@/utils/constants/content';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { cdnPath } from '@/utils/image-address';
import { createStyle } from '@/utils/theme';

/**
 * Three of these statuses make up the published tab: blocked and disabled posts are listed there
 * too, so that their author can still find them.
 */
const { published, intercepted, disabled, editing } = ARTICLE_STATUS;

/**
 * The caller gives this component a new key when `areDrafts` changes. Keep that, as rows of one
 * kind must not be drawn as the other.
 */
export function OwnPosts({ areDrafts }: { areDrafts: boolean }) {
  // The request takes several statuses as one string joined by commas, but a single status for
  // drafts. `isOnShow` matters because posts change on other screens, such as the editor.
  const posts = usePagination({
    getData: getApiItemContentArticlePagePersonalArticle,
    initArgs: { status: areDrafts ? editing : [published, intercepted, disabled].join() },
    isOnShow: true,
  });
  // For published posts the spread value is false, which adds no property. `renderItem` is then
  // absent and doesn't replace the list's default with undefined.
  return (
    <ArticleList
      pages={posts}
      showTag
      {...(areDrafts && { renderItem: ({ item }) => <Draft draft={item} /> })}
      empty={
        <Empty
          imgOpt={{ img: require('@/images/empty/content.png'), width: 160, height: 160 }}
          emptyLabel={<FormattedMessage id="ugc.center.published.noPublish" defaultMessage="没有发布文章" />}
          buttonText={
            <Button
              type="primary"
              onPress={() => NavigationService.navigate('PostArticle')}
              style={styles.post}
            >
              <FormattedMessage id="common.empty.text.iWantToPublish" defaultMessage="我要发布" />
            </Button>
          }
          style={styles.empty}
        />
      }
    />
  );
}

/**
 * Draws a draft, which may be incomplete. An empty title counts as missing and gives way to a grey
 * placeholder. The time is that of the last change, or of the creation if the draft has no time of
 * change.
 */
function Draft({ draft: { id, title, headImageUrl, updatedAt, createdAt } }: { draft: Article }) {
  const { formatMessage } = useIntl();
  // The picture is a square of this width. The same size goes into the image address and the
  // style, so both must change together.
  const width = useArticleWidth();
  return (
    <PressArea
      onPress={() => NavigationService.navigate('PostArticle', { id })}
      style={[styles.draft, { width }]}
    >
      <CommonImage
        source={{ uri: cdnPath({ src: headImageUrl, width, height: width }) }}
        resizeMode="cover"
        style={{ width, height: width }}
      />
      <Text numberOfLines={2} style={[styles.title, !title && styles.blank]}>
        {title || formatMessage({ id: 'ugc.center.draft.noContent', defaultMessage: '无文本内容' })}
      </Text>
      <Text style={styles.time}>
        {formatMessage(
          { id: 'ugc.center.draft.lastEditedTime', defaultMessage: '于 {lastEditedTime} 最后编辑' },
          { lastEditedTime: formatDate(updatedAt ?? createdAt, 'custom', 'MM-dd HH:mm') },
        )}
      </Text>
    </PressArea>
  );
}

const styles = createStyle({
  empty: { flex: 0 },
  post: { marginTop: 24, minWidth: 160, borderRadius: 22 },
  draft: {
    marginBottom: 8,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  title: { text: 'body', margin: 8, marginBottom: 4 },
  blank: { color: '$lightGray' },
  time: { text: 'hint', marginHorizontal: 8, marginBottom: 12 },
});
