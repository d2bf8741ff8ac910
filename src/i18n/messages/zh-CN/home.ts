export default {
  'home.common.title': '首页',
};
