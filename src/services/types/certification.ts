export interface MemberVerifyPayload {
  userName: string;
  /** Number of a Chinese ID card, in upper case. */
  idNumber: string;
  userMobile: string;
  smsCode: string;
  /** "1" for a credit card, "0" for a debit card. */
  bankCardType?: '0' | '1';
  bankCard?: string;
  /** Set if another member invited the user. */
  invite?: true;
  inviterMemberId?: string;
  /** Also applies for the veteran identity. */
  isOtherIdentityVerify?: boolean;
  /** Also joins the recommendation programme. */
  isRecommend?: boolean;
}

export interface MemberVerifyResult {
  /** The member is verified. */
  passed?: boolean;
  userName?: string;
  idNumber?: string;
  userMobile?: string;
}

export type SoldierIdentityPayload = Pick<
  MemberVerifyPayload,
  'userName' | 'idNumber' | 'userMobile' | 'smsCode'
>;
