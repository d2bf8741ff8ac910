import type { Routes } from '../route';

export const distributionRoutes = {
  ShopHome: {
    path: 'shops/:shopId/index',
    login: 'never',
    screen: () => import('@/pages/distribution/shop-home'),
  },
  ShopSearch: {
    path: 'shops/:shopId/search',
    login: 'never',
    screen: () => import('@/pages/distribution/shop-search'),
  },
  DistributionApply: {
    path: 'distribution/apply',
    login: 'when-asked',
    screen: () => import('@/pages/distribution/distribution-apply'),
  },
  DistributionAudit: {
    path: 'distribution/audit',
    screen: () => import('@/pages/distribution/distribution-audit'),
  },
  DistributionProfile: {
    path: 'distribution/profile',
    screen: () => import('@/pages/distribution/distribution-profile'),
  },
  MerchantAudit: { path: 'merchant/audit', screen: () => import('@/pages/distribution/merchant-audit') },
  MerchantApply: { path: 'merchant/apply', screen: () => import('@/pages/distribution/merchant-apply') },
  DistributionShop: {
    path: 'distribution/shop/index',
    login: 'when-asked',
    screen: () => import('@/pages/distribution/distribution-shop'),
  },
  DistributionRankList: {
    path: 'distribution/rank-list',
    screen: () => import('@/pages/distribution/distribution-rank-list'),
  },
  DistributionCustomer: {
    path: 'distribution/customer',
    screen: () => import('@/pages/distribution/distribution-customer'),
  },
  DistributionSearch: {
    path: 'distribution/search',
    screen: () => import('@/pages/distribution/distribution-search'),
  },
  DistributionIncome: {
    path: 'distribution/income',
    screen: () => import('@/pages/distribution/distribution-income'),
  },
  DistributionWithdraw: {
    path: 'distribution/withdraw',
    screen: () => import('@/pages/distribution/distribution-withdraw'),
  },
  DistributionShopAddProduct: {
    path: 'distribution/add-product',
    screen: () => import('@/pages/distribution/distribution-shop-add-product'),
  },
  DistributionWithdrawDetail: {
    path: 'distribution/withdraw-detail',
    screen: () => import('@/pages/distribution/distribution-withdraw-detail'),
  },
  DistributionWithdrawInfo: {
    path: 'distribution/withdraw-info',
    screen: () => import('@/pages/distribution/distribution-withdraw-info'),
  },
  DistributionWithdrawSetting: {
    path: 'distribution/withdraw-setting',
    screen: () => import('@/pages/distribution/distribution-withdraw-setting'),
  },
  DistributionOrders: {
    path: 'distribution/orders',
    screen: () => import('@/pages/distribution/distribution-orders'),
  },
  DistributionMySubordinate: {
    path: 'distribution/my-subordinate',
    screen: () => import('@/pages/distribution/distribution-subordinates'),
  },
  DistributionShopEdit: {
    path: 'distribution/shop-edit',
    screen: () => import('@/pages/distribution/distribution-shop-edit'),
  },
  ShopInfo: {
    path: 'shops/:shopId/info',
    login: 'when-asked',
    screen: () => import('@/pages/distribution/shop-info'),
  },
  PoiPicker: {
    path: 'poi/picker',
    login: 'when-asked',
    screen: () => import('@/pages/distribution/poi-picker'),
  },
  ShopMap: {
    path: 'shops/:shopId/map',
    login: 'when-asked',
    screen: () => import('@/pages/distribution/shop-map'),
  },
} satisfies Routes;
