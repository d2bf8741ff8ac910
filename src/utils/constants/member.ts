import { type CodeTable, codes } from './code-table';

/** Conditions for the next member level. */
export const UP_CONDITION_TYPE = {
  maxAmount: 'MAX_AMOUNT',
  tradeTimes: 'TRADE_TIMES',
  sumAmount: 'SUM_AMOUNT',
  sumExperience: 'SUM_EXPERIENCE',
} as const;

export const UP_CONDITION_TYPE_DICT: CodeTable = {
  MAX_AMOUNT: '单笔最高消费金额',
  TRADE_TIMES: '消费金额',
  SUM_AMOUNT: '累计消费金额',
  SUM_EXPERIENCE: '成长值',
};

export const CONDITION_DISPLAY_TYPE = { single: 'SINGLE', multi: 'MULTI' } as const;

/** Replaces the distance to the next level if the back end returns none. */
export const NO_DIFF = 'NO_DIFF';

/** Verification status of a veteran. */
export const SOLDIER_IDENTITY_STATUS = codes('NOT_IDENTITY', 'WAIT', 'IN', 'SUCCESS', 'FAIL', 'INVALID');

export const RECRUITMENT_RESULT = codes(
  'VERIFY_SUCCESS',
  'VERIFY_FAILED',
  'ALREADY_VERIFY_SUCCESS',
  'CANCEL_VERIFY_ING',
);
