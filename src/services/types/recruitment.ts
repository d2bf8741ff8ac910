/** The campaign that recruited a member. Only the back end interprets the values. */
export interface RecruitmentChannel {
  activityType?: string;
  registerChannelCode?: string;
  firstRegisterEvent?: string;
  firstVerifyEvent?: string;
  classifyOneCode?: string;
  classifyTwoCode?: string;
  classifyThreeCode?: string;
}

interface Recruit extends RecruitmentChannel {
  userName: string;
  idNo: string;
  mobile: string;
}

export interface RecruitmentRequest extends Recruit {
  smsCode: string;
}

export interface BankCardRecruitmentRequest extends Recruit {
  bankCard: string;
  /** "1" for a credit card, "0" for a debit card. */
  bankCardType: '0' | '1';
}

export interface RecruitmentReply {
  /** One of `RECRUITMENT_RESULT`. */
  optResult?: string;
  /** Message for the member. */
  optMsg?: string;
}
