export interface MemberVerifyPayload {
  userName: string;
  /** Of a resident identity card, in capitals. */
  idNumber: string;
  userMobile: string;
  smsCode: string;
  /** "1" for a credit card, "0" for a debit card. */
  bankCardType?: '0' | '1';
  bankCard?: string;
  /** For whom another member has invited. */
  invite?: true;
  inviterMemberId?: string;
  /** Applies for the veterans' identity, too. */
  isOtherIdentityVerify?: boolean;
  /** Takes part in the programme for people who recommend things. */
  isRecommend?: boolean;
}

export interface MemberVerifyResult {
  /** The member is certified. */
  passed?: boolean;
  userName?: string;
  idNumber?: string;
  userMobile?: string;
}

export type SoldierIdentityPayload = Pick<
  MemberVerifyPayload,
  'userName' | 'idNumber' | 'userMobile' | 'smsCode'
>;
