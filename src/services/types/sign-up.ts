/** A campaign in which members recruit their friends, and how a play of it is run. */
export interface SignUpPlay {
  campaignId?: string;
  playInstanceId?: string;
  executeType?: string;
}

export interface SignUpCampaign {
  /** JSON text with the texts `pageConfig`, a `RecruitPageDesign`, in it. */
  playConfig?: string;
  playType?: string;
  playStartTime?: number;
  playEndTime?: number;
}

/** How the pages of a campaign look. */
export interface RecruitPageDesign {
  bgColor?: string;
  /** Behind the top of the page, and above its content: for members who invite, and for people who are invited. */
  images?: { bg?: string; title?: string; shareTitle?: string };
  /** In HTML, for members who invite. */
  desc?: string;
  /** In HTML, for people who are invited. */
  shareDesc?: string;
}

export type SignUpFieldType =
  | 'INPUT'
  | 'TEXTAREA'
  | 'ADDRESS'
  | 'SINGLE_SELECT'
  | 'MULTI_SELECT'
  | 'DATEPICKER'
  | 'RATE'
  | 'IMAGE_UPLOADER'
  | 'VIDEO_UPLOADER';

/** A question of the form with which people sign up. */
export interface SignUpField {
  formId: string;
  name?: string;
  /** In place of a missing name. */
  questionDes?: string;
  ifMust?: boolean;
  /** "INPUT" when absent. */
  textType?: SignUpFieldType;
  defaultValue?: string;
  answer?: { answerDesc: string; answerOption: string }[];
  /** Choices separated by ";" or "；", when there is no `answer`. */
  options?: string;
  placeholder?: string;
  /** What people read whose answer is missing or wrong. */
  tips?: string;
  /** A regular expression that every answer matches. */
  regular?: string;
}

export interface SignUpFormValue {
  formId: string;
  submitValue: unknown[];
}

export interface SignUpQuestion extends SignUpPlay {
  /** JSON text of the `inviteCode`. */
  playInfo: string;
}

export interface SignUp extends Omit<SignUpPlay, 'playInstanceId'> {
  playInstanceId: number;
  /** JSON text of a `SignUpPlayInfo`. */
  playInfo: string;
}

export interface SignUpPlayInfo {
  formGroup: 'SIGN_UP';
  formSubmitParams: SignUpFormValue[];
  /** Of who has invited them. */
  inviteCode?: string;
}

export interface SignUpPages {
  playInstanceId: string;
  pageNo: number;
  pageSize: number;
}

/** What somebody has answered. */
export interface SignUpFormAnswer {
  name?: string;
  formTextType?: SignUpFieldType;
  submitValue?: unknown[];
  /** The choices, separated by ";" or "；". */
  options?: string;
  /** JSON text of fields that take the place of these. */
  attributes?: string;
}

export interface SignUpRecord {
  id: number;
  memberName?: string;
  /** Milliseconds. */
  createdAt?: number;
  status?: string;
  formResult?: SignUpFormAnswer[];
}
