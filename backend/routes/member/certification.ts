import type { MemberVerifyPayload } from '@/services/types/certification';
import { SOLDIER_IDENTITY_STATUS } from '@/utils/constants/member';
import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { applyAsVeteran, certify, checkIdNumber, isCarriersNumber } from '../../seed/member/certification';
import { movePoints } from '../../seed/member/points';
import { redeemSmsCode, sendSms } from '../../verification';
import { type Account, nextId } from '../../world';

/** Points for each invited friend. */
const INVITATION_REWARD = 500;

/** Certification of members and veterans. */
export function certificationRoutes({ answer, answerUser, world, announce }: Backend) {
  function redeemCode({ userMobile, smsCode }: { userMobile: string; smsCode: string }) {
    try {
      redeemSmsCode(world, userMobile, smsCode);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      throw new Refusal('global.verify.code.not.match', error.chinese, error.english);
    }
  }

  /** Another user may have logged in since the form was opened. */
  function checkOwner(mobile: string | undefined, { userMobile }: { userMobile: string }) {
    if (userMobile === mobile) return;
    throw new Refusal(
      'global.verify.code.not.match',
      '当前登录的已是其他账号，请返回后重新填写',
      'Another account is logged in now. Please go back and begin again.',
    );
  }

  function check(account: Account, payload: MemberVerifyPayload) {
    const { idNumber, userMobile, smsCode, invite } = payload;
    // With an invitation, any mobile number is accepted.
    if (!invite) checkOwner(account.user.mobile, payload);
    if (account.member.verifyStatus === 'SUCCESS')
      throw new Refusal('member.verify.already.success', '您已完成实名认证', 'You’re already verified');
    redeemCode({ userMobile, smsCode });
    checkIdNumber(world, account, idNumber);
  }

  /** Gives points to the inviter and the new member. */
  function reward(account: Account, { inviterMemberId }: MemberVerifyPayload) {
    const inviter = world.accounts.find(({ member }) => member.id === Number(inviterMemberId));
    if (!inviter || inviter === account) return;
    account.member.inviterMemberName = inviter.member.memberName;
    inviter.invitations.unshift({
      participatorName: account.member.memberName,
      inviteDate: Date.now(),
      prizeList: [{ prizeType: 'POINT', prizeContent: INVITATION_REWARD }],
    });
    movePoints(inviter, INVITATION_REWARD, '邀请好友奖励');
    movePoints(account, INVITATION_REWARD, '受邀认证奖励');
  }

  // The phone carrier can only certify its own numbers. Other users need a bank card.
  answerUser(
    ['POST /api/member/web/verify/verifyAliPay', 'POST /api/distribute/verify/verifyAliPay'],
    ({ account, payload }) => {
      check(account, payload);
      const passed = isCarriersNumber(payload.userMobile);
      if (!passed) return { passed };
      certify(account, payload, () => nextId(world));
      reward(account, payload);
      return { passed };
    },
  );
  answerUser(
    ['POST /api/member/web/verify/verifyUnionPay', 'POST /api/distribute/verify/verifyUnionPay'],
    ({ account, payload }) => {
      if (!/^\d{16,19}$/.test(payload.bankCard ?? '')) {
        throw new Refusal(
          'member.verify.card.wrong',
          '银行卡号与持卡人信息不符，请核对后重试',
          'The name doesn’t match this card. Please check both and try again.',
        );
      }
      check(account, payload);
      certify(account, payload, () => nextId(world));
      reward(account, payload);
      return { passed: true };
    },
  );
  answerUser('POST /api/member/web/verify/get', ({ account: { member } }) =>
    member.verifyStatus === 'SUCCESS' ? { passed: true, ...member.memberVerifyDO } : undefined,
  );

  answerUser(
    [
      'POST /api/member/web/verify/verify-send-sms-code',
      'POST /api/member/web/soldierIdentity/identity-send-sms-code',
    ],
    ({ payload: { userMobile } }) => {
      sendSms(world, announce, userMobile);
      return true;
    },
  );

  answer('POST /api/member/web/soldierIdentity/config', () => ({ needVerify: true }));
  answerUser('POST /api/member/web/soldierIdentity/identity-by-sms-code', ({ account, payload }) => {
    checkOwner(account.member.memberVerifyDO?.userMobile, payload);
    const { identityStatus = '' } = account.member.memberSoldierIdentityDO ?? {};
    const { WAIT, IN, SUCCESS } = SOLDIER_IDENTITY_STATUS;
    if ([WAIT, IN, SUCCESS].some(status => status === identityStatus))
      throw new Refusal('member.identity.applied', '您已提交过申请', 'You’ve already applied');
    redeemCode(payload);
    applyAsVeteran(account, payload);
    return true;
  });
}
