/** Texts of the app's shell that no screen shares. */
export default {
  'app.loadFailed': 'This page could not be loaded. Please check your connection and try again.',
  'app.preparing': 'This page is on its way',
  'app.preparing.desc': 'We are putting the finishing touches to it.',
  'app.request.timeout': 'The connection timed out. Please try again.',
  'app.request.unreachable': 'No connection. Please check your network and try again.',
  'app.request.unreadable': 'The service is unavailable at the moment. Please try again later.',
  'app.retry': 'Try again',
  'app.startFailed': 'Something went wrong. Please try again.',
  'app.tab.market': 'Shop',
  'app.tab.member': 'Member',
  'app.tab.trip': 'Trips',
  'app.update.later': 'Later',
  'app.update.now': 'Update',
};
