export default {
  'content.comment.answer': 'To {name}: {content}',
  'content.comment.more': 'View more replies',
  'content.comment.picture': 'View picture',
  'content.comment.placeholder': 'Say something…',
  'content.comment.replyTo': 'Reply to {name}',
  'content.letters.readAll': 'Mark all as read',
  'content.letters.unread': 'Unread',
  'content.post.created': 'Saved',
  'content.post.itemCount': '{count}',
  'content.post.likes': 'Like ({count})',
  'content.post.publishedAt': 'Posted: {time}',
  'content.post.updated': 'Updated',
};
