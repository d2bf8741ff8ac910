/*
 * Loads a short first page of comments on the item and shows it as a card. The ids of the item's
 * variants form the request, and the answer supplies the total for the heading and the comments
 * below it. Both the heading and the button at the end open the full list through the shared item
 * context.
 */
import { Text, View } from 'react-native';
import { CommentHead } from '@/components/comment/comment-head';
import { CommentPictures } from '@/components/comment/comment-pictures';
import { ReadMoreText } from '@/components/comment/read-more-text';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { formatDate } from '@/utils/dates';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';
import { getCommentList } from './item-comments';
import { useItemDetail } from './item-context';

/** Number of comments on the page. */
const PREVIEW_COUNT = 2;

/** Shows the first comments, with a button to all of them. */
export function BarComment() {
  const { formatMessage } = useIntl();
  const { staticData, showComments } = useItemDetail();
  // Takes the ids of all variants, not just the chosen one. Ids 11 and 12 become '11,12'.
  const assistTargetId = staticData.shopSkuList.map(({ id }) => id).join();
  // The page size equals the number shown, so the answer is drawn without being cut.
  const { answer } = useRecord(
    getCommentList,
    { assistTargetId, pageNo: 1, pageSize: PREVIEW_COUNT },
    { showsCached: true, hasToast: true },
  );
  // The card stays away until there is an answer. An answer without comments still draws the
  // heading, but leaves out the button at the end.
  if (!answer) return null;
  // Either field may be missing from the answer. The heading then shows 0, or the list is empty.
  const { data = [], total = 0 } = answer;
  const open = () => showComments(true);
  return (
    <View style={styles.card}>
      <PressArea onPress={open} style={styles.head}>
        <FormattedMessage
          id="trade.itemDetail.UserComments"
          defaultMessage="用户评论({num})"
          values={{ num: total }}
          style={styles.title}
        />
        <Icon type="right" size={12} color={themes.$colorTextNote} />
      </PressArea>
      {data.map(({ comment }) =>
        comment ? (
          <View key={comment.id} style={styles.comment}>
            <CommentHead comment={comment} date={formatDate(comment.createdAt, 'day')} omitted />
            {comment.content ? (
              <ReadMoreText numberOfLines={3} style={styles.text}>
                {comment.content}
              </ReadMoreText>
            ) : null}
            <CommentPictures comment={comment} />
          </View>
        ) : null,
      )}
      {data.length ? (
        <Button size="small" capsule onPress={open} style={styles.all}>
          <Text>
            {formatMessage({ id: 'common.action.viewAll', defaultMessage: '查看全部' })}{' '}
            <Icon type="right" size={10} color={themes.$colorTextNote} />
          </Text>
        </Button>
      ) : null}
    </View>
  );
}

/**
 * The card has no bottom padding of its own. The comments and the button bring theirs, so a card
 * without comments ends right below its heading.
 */
const styles = createStyle({
  card: { marginTop: 8, paddingHorizontal: 12, backgroundColor: '$white' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  title: { text: 'title' },
  comment: { gap: 8, paddingBottom: 16 },
  text: { text: 'body', lineHeight: 22 },
  all: { alignSelf: 'center', marginBottom: 16, paddingHorizontal: 16 },
});
