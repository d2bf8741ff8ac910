export default {
  'live.list.header': 'Live',
  'live.liveSearch.cancel': 'Cancel',
  'live.liveSearch.recentlySearch': 'Recent searches',
  'live.liveSearch.searchPlaceHolder': 'Search live streams',
  'live.liveSearch.successfullyClear': 'Cleared',
  'live.liveSearch.title': 'Search live streams',
  'live.liveSearch.whetherToDeleteRecord': 'Clear your recent searches?',
  'live.status.end': 'Ended',
  'live.status.living': 'Live now',
  'live.status.pre': 'Upcoming',
  'live.status.review': 'Replay',
};
