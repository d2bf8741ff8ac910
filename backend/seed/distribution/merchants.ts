/*
 * Handles merchant applications from form to verdict. `SETTLED_CONFIG` says which fields the form
 * asks for, `applyAsMerchant` stores the answers as being under review, and `reviewMerchant` later
 * turns that state into approval or refusal. There is no timer: the verdict falls only when
 * `reviewMerchant` is called late enough. The state lives in `authentication.auditStatus`, and
 * `appliedAt` starts the waiting time.
 */
import type { ApplyConfig, ApplyDetail, ApplyPayload } from '@/services/types/merchant';
import { MERCHANT_APPLY_CONDITION_NAME, SETTLE_APPLY_STATUS } from '@/utils/constants/merchant';
import { bilingual } from '../../bilingual';

/** Data of a merchant or applicant. */
export interface Merchant {
  merchant?: ApplyDetail & {
    /** Time of the application, in milliseconds. */
    appliedAt: number;
  };
}

const agreement = (id: number, title: string, english: string) => ({
  settledName: MERCHANT_APPLY_CONDITION_NAME.agreement,
  condition: 'EQUAL',
  cmsMiscArticleBO: bilingual({ id, title }, { title: english }),
});
const needed = (settledName: string) => ({ settledName, condition: 'REQUIRED' });
const optional = (settledName: string) => ({ settledName, condition: 'OPTIONAL' });

/** Required fields and agreements of the application. */
export const SETTLED_CONFIG: ApplyConfig = {
  settledConditions: [
    ...['NAME', 'LEGO', 'LEGO_MOBILE', 'SOCIAL_CREDIT_CODE', 'TAX_PAYER_TYPE'].map(needed),
    ...['ADDRESS', 'DETAIL_ADDRESS'].map(needed),
    ...['COMPANY_FUNDING', 'FOUND_DATE', 'OPEN_DATE'].map(optional),
    ...['CLOSE_DATE', 'COMPANY_ATTACHMENT'].map(needed),
    ...['TAX_PAYER_NUM', 'BRANCH_BANK_NAME', 'ACCOUNT_NAME', 'BANK_ACCOUNT'].map(needed),
    optional('COMPANY_WEBSITE'),
    needed('BIZ_SCOPE'),
    optional('COMPANY_DSP'),
    agreement(6040, '商家入驻协议', 'Merchant agreement'),
    agreement(6041, '商品发布规则', 'Rules for items'),
  ],
};

/** 18 characters, without letters that look like digits. */
const CREDIT_CODE = /^[0-9A-HJ-NPQRTUWXY]{18}$/i;

/**
 * Shared by the review and by the seeded refused merchant, so both show the same status and
 * reason.
 */
const refusal = bilingual(
  { auditStatus: SETTLE_APPLY_STATUS.auditFail, rejectReason: '统一社会信用代码与营业执照不一致' },
  { rejectReason: 'the social credit code isn’t the one on the business licence' },
);

/** Reviews an application after half a minute. */
export function reviewMerchant({ merchant }: Merchant) {
  // The fallbacks cover accounts without an application and forms without a code. An empty code
  // then fails the pattern and is refused.
  const { auditStatus, socialCreditCode = '' } = merchant?.authentication ?? {};
  // At 29,999 ms the application still waits; at 30,000 it's decided. Once the status has changed,
  // further calls return here, so a verdict isn't replaced.
  if (!merchant || auditStatus !== SETTLE_APPLY_STATUS.audit || Date.now() - merchant.appliedAt < 30_000)
    return;
  // Only the form of the code is checked. The seeded '530102100023456' has 15 characters and would
  // be refused, while '91530102MA6K8W3T5X' has 18 permitted ones and would pass.
  const verdict = CREDIT_CODE.test(socialCreditCode)
    ? { auditStatus: SETTLE_APPLY_STATUS.hasAudited }
    : refusal;
  // The verdict is spread last so that its status overrides the old one, while the submitted
  // fields are kept.
  merchant.authentication = { ...merchant.authentication, ...verdict };
}

/** Saves an application. Each user has only one, which a second one replaces. */
export function applyAsMerchant(account: Merchant, payload: ApplyPayload, nextId: () => number) {
  // The tax number arrives with the authentication but is stored on the merchant, so it's taken
  // out here. `createType` is dropped.
  const { taxpayersNum, createType, ...authentication } = payload.authentication;
  const { controlModel, businessType, ...merchant } = payload.merchant;
  // Ids in the payload are kept, and `nextId` is used only where one is missing. The new
  // `appliedAt` restarts the wait.
  account.merchant = {
    ...merchant,
    id: merchant.id ?? nextId(),
    taxpayersNum,
    authentication: {
      ...authentication,
      id: authentication.id ?? nextId(),
      auditStatus: SETTLE_APPLY_STATUS.audit,
    },
    appliedAt: Date.now(),
  };
}

/** Was rejected because of an outdated number. */
export const REFUSED_MERCHANT: Merchant['merchant'] = {
  id: 67_001,
  name: '昆明云栖旅行用品有限公司',
  address: JSON.stringify([
    { id: 530000, code: '530000', level: 1, name: '云南省' },
    { id: 530100, code: '530100', level: 2, name: '昆明市' },
    { id: 530102, code: '530102', level: 3, name: '五华区' },
    { id: 53010200100, code: '530102001', level: 4, name: '华山街道' },
  ]),
  detailAddress: '翠湖南路18号3层',
  managerCategoryList: [201, 205],
  taxpayersType: 'SMALL_SCALE',
  taxpayersNum: '91530102MA6K8W3T5X',
  authentication: {
    id: 67_002,
    lego: '林晓航',
    legoMobile: '13900001001',
    socialCreditCode: '530102100023456',
    companyFunding: '100',
    foundDate: new Date(2019, 3, 16).getTime(),
    openDate: new Date(2019, 3, 16).getTime(),
    closeDate: new Date(2039, 3, 15).getTime(),
    companyAttachment: { files: [{ url: '/pictures/documents/licence.svg' }] },
    branchBankName: '滇池银行翠湖支行',
    accountName: '昆明云栖旅行用品有限公司',
    bankAccount: '5301 0210 0088 6620',
    companyWebsite: 'https://yunqi-travel.example',
    bizScope: '箱包、旅行用品、日用百货的销售；互联网销售',
    companyDsp:
      '2019 年成立于昆明，专注云南手作箱包与旅行用品。\n产品销往全国三十多个城市，所有箱包终身维修。',
    ...refusal,
  },
  appliedAt: new Date(2026, 11, 18).getTime(),
};
