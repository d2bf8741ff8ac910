/*
 * Shows a like button with the number of likes at the foot of a post. `useLike` supplies the state
 * and the toggle, and the icon, colour and text are all derived from it, so they change together.
 */
import { Text, View } from 'react-native';
import { useLike } from '@/components/article/use-like';
import { Icon } from '@/components/icon/icon';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { Article } from '@/services/types/content';
import { createStyle, themes } from '@/utils/theme';

export function LikeBar({ article, onSent }: { article: Article; onSent: () => void }) {
  const { formatMessage } = useIntl();
  // The count comes from the hook and not from `article`, which still holds the loaded number: a
  // press turns 18 into 19 at once, and a failed request brings back 18. `onSent` lets the post
  // screen reload its record.
  const { isLiked, likeCount, toggle } = useLike(article, { onSent });
  return (
    <View style={styles.bar}>
      <PressArea aria-pressed={isLiked} onPress={toggle} style={styles.like}>
        <Icon
          type={isLiked ? 'thumbs-up-fill' : 'thumbs-up'}
          size={20}
          color={isLiked ? themes.$primaryColor : themes.$colorBtnText}
        />
        <Text style={styles.text}>
          {formatMessage({ id: 'content.post.likes', defaultMessage: '喜欢({count})' }, { count: likeCount })}
        </Text>
      </PressArea>
    </View>
  );
}

const styles = createStyle({
  bar: { borderTopWidth: 0.5, borderColor: '$colorBorder', backgroundColor: '$white' },
  like: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, minHeight: 49 },
  text: { text: 'quiet' },
});
