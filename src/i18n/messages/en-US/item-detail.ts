export default {
  'itemDetail.distribution.earn': 'Earn ',
  'itemDetail.distribution.highestEarning': 'Earn up to ',
  'itemDetail.distribution.order.point': '{v}points',
  'itemDetail.fromWarehouse': 'Sent from {warehouse}',
  'itemDetail.notes': 'Notes about it',
  'itemDetail.title': 'Item',
};
