import {
  REQUEST_TIMEOUT,
  REQUEST_UNAUTHORIZED,
  REQUEST_UNREACHABLE,
  type RequestError,
} from '@/services/request-error';

/** Failures that say nothing of whether name, number and mobile belong together. */
const WITHOUT_VERDICT = [
  'member.member.verify.canceling',
  'global.verify.code.not.match',
  'global.verify.code.has.expired',
  'member.verify.already.success',
  'member.id.no.verify.success.by.other',
  REQUEST_TIMEOUT,
  REQUEST_UNAUTHORIZED,
  REQUEST_UNREACHABLE,
];

export const isVerdict = ({ errorCode }: RequestError) => !WITHOUT_VERDICT.includes(errorCode);
