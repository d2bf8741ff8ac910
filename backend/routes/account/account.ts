import { Hono } from 'hono';
import { accountOf, loginOnly, ok, refuse } from '../../answers';
import {
  type Announce,
  giveProof,
  isCaptchaRight,
  redeemSmsCode,
  sendSms,
  takeProof,
} from '../../verification';
import type { World } from '../../world';
import { refuseCaptcha, refuseSmsCode } from './login';

/** Who is logged in. A visitor gets empty records, never a 401: screens ask these addresses unasked. */
export function visitorRoutes(world: World) {
  const routes = new Hono();
  routes.get('/user/web/current-user', c => ok(c, accountOf(c, world)?.user ?? {}));
  routes.get('/distribute/distributor/detail', c => ok(c, accountOf(c, world)?.distributor ?? {}));
  routes.post('/trade/cart/count', c => ok(c, accountOf(c, world)?.cartCount ?? 0));
  routes.post('/trade/order/status/count', c => ok(c, accountOf(c, world)?.orderStats ?? []));
  return routes;
}

/** What the user changes in the own account. */
export function accountRoutes(world: World, announce: Announce) {
  const routes = new Hono();
  const user = loginOnly(world);

  routes.put('/user/web/user-info', user, async c => {
    const { nickname, avatar, userDetail } = await c.req.json();
    const account = c.get('account');
    if (nickname !== undefined) account.user.nickname = nickname;
    if (avatar !== undefined) account.user.avatar = avatar;
    if (userDetail !== undefined) account.user.userDetail = userDetail;
    return ok(c, true);
  });

  routes.get('/user/web/check-pwd-exist', user, c => ok(c, !!c.get('account').password));
  routes.put('/user/web/password/change-password', user, async c => {
    const { oldPassword, newPassword } = await c.req.json();
    const account = c.get('account');
    if (account.password && account.password !== oldPassword) {
      return refuse(c, 'user.password.wrong', '原密码错误', 'The current password is wrong');
    }
    account.password = newPassword;
    return ok(c, true);
  });

  // The old number is verified first. What that proves lets the new one take its place.
  routes.post('/user/web/mobile/reset/send-sms', user, async c => {
    const { receiver, captcha, token } = await c.req.json();
    const owner = world.accounts.find(account => account.user.mobile === receiver);
    if (!isCaptchaRight(world, token, captcha)) return refuseCaptcha(c);
    if (owner && owner !== c.get('account')) {
      return refuse(c, 'user.mobile.taken', '该手机号已绑定其他账号', 'Another account has this number');
    }
    sendSms(world, announce, receiver);
    return ok(c, true);
  });
  routes.post('/user/web/mobile/reset/check-sms-code', user, async c => {
    const { verifyCode } = await c.req.json();
    const { mobile = '' } = c.get('account').user;
    if (!redeemSmsCode(world, mobile, verifyCode)) return refuseSmsCode(c);
    return ok(c, { passed: true, verifyToken: giveProof(world, mobile) });
  });
  routes.post('/user/web/mobile/reset', user, async c => {
    const { receiver, verifyCode, mobilePrefix, verifyToken } = await c.req.json();
    const account = c.get('account');
    if (!redeemSmsCode(world, receiver, verifyCode)) return refuseSmsCode(c);
    if (takeProof(world, verifyToken) !== account.user.mobile) {
      return refuse(
        c,
        'user.verify.token.invalid',
        '验证已失效，请重新验证旧手机号',
        'Please verify your old number again',
      );
    }
    Object.assign(account.user, { mobile: receiver, prefix: String(mobilePrefix ?? account.user.prefix) });
    account.member.memberMobile = receiver;
    return ok(c, true);
  });

  routes.get('/user/web/third-part/list-bound', user, c => ok(c, c.get('account').socialAccounts));
  routes.post('/user/web/third-part/unbind', user, async c => {
    const { thirdAccountType } = await c.req.json();
    const account = c.get('account');
    account.socialAccounts = account.socialAccounts.filter(type => type !== thirdAccountType);
    return ok(c, true);
  });
  const SOCIAL_LOGINS = { qq: 'qq', 'wei-bo': 'weibo', 'we-chat': 'wechat', apple: 'apple_app' };
  for (const [path, type] of Object.entries(SOCIAL_LOGINS)) {
    routes.post(`/user/web/third-part/app/${path}/login`, user, c => {
      const account = c.get('account');
      account.socialAccounts = [...new Set([...account.socialAccounts, type])];
      return ok(c, true);
    });
  }

  routes.post('/basic/user/send-destroy-sms', user, async c => {
    const { captcha, token } = await c.req.json();
    if (!isCaptchaRight(world, token, captcha)) return refuseCaptcha(c);
    sendSms(world, announce, c.get('account').user.mobile ?? '');
    return ok(c, true);
  });
  /** Answers in how many working days the account ends: at once. */
  routes.post('/member/web/profile/cancel/apply', user, async c => {
    const { smsCode } = await c.req.json();
    const account = c.get('account');
    // Who signed the cancellation by hand sends no code.
    if (smsCode !== undefined && !redeemSmsCode(world, account.user.mobile ?? '', smsCode)) {
      return refuseSmsCode(c);
    }
    world.accounts = world.accounts.filter(other => other !== account);
    return ok(c, 0);
  });
  return routes;
}
