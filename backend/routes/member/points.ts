import { type Backend, pageOf } from '../../answers';
import { Refusal } from '../../refusal';
import {
  expiringPoints,
  frozenPoints,
  isClaimable,
  isGranted,
  settleClaims,
  toPointClaim,
  toTransactions,
} from '../../seed/member/points';
import { checkSecret, redeemSmsCode, sendSms } from '../../verification';
import { numberOf } from '../../world';

export function pointRoutes({ answer, answerUser, world, announce }: Backend) {
  answerUser('POST /api/member/web/point/account/query', ({ account }) => {
    settleClaims(account);
    const { availableAmt = 0 } = account.member.pointAccount ?? {};
    const frozenAmt = frozenPoints(account);
    return {
      pointTypeId: 1,
      availableAmt,
      totalAmt: availableAmt + frozenAmt,
      frozenAmt,
      willExpiredAmt: expiringPoints(account, 30),
    };
  });
  answer('POST /api/member/web/point/expiring/point/query', ({ account, payload }) =>
    account ? expiringPoints(account, payload.offsetDay) : 0,
  );
  answerUser('POST /api/member/web/point/trans/paging', ({ account, payload }) => {
    settleClaims(account);
    return pageOf(toTransactions(account), payload);
  });
  answerUser('POST /api/member/web/point/trans/detail/paging', ({ account, payload }) => {
    const { value } = payload.operateTypeDict;
    return pageOf(
      account.pointRecords.filter(({ operateTypeDict }) => operateTypeDict === value),
      payload,
    );
  });

  // Claims of missing points for flights.
  answerUser('POST /api/member/web/point/retro/send-sms-code', ({ account }) => {
    sendSms(world, announce, numberOf(account.user));
    return { res: true };
  });
  answerUser('POST /api/member/web/point/retro/apply', ({ account, payload: { smsCode, ticketNumber } }) => {
    const number = ticketNumber.replace(/\D/g, '');
    const { past, upcoming } = account.trips;
    // Refunded, exchanged and void tickets don't count.
    const trips = [...past, ...upcoming].filter(
      ({ ticketNo, status }) => ticketNo === number && !'REV'.includes(status),
    );
    if (!trips.every(isClaimable)) {
      throw new Refusal(
        'point.retro.window',
        '该客票不在补登有效期内，请于乘机日后第7天至180天内申请',
        'You can claim points from 7 to 180 days after the flight',
      );
    }
    redeemSmsCode(world, numberOf(account.user), smsCode);
    const isClaimed = account.pointClaims.some(
      claim => isGranted(claim) && claim.ticketNumber.replace(/\D/g, '') === number,
    );
    const isRepeated = isClaimed || account.pointRecords.some(({ purpose }) => purpose === number);
    // A claim for an unknown ticket is stored without a trip, and rejected later.
    for (const trip of trips.length ? trips : [undefined]) {
      account.pointClaims.unshift({ ticketNumber, createdAt: Date.now(), trip, isRepeated });
    }
    return true;
  });
  answerUser('POST /api/member/web/point/retro/list', ({ account, payload }) => {
    settleClaims(account);
    return pageOf(account.pointClaims.map(toPointClaim), payload);
  });

  // The password for paying with points. The app only sends its hash.
  answerUser('POST /api/member/web/point/password-change-sms-code/send', ({ account }) => {
    sendSms(world, announce, numberOf(account.user));
    return { res: true };
  });
  answerUser('POST /api/member/web/point/password/change', ({ account, payload }) => {
    redeemSmsCode(world, numberOf(account.user), payload.verifyCode);
    Object.assign(account, { pointPassword: payload.newPassword, wrongPointPasswords: [] });
    account.member.payPassword = true;
    return true;
  });
  answerUser('POST /api/member/web/point/pass/checkPaymentSecret', ({ account, payload }) => ({
    res: checkSecret(account.pointPassword, payload.secret, account.wrongPointPasswords),
  }));
}
