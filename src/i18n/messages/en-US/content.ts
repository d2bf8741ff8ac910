export default {
  'content.article.noArticle': 'No posts yet',
  'content.article.release': 'Post',
  'content.comment.answer': 'To {name}: {content}',
  'content.comment.more': 'View more replies',
  'content.comment.picture': 'View picture',
  'content.comment.placeholder': 'Say something…',
  'content.comment.replyTo': 'Reply to {name}',
  'content.post.created': 'Saved',
  'content.post.likes': 'Like ({count})',
  'content.post.publishedAt': 'Posted {time}',
  'content.post.updated': 'Updated',
};
