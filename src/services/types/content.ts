import type { ItemSummary } from './item';
import type { Id, PageQuery, PictureFiles } from './query';

export interface Article {
  id: number;
  title?: string;
  /** Summary in one line. */
  description?: string;
  /** HTML. */
  content?: string;
  headImageUrl?: string;
  images?: PictureFiles;
  status?: string;
  /** "UGC" for a user's post. */
  articleType?: string;
  createdAt?: number;
  updatedAt?: number;
  createdBy?: { id?: number };
  /** The user's own operations, such as likes. */
  operated?: string[];
  likeCount?: number;
}

export interface ArticleQuery extends PageQuery {
  id?: Id[];
  size?: number;
  categoryId?: Id | Id[];
  /** "UGC" for users' posts. */
  articleType?: string;
  /** Separated by ",". */
  status?: string;
  title?: string;
}

export interface ArticleDraft {
  title?: string;
  content?: string;
  articleType: 'UGC';
  status: 'PUBLISHED' | 'EDITING';
  images?: PictureFiles;
  /** Linked products, as records and as ids. */
  products?: ItemSummary[];
  relationalIds?: Id[];
  relationalType?: string;
}

/** The target of a comment, a like or a visit. */
export interface Target {
  targetId: Id;
  targetType: string;
  targetOwner?: { id?: Id };
}

export interface TargetQuery {
  targetId: Id | Id[];
  targetType: string | string[];
}

export interface CommentQuery extends PageQuery {
  targetId?: Id;
  targetType: string;
  /** SKU ids, separated by ",". */
  assistTargetId?: string;
  /** Limits the comments to this thread. */
  topId?: Id;
  /** Number of replies to include per comment. */
  replySize?: number;
  hasImage?: boolean;
  /** Only comments with a follow-up by the buyer. */
  hasReview?: boolean;
  isFeature?: boolean;
  [filter: string]: unknown;
}

interface Commentator {
  id?: number;
  nickname?: string;
  username?: string;
  avatar?: string;
}

export interface Comment extends Target {
  id: number;
  content?: string;
  images?: PictureFiles;
  /** Only "PUBLISHED" comments show their content. */
  statusDict?: string;
  /** Id of the parent comment, -1 for none. */
  parentId?: number;
  commentator?: Commentator;
  /** Author of the parent comment. */
  commentRecipient?: Commentator;
  /** Timestamp. */
  createdAt?: number;
  replyComments?: Comment[];
}

/** A buyer's review, with follow-ups and replies. */
export interface OrderComment extends Comment {
  /** Stars, from 1 to 5. */
  rateDict?: number;
  updatedAt?: number;
  /** One of `USER_TYPE_DICT`. */
  commentatorTypeDict?: string;
  commentatorType?: string;
  isFeature?: boolean;
  /** Follow-ups by the buyer. */
  reviewComments?: OrderComment[];
  /** Replies to the comment or to its follow-ups. */
  replyComments?: OrderComment[];
}

export interface CommentDraft extends Target {
  content: string;
  images?: PictureFiles;
}

export interface CommentReply extends CommentDraft {
  parentId: Id;
  topId: Id;
}

/** A like, a favourite or a visit. */
export interface UserOperation extends Target {
  opType: string;
}

/** Undoes operations of one type. */
export interface OperationCancel {
  id?: Id | Id[];
  targetId?: Id[];
  targetOwner?: { id?: Id };
  targetType: string;
  opType: string;
}

export interface TargetStatistics {
  targetId?: number;
  likeCount?: number;
  commentCount?: number;
  replyCommentCount?: number;
  featureCount?: number;
  hasImagesCount?: number;
  hasReviewCount?: number;
}
