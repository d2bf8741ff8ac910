import {
  postApiMemberVerifyByBankCode,
  postApiMemberVerifyByBankCodeInvite,
  postApiMemberVerifyBySmsCode,
  postApiMemberVerifyInvite,
  postApiMemberVerifyResult,
} from '@/services/certification';
import { REQUEST_FAILED, RequestError } from '@/services/request-error';
import type { MemberVerifyPayload } from '@/services/types/certification';

/** Error codes that don't tell whether name, number and mobile match. */
const INCONCLUSIVE_CODES = [
  'member.member.verify.canceling',
  'global.verify.code.not.match',
  'global.verify.code.has.expired',
  'member.verify.already.success',
  'member.id.no.verify.success.by.other',
];

/** The same for the page of an invitation. */
const INCONCLUSIVE_CODES_OF_INVITATION = [
  ...INCONCLUSIVE_CODES,
  'global.member.status.freeze.error',
  'global.member.status.lock.error',
  'member.verify.mobile.already.success',
];

/**
 * Returns whether the mobile or the bank card confirms the member's identity. Rejects if that is unknown.
 * `isInvitation` is set on the page of an invitation.
 */
export async function isVerified(payload: MemberVerifyPayload, isInvitation: boolean) {
  const [bySms, byCard] = payload.invite
    ? [postApiMemberVerifyInvite, postApiMemberVerifyByBankCodeInvite]
    : [postApiMemberVerifyBySmsCode, postApiMemberVerifyByBankCode];
  try {
    const answer = await (payload.bankCard ? byCard : bySms)(payload);
    // A response without a result isn't a refusal.
    return answer?.passed ?? !!(await postApiMemberVerifyResult())?.passed;
  } catch (error) {
    // A specific error code is a result, whatever the status.
    const isConclusive =
      error instanceof RequestError &&
      (error.refusal === 'final' || (error.refusal === 'busy' && error.errorCode !== REQUEST_FAILED));
    const others = isInvitation ? INCONCLUSIVE_CODES_OF_INVITATION : INCONCLUSIVE_CODES;
    if (isConclusive && !others.includes(error.errorCode)) return false;
    throw error;
  }
}
