export default {
  'article.articleComment.title': 'Comments ({commentNum})',
  'article.articleComment.twiceWarn': 'Delete this comment? It can’t be restored.',
  'article.articleDetail.delete': 'Delete',
  'article.articleDetail.deleteWarn': 'Delete this post? It can’t be restored.',
  'article.articleDetail.edit': 'Edit',
  'article.articleDetail.title': 'Article detail',
  'article.commentDetail.title': 'Comment details',
  'article.policy': 'Benefits',
};
