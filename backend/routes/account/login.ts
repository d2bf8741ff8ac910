import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { logIn, logOut } from '../../sessions';
import { checkCaptcha, isRecent, knows, LOCK, redeemSmsCode, sendSms, takeProof } from '../../verification';
import { type Account, createAccount, nextId, numberOf, ownerOf } from '../../world';

/** Ways into an account, for somebody who is not logged in. */
export function loginRoutes({ answer, world, announce }: Backend) {
  answer('POST /api/user/web/login/login-send-sms-code', ({ payload }) => {
    if (takeProof(world, payload.token) !== 'puzzle') {
      throw new Refusal('user.captcha.invalid', '请先完成滑块验证', 'Please complete the puzzle first');
    }
    sendSms(world, announce, numberOf(payload));
    return true;
  });
  // After a login by WeChat people bind a number in the same way. A new number gets an account of its own.
  answer(
    ['POST /api/user/web/login/login-by-sms-code', 'POST /api/user/web/third-part/bind/mobile-by-sms-code'],
    ({ payload, c }) => {
      const number = numberOf(payload);
      redeemSmsCode(world, number, payload.smsCode);
      const known = ownerOf(world, number);
      const account = known ?? createAccount(nextId(world), payload.mobile, String(payload.prefix ?? 86));
      if (!known) world.accounts.push(account);
      logIn(c, world, account);
      return { firstLogin: !known, extra: { memberId: account.member.id } };
    },
  );

  // People type a number from abroad without its dialling code, too.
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
    if (!account || !knows(account.password, payload.password, account.wrongPasswords)) {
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

  // Nobody's WeChat is known here: a login with it goes on to the binding of a number.
  answer('GET /api/user/web/third-part/auth/wechat_mp', () => {
    throw new Refusal('uc.account.need.bind.mobile', '请先绑定手机号', 'Please link a mobile number first');
  });
  answer('POST /api/user/web/third-part/bind/mobile-send-sms-code', ({ payload }) => {
    checkCaptcha(world, payload);
    sendSms(world, announce, numberOf(payload));
    return true;
  });
}
