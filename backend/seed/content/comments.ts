import type { OrderComment } from '@/services/types/content';

/** What somebody said of a purchase or of a post. */
export interface StoredComment extends OrderComment {
  targetId: number;
  targetType: 'ORDER_LINE' | 'UGC_ARTICLE';
  /** The comment that its thread began with. -1 for that one. */
  topId: number;
  /** The variant that was bought. */
  assistTargetId?: number;
}

/** A comment with all that followed: what its buyer added, and the answers, in their order. */
export function toThread(comment: StoredComment, comments: StoredComment[]): StoredComment {
  const following = comments.filter(({ topId }) => topId === comment.id).reverse();
  return {
    ...comment,
    reviewComments: following.filter(({ parentId }) => parentId === -1),
    replyComments: following.filter(({ parentId }) => parentId !== -1),
  };
}
