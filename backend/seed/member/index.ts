import type { MemberProfile } from '@/services/types/account';
import { digest } from '../account';
import { identityNumber } from '../flights/travellers';
import { type Claim, movement, type PointMovement } from './points';

export interface MemberAccount {
  member: MemberProfile & { id: number };
  /** What the member's level depends on. */
  experience: number;
  pointRecords: PointMovement[];
  pointClaims: Claim[];
  /** MD5 digest of the six digits that points are paid with. */
  pointPassword?: string;
  /** In milliseconds. */
  appliedAsVeteran?: number;
}

const DAY = 24 * 3600_000;

const points = (reason: string, amount: number, daysAgo: number) =>
  movement(reason, amount, Date.now() - daysAgo * DAY);

const linsPoints = () => [
  points('QZ5917 丽江—昆明 飞行累积', 860, 2),
  points('商城购物抵扣', -2_000, 9),
  points('QZ5918 昆明—丽江 飞行累积', 860, 12),
  points('商城售后退回', 500, 20),
  points('精选笔记奖励', 200, 30),
  points('QZ5802 昆明—北京 飞行累积', 2_140, 46),
  points('兑换贵宾休息室', -3_500, 60),
  points('银卡会员升级礼', 5_000, 75),
  points('历年累积', 7_320, 400),
  points('QZ6021 昆明—三亚 飞行累积', 1_480, 710),
];

export const member = {
  newcomer: (id: number, mobile: string): MemberAccount => ({
    member: {
      id: 88_000_000 + id,
      userId: id,
      memberMobile: mobile,
      memberCode: `KV${88_000_000 + id}`,
      verifyStatus: 'UNVERIFIED',
      memberSoldierIdentityDO: { identityStatus: 'NOT_IDENTITY' },
      pointAccount: { pointTypeId: 1, availableAmt: 0 },
      plusMemberRecordList: [],
      isPaid: false,
      retailFormatId: 1,
    },
    experience: 0,
    pointRecords: [],
    pointClaims: [],
  }),

  lin: (newcomer: MemberAccount): MemberAccount => ({
    member: {
      ...newcomer.member,
      memberName: '林晓航',
      memberGenderDict: 'FEMALE',
      memberBirthdayDate: new Date(1992, 4, 18).getTime(),
      verifyStatus: 'SUCCESS',
      memberVerifyDO: {
        userName: '林晓航',
        idNumber: identityNumber(new Date(1992, 4, 18), 24),
        userMobile: newcomer.member.memberMobile,
        verifyStatus: 'SUCCESS',
      },
      payPassword: true,
      pointAccount: { pointTypeId: 1, availableAmt: 12_860 },
    },
    experience: 8_420,
    pointPassword: digest('258036'),
    pointRecords: linsPoints(),
    pointClaims: [],
  }),
};
