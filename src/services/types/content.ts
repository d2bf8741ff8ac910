import type { ItemSummary } from './item';
import type { Id, PageQuery, PictureFiles } from './query';

export interface Article {
  id: number;
  title?: string;
  /** One line that stands for the whole. */
  description?: string;
  /** Rich text. */
  content?: string;
  headImageUrl?: string;
  images?: PictureFiles;
  status?: string;
  /** "UGC" for a user's post. */
  articleType?: string;
  createdAt?: number;
  updatedAt?: number;
  createdBy?: { id?: number };
  /** What the user did with it. */
  operated?: string[];
  likeCount?: number;
}

export interface ArticleQuery extends PageQuery {
  id?: Id[];
  size?: number;
  categoryId?: Id | Id[];
  /** "UGC" for the users' posts. */
  articleType?: string;
  /** Several are joined by ",". */
  status?: string;
  title?: string;
}

/** A post of the user. */
export interface ArticleDraft {
  title?: string;
  content?: string;
  articleType: 'UGC';
  status: 'PUBLISHED' | 'EDITING';
  images?: PictureFiles;
  /** The products it shows, whole and by their ids. */
  products?: ItemSummary[];
  relationalIds?: Id[];
  relationalType?: string;
}

/** What a comment, a like or a visit belongs to. */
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
  /** Sku ids, joined by ",". */
  assistTargetId?: string;
  /** Only this thread. */
  topId?: Id;
  /** Replies that come with each comment. */
  replySize?: number;
  hasImage?: boolean;
  /** With something that the buyer added later. */
  hasReview?: boolean;
  isFeature?: boolean;
  [filter: string]: unknown;
}

/** Who says something, or to whom. */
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
  /** Only "PUBLISHED" ones still show their content. */
  statusDict?: string;
  /** What it answers, -1 when it answers nothing. */
  parentId?: number;
  commentator?: Commentator;
  /** Whom it answers. */
  commentRecipient?: Commentator;
  /** Milliseconds. */
  createdAt?: number;
  replyComments?: Comment[];
}

/** What a buyer says of what was bought, with everything that followed. */
export interface OrderComment extends Comment {
  /** Stars, from 1 to 5. */
  rateDict?: number;
  updatedAt?: number;
  /** One of `USER_TYPE_DICT`. */
  commentatorTypeDict?: string;
  commentatorType?: string;
  isFeature?: boolean;
  /** What the buyer added later. */
  reviewComments?: OrderComment[];
  /** Answers, to the comment or to what was added. */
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

/** Withdraws operations of one kind. */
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
