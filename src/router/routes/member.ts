import type { Routes } from '../route';

export const memberRoutes = {
  MineRightsPage: { path: 'member-center/mine-rights', screen: () => import('@/pages/member/mine-rights') },
  PointsRecordPage: {
    path: 'member-center/points-record',
    screen: () => import('@/pages/member/points-record'),
  },
  PointRetro: { path: 'member-center/point-retro', screen: () => import('@/pages/member/point-retro') },
  PointRetroRecord: {
    path: 'member-center/point-retro-record',
    screen: () => import('@/pages/member/point-retro-record'),
  },
  Card: { path: 'member-center/card', screen: () => import('@/pages/member/card') },
  CardDetail: { path: 'member-center/card-detail', screen: () => import('@/pages/member/card-detail') },
  CardEquityDetail: {
    path: 'member-center/card-equity-detail',
    screen: () => import('@/pages/member/card-equity-detail'),
  },
  PointsUpdatePassword: {
    path: 'member-center/points-update-password',
    screen: () => import('@/pages/member/points-update-password'),
  },
  RightsDetailPage: {
    path: 'member-center/rights-detail',
    screen: () => import('@/pages/member/rights-detail'),
  },
  PointsRunningAccountPage: {
    path: 'member-center/points-running-account',
    screen: () => import('@/pages/member/points-running-account'),
  },
  PayingMemberCenterPage: {
    path: 'member-center/paying-member-center',
    screen: () => import('@/pages/member/paying-member-center'),
  },
  PlusMemberBuy: {
    path: 'member-center/plus-member-buy',
    screen: () => import('@/pages/member/plus-member-buy'),
  },
  PlusMemberRights: {
    path: 'member-center/plus-member-rights',
    screen: () => import('@/pages/member/plus-member-rights'),
  },
  PlusMemberCenter: {
    path: 'member-center/plus-member-center',
    screen: () => import('@/pages/member/plus-member-center'),
  },
  UserCertification: {
    path: 'user/certification',
    screen: () => import('@/pages/member/user-certification'),
  },
  CreateCertification: {
    path: 'certification/create',
    screen: () => import('@/pages/member/create-certification'),
  },
  ServiceCertification: {
    path: 'servicemen-certification',
    screen: () => import('@/pages/member/service-certification'),
  },
  JointMemberCardList: {
    path: 'joint-member/card-list',
    screen: () => import('@/pages/member/joint-member-card-list'),
  },
  NoticeList: { path: 'notice-list', screen: () => import('@/pages/member/notice-list') },
  MemberRecruitment: {
    path: 'member-recruitment',
    screen: () => import('@/pages/member/member-recruitment'),
  },
  RecruitmentResult: {
    path: 'member-recruitment/result',
    screen: () => import('@/pages/member/recruitment-result'),
  },
  RecruitmentRegister: {
    path: 'member-recruitment/register',
    screen: () => import('@/pages/member/recruitment-register'),
  },
  ExclusiveCustomerService: {
    path: 'exclusive-customer-service',
    screen: () => import('@/pages/member/exclusive-customer-service'),
  },
  InviteRecord: { path: 'invite-record', screen: () => import('@/pages/member/invite-record') },
  InviteCertification: {
    path: 'invite-certification',
    screen: () => import('@/pages/member/invite-certification'),
  },
} satisfies Routes;
