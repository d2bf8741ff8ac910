import type { Routes } from '../route';

export const ticketsRoutes = {
  // Ticket orders and refunds
  OrderFlightDetail: {
    path: 'buyer/order/flight-detail/:orderNo',
    screen: () => import('@/pages/tickets/order-flight-detail'),
  },
  RefundTicketDetail: {
    path: 'buyer/order/refund-ticket-detail',
    screen: () => import('@/pages/tickets/refund-ticket-detail'),
  },
  TicketRefundsHome: {
    path: 'ticket-refunds-home',
    screen: () => import('@/pages/tickets/ticket-refunds-home'),
  },
  RequestRefund: { path: 'request-refund', screen: () => import('@/pages/tickets/request-refund') },
  SubmitInfo: { path: 'submit-info', screen: () => import('@/pages/tickets/submit-info') },
  ConfirmRefundInfo: {
    path: 'confirm-refund-info',
    screen: () => import('@/pages/tickets/confirm-refund-info'),
  },
  // Post-booking services: reschedule, check-in, ancillaries and upgrades
  BaggageDelivery: { path: 'baggage-delivery', screen: () => import('@/pages/tickets/baggage-delivery') },
  CheckSeatSelection: {
    path: 'check-seat-selection',
    screen: () => import('@/pages/tickets/check-seat-selection'),
  },
  SeatSelection: { path: 'seat-selection', screen: () => import('@/pages/tickets/seat-selection') },
  SeatSelectionSuccess: {
    path: 'seat-selection-success',
    screen: () => import('@/pages/tickets/seat-selection-success'),
  },
  RequestReschedule: {
    path: 'request-reschedule/:orderNo',
    screen: () => import('@/pages/tickets/request-reschedule'),
  },
  RequestRescheduleFlightList: {
    path: 'request-reschedule/flight-list',
    screen: () => import('@/pages/tickets/request-reschedule-flight-list'),
  },
  RequestRescheduleFlightDetail: {
    path: 'request-reschedule/flight-detail',
    screen: () => import('@/pages/tickets/request-reschedule-flight-detail'),
  },
  RequestReschedulePreOrder: {
    path: 'request-reschedule/preorder',
    screen: () => import('@/pages/tickets/request-reschedule-pre-order'),
  },
  // Extras can also be bought for a ticket, without an order number.
  OrderMeal: {
    path: 'buyer/order/flight-detail/:orderNo?/meal',
    screen: () => import('@/pages/tickets/order-meal'),
  },
  OrderCheckedBaggage: {
    path: 'buyer/order/flight-detail/:orderNo?/checked-baggage',
    screen: () => import('@/pages/tickets/order-checked-baggage'),
  },
  BuyOtherProductHome: {
    path: 'buy-other-product-home',
    screen: () => import('@/pages/tickets/buy-other-product-home'),
  },
  OrderAnclDetail: {
    path: 'buyer/order/ancl-detail/:orderNo',
    screen: () => import('@/pages/tickets/order-ancl-detail'),
  },
  OrderCheckedBaggageMail: {
    path: 'buyer/order/flight-detail/:orderNo/checked-baggage-mail',
    screen: () => import('@/pages/tickets/order-checked-baggage-mail'),
  },
  PaidUpgrade: { path: 'paid-upgrade', screen: () => import('@/pages/tickets/paid-upgrade') },
  ChanceUpgrade: { path: 'chance-upgrade', screen: () => import('@/pages/tickets/chance-upgrade') },
  GateUpgrade: { path: 'gate-upgrade', screen: () => import('@/pages/tickets/gate-upgrade') },
} satisfies Routes;
