export default {
  'payment.again.no': 'Check payment',
  'payment.again.text':
    'We’re still confirming your last payment. If you pay again, you may be charged twice',
  'payment.again.yes': 'Pay again',
  'payment.backToCart': 'Back to the cart to choose',
  'payment.channel.BT_H5': 'Bestpay',
  'payment.channel.JD_CODE': 'JD voucher',
  'payment.channel.YEE_EBANK': 'Yeepay online banking',
  'payment.channel.YEE_NCPAY': 'Yeepay express',
  'payment.checking': 'We’re checking your payment. Please don’t pay again',
  'payment.expired': 'This order has expired. Please place a new one',
  'payment.leave': 'Leave',
  'payment.moreChannels': 'More payment methods',
  'payment.notStarted': 'The payment couldn’t start. Please try again or choose another method',
  'payment.question.no': 'Not yet',
  'payment.question.text': 'Have you completed the payment?',
  'payment.question.title': 'Your payment',
  'payment.question.yes': 'Yes, paid',
  'payment.showGroup': 'View group',
  'payment.ticketNotice':
    'Seats are limited and in demand, so we ask you to pay first. Within 15 minutes we’ll text you whether your ticket was issued. No text? Call 400-855-0137. If there’s no seat, you’ll get a full refund.',
  'payment.yeepay': 'Yeepay',
};
