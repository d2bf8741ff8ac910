import type { Routes } from '../route';

export const ordersRoutes = {
  // Mall orders
  Orders: { path: 'buyer/orders', screen: () => import('@/pages/orders/orders') },
  SearchOrders: { path: 'buyer/orders/search', screen: () => import('@/pages/orders/search-orders') },
  OrderDetail: { path: 'buyer/order/detail/:orderId', screen: () => import('@/pages/orders/order-detail') },
  Vouchers: { path: 'buyer/order/vouchers/:orderId', screen: () => import('@/pages/orders/vouchers') },
  VoucherUsage: {
    path: 'buyer/order/voucher-usage/:orderId',
    screen: () => import('@/pages/orders/voucher-usage'),
  },
  ServiceDetail: {
    path: 'buyer/order/service-detail/:orderId',
    screen: () => import('@/pages/orders/service-detail'),
  },
  GroupDetail: {
    path: 'buyer/group/detail/:orderLineId',
    login: 'when-asked',
    screen: () => import('@/pages/orders/group-detail'),
  },
  OrderConfirm: { path: 'buyer/order-confirm', screen: () => import('@/pages/orders/order-confirm') },
  OrderConfirmed: { path: 'buyer/confirmed', screen: () => import('@/pages/orders/order-confirmed') },
  OrderLogistics: { path: 'buyer/logistics', screen: () => import('@/pages/orders/order-logistics') },
  TradeSnapshot: { path: 'trade-snapshot', screen: () => import('@/pages/orders/trade-snapshot') },
  // After-sales and comments
  CommentList: { path: 'buyer/comments', screen: () => import('@/pages/orders/comment-list') },
  CreateComment: {
    path: 'buyer/comments/create',
    screen: () => import('@/pages/orders/create-comment'),
  },
  AsApply: { path: 'buyer/as-apply', screen: () => import('@/pages/orders/as-apply') },
  SelectASItem: { path: 'buyer/select-as-item', screen: () => import('@/pages/orders/select-as-item') },
  AfterSales: { path: 'buyer/after-sales', screen: () => import('@/pages/orders/after-sales') },
  ASDetail: { path: 'buyer/as/detail/:asid', screen: () => import('@/pages/orders/as-detail') },
  SearchAfterSales: {
    path: 'buyer/after-sales/search',
    screen: () => import('@/pages/orders/search-after-sales'),
  },
  ReturnDelivery: { path: 'buyer/return-delivery', screen: () => import('@/pages/orders/return-delivery') },
  SFDoorToDoor: { path: 'buyer/sf-door-to-door', screen: () => import('@/pages/orders/sf-door-to-door') },
  ASPickupDetail: { path: 'buyer/as/pickup-detail', screen: () => import('@/pages/orders/as-pickup-detail') },
  ASLogisticDetail: {
    path: 'buyer/as/logistic-detail',
    screen: () => import('@/pages/orders/as-logistic-detail'),
  },
} satisfies Routes;
