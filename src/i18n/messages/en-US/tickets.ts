export default {
  'tickets.title': 'Flight orders',
};
