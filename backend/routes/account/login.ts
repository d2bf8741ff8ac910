import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { logIn, logOut } from '../../sessions';
import {
  checkCaptcha,
  checkSecret,
  isRecent,
  LOCK,
  redeemProofToken,
  redeemSmsCode,
  sendSms,
} from '../../verification';
import { type Account, createAccount, nextId, numberOf, ownerOf } from '../../world';

export function loginRoutes({ answer, world, announce }: Backend) {
  answer('POST /api/user/web/login/login-send-sms-code', ({ payload }) => {
    if (redeemProofToken(world, payload.token) !== 'puzzle') {
      throw new Refusal('user.captcha.invalid', '请先完成滑块验证', 'Please complete the puzzle first');
    }
    sendSms(world, announce, numberOf(payload));
    return true;
  });
  // Also links a number after a WeChat login. A new number gets an account.
  answer(
    ['POST /api/user/web/login/login-by-sms-code', 'POST /api/user/web/third-part/bind/mobile-by-sms-code'],
    ({ payload, c }) => {
      const number = numberOf(payload);
      redeemSmsCode(world, number, payload.smsCode);
      const existing = ownerOf(world, number);
      const account = existing ?? createAccount(nextId(world), payload.mobile, String(payload.prefix ?? 86));
      if (!existing) world.accounts.push(account);
      logIn(c, world, account);
      return { firstLogin: !existing, extra: { memberId: account.member.id } };
    },
  );

  // Users may type a foreign number without its dialling code.
  const withName = (name?: string) =>
    ownerOf(world, name) ?? world.accounts.find(({ user }) => [user.username, user.mobile].includes(name));
  const needsCaptcha = (account?: Account) => !!account?.wrongPasswords.some(isRecent);

  answer('GET /api/member/web/rule/lock', () => LOCK);
  answer('GET /api/user/web/login/login-captcha-challenge', ({ payload }) =>
    needsCaptcha(withName(payload.identify)),
  );
  answer('POST /api/user/web/login/identify', ({ payload, c }) => {
    const account = withName(payload.identify);
    if (needsCaptcha(account)) checkCaptcha(world, payload);
    if (!account || !checkSecret(account.password, payload.password, account.wrongPasswords)) {
      throw new Refusal(
        'user.password.wrong',
        '账号或密码错误',
        'The account or the password is wrong. Please check both.',
      );
    }
    logIn(c, world, account);
    return true;
  });
  answer('POST /api/user/web/login/logout', ({ c }) => {
    logOut(c, world);
    return true;
  });

  // No WeChat account is known here, so the user always has to link a number.
  answer('GET /api/user/web/third-part/auth/wechat_mp', () => {
    throw new Refusal('uc.account.need.bind.mobile', '请先绑定手机号', 'Please link a mobile number first');
  });
  answer('POST /api/user/web/third-part/bind/mobile-send-sms-code', ({ payload }) => {
    checkCaptcha(world, payload);
    sendSms(world, announce, numberOf(payload));
    return true;
  });
}
