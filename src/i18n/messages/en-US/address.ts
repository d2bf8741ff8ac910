export default {
  'address.poiPicker.RetryPosition': 'Locate again',
  'address.poiPicker.SearchPlaceholder': 'Enter a delivery address',
  'address.poiPicker.address.defaultTag': 'Default',
  'address.poiPicker.allAddresses': 'Show all addresses',
  'address.poiPicker.createAddress': 'New address',
  'address.poiPicker.fewerAddresses': 'Show fewer addresses',
  'address.poiPicker.myDeliveryAddress': 'My delivery addresses',
  'address.poiPicker.nearByAddress': 'Nearby addresses',
  'address.poiPicker.nearestLocation': '[Nearest]',
  'address.poiPicker.title': 'Deliver to',
};
