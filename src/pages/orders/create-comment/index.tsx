/*
 * Form that reviews the items of an order, or follows up one earlier review if the route has a
 * commentId. getLines brings both cases into the same list of lines, which feeds the cards on the
 * page as well as the request. Ratings are kept by line id and only for stars that were pressed.
 * After a successful request the form is locked, a message is shown, and then the page is left.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { Product } from '@/components/comment/comment-product';
import { FormPage } from '@/components/form/form-page';
import { SubmitButton } from '@/components/form/submit';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import {
  postApiTradeOrderComment,
  postApiTradeOrderCommentQuery,
  postApiTradeOrderDetailForComment,
} from '@/services/trade';
import type { Id } from '@/services/types/query';
import type { OrderReview, TradeOrderLine } from '@/services/types/trade/orders';
import { USER_TYPE_DICT } from '@/utils/constants/mall-orders';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { StarRating } from './star-rating';

export const params = { orderId: text, commentId: text };

/**
 * The little that the form needs of an item. A follow-up has no order line, so one is built in
 * this shape from the earlier review.
 */
interface ReviewLine extends Pick<TradeOrderLine, 'shopSku'> {
  id: Id;
}

/** Loads the items to review: those of an order, or the one of an earlier review. */
async function getLines({ orderId = '', commentId }: { orderId?: string; commentId?: string }) {
  // A commentId wins if both ids are given.
  if (!commentId) {
    const order = await postApiTradeOrderDetailForComment({ tradeOrderId: orderId });
    return order?.tradeOrderLineList ?? [];
  }
  const { comment, sku } = await postApiTradeOrderCommentQuery({ commentId });
  // The id is that of the reviewed item, not of the review, because it becomes the targetId of the
  // follow-up. An empty list means that there is nothing to review, and the submit button is left
  // out.
  return comment ? [{ id: comment.targetId, shopSku: sku }] : [];
}

/**
 * Also the rating of an item whose stars were not touched, both on screen and in the request. The
 * two places must use the same default, or the user would send something other than what is shown.
 */
const MAX_RATING = 5;
const ALL = { id: 'member.comment.commentCenter', defaultMessage: '评价中心' } as const;

/** Form to rate the items of an order, or to follow up a review. */
export default function CreateComment() {
  const about = useRouteParams(params);
  // The key remounts the form when the route's parameters change. Without it, the ratings and the
  // sent state of one order would carry over to the next.
  return <ReviewForm key={JSON.stringify(about)} {...about} />;
}

function ReviewForm({ orderId, commentId }: { orderId?: string; commentId?: string }) {
  const { formatMessage } = useIntl();
  const { user } = useCommonData();
  const leave = useLeave();
  const record = useRecord<object, ReviewLine[]>(
    getLines,
    orderId || commentId ? { orderId, commentId } : undefined,
  );
  const lines = record.answer ?? [];
  // Holds changed ratings only. For the items 71304, 71305 and 71306, {71304: 4, 71306: 2} is sent
  // as 4, 5 and 2.
  const [ratings, setRatings] = useState<Record<Id, number>>({});
  const [isSent, setIsSent] = useState(false);

  // A first review has the topId -1 and a rating. A follow-up names the earlier review as topId,
  // adds the parentId -1 and has no rating.
  const toReview = ({ id, shopSku }: ReviewLine): OrderReview => ({
    ...(commentId ? { topId: commentId, parentId: -1 } : { topId: -1 }),
    content: '',
    targetId: id,
    targetType: 'ORDER_LINE',
    images: { files: [] },
    rateDict: commentId ? undefined : (ratings[id] ?? MAX_RATING),
    commentator: { id: user?.id },
    commentatorTypeDict: USER_TYPE_DICT.BUYER,
    assistTargetId: shopSku?.id,
  });
  const [submit, isSending] = useSubmit(async () => {
    // All items go out in one request. If it throws, the steps below are skipped: the form is not
    // locked and stays open with its ratings.
    await postApiTradeOrderComment({ commentCreateRequestList: lines.map(toReview) });
    // Locks the button before the message appears, as the page stays open until that closes. It
    // also hides the loading indicator, which would otherwise last as long as the message.
    setIsSent(true);
    const said = formatMessage({ id: 'member.comment.commentSuccessful', defaultMessage: '评论成功' });
    // Waits for the message to close, so that the page isn't left while it is still being shown.
    await new Promise<void>(resolve => Toast.info(said, 2, resolve));
    leave();
  });

  return (
    <FormPage
      title={
        commentId
          ? formatMessage({ id: 'member.comment.submitReissueEvaluate', defaultMessage: '发表追评' })
          : formatMessage({ id: 'member.comment.submitEvaluate', defaultMessage: '发表评价' })
      }
      foot={
        lines.length ? (
          <SubmitButton disabled={isSent} onPress={submit}>
            {formatMessage({ id: 'member.comment.submit', defaultMessage: '提交' })}
          </SubmitButton>
        ) : undefined
      }
    >
      <RecordView
        record={record}
        notFound={reason => <StartOver to="CommentList" text={reason} action={ALL} />}
      >
        {shown => (
          <View style={styles.cards}>
            {shown.map(({ id, shopSku }) => (
              <Section key={id}>
                <Product item={shopSku ?? {}} />
                {commentId ? null : (
                  <View style={styles.rating}>
                    <Text style={styles.label}>
                      <FormattedMessage id="orders.review.rating" defaultMessage="商品评分" />
                    </Text>
                    <StarRating
                      value={ratings[id] ?? MAX_RATING}
                      onChange={value => setRatings({ ...ratings, [id]: value })}
                    />
                  </View>
                )}
              </Section>
            ))}
          </View>
        )}
      </RecordView>
      <Loading toast visible={isSending && !isSent} />
    </FormPage>
  );
}

const styles = createStyle({
  cards: { gap: 8 },
  rating: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { text: 'quiet' },
});
