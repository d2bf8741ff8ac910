export default {
  'payment.title': '收银台',
};
