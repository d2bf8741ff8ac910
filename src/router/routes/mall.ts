import type { Routes } from '../route';

const cart = () => import('@/pages/mall/cart');
const exchangeFlights = () => import('@/pages/mall/exchange/flight-picker');

export const mallRoutes = {
  // Item detail
  NoteList: {
    path: 'items/notes/:shopItemId',
    screen: () => import('@/pages/mall/note-list'),
    login: 'when-asked',
  },
  ItemDetail: {
    path: 'items/:shopId/:shopItemId',
    screen: () => import('@/pages/mall/item-detail'),
    login: 'when-asked',
  },
  RandomItemDetail: {
    path: 'random-items/:shopId/:shopItemId',
    screen: () => import('@/pages/mall/random-item-detail'),
    login: 'when-asked',
  },
  // Cart and search
  TabCart: { path: 'buyer/tab-cart', screen: cart },
  Search: { path: 'search', login: 'never', screen: () => import('@/pages/mall/search') },
  SearchPop: { path: 'search/pop', login: 'never', screen: () => import('@/pages/mall/search-pop') },
  GetherOrder: { path: '/gether-order', screen: () => import('@/pages/mall/gether-order') },
  Cart: { path: 'buyer/cart', screen: cart },
  // Special flight products: order and exchange
  RandomOrderDetail: {
    path: 'buyer/random-order/detail/:orderId',
    screen: () => import('@/pages/mall/random-order-detail'),
  },
  OrderRandomExchange: {
    path: 'buyer/order/random-exchange/:orderId',
    screen: () => import('@/pages/mall/exchange/random-box'),
  },
  OrderLuckyBagExchange: {
    path: 'buyer/order/luckybag-exchange/:orderId',
    screen: () => import('@/pages/mall/exchange/lucky-bag'),
  },
  LuckybagFlightPicker: { path: 'buyer/order/luckybag-flight-picker', screen: exchangeFlights },
  LuckybagExchangeDetail: {
    path: 'buyer/order/luckybag-exchange-detail/:orderCode',
    screen: () => import('@/pages/mall/exchange/exchanged'),
  },
  OrderRandomExchangePreOrder: {
    path: 'buyer/order/random-exchange/preorder/:orderId',
    screen: () => import('@/pages/mall/exchange/pre-order'),
  },
  OrderFlyFreelyExchange: {
    path: 'buyer/order/flyfreely-exchange/:orderId',
    screen: () => import('@/pages/mall/exchange/flight-pass'),
  },
  FlyFreelyFlightPicker: { path: 'buyer/order/flyfreely-flight-picker', screen: exchangeFlights },
  OrderNewRandomExchange: {
    path: 'buyer/order/new-random-exchange/:orderId',
    screen: () => import('@/pages/mall/exchange/new-box'),
  },
  OrderNewRandomExchangeFlight: {
    path: 'buyer/order/new-random-exchange-flight/:orderId',
    screen: () => import('@/pages/mall/exchange/new-box-flight'),
  },
  WishHistory: {
    path: 'buyer/wish-history/:tradeOrderId',
    screen: () => import('@/pages/mall/exchange/wish-history'),
  },
  PreOrderV2: { path: 'buyer/preorder-v2', screen: () => import('@/pages/payment/preorder-v2') },
  FlightPicker: { path: 'flight-picker', screen: exchangeFlights },
} satisfies Routes;
