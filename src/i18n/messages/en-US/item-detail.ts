export default {
  'itemDetail.distribution.highestEarning': 'Earn up to ',
  'itemDetail.fromWarehouse': 'Sent from {warehouse}',
  'itemDetail.notes': 'Notes about it',
  'itemDetail.route.chooseFrom': 'Choose where you start',
  'itemDetail.route.chooseTo': 'Choose where you go',
  'itemDetail.route.from': 'From',
  'itemDetail.route.fromFirst': 'First choose where you start',
  'itemDetail.route.origins': 'Choose one of {count} places of departure',
  'itemDetail.route.routes': 'Choose one of {count} routes',
  'itemDetail.route.to': 'To',
  'itemDetail.title': 'Item',
};
