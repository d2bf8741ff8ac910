export default {
  'live.list.header': '直播',
  'live.liveSearch.cancel': '取消',
  'live.liveSearch.recentlySearch': '最近搜索',
  'live.liveSearch.searchPlaceHolder': '搜索直播',
  'live.liveSearch.successfullyClear': '清除成功',
  'live.liveSearch.title': '搜索直播',
  'live.liveSearch.whetherToDeleteRecord': '是否删除记录？',
  'live.status.end': '已结束',
  'live.status.living': '直播中',
  'live.status.pre': '预告',
  'live.status.review': '回放',
};
