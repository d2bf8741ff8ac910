import type { VerifyStatus } from './codes';
import type { JointMemberRecord, PlusMemberRecord } from './member-cards';
/** The user who is logged in. Without an `id` nobody is. */
export interface CurrentUser {
  id?: number;
  username?: string;
  nickname?: string;
  avatar?: string;
  mobile?: string;
  /** Dialling code of the mobile number. */
  prefix?: string;
  userDetail?: {
    /** "yyyy-MM-dd", or milliseconds. */
    birthday?: string | number;
    /** 0 for a secret, 1 for a man and 2 for a woman. */
    gender?: number;
  };
}

export interface MemberLevel {
  id?: number;
  levelName?: string;
  levelStatusDict?: 'ENABLED' | 'DISABLED';
  levelTemplate?: { id?: number } & Record<string, unknown>;
}

/** How far the check of a veteran's papers is. */
export type SoldierStatus =
  | 'NOT_IDENTITY' // never applied
  | 'WAIT'
  | 'IN' // being checked
  | 'SUCCESS'
  | 'FAIL'
  | 'INVALID'; // no longer good

/** What is known of a member as a veteran, or as one of a veteran's family. */
export interface SoldierIdentity {
  identityStatus?: SoldierStatus;
  soldierIdentityConfig?: { name?: string };
  realName?: string;
  idNumber?: string;
  mobile?: string;
}

export interface MemberProfile {
  /** Present for a member. */
  id?: number;
  userId?: number;
  memberName?: string;
  memberMobile?: string;
  memberAvatar?: string;
  memberCode?: string;
  /** "OTHER", "MALE" or "FEMALE". */
  memberGenderDict?: string;
  /** Milliseconds. */
  memberBirthdayDate?: number;
  /** "SUCCESS" for a certified member. */
  verifyStatus?: VerifyStatus;
  /** The certification, whose name is the certified one. */
  memberVerifyDO?: {
    userName?: string;
    idNumber?: string;
    userMobile?: string;
    verifyStatus?: VerifyStatus;
  } & Record<string, unknown>;
  /** Who brought the member to the programme. */
  inviterMemberName?: string;
  levelList?: MemberLevel[];
  /** Has a password for paying by points. */
  payPassword?: boolean;
  pointAccount?: { pointTypeId?: number; availableAmt?: number } & Record<string, unknown>;
  /** "ENABLE" while the member pays for the membership. */
  paidServiceRecord?: {
    paidServiceRecordStatusDict?: string;
    /** In milliseconds. */
    expiredAt?: number;
    /** What the membership is, with markup. */
    desc?: string;
  };
  memberSoldierIdentityDO?: SoldierIdentity;
  /** Cards that the airline issues together with partners. */
  jointMemberRecordList?: Partial<JointMemberRecord>[];
  /** "LITTLE_FLYING_MAN" for a young flyer. */
  memberIdentity?: string;
  plusMemberRecordList?: Partial<PlusMemberRecord>[];
  isPaid?: boolean;
  retailFormatId?: number;
}

export type DistributorStatus =
  | 'AUDITING' // has applied
  | 'DISAPPROVE' // was refused
  | 'ENABLED'
  | 'DISABLED'; // is suspended

export interface DistributorInfo {
  /** Present for a distributor. */
  id?: number;
  status?: DistributorStatus;
  /** Some types may bring in others. */
  distributorType?: { id?: number; name?: string; enableInvite?: boolean };
  levelId?: number;
  realName?: string;
  /** Why the application was refused. */
  reason?: string;
  /** The last application. */
  applyRecord?: { distributor?: DistributionApplicant };
}

/** What the programme can ask an applicant for. */
export interface DistributionApplicant {
  realName?: string;
  gender?: string;
  idNumber?: string;
}
