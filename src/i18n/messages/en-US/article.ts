export default {
  'article.articleComment.title': 'Comments ({commentNum})',
  'article.articleComment.twiceWarn': 'A deleted comment can’t be restored. Delete it?',
  'article.articleDetail.delete': 'Delete',
  'article.articleDetail.deleteWarn': 'A deleted post can’t be restored. Delete it?',
  'article.articleDetail.edit': 'Edit',
  'article.articleDetail.title': 'Article',
  'article.commentDetail.title': 'Comment',
  'article.policy': 'Benefits',
};
