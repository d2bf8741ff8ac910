import { type Backend, pageOf } from '../../answers';
import { toThread } from '../../seed/content/comments';

/** What people said of purchases and posts, and how much of it there is. */
export function commentRoutes({ answer, world }: Backend) {
  /** Of items by their variants, joined by ",". */
  const reviewsOf = (skuIds: string) => {
    const ids = new Set(skuIds.split(',').map(Number));
    return world.comments
      .filter(({ topId, assistTargetId = 0 }) => topId === -1 && ids.has(assistTargetId))
      .map(comment => toThread(comment, world.comments));
  };

  answer('GET /api/item/content/comment/page-comment-with-children', ({ payload }) => {
    const found = reviewsOf(payload.assistTargetId ?? '').filter(
      ({ images, reviewComments, isFeature }) =>
        (!payload.hasImage || !!images?.files?.length) &&
        (!payload.hasReview || !!reviewComments?.length) &&
        (!payload.isFeature || isFeature),
    );
    return pageOf(found, payload);
  });
  answer('GET /api/item/content/up/query-statistics', ({ payload }) =>
    [payload.targetId].flat().map(id => {
      const comments = reviewsOf(id);
      return {
        targetId: Number(id),
        commentCount: comments.length,
        featureCount: comments.filter(({ isFeature }) => isFeature).length,
        hasImagesCount: comments.filter(({ images }) => images?.files?.length).length,
        hasReviewCount: comments.filter(({ reviewComments }) => reviewComments?.length).length,
      };
    }),
  );
}
