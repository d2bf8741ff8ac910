import type { Id } from './query';

/** What the platform asks of companies that want to sell on it. */
export interface ApplyConfig {
  settledConditions?: SettledCondition[];
}

export interface SettledCondition {
  /** A field of the application by its key in `MERCHANT_APPLY_CONDITION_FIELD`, or "AGREE_AGREEMENT". */
  settledName?: string;
  /** Every word but "OPTIONAL" asks for the field. */
  condition?: string;
  /** The agreement to accept. */
  cmsMiscArticleBO?: { id: Id; title?: string };
}

/** The user's application as it stands. */
export interface ApplyDetail {
  id?: Id;
  name?: string;
  /** A JSON list of `DistrictEntry`. */
  address?: string;
  detailAddress?: string;
  managerCategoryList?: number[];
  taxpayersType?: string;
  taxpayersNum?: string;
  authentication?: Omit<Authentication, 'taxpayersNum'> & { auditStatus?: string; rejectReason?: string };
}

/** Who the company is. Moments are in milliseconds. */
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
  /** The scan of the business licence. */
  companyAttachment?: { files?: { url: string }[] };
  taxpayersNum?: string;
  branchBankName?: string;
  accountName?: string;
  bankAccount?: string;
  companyWebsite?: string;
  bizScope?: string;
  companyDsp?: string;
}

/** A new application, or with both ids a changed one. */
export interface ApplyPayload {
  merchant: Pick<ApplyDetail, 'id' | 'name' | 'address' | 'detailAddress' | 'taxpayersType'> & {
    managerCategoryList: number[];
    controlModel: 'MANUAL';
    businessType: 'NOT_SELF_SUPPORT';
  };
  authentication: Authentication & { createType: 'APPLY' };
}
