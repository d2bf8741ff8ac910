import type { Routes } from '../route';

export const paymentRoutes = {
  PreOrder: { path: 'buyer/preorder', screen: () => import('@/pages/payment/preorder') },
  SelectCard: { path: 'card/select', screen: () => import('@/pages/payment/select-card') },
  ChangeMobile: { path: 'preorder/change-mobile', screen: () => import('@/pages/payment/change-mobile') },
  Cashier: { path: 'cashier', screen: () => import('@/pages/payment/cashier') },
  Checkout: { path: 'checkout', screen: () => import('@/pages/payment/checkout') },
  TktCashier: { path: 'tkt-cashier', screen: () => import('@/pages/payment/tkt-cashier') },
  TktCheckout: { path: 'tkt-checkout', screen: () => import('@/pages/payment/tkt-checkout') },
} satisfies Routes;
