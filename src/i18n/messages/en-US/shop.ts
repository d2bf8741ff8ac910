export default {
  'shop.basic.classification': 'Categories',
  'shop.basic.emptyShop': 'This shop is closed',
  'shop.basic.homePage': 'Home',
  'shop.basic.item': 'Items',
  'shop.common.distanceTip': '{distance} km away',
};
