import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { checkCaptcha, giveProof, redeemSmsCode, sendSms, takeProof } from '../../verification';

/** The change of a password, and the way to a new one for who forgot it. */
export function passwordRoutes({ answer, answerUser, world, announce }: Backend) {
  answerUser('GET /api/user/web/check-pwd-exist', ({ account }) => !!account.password);
  answerUser('PUT /api/user/web/password/change-password', ({ account, payload }) => {
    if (account.password && account.password !== payload.oldPassword) {
      throw new Refusal(
        'user.password.wrong',
        '原密码错误',
        'Your current password is wrong. Please try again.',
      );
    }
    account.password = payload.newPassword;
    return true;
  });

  const withMobile = (mobile: string) => world.accounts.find(({ user }) => user.mobile === mobile);
  answer('POST /api/user/web/password/send-sms', ({ payload }) => {
    checkCaptcha(world, payload);
    if (!withMobile(payload.mobile)) {
      throw new Refusal('user.not.found', '该手机号尚未注册', 'This number isn’t registered yet');
    }
    sendSms(world, announce, payload.mobile);
    return true;
  });
  answer('POST /api/user/web/password/reset-sms-code-verify', ({ payload: { mobile, smsCode } }) => {
    redeemSmsCode(world, mobile, smsCode);
    return { mobile, verifyToken: giveProof(world, mobile) };
  });
  answer('POST /api/user/web/password/reset-by-sms-verify-token', ({ payload }) => {
    const { password, confirm, mobile, verifyToken } = payload;
    const account = withMobile(mobile);
    if (!account || password !== confirm || takeProof(world, verifyToken) !== mobile) {
      throw new Refusal(
        'user.verify.token.invalid',
        '验证已失效，请重新获取短信验证码',
        'Your code has expired. Please get a new one.',
      );
    }
    Object.assign(account, { password, wrongPasswords: [] });
    return true;
  });
}
