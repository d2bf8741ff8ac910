import {
  postApiMemberVerifyByBankCode,
  postApiMemberVerifyByBankCodeInvite,
  postApiMemberVerifyBySmsCode,
  postApiMemberVerifyInvite,
  postApiMemberVerifyResult,
} from '@/services/certification';
import { REQUEST_FAILED, RequestError } from '@/services/request-error';
import type { MemberVerifyPayload } from '@/services/types/certification';

/** Refusals that say nothing of whether name, number and mobile belong together. */
const WITHOUT_VERDICT = [
  'member.member.verify.canceling',
  'global.verify.code.not.match',
  'global.verify.code.has.expired',
  'member.verify.already.success',
  'member.id.no.verify.success.by.other',
];

/** For people who were invited, these say nothing of it either. */
const WITHOUT_VERDICT_FOR_INVITED = [
  ...WITHOUT_VERDICT,
  'global.member.status.freeze.error',
  'global.member.status.lock.error',
  'member.verify.mobile.already.success',
];

/** Whether the member is who they say, by their mobile or by their bank card. Rejects when nobody can tell. */
export async function isVerified(payload: MemberVerifyPayload) {
  const [bySms, byCard] = payload.invite
    ? [postApiMemberVerifyInvite, postApiMemberVerifyByBankCodeInvite]
    : [postApiMemberVerifyBySmsCode, postApiMemberVerifyByBankCode];
  try {
    const answer = await (payload.bankCard ? byCard : bySms)(payload);
    // An answer that says nothing of it is no refusal.
    return answer?.passed ?? !!(await postApiMemberVerifyResult())?.passed;
  } catch (error) {
    // A reason of its own is a verdict, whatever status it comes with.
    const isVerdict =
      error instanceof RequestError &&
      (error.refusal === 'final' || (error.refusal === 'busy' && error.errorCode !== REQUEST_FAILED));
    const others = payload.invite ? WITHOUT_VERDICT_FOR_INVITED : WITHOUT_VERDICT;
    if (isVerdict && !others.includes(error.errorCode)) return false;
    throw error;
  }
}
