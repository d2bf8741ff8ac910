import { type Backend, pageOf } from '../../answers';
import { commentsOf } from '../../seed/mall/comments';
import { findVariant } from '../../seed/mall/variants';

/** What buyers said of goods, and how many of them. */
export function commentRoutes({ answer, world }: Backend) {
  const commentsOn = (skuIds: string[]) =>
    [...new Set(skuIds.flatMap(id => findVariant(world.items, id)?.item ?? []))]
      .flatMap(commentsOf)
      .filter(({ assistTargetId }) => skuIds.includes(String(assistTargetId)));

  answer('GET /api/item/content/comment/page-comment-with-children', ({ payload }) => {
    const comments = commentsOn(payload.assistTargetId?.split(',') ?? []);
    const found = comments.filter(
      ({ images, reviewComments, isFeature }) =>
        (!payload.hasImage || !!images?.files?.length) &&
        (!payload.hasReview || !!reviewComments?.length) &&
        (!payload.isFeature || isFeature),
    );
    return pageOf(found, payload);
  });
  answer('GET /api/item/content/up/query-statistics', ({ payload }) =>
    [payload.targetId].flat().map(id => {
      const comments = commentsOn([id]);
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
