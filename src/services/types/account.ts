import type { VerifyStatus } from './codes';
import type { JointMemberRecord, PlusMemberRecord } from './member-cards';
/** The current user. Has no `id` if nobody is logged in. */
export interface CurrentUser {
  id?: number;
  username?: string;
  nickname?: string;
  avatar?: string;
  mobile?: string;
  /** Country calling code of the mobile number. */
  prefix?: string;
  userDetail?: {
    /** "yyyy-MM-dd", or a timestamp. */
    birthday?: string | number;
    /** 0 is undisclosed, 1 male and 2 female. */
    gender?: number;
  };
}

export interface MemberLevel {
  id?: number;
  levelName?: string;
  levelStatusDict?: 'ENABLED' | 'DISABLED';
  levelTemplate?: { id?: number } & Record<string, unknown>;
}

/** Verification status of a veteran. */
export type SoldierStatus =
  | 'NOT_IDENTITY' // never applied
  | 'WAIT'
  | 'IN' // being checked
  | 'SUCCESS'
  | 'FAIL'
  | 'INVALID'; // expired

/** Veteran data of a member, or of a veteran's relative. */
export interface SoldierIdentity {
  identityStatus?: SoldierStatus;
  soldierIdentityConfig?: { name?: string };
  realName?: string;
  idNumber?: string;
  mobile?: string;
}

export interface MemberProfile {
  /** Missing if the user isn't a member. */
  id?: number;
  userId?: number;
  memberName?: string;
  memberMobile?: string;
  memberAvatar?: string;
  memberCode?: string;
  /** "OTHER", "MALE" or "FEMALE". */
  memberGenderDict?: string;
  /** Timestamp. */
  memberBirthdayDate?: number;
  /** "SUCCESS" for a verified member. */
  verifyStatus?: VerifyStatus;
  /** Result of the identity check, with the verified name. */
  memberVerifyDO?: {
    userName?: string;
    idNumber?: string;
    userMobile?: string;
    verifyStatus?: VerifyStatus;
  } & Record<string, unknown>;
  /** The member who invited this one. */
  inviterMemberName?: string;
  levelList?: MemberLevel[];
  /** Whether a points password is set. */
  payPassword?: boolean;
  pointAccount?: { pointTypeId?: number; availableAmt?: number } & Record<string, unknown>;
  /** "ENABLE" while the paid membership is active. */
  paidServiceRecord?: {
    paidServiceRecordStatusDict?: string;
    /** Timestamp. */
    expiredAt?: number;
    /** Description of the membership, as HTML. */
    desc?: string;
  };
  memberSoldierIdentityDO?: SoldierIdentity;
  /** Cards issued together with partners. */
  jointMemberRecordList?: Partial<JointMemberRecord>[];
  /** "LITTLE_FLYING_MAN" for a young flyer. */
  memberIdentity?: string;
  plusMemberRecordList?: Partial<PlusMemberRecord>[];
  isPaid?: boolean;
  retailFormatId?: number;
}

export type DistributorStatus =
  | 'AUDITING' // waiting for approval
  | 'DISAPPROVE' // rejected
  | 'ENABLED'
  | 'DISABLED'; // suspended

export interface DistributorInfo {
  /** Missing if the user isn't a distributor. */
  id?: number;
  status?: DistributorStatus;
  /** `enableInvite` allows inviting other distributors. */
  distributorType?: { id?: number; name?: string; enableInvite?: boolean };
  levelId?: number;
  realName?: string;
  /** Reason for a rejection. */
  reason?: string;
  /** The latest application. */
  applyRecord?: { distributor?: DistributionApplicant };
}

/** Data that the programme can require from an applicant. */
export interface DistributionApplicant {
  realName?: string;
  gender?: string;
  idNumber?: string;
}
