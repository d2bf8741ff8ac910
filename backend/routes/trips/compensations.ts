import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { coupon } from '../../seed/tickets/coupons';
import { findCompensation } from '../../seed/trips/compensations';
import { nextId } from '../../world';

/** Vouchers for delayed and cancelled flights. */
export function compensationRoutes({ answerUser, world }: Backend) {
  answerUser(
    'GET /zjdf/zjdf-server/zjdf/wec/p/get-comp-data-receive',
    ({ account: { trips, member }, payload: { receiveCode, passengerCardNo } }) => {
      const found = findCompensation(receiveCode, trips.past);
      if (!found || member.memberVerifyDO?.idNumber !== passengerCardNo)
        throw new Refusal(
          'compensation.code.wrong',
          '验证码无效，请联系工作人员',
          'This code isn’t valid. Please ask our staff.',
        );
      return found.offer;
    },
  );

  answerUser('POST /zjdf/zjdf-server/zjdf/wec/p/receive-comp', ({ account, payload }) => {
    const { trips, member, flightCoupons, claimedCompensations } = account;
    const { uniqueNo, targetCardNo } = payload;
    const found = findCompensation(uniqueNo.replace(/^BC/, ''), trips.past);
    if (found?.offer.uniqueNo !== uniqueNo || member.memberVerifyDO?.idNumber !== targetCardNo)
      throw new Refusal('compensation.none', '没有可领取的补偿', 'There’s nothing to claim');
    if (world.accounts.some(each => each.claimedCompensations.includes(uniqueNo)))
      throw new Refusal('compensation.claimed', '该补偿已领取', 'You’ve already claimed this voucher');
    claimedCompensations.push(uniqueNo);
    flightCoupons.push(
      coupon(
        nextId(world),
        'PLANE_TICKET',
        [`${found.fee}元机票补偿券`, '购买任一航班可用'],
        [`¥${found.fee} ticket voucher`, 'For any flight'],
        ['DEDUCTION', found.fee],
      ),
    );
    return true;
  });
}
