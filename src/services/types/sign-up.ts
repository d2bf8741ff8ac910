/** Ids of a campaign in which members recruit friends. */
export interface SignUpPlay {
  campaignId?: string;
  playInstanceId?: string;
  executeType?: string;
}

export interface SignUpCampaign {
  /** JSON whose field `pageConfig` is the JSON of a `RecruitPageDesign`. */
  playConfig?: string;
  playType?: string;
  playStartTime?: number;
  playEndTime?: number;
}

export interface RecruitPageDesign {
  bgColor?: string;
  /** Background at the top, and pictures above the content: for members who invite, and for invited people. */
  images?: { bg?: string; title?: string; shareTitle?: string };
  /** HTML for members who invite. */
  desc?: string;
  /** HTML for invited people. */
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

/** A question of the sign-up form. */
export interface SignUpField {
  formId: string;
  name?: string;
  /** Used if `name` is missing. */
  questionDes?: string;
  ifMust?: boolean;
  /** "INPUT" by default. */
  textType?: SignUpFieldType;
  defaultValue?: string;
  answer?: { answerDesc: string; answerOption: string }[];
  /** Options separated by ";" or "；", used if `answer` is missing. */
  options?: string;
  placeholder?: string;
  /** Error message for a missing or invalid answer. */
  tips?: string;
  /** Regular expression that the answer must match. */
  regular?: string;
}

export interface SignUpFormValue {
  formId: string;
  submitValue: unknown[];
}

export interface SignUpValidation extends SignUpPlay {
  /** JSON with the `inviteCode`. */
  playInfo: string;
}

export interface SignUp extends Omit<SignUpPlay, 'playInstanceId'> {
  playInstanceId: number;
  /** JSON of a `SignUpPlayInfo`. */
  playInfo: string;
}

export interface SignUpPlayInfo {
  formGroup: 'SIGN_UP';
  formSubmitParams: SignUpFormValue[];
  /** Code of the member who invited the user. */
  inviteCode?: string;
}

export interface SignUpPages {
  playInstanceId: string;
  pageNo: number;
  pageSize: number;
}

/** An answer in a submitted form. */
export interface SignUpFormAnswer {
  name?: string;
  formTextType?: SignUpFieldType;
  submitValue?: unknown[];
  /** Options separated by ";" or "；". */
  options?: string;
  /** JSON of fields that override the others. */
  attributes?: string;
}

export interface SignUpRecord {
  id: number;
  memberName?: string;
  /** Timestamp. */
  createdAt?: number;
  status?: string;
  formResult?: SignUpFormAnswer[];
}
