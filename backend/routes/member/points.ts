import { type Backend, pageOf } from '../../answers';
import { redeemSmsCode, sendSms } from '../../verification';

export function pointRoutes({ answer, answerUser, world, announce }: Backend) {
  answer('POST /api/member/web/point/expiring/point/query', ({ account, payload }) => {
    const end = Date.now() + payload.offsetDay * 24 * 3600_000;
    const expiring = account?.pointRecords.filter(
      ({ operateTypeDict, expireDate }) => operateTypeDict === 'UP' && Number(expireDate) < end,
    );
    return expiring?.reduce((sum, { totalAmt = 0 }) => sum + totalAmt, 0) ?? 0;
  });
  answerUser('POST /api/member/web/point/trans/detail/paging', ({ account, payload }) => {
    const { value } = payload.operateTypeDict;
    return pageOf(
      account.pointRecords.filter(({ operateTypeDict }) => operateTypeDict === value),
      payload,
    );
  });

  // The password for paying by points. Only digests of it travel.
  answerUser('POST /api/member/web/point/password-change-sms-code/send', ({ account }) => {
    sendSms(world, announce, account.user.mobile ?? '');
    return { res: true };
  });
  answerUser('POST /api/member/web/point/password/change', ({ account, payload }) => {
    redeemSmsCode(world, account.user.mobile ?? '', payload.verifyCode);
    account.pointPassword = payload.newPassword;
    account.member.payPassword = true;
    return true;
  });
  answerUser('POST /api/member/web/point/pass/checkPaymentSecret', ({ account, payload }) => ({
    res: !!account.pointPassword && payload.secret === account.pointPassword,
  }));
}
