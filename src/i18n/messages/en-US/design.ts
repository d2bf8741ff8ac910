export default {
  'design.product.inventory': 'Only {count} left',
  'design.announcement.compName': 'Announcement',
  'design.category.noMore': 'That’s all',
  'design.listCarousel.toViewMore': 'View more',
  'design.navigation.content': 'Content',
  'design.rankingList.justLookAround': 'Browse',
  'design.rankingList.temporarilyNoData': 'No data yet',
  'design.productCategory.noCategories': 'Set the categories and their names',
  'design.rankingList.isLoading': 'Loading...',
  'design.rankingList.noMore': 'That’s all',
  'design.text.contentEmptyTip': 'Enter a text',
};
