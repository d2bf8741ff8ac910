export default {
  'content.article.noArticle': '暂无文章',
  'content.article.release': '发布',
};
