import type { Backend } from '../../answers';
import { checkPicture } from '../../check-picture';
import { Refusal, speaksEnglish } from '../../refusal';
import { createDiallingCodes } from '../../seed/account/dialling-codes';
import { checkCaptcha, createProofToken, redeemProofToken, redeemSmsCode, sendSms } from '../../verification';
import { type Account, numberOf, ownerOf } from '../../world';

export function userRoutes({ answer, answerUser, world, announce }: Backend) {
  answer('GET /api/user/web/current-user', ({ account }) => account?.user ?? {});

  answerUser('PUT /api/user/web/user-info', ({ account: { user }, payload, c }) => {
    const { nickname = user.nickname, avatar = user.avatar, userDetail = user.userDetail } = payload;
    Object.assign(user, { nickname, avatar: avatar && checkPicture(avatar, c), userDetail });
    return true;
  });

  // The app expects a JSON string here.
  answer('GET /api/user/web/mobile/get-mobileprefixlist', ({ c }) =>
    JSON.stringify(createDiallingCodes(speaksEnglish(c) ? 'en' : 'zh')),
  );

  function checkFree(number: string, account: Account) {
    if ([undefined, account].includes(ownerOf(world, number))) return;
    throw new Refusal(
      'user.mobile.taken',
      '该手机号已绑定其他账号',
      'This number belongs to another account',
    );
  }
  // The old number is verified first. Its token is required to set the new number.
  answerUser('POST /api/user/web/mobile/reset/send-sms', ({ account, payload }) => {
    const { receiver, mobilePrefix = account.user.prefix } = payload;
    const number = numberOf({ mobile: receiver, prefix: mobilePrefix });
    checkCaptcha(world, payload);
    checkFree(number, account);
    sendSms(world, announce, number);
    return true;
  });
  answerUser('POST /api/user/web/mobile/reset/check-sms-code', ({ account, payload }) => {
    const number = numberOf(account.user);
    redeemSmsCode(world, number, payload.verifyCode);
    return { passed: true, verifyToken: createProofToken(world, number) };
  });
  answerUser('POST /api/user/web/mobile/reset', ({ account, payload }) => {
    const { user, member } = account;
    const { receiver, verifyCode, mobilePrefix = user.prefix, verifyToken } = payload;
    const number = numberOf({ mobile: receiver, prefix: mobilePrefix });
    checkFree(number, account);
    redeemSmsCode(world, number, verifyCode);
    if (redeemProofToken(world, verifyToken) !== numberOf(user)) {
      throw new Refusal(
        'user.verify.token.invalid',
        '验证已失效，请重新验证旧手机号',
        'Please verify your current number again',
      );
    }
    Object.assign(user, { mobile: receiver, prefix: String(mobilePrefix) });
    member.memberMobile = receiver;
    if (member.memberVerifyDO) member.memberVerifyDO.userMobile = receiver;
    return true;
  });

  answerUser('GET /api/user/web/third-part/list-bound', ({ account }) => account.socialAccounts);
  answerUser('POST /api/user/web/third-part/unbind', ({ account, payload }) => {
    account.socialAccounts = account.socialAccounts.filter(type => type !== payload.thirdAccountType);
    return true;
  });
  const SOCIAL_LOGINS = { qq: 'qq', 'wei-bo': 'weibo', 'we-chat': 'wechat', apple: 'apple_app' } as const;
  for (const [path, type] of Object.entries(SOCIAL_LOGINS)) {
    answerUser(
      `POST /api/user/web/third-part/app/${path as keyof typeof SOCIAL_LOGINS}/login`,
      ({ account }) => {
        account.socialAccounts = [...new Set([...account.socialAccounts, type])];
        return true;
      },
    );
  }

  answerUser('POST /api/basic/user/send-destroy-sms', ({ account, payload }) => {
    checkCaptcha(world, payload);
    sendSms(world, announce, numberOf(account.user));
    return true;
  });
  /** Returns the number of working days until the account is deleted: 0. */
  answerUser('POST /api/member/web/profile/cancel/apply', ({ account, payload: { smsCode } }) => {
    // A signed application needs no code.
    if (smsCode !== undefined) redeemSmsCode(world, numberOf(account.user), smsCode);
    world.accounts = world.accounts.filter(other => other !== account);
    return 0;
  });
}
