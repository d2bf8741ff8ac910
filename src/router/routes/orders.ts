import type { Routes } from '../route';

export const ordersRoutes = {
  // Mall orders
  Orders: { path: 'buyer/orders', screen: () => import('@/pages/orders/orders') },
  SearchOrders: { path: 'buyer/orders/search', screen: () => import('@/pages/orders/search-orders') },
  OrderDetail: { path: 'buyer/order/detail/:orderId', screen: () => import('@/pages/orders/order-detail') },
  Vouchers: { path: 'buyer/order/vouchers/:orderId' },
  VoucherUsage: { path: 'buyer/order/voucher-usage/:orderId' },
  ServiceDetail: { path: 'buyer/order/service-detail/:orderId' },
  GroupDetail: { path: 'buyer/group/detail/:orderLineId' },
  OrderConfirm: { path: 'buyer/order-confirm' },
  OrderConfirmed: { path: 'buyer/confirmed' },
  OrderLogistics: { path: 'buyer/logistics' },
  TradeSnapshot: { path: 'trade-snapshot' },
  // After-sales and comments
  CommentList: { path: 'buyer/comments' },
  CreateComment: { path: 'buyer/comments/create' },
  AsApply: { path: 'buyer/as-apply' },
  SelectASItem: { path: 'buyer/select-as-item' },
  AfterSales: { path: 'buyer/after-sales' },
  ASDetail: { path: 'buyer/as/detail/:asid' },
  SearchAfterSales: { path: 'buyer/after-sales/search' },
  ReturnDelivery: { path: 'buyer/return-delivery' },
  SFDoorToDoor: { path: 'buyer/sf-door-to-door' },
  ASPickupDetail: { path: 'buyer/as/pickup-detail' },
  ASLogisticDetail: { path: 'buyer/as/logistic-detail' },
} satisfies Routes;
