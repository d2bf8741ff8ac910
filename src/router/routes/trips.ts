import type { Routes } from '../route';

export const tripsRoutes = {
  TripDetail: { path: 'trip-detail', screen: () => import('@/pages/trips/trip-detail') },
  ServiceCenter: { path: 'service-center', screen: () => import('@/pages/trips/service-center') },
  FlightStatusSearch: {
    path: 'flight-status-search',
    screen: () => import('@/pages/trips/flight-status-search'),
  },
  FlightStatusList: { path: 'flight-status-list', screen: () => import('@/pages/trips/flight-status-list') },
  FlightStatusDetail: {
    path: 'flight-status-detail',
    screen: () => import('@/pages/trips/flight-status-detail'),
  },
  TicketVerify: { path: 'ticket-verify', screen: () => import('@/pages/trips/ticket-verify') },
  TicketVerifyResult: {
    path: 'ticket-verify/result',
    screen: () => import('@/pages/trips/ticket-verify-result'),
  },
  FlightDelayProveVerify: {
    path: 'flight-delay-prove-verify',
    screen: () => import('@/pages/trips/flight-delay-prove-verify'),
  },
  FlightDelayProve: {
    path: 'flight-delay-prove-verify/prove',
    screen: () => import('@/pages/trips/flight-delay-prove'),
  },
  FlightDelayVerifyResult: {
    path: 'flight-delay-prove-verify/result',
    screen: () => import('@/pages/trips/flight-delay-verify-result'),
  },
  TicketInfo: { path: 'ticket-info', screen: () => import('@/pages/trips/ticket-info') },
  TicketInfoCheck: { path: 'ticket-info-check', screen: () => import('@/pages/trips/ticket-info-check') },
  ForbiddenBand: { path: 'forbidden-band' },
  ForbiddenBandSelect: { path: 'forbidden-band-select' },
  ForbiddenBandResult: { path: 'forbidden-band-result' },
  XCDoc: { path: 'xcdoc' },
  WriteMsgDetail: { path: 'writemsg-detail' },
  WriteEmail: { path: 'writeEmail' },
  RedFlushRe: { path: 'redFlushRe' },
  SuccessPage: { path: 'successPage' },
  ErrPage: { path: 'errPage' },
  FingerCoupon: { path: 'fingertip-getcoupon', screen: () => import('@/pages/trips/finger-coupon') },
  FingerUserCertification: {
    path: 'fingertip-userCertification',
    screen: () => import('@/pages/trips/finger-user-certification'),
  },
} satisfies Routes;
