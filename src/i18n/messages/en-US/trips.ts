export default {
  'trips.title': 'Your trip',
};
