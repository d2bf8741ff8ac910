/** Types of messages about the user's own posts. */
export const MESSAGE_BUSINESS_TYPE = { comment: 'COMMENT', like: 'LIKE', official: 'OFFICIAL' } as const;

/**
 * `as const` keeps the exact strings as types, so a misspelt status fails to compile.
 */
export const ARTICLE_STATUS = {
  editing: 'EDITING',
  published: 'PUBLISHED',
  disabled: 'DISABLED',
  intercepted: 'INTERCEPTED',
} as const;

/**
 * Some keys differ from their codes: `thumbUp` stands for LIKE, `focus` for CONCERN and `collect`
 * for FAVORITES. Compare with the values, not the key names.
 */
export const CONTENT_OP_TYPE = {
  thumbUp: 'LIKE',
  collect: 'FAVORITES',
  focus: 'CONCERN',
  comment: 'COMMENT',
  look: 'LOOK',
} as const;

/**
 * A comment has its own target type, separate from the article or order line it belongs to.
 */
export const CONTENT_TARGET_TYPE = {
  article: 'ARTICLE',
  articleComment: 'ARTICLE_COMMENT',
  ugcArticle: 'UGC_ARTICLE',
  ugcArticleComment: 'UGC_ARTICLE_COMMENT',
  bbsArticle: 'BBS_ARTICLE',
  bbsArticleComment: 'BBS_ARTICLE_COMMENT',
  orderLine: 'ORDER_LINE',
  orderLineComment: 'ORDER_LINE_COMMENT',
  shop: 'SHOP',
  item: 'ITEM',
  orderLineSku: 'ORDER_LINE_SKU',
} as const;

/** Types of the user's favourites and browsing history. */
export const PERSONAL_OP_TYPE_MAP = {
  LIKE: 'LIKE',
  CONCERN: 'CONCERN',
  COMMENT: 'COMMENT',
  FAVORITE: 'FAVORITES',
  HISTORY: 'LOOK',
} as const;
