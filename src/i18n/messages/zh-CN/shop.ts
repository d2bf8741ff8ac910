export default {
  'shop.basic.classification': '分类',
  'shop.basic.emptyShop': '店铺已关闭',
  'shop.basic.homePage': '首页',
  'shop.basic.item': '商品',
  'shop.common.distanceTip': '距离我 {distance} km',
};
