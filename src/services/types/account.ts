/** The user who is logged in. Without an `id` nobody is. */
export interface CurrentUser {
  id?: number;
  username?: string;
  nickname?: string;
  avatar?: string;
  mobile?: string;
  /** Dialling code of the mobile number. */
  prefix?: string;
  userDetail?: { birthday?: string; gender?: string };
}

export interface MemberLevel {
  id?: number;
  levelName?: string;
  levelStatusDict?: string;
  levelTemplate?: { id?: number } & Record<string, unknown>;
}

export interface MemberProfile {
  /** Present for a member. */
  id?: number;
  userId?: number;
  memberName?: string;
  memberMobile?: string;
  memberAvatar?: string;
  memberCode?: string;
  memberGenderDict?: string;
  memberBirthdayDate?: string;
  /** "SUCCESS" for a certified member. */
  verifyStatus?: string;
  memberVerifyDO?: Record<string, unknown>;
  levelList?: MemberLevel[];
  pointAccount?: { pointTypeId?: number } & Record<string, unknown>;
  plusMemberRecordList?: { cardType?: string }[];
  isPaid?: boolean;
  retailFormatId?: number;
}

export interface DistributorInfo {
  /** Present for a distributor. */
  id?: number;
  status?: string;
  distributorType?: string;
  levelId?: number;
  realName?: string;
}
