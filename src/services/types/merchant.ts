import type { Id } from './query';

/** Requirements for companies that want to sell in the mall. */
export interface ApplyConfig {
  settledConditions?: SettledCondition[];
}

export interface SettledCondition {
  /** A key of `MERCHANT_APPLY_CONDITION_FIELD`, or "AGREE_AGREEMENT". */
  settledName?: string;
  /** Any value but "OPTIONAL" makes the field required. */
  condition?: string;
  /** Agreement to accept. */
  cmsMiscArticleBO?: { id: Id; title?: string };
}

/** Current state of the user's application. */
export interface ApplyDetail {
  id?: Id;
  name?: string;
  /** JSON list of `DistrictEntry`. */
  address?: string;
  detailAddress?: string;
  managerCategoryList?: number[];
  taxpayersType?: string;
  taxpayersNum?: string;
  authentication?: Omit<Authentication, 'taxpayersNum'> & { auditStatus?: string; rejectReason?: string };
}

/** Data of the company. Times are timestamps. */
export interface Authentication {
  id?: Id;
  lego?: string;
  legoMobile?: string;
  socialCreditCode?: string;
  /** In units of 10,000 yuan. */
  companyFunding?: string;
  foundDate?: number;
  openDate?: number;
  closeDate?: number;
  /** Scan of the business licence. */
  companyAttachment?: { files?: { url: string }[] };
  taxpayersNum?: string;
  branchBankName?: string;
  accountName?: string;
  bankAccount?: string;
  companyWebsite?: string;
  bizScope?: string;
  companyDsp?: string;
}

/** A new application or, with both ids, changes to an existing one. */
export interface ApplyPayload {
  merchant: Pick<ApplyDetail, 'id' | 'name' | 'address' | 'detailAddress' | 'taxpayersType'> & {
    managerCategoryList: number[];
    controlModel: 'MANUAL';
    businessType: 'NOT_SELF_SUPPORT';
  };
  authentication: Authentication & { createType: 'APPLY' };
}
