import { type Context, Hono } from 'hono';
import { logIn, logOut, ok, refuse } from '../../answers';
import { createAccount } from '../../seed/account/people';
import {
  type Announce,
  giveProof,
  isCaptchaRight,
  redeemSmsCode,
  sendSms,
  takeProof,
} from '../../verification';
import { type Account, nextId, type World } from '../../world';

/** How many wrong passwords lock an account, and for how many hours. */
export const LOCK = { errorNum: 5, lockHour: 2 };

export const refuseCaptcha = (c: Context) =>
  refuse(c, 'user.captcha.invalid', '图形验证码错误', 'The picture code is wrong');
export const refuseSmsCode = (c: Context) =>
  refuse(
    c,
    'user.sms.code.invalid',
    '短信验证码错误或已失效，请重新获取',
    'Wrong or expired code. Please get a new one',
  );

/** Ways into an account, for somebody who is not logged in. */
export function loginRoutes(world: World, announce: Announce) {
  const routes = new Hono();
  const withMobile = (mobile: string) => world.accounts.find(({ user }) => user.mobile === mobile);

  routes.post('/login/login-send-sms-code', async c => {
    const { mobile, token } = await c.req.json();
    if (takeProof(world, token) !== 'puzzle') {
      return refuse(c, 'user.captcha.invalid', '请先完成滑块验证', 'Please solve the puzzle first');
    }
    sendSms(world, announce, mobile);
    return ok(c, true);
  });
  // Who comes from WeChat binds a number in the same way. One that nobody has yet gets an account of its own.
  routes.on('POST', ['/login/login-by-sms-code', '/third-part/bind/mobile-by-sms-code'], async c => {
    const { mobile, smsCode, prefix = 86 } = await c.req.json();
    if (!redeemSmsCode(world, mobile, smsCode)) return refuseSmsCode(c);
    const known = withMobile(mobile);
    const account = known ?? createAccount(nextId(world), mobile, String(prefix));
    if (!known) world.accounts.push(account);
    logIn(c, world, account);
    return ok(c, { firstLogin: !known, extra: { memberId: account.member.id } });
  });

  const withName = (name: string) =>
    world.accounts.find(({ user }) => user.mobile === name || user.username === name);
  /** The wrong passwords that still count. */
  const recentlyWrong = (account?: Account) =>
    account?.wrongPasswords.filter(time => time > Date.now() - LOCK.lockHour * 3600_000).length ?? 0;

  routes.get('/login/login-captcha-challenge', c =>
    ok(c, recentlyWrong(withName(c.req.query('identify') ?? '')) > 0),
  );
  routes.post('/login/identify', async c => {
    const { identify, password, captcha = '', token } = await c.req.json();
    const account = withName(identify);
    if (recentlyWrong(account) >= LOCK.errorNum) {
      return refuse(
        c,
        'user.account.locked',
        `密码错误次数过多，账号已锁定，请${LOCK.lockHour}小时后再试`,
        `Too many wrong passwords. Please try again in ${LOCK.lockHour} hours`,
      );
    }
    if (recentlyWrong(account) && !isCaptchaRight(world, token, captcha)) return refuseCaptcha(c);
    if (!account?.password || account.password !== password) {
      account?.wrongPasswords.push(Date.now());
      return refuse(c, 'user.password.wrong', '账号或密码错误', 'Wrong account or password');
    }
    account.wrongPasswords = [];
    logIn(c, world, account);
    return ok(c, true);
  });
  routes.post('/login/logout', c => {
    logOut(c, world);
    return ok(c, true);
  });

  // Nobody's WeChat is known here: a login with it goes on to the binding of a number.
  routes.get('/third-part/auth/wechat_mp', c =>
    refuse(c, 'uc.account.need.bind.mobile', '请先绑定手机号', 'Please link a mobile number first'),
  );
  routes.post('/third-part/bind/mobile-send-sms-code', async c => {
    const { mobile, captcha, token } = await c.req.json();
    if (!isCaptchaRight(world, token, captcha)) return refuseCaptcha(c);
    sendSms(world, announce, mobile);
    return ok(c, true);
  });

  routes.post('/password/send-sms', async c => {
    const { mobile, captcha, token } = await c.req.json();
    if (!isCaptchaRight(world, token, captcha)) return refuseCaptcha(c);
    if (!withMobile(mobile))
      return refuse(c, 'user.not.found', '该手机号尚未注册', 'Nobody has registered with this number');
    sendSms(world, announce, mobile);
    return ok(c, true);
  });
  routes.post('/password/reset-sms-code-verify', async c => {
    const { mobile, smsCode } = await c.req.json();
    if (!redeemSmsCode(world, mobile, smsCode)) return refuseSmsCode(c);
    return ok(c, { mobile, verifyToken: giveProof(world, mobile) });
  });
  routes.post('/password/reset-by-sms-verify-token', async c => {
    const { password, confirm, mobile, verifyToken } = await c.req.json();
    const account = withMobile(mobile);
    if (!account || password !== confirm || takeProof(world, verifyToken) !== mobile) {
      return refuse(
        c,
        'user.verify.token.invalid',
        '验证已失效，请重新获取短信验证码',
        'Please get a new SMS code',
      );
    }
    Object.assign(account, { password, wrongPasswords: [] });
    return ok(c, true);
  });
  return routes;
}
