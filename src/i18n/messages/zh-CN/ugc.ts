export default {
  'ugc.center.draft.lastEditedTime': '于 {lastEditedTime} 最后编辑',
  'ugc.center.draft.noContent': '无文本内容',
  'ugc.center.likedTimes': '你的文章被喜欢了 {likedTime} 次',
  'ugc.center.message': '互动消息',
  'ugc.center.published.noPublish': '没有发布文章',
  'ugc.center.tab.drafts': '草稿箱({draftsNum})',
  'ugc.center.tab.published': '已发布({publishedNum})',
  'ugc.content.message.noMessage': '暂无消息',
  'ugc.message.tab.comment': '评论',
  'ugc.message.tab.like': '喜欢',
  'ugc.message.tab.official': '官方',
};
