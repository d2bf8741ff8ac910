import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { logIn, logOut } from '../../sessions';
import { checkCaptcha, redeemSmsCode, sendSms, takeProof } from '../../verification';
import { type Account, createAccount, nextId } from '../../world';

/** How many wrong passwords lock an account, and for how many hours. */
const LOCK = { errorNum: 5, lockHour: 2 };

/** Ways into an account, for somebody who is not logged in. */
export function loginRoutes({ answer, world, announce }: Backend) {
  answer('POST /api/user/web/login/login-send-sms-code', ({ payload: { mobile, token } }) => {
    if (takeProof(world, token) !== 'puzzle') {
      throw new Refusal('user.captcha.invalid', '请先完成滑块验证', 'Please complete the puzzle first');
    }
    sendSms(world, announce, mobile);
    return true;
  });
  // Whoever comes from WeChat binds a number in the same way. One that nobody has yet gets an account of its own.
  answer(
    ['POST /api/user/web/login/login-by-sms-code', 'POST /api/user/web/third-part/bind/mobile-by-sms-code'],
    ({ payload: { mobile, smsCode, prefix }, c }) => {
      redeemSmsCode(world, mobile, smsCode);
      const known = world.accounts.find(({ user }) => user.mobile === mobile);
      const account = known ?? createAccount(nextId(world), mobile, String(prefix ?? 86));
      if (!known) world.accounts.push(account);
      logIn(c, world, account);
      return { firstLogin: !known, extra: { memberId: account.member.id } };
    },
  );

  const withName = (name?: string) =>
    world.accounts.find(({ user }) => user.mobile === name || user.username === name);
  /** The wrong passwords that still count. */
  const recentlyWrong = (account?: Account) =>
    account?.wrongPasswords.filter(time => time > Date.now() - LOCK.lockHour * 3600_000).length ?? 0;

  answer('GET /api/member/web/rule/lock', () => LOCK);
  answer(
    'GET /api/user/web/login/login-captcha-challenge',
    ({ payload }) => recentlyWrong(withName(payload.identify)) > 0,
  );
  answer('POST /api/user/web/login/identify', ({ payload, c }) => {
    const account = withName(payload.identify);
    if (recentlyWrong(account) >= LOCK.errorNum) {
      throw new Refusal(
        'user.account.locked',
        `密码错误次数过多，账号已锁定，请${LOCK.lockHour}小时后再试`,
        `Too many wrong passwords. Please try again in ${LOCK.lockHour} hours`,
      );
    }
    if (recentlyWrong(account)) checkCaptcha(world, payload);
    if (!account?.password || account.password !== payload.password) {
      account?.wrongPasswords.push(Date.now());
      throw new Refusal(
        'user.password.wrong',
        '账号或密码错误',
        'The account or the password is wrong. Please check both.',
      );
    }
    account.wrongPasswords = [];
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
    sendSms(world, announce, payload.mobile);
    return true;
  });
}
