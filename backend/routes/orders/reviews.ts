/*
 * Lets buyers review the lines of their delivered orders and add one follow-up to each review.
 * Reviews are kept in world.comments, linked to an order line by targetId, with topId -1 for a
 * first review and the id of that review for a follow-up. Whether an order can be reviewed comes
 * from its trade order view, and isReviewed on the order prevents a second round. The list routes
 * and the create route share the same checks, so what is offered matches what is accepted.
 */
import type { Id } from '@/services/types/query';
import type { OrderReview } from '@/services/types/trade/orders';
import { type Backend, pageOf } from '../../answers';
import { checkPictures } from '../../check-picture';
import { Refusal } from '../../refusal';
import { type StoredComment, toThread } from '../../seed/content/comments';
import type { MallOrder } from '../../seed/orders/records';
import { toTradeOrder } from '../../seed/orders/views';
import { type Account, nextId } from '../../world';

const refuseSecond = () =>
  new Refusal('review.done', '您已评价过，感谢您的反馈', 'You’ve already reviewed this. Thank you!');

/** Reviews of delivered orders. */
export function reviewRoutes({ answerUser, world }: Backend) {
  // Follows the operations that toTradeOrder offers, so the rule about when a review is possible
  // lives there. Orders whose view has a bizCode are left out.
  const isWaiting = (order: MallOrder) => {
    const { bizCode, operationList } = toTradeOrder(order, world);
    return !bizCode && !!operationList?.some(({ operation }) => operation === 'comment');
  };
  /** Converts an order with the lines that can be reviewed, without those that were out of stock. */
  const toReviewable = (order: MallOrder) => {
    const { tradeOrderLineList = [], ...others } = toTradeOrder(order, world);
    // A view line without a matching stored line is kept, since only isMissing removes one.
    const isThere = ({ id }: { id: Id }) => !order.lines.find(line => line.id === id)?.isMissing;
    return { ...others, tradeOrderLineList: tradeOrderLineList.filter(isThere) };
  };
  // Looks at the orders of this account, so the line of another buyer gives undefined, which
  // checkWaiting refuses.
  const orderWith = ({ mallOrders }: Account, lineId: unknown) =>
    mallOrders.find(({ lines }) => lines.some(({ id }) => id === Number(lineId)));

  // Tests isReviewed first so that a repeated review gets its own message. An unknown order gets
  // the same refusal as one that hasn't arrived.
  function checkWaiting(order?: MallOrder) {
    if (order?.isReviewed) throw refuseSecond();
    if (!order || !isWaiting(order)) {
      throw new Refusal('review.early', '确认收货后才能评价', 'You can review an order once it has arrived');
    }
    return order;
  }

  // The test for topId -1 leaves out follow-ups, which appear inside the thread of their first
  // review.
  const ownReviews = ({ user }: Account) =>
    world.comments.filter(
      ({ topId, targetType, commentator }) =>
        topId === -1 && targetType === 'ORDER_LINE' && commentator?.id === user.id,
    );
  /** Adds the reviewed item. */
  function toReviewed(account: Account, comment: StoredComment) {
    // The review is still returned if its order or line can't be found; sku and tradeQty are then
    // undefined.
    const order = orderWith(account, comment.targetId);
    const line = order && toReviewable(order).tradeOrderLineList.find(({ id }) => id === comment.targetId);
    return { comment: toThread(comment, world.comments), sku: line?.shopSku, tradeQty: line?.tradeQty };
  }
  function findToFollow(account: Account, id: unknown) {
    const review = ownReviews(account).find(each => each.id === Number(id));
    if (!review) throw new Refusal('review.missing', '评价不存在', 'We couldn’t find this review');
    // One follow-up is the limit: once the thread contains one, another is refused.
    if (toThread(review, world.comments).reviewComments?.length) throw refuseSecond();
    return review;
  }

  answerUser('POST /api/trade/order/comment/query/page', ({ account, payload }) =>
    pageOf(account.mallOrders.filter(isWaiting).map(toReviewable), payload),
  );
  answerUser('POST /api/trade/order/comment/line/page', ({ account, payload }) => {
    const { data, total } = pageOf(ownReviews(account), payload);
    return { data: data.map(comment => toReviewed(account, comment)), total };
  });
  answerUser('POST /api/trade/order/detail/for-comment', ({ account, payload }) =>
    toReviewable(checkWaiting(account.mallOrders.find(({ id }) => id === Number(payload.tradeOrderId)))),
  );
  answerUser('POST /api/trade/order/comment/query', ({ account, payload }) =>
    toReviewed(account, findToFollow(account, payload.commentId)),
  );

  answerUser('POST /api/trade/order/comment', ({ account, payload: { commentCreateRequestList }, c }) => {
    const { id, nickname, avatar } = account.user;
    const toComment = ({ topId, targetId, content, images, rateDict }: OrderReview): StoredComment => {
      const isFirst = Number(topId) === -1;
      // Holds an order for a first review and a stored review for a follow-up. The check for lines
      // below tells them apart, and a follow-up takes its line from the stored review, not from
      // the request.
      const of = isFirst ? checkWaiting(orderWith(account, targetId)) : findToFollow(account, topId);
      const lineId = 'lines' in of ? Number(targetId) : of.targetId;
      const line = orderWith(account, lineId)?.lines.find(each => each.id === lineId);
      const now = Date.now();
      // The score belongs to the first review. A follow-up carries a parentId instead and points
      // to that review through topId.
      return {
        id: nextId(world),
        targetId: lineId,
        targetType: 'ORDER_LINE',
        topId: Number(topId),
        ...(isFirst ? { rateDict: Number(rateDict) } : { parentId: -1 }),
        assistTargetId: line?.skuId,
        content,
        images: checkPictures(images, c),
        statusDict: 'PUBLISHED',
        commentator: { id, nickname, avatar },
        commentatorTypeDict: 'BUYER',
        createdAt: now,
        updatedAt: now,
      };
    };
    // Validates all reviews before any is saved.
    const comments = commentCreateRequestList.map(toComment);
    // Saving after the whole list was converted means that one refusal leaves world.comments
    // unchanged. It also lets a request review several lines of one order, because isReviewed
    // isn't set until the loop below.
    world.comments.unshift(...comments);
    // The flag covers the whole order, so lines left out of this request can't get a first review
    // later.
    for (const { targetId } of comments) {
      const order = orderWith(account, targetId);
      if (order) order.isReviewed = true;
    }
    return true;
  });
}
