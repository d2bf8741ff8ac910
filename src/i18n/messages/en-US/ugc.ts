export default {
  'ugc.center.draft.lastEditedTime': 'Last edited at {lastEditedTime}',
  'ugc.center.draft.noContent': 'BLANK',
  'ugc.center.likedTimes': 'Your post has been liked {likedTime} {likedTime|time|times}',
  'ugc.center.message': 'Notifications',
  'ugc.center.published.noPublish': 'No posts yet',
  'ugc.center.tab.drafts': 'Drafts({draftsNum})',
  'ugc.center.tab.published': 'Published({publishedNum})',
  'ugc.content.message.noMessage': 'No messages yet',
  'ugc.message.tab.comment': 'Comments',
  'ugc.message.tab.like': 'Likes',
  'ugc.message.tab.official': 'Official',
};
