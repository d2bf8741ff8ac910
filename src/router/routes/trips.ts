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
  ForbiddenBand: { path: 'forbidden-band', screen: () => import('@/pages/trips/forbidden-band') },
  ForbiddenBandSelect: {
    path: 'forbidden-band-select',
    screen: () => import('@/pages/trips/forbidden-band-select'),
  },
  ForbiddenBandResult: {
    path: 'forbidden-band-result',
    screen: () => import('@/pages/trips/forbidden-band-result'),
  },
  XCDoc: { path: 'xcdoc', screen: () => import('@/pages/trips/xc-doc') },
  WriteMsgDetail: { path: 'writemsg-detail', screen: () => import('@/pages/trips/write-msg-detail') },
  WriteEmail: { path: 'writeEmail', screen: () => import('@/pages/trips/write-email') },
  RedFlushRe: { path: 'redFlushRe', screen: () => import('@/pages/trips/red-flush-re') },
  SuccessPage: { path: 'successPage', screen: () => import('@/pages/trips/success-page') },
  ErrPage: { path: 'errPage', screen: () => import('@/pages/trips/err-page') },
  FingerCoupon: { path: 'fingertip-getcoupon', screen: () => import('@/pages/trips/finger-coupon') },
  FingerUserCertification: {
    path: 'fingertip-userCertification',
    screen: () => import('@/pages/trips/finger-user-certification'),
  },
} satisfies Routes;
