/*
 * Builds the accounts that the seed starts from: an empty one, and two members with a history. The
 * builders for Lin and Zhou take an account such as newUser returns, reuse its ids and mobile
 * number, and lay their own data over it. Balances and point records are written separately here
 * and don't add up by themselves; createPointHistory in point-history.ts works out a record for
 * such a difference.
 */
import { DAY } from '@/utils/constants/durations';
import { digest } from '../account';
import { identityNumber, keepIdentityCard, type TravellersAccount } from '../flights/travellers';
import { extendMembership, jointCard, NEVER_PAID } from './cards';
import { movement } from './points';
import type { MemberAccount } from './records';

/** Password of Lin and Zhou for paying with points. */
export const POINT_PASSWORD = '258036';

/**
 * Dates are relative to the moment of seeding, so the records keep the same age whenever the seed
 * runs.
 */
const points = (reason: string, amount: number, daysAgo: number) =>
  movement(reason, amount, Date.now() - daysAgo * DAY);

export const member = {
  // Member ids are the user id plus a fixed offset: user 7 becomes member 88000007 with the code
  // KV88000007. The arrays are created in each call, so accounts don't share them.
  newUser: (id: number, mobile: string): MemberAccount => ({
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
      paidServiceRecord: NEVER_PAID,
      retailFormatId: 1,
    },
    experience: 0,
    wrongPointPasswords: [],
    pointRecords: [],
    pointClaims: [],
  }),

  // Months count from zero in these dates, so the birthday is 18 May 1992. The experience of 8,420
  // lies between 6,000 and 20,000, which makes Lin a Silver member. The records below add up to
  // 16,080 points, more than the balance of 12,860.
  lin: (newUser: MemberAccount): MemberAccount => ({
    member: {
      ...newUser.member,
      memberName: '林晓航',
      memberGenderDict: 'FEMALE',
      memberBirthdayDate: new Date(1992, 4, 18).getTime(),
      verifyStatus: 'SUCCESS',
      memberVerifyDO: {
        userName: '林晓航',
        idNumber: identityNumber(new Date(1992, 4, 18), 24),
        userMobile: newUser.member.memberMobile,
        verifyStatus: 'SUCCESS',
      },
      inviterMemberName: '周以安',
      payPassword: true,
      pointAccount: { pointTypeId: 1, availableAmt: 12_860 },
    },
    experience: 8_420,
    pointPassword: digest(POINT_PASSWORD),
    wrongPointPasswords: [],
    pointRecords: [
      points('招募活动奖励', 500, 1),
      points('精选笔记奖励', 200, 4),
      points('银卡会员升级礼', 2_000, 75),
      points('历年累积', 13_380, 710),
    ],
    pointClaims: [],
  }),

  /** Has the highest level and every type of card. */
  zhou: (newUser: MemberAccount & TravellersAccount): typeof newUser => {
    const { memberMobile = '', id } = newUser.member;
    const idNumber = identityNumber(new Date(1988, 10, 6), 62);
    // The same details go into memberVerifyDO and the saved identity card, so that both agree.
    const verified = { userName: '周以安', idNumber, userMobile: memberMobile };
    // The whole account is spread here, not just its member, because keepIdentityCard needs the
    // traveller fields. The copy is shallow: wrongPointPasswords and pointClaims are still the
    // arrays of newUser.
    const account: typeof newUser = {
      ...newUser,
      member: {
        ...newUser.member,
        memberName: '周以安',
        memberGenderDict: 'FEMALE',
        memberBirthdayDate: new Date(1988, 10, 6).getTime(),
        verifyStatus: 'SUCCESS',
        memberVerifyDO: { ...verified, verifyStatus: 'SUCCESS' },
        memberSoldierIdentityDO: {
          identityStatus: 'SUCCESS',
          realName: '周以安',
          idNumber,
          mobile: memberMobile,
        },
        payPassword: true,
        pointAccount: { pointTypeId: 1, availableAmt: 48_600 },
        jointMemberRecordList: [jointCard(141_001, id)],
      },
      experience: 63_200,
      pointPassword: digest(POINT_PASSWORD),
      pointRecords: [
        points('邀请好友奖励', 500, 6),
        points('邀请好友奖励', 500, 19),
        points('白金卡会员升级礼', 10_000, 120),
      ],
    };
    // The counter is raised before it is returned, so the first id handed out is 55001.
    let lastId = 55_000;
    keepIdentityCard(account, verified, () => ++lastId);
    // Memberships are added to the finished account, since extendMembership works on an account
    // and not on plain data. The fixed numbers follow the 141,001 given to the joint card.
    extendMembership(account, 30814, 1, () => 141_002);
    extendMembership(account, 30817, 1, () => 141_003);
    return account;
  },
};
