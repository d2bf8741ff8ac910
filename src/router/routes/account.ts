import type { Routes } from '../route';

/** The screens of the login's own stack. */
export const authRoutes = {
  Login: { path: 'login', screen: () => import('@/pages/account/login') },
  BindAccount: { path: 'account/bind', login: 'never', screen: () => import('@/pages/account/bind-account') },
  ForgetPassword: { path: 'forget-password', screen: () => import('@/pages/account/forget-password') },
  WechatLogin: { path: 'wechat_mp_higo', screen: () => import('@/pages/account/wechat-login') },
} satisfies Routes;

export const accountRoutes = {
  AddressManage: { path: 'address/manage', screen: () => import('@/pages/account/address-manage') },
  SelectAddress: { path: 'address/select', screen: () => import('@/pages/account/address-manage') },
  CreateAddress: { path: 'address/create', screen: () => import('@/pages/account/address-create') },
  PoiMapPicker: { path: 'poi/map-picker', screen: () => import('@/pages/account/poi-map-picker') },
  InvoiceList: { path: 'invoice/manage', screen: () => import('@/pages/account/invoice-list') },
  InvoiceCreate: { path: 'invoice/create', screen: () => import('@/pages/account/invoice-create') },
  UserInfo: { path: 'buyer/profile', screen: () => import('@/pages/account/user-info') },
  BrowseRecord: { path: 'buyer/history', screen: () => import('@/pages/account/browse-record') },
  MyCollection: { path: 'buyer/collection', screen: () => import('@/pages/account/my-collection') },
  UserSetting: { path: 'account/setting', screen: () => import('@/pages/account/user-setting') },
  UpdateName: { path: 'account/update-name', screen: () => import('@/pages/account/update-name') },
  UpdatePhone: { path: 'account/update-phone', screen: () => import('@/pages/account/update-phone') },
  UpdatePassword: {
    path: 'account/update-password',
    screen: () => import('@/pages/account/update-password'),
  },
  DestroyAccount: { path: 'account/destroy', screen: () => import('@/pages/account/destroy-account') },
  AppSetting: { path: 'app/setting', screen: () => import('@/pages/account/app-setting') },
  About: { path: 'about', screen: () => import('@/pages/account/about') },
  Cancellation: { path: 'cancellation', screen: () => import('@/pages/account/cancellation') },
  RiskConsent: { path: 'risk-consent', screen: () => import('@/pages/account/risk-consent') },
  BindAccountManage: {
    path: 'account/bind/manage',
    screen: () => import('@/pages/account/bind-account-manage'),
  },
  Empty: { path: 'empty', screen: () => import('@/pages/account/empty') },
  ScanPage: { path: 'scan-page', screen: () => import('@/pages/account/scan-page') },
  AuthorizedQrcode: { path: 'authorized-qrcode', screen: () => import('@/pages/account/authorized-qrcode') },
  Handbook: { path: 'handbook', screen: () => import('@/pages/account/handbook') },
} satisfies Routes;
