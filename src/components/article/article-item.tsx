/*
 * Renders a post as a card with picture, title, excerpt and a like button, for a list with two
 * columns. One flag switches between ordinary posts and notes, which differ in picture, icons,
 * footer and the options for liking. Pressing the card opens the post, while the like button keeps
 * its own action. The state of the like comes from a hook, not from the card.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { Article } from '@/services/types/content';
import { ARTICLE_STATUS } from '@/utils/constants/content';
import { useColumnWidth } from '@/utils/design-sizes';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { ProductImage } from '../image/product-image';
import { PureImage } from '../image/pure-image';
import { Touchable } from '../layout/touchable';
import { AutoHeightImage } from '../product/auto-height-image';
import { useLike } from './use-like';

/** Returns the width of a card in two columns. */
export const useArticleWidth = () => useColumnWidth(2, 32);
/**
 * The element type includes `undefined`, so that `includes` accepts a post without a status. Such
 * a post gets no tag.
 */
const BLOCKED_STATUSES: (string | undefined)[] = [ARTICLE_STATUS.disabled, ARTICLE_STATUS.intercepted];

interface ArticleItemProps {
  /**
   * The card is memoised, so pass a new object when a post changes. A mutated one wouldn't render
   * again.
   */
  data: Article;
  /** Shows a tag on blocked posts. */
  showTag?: boolean;
  /** For posts about items of the mall: shows a square picture and the number of likes. */
  isNote?: boolean;
}

/** Card of a post, for a list with two columns. */
export const ArticleItem = memo(function ArticleItem({
  data,
  showTag = false,
  isNote = false,
}: ArticleItemProps) {
  const { formatMessage } = useIntl();
  // Used for the card and its picture, so that the picture fills the card from edge to edge.
  const width = useArticleWidth();
  const { user } = useCommonData();
  // `likeCount` is only shown for notes. An ordinary post passes no options, so the defaults of
  // the hook apply.
  const { isLiked, likeCount, toggle } = useLike(
    data,
    // The back end expects the user as the owner of a liked note.
    isNote ? { ownerId: user?.id, debounce: 300 } : undefined,
  );
  // Outlined icon first, filled one second, which is shown once the post is liked. `as const`
  // keeps the pairs as literal names, which the `type` of `Icon` can check.
  const [plain, filled] = isNote
    ? (['heart', 'like-filling'] as const)
    : (['thumbs-up', 'thumbs-up-fill'] as const);
  // Shared by the card and the touchable around its text. React Native gives a touch to the
  // innermost pressable, so a tap opens the post once, and a tap on the like button doesn't open
  // it.
  const open = () => NavigationService.navigate('ArticleProduct', { articleId: data.id });
  return (
    // Also opens the post from its footer. Hidden from screen readers, because the text has the same action.
    <Touchable role="none" accessible={false} tabIndex={-1} onPress={open} style={[styles.card, { width }]}>
      <Touchable onPress={open}>
        {isNote ? (
          <ProductImage src={data.headImageUrl} size={width} resizeMode="cover" />
        ) : (
          <AutoHeightImage src={data.headImageUrl} width={width} />
        )}
        {showTag && BLOCKED_STATUSES.includes(data.status) ? (
          <Text style={styles.tag}>
            {formatMessage({ id: 'common.ugc.articleInterceptTag', defaultMessage: '已拦截' })}
          </Text>
        ) : null}
        <Text numberOfLines={1} style={styles.title}>
          {data.title}
        </Text>
        <Text numberOfLines={3} style={styles.excerpt}>
          {data.content}
        </Text>
      </Touchable>
      <View style={styles.footer}>
        {isNote ? null : <PureImage source={require('@/images/article-avatar.png')} style={styles.avatar} />}
        <Text numberOfLines={1} style={styles.author}>
          {isNote ? null : 'Korvana'}
        </Text>
        <PressArea
          aria-label={formatMessage({ id: 'app.article.like', defaultMessage: '点赞' })}
          aria-pressed={isLiked}
          hitSlop={12}
          onPress={toggle}
          style={styles.likes}
        >
          <Icon
            type={isLiked ? filled : plain}
            size={isNote ? 13 : 16}
            color={isLiked ? themes.$primaryColor : themes.$colorBtnText}
          />
          {isNote ? <Text style={styles.count}>{likeCount}</Text> : null}
        </PressArea>
      </View>
    </Touchable>
  );
});

/**
 * `overflow` on the card clips the picture to the rounded corners. In the footer the author takes
 * up the free width with `flex: 1`. Its `Text` is therefore rendered for notes too, though empty:
 * without it the like button would move to the left.
 */
const styles = createStyle({
  card: {
    marginBottom: 8,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  // Overlaps the bottom of the picture.
  tag: {
    text: 'small',
    alignSelf: 'flex-start',
    marginTop: -14,
    marginLeft: 8,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: '$badgeBackgroundGray',
    color: '$white',
    overflow: 'hidden',
  },
  title: { text: 'body', margin: 8, marginBottom: 0 },
  excerpt: { text: 'note', marginTop: 4, marginHorizontal: 8, lineHeight: 20 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 4, margin: 8 },
  avatar: { width: 24, height: 24, borderRadius: 12 },
  likes: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  count: { text: 'note' },
  author: { text: 'hint', flex: 1, lineHeight: 16 },
});
