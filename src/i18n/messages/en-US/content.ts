export default {
  'content.article.noArticle': 'No posts yet',
  'content.article.release': 'Post',
};
