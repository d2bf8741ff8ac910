import type { Routes } from '../route';

export const flightsRoutes = {
  // Flight search and fares
  FlightSearch: { path: 'flight-search' },
  FlightList: { path: 'flight-list' },
  FlightDetail: { path: 'flight-detail' },
  FlightSeatSelect: { path: 'flight-seat-select' },
  PriceSeat: { path: 'price-seat' },
  CitySelect: { path: 'city-select' },
  AirportSelect: { path: 'airport-select' },
  // Flight booking order and travellers
  MyCertificates: { path: 'my-certificates' },
  CreateMyCertificates: { path: 'create-certificates' },
  Passenger: { path: 'passenger' },
  CreatePassenger: { path: 'create-passenger' },
  TopContacts: { path: 'top-contacts' },
  CreateContacts: { path: 'create-contacts' },
  FillinOrder: { path: 'fillin-order' },
  ConfirmOrder: { path: 'confirm-order' },
} satisfies Routes;
