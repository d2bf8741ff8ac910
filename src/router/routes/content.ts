import type { Routes } from '../route';

export const contentRoutes = {
  Article: { path: 'article', screen: () => import('@/pages/content/article') },
  ComArticle: { path: 'com-article', screen: () => import('@/pages/content/com-article') },
  ArticleProduct: {
    path: 'article-product/:articleId',
    login: 'when-asked',
    screen: () => import('@/pages/content/article-product'),
  },
  ArticleComment: {
    path: 'article-comment/:articleId',
    login: 'when-asked',
    screen: () => import('@/pages/content/article-comment'),
  },
  UGCCommentDetail: {
    path: 'ugc/comment-detail/:commentId',
    login: 'when-asked',
    screen: () => import('@/pages/content/ugc-comment-detail'),
  },
  ArticleCenter: { path: 'article-center', screen: () => import('@/pages/content/article-center') },
  SearchArticles: {
    path: 'article-center/search',
    screen: () => import('@/pages/content/article-center'),
  },
  MessageCenter: { path: 'message-center', screen: () => import('@/pages/content/message-center') },
  MessageList: { path: 'message-list', screen: () => import('@/pages/content/message-list') },
  PostArticle: { path: 'ugc-post-article', screen: () => import('@/pages/content/post-article') },
  AssociatedProduct: {
    path: 'ugc-associated-product',
    screen: () => import('@/pages/content/associated-product'),
  },
  UgcCenter: { path: 'ugc-center', screen: () => import('@/pages/content/ugc-center') },
  NoticeCenter: { path: 'ugc-notice', screen: () => import('@/pages/content/ugc-notice') },
} satisfies Routes;
