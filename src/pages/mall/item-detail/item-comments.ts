/*
 * Loads the comments on an item and the number of comments per filter. The list is requested by
 * order line, with the variants in `assistTargetId`, while the numbers are requested by the
 * variant ids themselves.
 */
import type { CommentRow } from '@/components/comment/comment-card';
import {
  getApiItemContentCommentPageCommentWithChildren,
  getApiItemContentUpQueryStatistics,
} from '@/services/item';
import type { PageQuery } from '@/services/types/query';
import { CONTENT_TARGET_TYPE } from '@/utils/constants/content';

export type CommentFilter = 'hasImage' | 'hasReview' | 'isFeature';

/**
 * A filter is either true or left out; the type rules out false.
 */
interface CommentListQuery extends PageQuery, Partial<Record<CommentFilter, true>> {
  /** Ids of all variants, joined by ",". */
  assistTargetId: string;
}

/** Loads the comments on an item as list rows. */
export async function getCommentList(query: CommentListQuery) {
  const { data, total } = await getApiItemContentCommentPageCommentWithChildren({
    ...query,
    targetType: CONTENT_TARGET_TYPE.orderLine,
  });
  // Without `data` in the response, the rows stay undefined instead of becoming an empty list.
  return { data: data?.map((comment): CommentRow => ({ comment })), total };
}

/** Returns the number of comments per filter. */
export async function getCommentStaticInfo(skuIds: number[]): Promise<Record<CommentFilter, number>> {
  const counts = await getApiItemContentUpQueryStatistics({
    targetId: skuIds,
    targetType: CONTENT_TARGET_TYPE.orderLineSku,
  });
  // Adds up one number over all variants, with 0 for a missing one: 3, undefined and 2 give 5.
  const sum = (name: 'hasImagesCount' | 'hasReviewCount' | 'featureCount') =>
    counts.reduce((total, count) => total + (count[name] ?? 0), 0);
  return {
    hasImage: sum('hasImagesCount'),
    hasReview: sum('hasReviewCount'),
    isFeature: sum('featureCount'),
  };
}
