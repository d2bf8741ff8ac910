export default {
  'itemDetail.distribution.highestEarning': 'Earn up to ',
  'itemDetail.fromWarehouse': 'Sent from: {warehouse}',
  'itemDetail.notes': 'Related posts',
  'itemDetail.route.chooseFrom': 'Choose a departure city',
  'itemDetail.route.chooseTo': 'Choose a destination',
  'itemDetail.route.chosen': 'Selected: {route}',
  'itemDetail.route.from': 'From',
  'itemDetail.route.fromFirst': 'Please choose a departure city first',
  'itemDetail.route.origins': 'Choose from {count} departure {count|city|cities}',
  'itemDetail.route.routes': 'Choose from {count} {count|route|routes}',
  'itemDetail.route.to': 'To',
  'itemDetail.title': 'Item',
};
