/*
 * Lays out a comment as a card: its head, its own text and pictures, the item, and then the
 * replies in the order that `formatSubCommentList` gives them. `CommentCard` turns `source` into a
 * single flag and hands it down, so that masking names and hiding the item follow from the same
 * decision. The main comment, the shop's replies and the other replies all pass through
 * `CommentItem`, which puts a note in place of unpublished content.
 */
import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { OrderComment } from '@/services/types/content';
import { USER_TYPE_DICT } from '@/utils/constants/mall-orders';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';
import { CommentHead } from './comment-head';
import { CommentPictures } from './comment-pictures';
import { type CommentedSku, Product } from './comment-product';
import { formatSubCommentList, omittedString } from './comment-rules';
import { ReadMoreText } from './read-more-text';

/** Comment with the item it is about. */
export interface CommentRow {
  /**
   * Without it the card still has a head, but no text, item or replies.
   */
  comment?: OrderComment;
  sku?: CommentedSku;
  /**
   * Copied into the item for `Product`, so it has no effect without `sku`.
   */
  tradeQty?: number;
}

interface CommentCardProps {
  data: CommentRow;
  /** "item-detail" masks the names and hides the item, "comment-center" shows the user's own comments. */
  source?: 'comment-center' | 'item-detail';
  /** "isFeature" for the featured comments: only shows the shop's replies. */
  tabKey?: string;
}

/** A buyer's comment with all replies. */
export function CommentCard({ data, source = 'comment-center', tabKey }: CommentCardProps) {
  const { comment, sku, tradeQty } = data;
  const omitted = source === 'item-detail';
  return (
    <View style={styles.card}>
      <CommentHead comment={comment} date={formatDate(comment?.updatedAt)} omitted={omitted} />
      {comment ? (
        <CommentThread
          comment={comment}
          sku={sku && { ...sku, tradeQty }}
          subCommentList={formatSubCommentList(comment)}
          omitted={omitted}
          tabKey={tabKey}
        />
      ) : null}
    </View>
  );
}

interface CommentThreadProps {
  comment: OrderComment;
  /** Missing if the item no longer exists. */
  sku?: CommentedSku;
  /**
   * Flat and already in display order. The thread renders it as it comes and never looks up
   * parents.
   */
  subCommentList: OrderComment[];
  omitted: boolean;
  tabKey?: string;
}

function CommentThread({ comment, sku, subCommentList, omitted, tabKey }: CommentThreadProps) {
  // Joins the values without their names, so "Red" and "XL" become "Red XL". Only used where the
  // item itself is hidden.
  const skuAttributes = sku?.attributes?.map(({ attrVal }) => attrVal).join(' ');
  return (
    <>
      <CommentItem item={comment} skuAttributes={omitted ? skuAttributes : undefined} />
      {omitted || !sku ? null : <Product item={sku} background />}
      {subCommentList.map(item => {
        // `||` also passes over an empty string, not just a missing value.
        const kind = item.commentatorTypeDict || item.commentatorType;
        if (kind === USER_TYPE_DICT.SELLER) {
          return (
            <View key={item.id} style={styles.answer}>
              <CommentItem item={item} isSeller />
            </View>
          );
        }
        // Has to follow the seller's case: the shop's replies are already returned by then,
        // including those to a buyer's follow-up, and only the remaining kinds are dropped.
        if (tabKey === 'isFeature') return null;
        return (
          <View key={item.id} style={styles.later}>
            <View style={styles.line}>
              <ReplyTitle item={item} isBuyer={kind === USER_TYPE_DICT.BUYER} omitted={omitted} />
              <Text style={styles.date}>{formatDate(item.createdAt)}</Text>
            </View>
            <CommentItem item={item} />
          </View>
        );
      })}
    </>
  );
}

function ReplyTitle({ item, isBuyer, omitted }: { item: OrderComment; isBuyer: boolean; omitted: boolean }) {
  const { formatMessage } = useIntl();
  // The recipient's name takes precedence over the commentator's. The empty object at the end
  // keeps the destructuring from throwing if both are missing.
  const { nickname = '' } = item.commentRecipient ?? item.commentator ?? {};
  // A buyer's follow-up has a fixed title without a name, so masking only matters for the other
  // replies, where "Nora" becomes "N****a" in front of the translated word.
  const title = isBuyer
    ? formatMessage({ id: 'common.replyList.addComment', defaultMessage: '买家追评' })
    : `${omitted ? omittedString(nickname) : nickname}${formatMessage({ id: 'common.replyList.reply', defaultMessage: '回复' })}`;
  return (
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
  );
}

interface CommentItemProps {
  item: OrderComment;
  /** Such as the selected colour and size. */
  skuAttributes?: string;
  /**
   * Puts the shop's label before the text and uses smaller type and pictures. The label appears
   * even if the reply has no text, for example when it consists of pictures only.
   */
  isSeller?: boolean;
}

function CommentItem({ item, skuAttributes, isSeller = false }: CommentItemProps) {
  // Any other status, and also a missing one, hides the text, the pictures and the attributes.
  // Replies are checked one by one, so those to a deleted comment can still be shown below its
  // note.
  if (item.statusDict !== 'PUBLISHED') {
    return <FormattedMessage id="app.comment.deleted" defaultMessage="评价已删除" style={styles.note} />;
  }
  return (
    <>
      {item.content || isSeller ? (
        <ReadMoreText numberOfLines={3} style={isSeller ? styles.small : styles.text}>
          {isSeller ? (
            <FormattedMessage
              id="common.replyList.sellerReply"
              defaultMessage="商家回复："
              style={styles.seller}
            />
          ) : null}
          {item.content}
        </ReadMoreText>
      ) : null}
      <CommentPictures comment={item} size={isSeller ? 48 : 96} />
      {skuAttributes ? (
        <Text style={styles.note}>
          <FormattedMessage id="common.replyList.specifications" defaultMessage="规格：" />
          {skuAttributes}
        </Text>
      ) : null}
    </>
  );
}

const styles = createStyle({
  card: { gap: 10, padding: 12, borderRadius: '$radius_common', backgroundColor: '$white' },
  text: { text: 'body', lineHeight: 22 },
  small: { text: 'note', lineHeight: 20 },
  seller: { color: '$colorText', fontWeight: '600' },
  note: { text: 'hint' },
  answer: { gap: 8, padding: 10, borderRadius: 6, backgroundColor: '$panelBackground' },
  later: { gap: 8, paddingTop: 10, borderTopWidth: 0.5, borderColor: '$colorBorder' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { text: 'title', flex: 1 },
  date: { text: 'hint' },
});
