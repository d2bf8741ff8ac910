export default {
  'home.common.title': 'Home',
};
