export default {
  'trips.title': '行程详情',
};
