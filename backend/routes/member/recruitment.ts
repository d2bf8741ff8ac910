import type { Context } from 'hono';
import type { Backend } from '../../answers';
import { speaksEnglish } from '../../refusal';
import { certify, checkIdNumber, isCarriersNumber } from '../../seed/member/certification';
import { logIn } from '../../sessions';
import { redeemSmsCode, sendSms } from '../../verification';
import { type Account, createAccount, nextId, ownerOf } from '../../world';

type Person = Record<'userName' | 'idNo' | 'mobile', string>;

/** Creates an account if necessary, logs in and certifies in one step. */
export function recruitmentRoutes({ answer, answerUser, world, announce }: Backend) {
  const reply = (c: Context, optResult: string, chinese: string, english: string) => ({
    optResult,
    optMsg: speaksEnglish(c) ? english : chinese,
  });

  function verify(c: Context, account: Account, { userName, idNo, mobile }: Person, isProven: boolean) {
    if (account.member.verifyStatus === 'SUCCESS')
      return reply(c, 'ALREADY_VERIFY_SUCCESS', '您已是认证会员', 'You’re already a verified member');
    checkIdNumber(world, account, idNo);
    if (!isProven) return reply(c, 'VERIFY_FAILED', '认证失败', 'We couldn’t verify you');
    certify(account, { userName, idNumber: idNo, userMobile: mobile, smsCode: '' }, () => nextId(world));
    return reply(c, 'VERIFY_SUCCESS', '认证成功', 'You’re now a verified member');
  }

  answer('POST /api/member/web/recruit/verify-send-sms-code', ({ payload: { mobile } }) => {
    sendSms(world, announce, mobile);
    return true;
  });
  answer('POST /api/member/web/recruit/register-and-verify', ({ payload, c }) => {
    const { mobile, smsCode } = payload;
    redeemSmsCode(world, mobile, smsCode);
    const existing = ownerOf(world, mobile);
    const account = existing ?? createAccount(nextId(world), mobile, '86');
    const result = verify(c, account, payload, isCarriersNumber(mobile));
    if (!existing) world.accounts.push(account);
    logIn(c, world, account);
    return result;
  });
  answerUser('POST /api/member/web/recruit/verifyUnionPay', ({ account, payload, c }) =>
    verify(c, account, payload, /^\d{16,19}$/.test(payload.bankCard)),
  );
}
