export default {
  'shop.basic.classification': 'Categories',
  'shop.basic.emptyShop': 'This shop is closed',
  'shop.basic.homePage': 'Home',
  'shop.basic.item': 'Items',
  'shop.common.distanceTip': '{distance}KM away from me',
  'shop.info': 'About this shop',
  'shop.info.name': 'Name',
  'shop.info.contact': 'Phone',
  'shop.info.address': 'Address',
  'shop.map': 'Shop map',
  'shop.search': 'Search this shop',
  'shop.more': 'More',
};
