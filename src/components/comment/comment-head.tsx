/*
 * Shows who wrote a comment, the rating as stars and the date, with a tag if the comment is
 * featured. A missing comment is treated as an empty one: the name is blank, and the stars and the
 * tag are left out. The date arrives formatted, and masking is decided by the caller.
 */
import { Text, View } from 'react-native';
import { FormattedMessage, translate } from '@/i18n/intl';
import type { OrderComment } from '@/services/types/content';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { Avatar } from '../image/avatar';
import { Wrapper } from '../layout/wrapper';
import { omittedString } from './comment-rules';

/**
 * A plain function without hooks, which is why it takes its label from `translate` instead of
 * `useIntl`. A rating that is missing, 0 or negative gives null, so that screen readers don't meet
 * an image without stars. The stars are grouped into one accessible element and are announced
 * once, not one by one.
 */
export const renderStar = (rating = 0) =>
  rating > 0 ? (
    <View
      accessible
      role="img"
      aria-label={translate('app.comment.stars', '{rating}星', { rating })}
      style={styles.stars}
    >
      {Array.from({ length: rating }, (_, index) => (
        <Icon key={index} type="score-fill" size={16} color={themes.$yellow} />
      ))}
    </View>
  ) : null;

interface CommentHeadProps {
  comment?: Partial<OrderComment>;
  /** Formatted date. */
  date: string;
  /** Masks the buyer's name. */
  omitted: boolean;
}

/** Author, rating and date of a comment. */
export function CommentHead({ comment = {}, date, omitted }: CommentHeadProps) {
  // These defaults stand in for undefined, not for null. A commentator that doesn't exist must
  // therefore be left out of the comment.
  const { commentator: { avatar, nickname = '' } = {}, rateDict, isFeature } = comment;
  return (
    <View style={styles.head}>
      <Avatar src={avatar} size={36} />
      <View style={styles.who}>
        <Text numberOfLines={1} style={styles.name}>
          {omitted ? omittedString(nickname) : nickname}
        </Text>
        {renderStar(rateDict)}
      </View>
      <View style={styles.when}>
        <Text style={styles.date}>{date}</Text>
        {isFeature ? (
          <Wrapper start="#FFE1A2" end="#FFF2CF" style={styles.tag}>
            <FormattedMessage
              id="common.comment.featureComment"
              defaultMessage="精选评价"
              style={styles.featured}
            />
          </Wrapper>
        ) : null}
      </View>
    </View>
  );
}

const styles = createStyle({
  stars: { flexDirection: 'row', alignSelf: 'flex-start', gap: 2 },
  head: { flexDirection: 'row', gap: 8 },
  who: { flex: 1, gap: 2 },
  name: { text: 'body' },
  when: { alignItems: 'flex-end', gap: 4 },
  date: { text: 'hint', lineHeight: 20 },
  tag: { paddingHorizontal: 6, borderRadius: 4 },
  featured: { text: 'tiny', color: '$noticeText' },
});
