export default {
  'tickets.title': '机票订单',
};
