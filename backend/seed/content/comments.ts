import type { OrderComment } from '@/services/types/content';

/** A review of a purchase or a comment on a post. */
export interface StoredComment extends OrderComment {
  targetId: number;
  targetType: 'ORDER_LINE' | 'UGC_ARTICLE';
  /** First comment of the thread, -1 if it is the first. */
  topId: number;
  /** The reviewed variant. */
  assistTargetId?: number;
}

/** Adds the follow-up reviews and replies to a comment, oldest first. */
export function toThread(comment: StoredComment, comments: StoredComment[]): StoredComment {
  const following = comments.filter(({ topId }) => topId === comment.id).reverse();
  return {
    ...comment,
    reviewComments: following.filter(({ parentId }) => parentId === -1),
    replyComments: following.filter(({ parentId }) => parentId !== -1),
  };
}
