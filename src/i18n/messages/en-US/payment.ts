export default {
  'payment.title': 'Payment',
};
