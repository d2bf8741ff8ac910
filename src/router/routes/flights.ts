import type { Routes } from '../route';

export const flightsRoutes = {
  // Flight search and fares
  FlightSearch: { path: 'flight-search', screen: () => import('@/pages/flights/flight-search') },
  FlightList: { path: 'flight-list', screen: () => import('@/pages/flights/flight-list') },
  FlightDetail: { path: 'flight-detail', screen: () => import('@/pages/flights/flight-detail') },
  FlightSeatSelect: {
    path: 'flight-seat-select',
    screen: () => import('@/pages/flights/flight-seat-select'),
  },
  PriceSeat: { path: 'price-seat', screen: () => import('@/pages/flights/price-seat') },
  CitySelect: { path: 'city-select', screen: () => import('@/pages/flights/city-select') },
  AirportSelect: { path: 'airport-select', screen: () => import('@/pages/flights/airport-select') },
  // Flight booking order and travellers
  MyCertificates: { path: 'my-certificates', screen: () => import('@/pages/flights/my-certificates') },
  CreateMyCertificates: {
    path: 'create-certificates',
    screen: () => import('@/pages/flights/create-certificates'),
  },
  Passenger: { path: 'passenger', screen: () => import('@/pages/flights/passenger') },
  CreatePassenger: { path: 'create-passenger', screen: () => import('@/pages/flights/create-passenger') },
  TopContacts: { path: 'top-contacts', screen: () => import('@/pages/flights/top-contacts') },
  CreateContacts: { path: 'create-contacts', screen: () => import('@/pages/flights/create-contacts') },
  FillinOrder: { path: 'fillin-order', screen: () => import('@/pages/flights/fillin-order') },
  Meal: { path: 'meal', screen: () => import('@/pages/flights/meal') },
  CheckedBaggage: { path: 'checked-baggage', screen: () => import('@/pages/flights/checked-baggage') },
  ConfirmOrder: { path: 'confirm-order', screen: () => import('@/pages/flights/confirm-order') },
} satisfies Routes;
