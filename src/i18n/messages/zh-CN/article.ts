export default {
  'article.articleComment.title': '评论({commentNum})',
  'article.articleComment.twiceWarn': '评论删除后无法恢复，是否继续删除？',
  'article.articleDetail.delete': '删除',
  'article.articleDetail.deleteWarn': '文章删除后不可恢复, 确认删除吗',
  'article.articleDetail.edit': '编辑',
  'article.articleDetail.title': '文章详情',
  'article.commentDetail.title': '评论详情',
};
