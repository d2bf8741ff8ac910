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
  /** "OTHER", "MALE" or "FEMALE". */
  memberGenderDict?: string;
  /** Milliseconds. */
  memberBirthdayDate?: number;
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
