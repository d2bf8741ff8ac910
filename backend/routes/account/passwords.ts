import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { logOutEverywhere } from '../../sessions';
import {
  checkCaptcha,
  checkSecret,
  createProofToken,
  redeemProofToken,
  redeemSmsCode,
  sendSms,
} from '../../verification';
import { numberOf, ownerOf } from '../../world';

/** Changing and resetting passwords. */
export function passwordRoutes({ answer, answerUser, world, announce }: Backend) {
  answerUser('GET /api/user/web/check-pwd-exist', ({ account }) => !!account.password);
  answerUser('PUT /api/user/web/password/change-password', ({ account, payload }) => {
    if (account.password && !checkSecret(account.password, payload.oldPassword, account.wrongPasswords)) {
      throw new Refusal(
        'user.password.wrong',
        '原密码错误',
        'Your current password is wrong. Please try again.',
      );
    }
    account.password = payload.newPassword;
    logOutEverywhere(world, account);
    return true;
  });

  answer('POST /api/user/web/password/send-sms', ({ payload }) => {
    checkCaptcha(world, payload);
    const number = numberOf({ mobile: payload.mobile, prefix: payload.mobilePrefix });
    if (!ownerOf(world, number)) {
      throw new Refusal('user.not.found', '该手机号尚未注册', 'This number isn’t registered yet');
    }
    sendSms(world, announce, number);
    return true;
  });
  answer('POST /api/user/web/password/reset-sms-code-verify', ({ payload }) => {
    const { mobile, mobilePrefix: prefix, smsCode } = payload;
    const number = numberOf({ mobile, prefix });
    redeemSmsCode(world, number, smsCode);
    return { mobile, verifyToken: createProofToken(world, number) };
  });
  answer('POST /api/user/web/password/reset-by-sms-verify-token', ({ payload }) => {
    const { password, confirm, verifyToken } = payload;
    const account = ownerOf(world, redeemProofToken(world, verifyToken));
    if (!account || password !== confirm) {
      throw new Refusal(
        'user.verify.token.invalid',
        '验证已失效，请重新获取短信验证码',
        'Your code has expired. Please get a new one.',
      );
    }
    Object.assign(account, { password, wrongPasswords: [] });
    logOutEverywhere(world, account);
    return true;
  });
}
