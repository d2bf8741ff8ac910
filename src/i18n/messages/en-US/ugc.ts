export default {
  'ugc.center.draft.lastEditedTime': 'Last edited at {lastEditedTime}',
  'ugc.center.draft.noContent': 'BLANK',
  'ugc.center.likedTimes': 'Your post has been liked {likedTime} times',
  'ugc.center.message': 'Interactive message',
  'ugc.center.published.noPublish': 'No published post',
  'ugc.center.tab.drafts': 'Drafts({draftsNum})',
  'ugc.center.tab.published': 'Published({publishedNum})',
  'ugc.content.message.noMessage': 'No news',
  'ugc.message.tab.comment': 'Comments',
  'ugc.message.tab.like': 'Likes',
  'ugc.message.tab.official': 'Official',
};
