import type { Routes } from '../route';

export const couponsRoutes = {
  MyCoupon: { path: 'buyer/coupons', screen: () => import('@/pages/coupons/my-coupon') },
  CouponDetail: { path: 'coupons/detail/:id', screen: () => import('@/pages/coupons/coupon-detail') },
  CouponExchange: { path: 'coupons/exchange', screen: () => import('@/pages/coupons/coupon-exchange') },
  CouponExchangeDouyin: {
    path: 'coupons/exchange-douyin',
    screen: () => import('@/pages/coupons/coupon-exchange-douyin'),
  },
  CouponExchangeFlyfreely: {
    path: 'coupons/exchange-flyfreely',
    screen: () => import('@/pages/coupons/coupon-exchange-flyfreely'),
  },
  CouponCenter: {
    path: 'coupons/center',
    login: 'when-asked',
    screen: () => import('@/pages/coupons/coupon-center'),
  },
  CouponActivity: {
    path: 'coupons/activity',
    login: 'when-asked',
    screen: () => import('@/pages/coupons/coupon-activity'),
  },
  ShoppingCard: { path: 'buyer/cards', screen: () => import('@/pages/coupons/shopping-card') },
  ShoppingCardRecord: {
    path: 'buyer/cards/record/:id',
    screen: () => import('@/pages/coupons/shopping-card-record'),
  },
  PromotionList: { path: 'promotion-list', screen: () => import('@/pages/coupons/promotion-list') },
  ApplyCoupon: {
    path: 'apply/coupons',
    login: 'when-asked',
    screen: () => import('@/pages/coupons/apply-coupon'),
  },
  Posters: { path: 'posters', login: 'when-asked', screen: () => import('@/pages/coupons/posters') },
  PostersDetail: {
    path: 'posters/:id',
    login: 'when-asked',
    screen: () => import('@/pages/coupons/posters-detail'),
  },
  FlyHome: { path: 'fly/home', login: 'when-asked', screen: () => import('@/pages/coupons/fly-home') },
  RAactivity: {
    path: 'regional-airline/activity',
    login: 'when-asked',
    screen: () => import('@/pages/coupons/regional-activity'),
  },
  RAconfirm: { path: 'regional-airline/confirm', screen: () => import('@/pages/coupons/regional-confirm') },
  RAselect: { path: 'regional-airline/select', screen: () => import('@/pages/coupons/regional-select') },
  RAactivate: {
    path: 'regional-airline/activate',
    screen: () => import('@/pages/coupons/regional-activate'),
  },
  RAresult: { path: 'regional-airline/result', screen: () => import('@/pages/coupons/regional-result') },
  RAbuy: {
    path: 'regional-airline/buy',
    login: 'when-asked',
    screen: () => import('@/pages/coupons/regional-buy'),
  },
  SignUpRecruit: {
    path: 'mactivity/sign-up-recruit/sign-up-recruit',
    screen: () => import('@/pages/coupons/sign-up-recruit'),
  },
  SignUpRecruitForm: {
    path: 'mactivity/sign-up-recruit/form',
    screen: () => import('@/pages/coupons/sign-up-recruit-form'),
  },
  SignUpRecruitShare: {
    path: 'mactivity/sign-up-recruit/share',
    login: 'when-asked',
    screen: () => import('@/pages/coupons/sign-up-recruit-share'),
  },
  SignUpRecruitInviteList: {
    path: 'mactivity/sign-up-recruit/invite-list',
    screen: () => import('@/pages/coupons/sign-up-recruit-invite-list'),
  },
  SignUpRecruitSignupList: {
    path: 'mactivity/sign-up-recruit/signup-list',
    screen: () => import('@/pages/coupons/sign-up-recruit-signup-list'),
  },
} satisfies Routes;
