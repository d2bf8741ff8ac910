/*
 * Takes a payment from the choice of a channel to the issue of the tickets or extras. Each attempt
 * is a `Payment` in `world.payments`, while the record in the order holds the number of the
 * current attempt and `earlierPayments` keeps the previous ones. `open` starts an attempt and
 * `receive` completes it, either when the simulated app reports success or at once if there is
 * nothing to pay. The states are 0 for open, 1 for paid and 2 for failed.
 */
import type { StartedPayment } from '@/services/types/flight/payments';
import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import type { Payment } from '../../seed/tickets';
import { couponsFor } from '../../seed/tickets/coupons';
import { isSamePart, isUnpaid, pointsFor, spendDeductions, startPayment } from '../../seed/tickets/payments';
import type { PaymentRecord, TicketOrder } from '../../seed/tickets/records';
import { type Account, nextId } from '../../world';
import { findPurchased, issue, purchasesOf } from './own-orders';

/** Payment data for each channel. */
const HAND_OVER: Record<string, (payOrderNo: string, origin: string) => string> = {
  // These keys are also the channels that the app is offered and that a payment request accepts. A
  // new channel needs a name in `PAY_TYPES` too, or else it is issued without a payment type.
  ALI_APP: payOrderNo => `payOrderNo=${payOrderNo}&sign=${crypto.randomUUID()}`,
  ALI_HB_APP: payOrderNo => `payOrderNo=${payOrderNo}&sign=${crypto.randomUUID()}`,
  WX_APP: payOrderNo => JSON.stringify({ payOrderNo, nonceStr: crypto.randomUUID() }),
  CHN_APPPAY: payOrderNo => JSON.stringify({ payOrderNo, tn: crypto.randomUUID() }),
  // Web channels get a page on the same origin as the request, so the link works on whichever host
  // the app uses.
  BT_H5: (payOrderNo, origin) => `${origin}/pages/pay?payOrderNo=${payOrderNo}`,
  YEE_EBANK: (payOrderNo, origin) => `${origin}/pages/pay?payOrderNo=${payOrderNo}`,
};

/** Names of the channels in orders. */
const PAY_TYPES: Record<string, string> = {
  ALI_APP: 'alipay',
  ALI_HB_APP: 'alipay',
  WX_APP: 'wxpay',
  CHN_APPPAY: 'unionpay',
  BT_H5: 'bestpay',
  YEE_EBANK: 'yeepay',
};

export function paymentRoutes({ answerUser, app, world }: Backend) {
  answerUser('POST /api/tkt/xbe/user/queryCoupons', ({ account, payload }) => {
    const order = findPurchased(world, account, payload.orderNo);
    const fitting = order.orderPayInfos
      .filter(isUnpaid)
      .flatMap(payment => couponsFor(account.flightCoupons, order, payment));
    // A coupon can fit several open payments of an order. The set drops repeats of the same
    // object.
    return [...new Set(fitting)];
  });
  answerUser('POST /api/tkt/xbe/user/queryPoint', ({ account, payload }) => {
    // The request doesn't say which open payment it is for, so this uses the largest.
    const [payment] = findPurchased(world, account, payload.orderNo)
      .orderPayInfos.filter(isUnpaid)
      .sort((one, other) => other.payPrice - one.payPrice);
    // With open payments of 800 and 120 the points are worked out for 800. Without an open payment
    // the answer is empty.
    return payment ? pointsFor(account, payment) : {};
  });
  answerUser('POST /api/tkt/xbe/pay/payWayList', ({ account, payload }) => {
    // Called only for its refusal if the user has no such order.
    findPurchased(world, account, payload.orderNo);
    return { channelList: Object.keys(HAND_OVER).map(paychannel => ({ paychannel, payway: 'online' })) };
  });

  function open(order: TicketOrder, record: PaymentRecord, cash: number, payChannel?: string): Payment {
    const { itemId, anclOrderId } = record;
    const { orderNo } = order;
    const payOrderNo = `P${nextId(world)}`;
    const payment = { payOrderNo, orderNo, itemId, anclOrderId, cash, payChannel, payStatus: '0' };
    world.payments.push(payment);
    // Lists the deductions only once.
    if (record.payOrderNo) order.own.earlierPayments.push({ ...record, payDetails: [] });
    // Must come after the copy above. If the record had P7 and this attempt is P8, the copy keeps
    // P7 and the record moves on to P8.
    Object.assign(record, { payOrderNo, payStatus: '0' });
    return payment;
  }

  // Completes an attempt, which needn't be the latest one. If P7 is paid after P8 was opened, the
  // two swap places: the earlier entry gets P8 with its state, and the record gets P7. For the
  // latest attempt there is no earlier entry and the numbers stay as they are.
  function receive(account: Account, order: TicketOrder, record: PaymentRecord, payment: Payment) {
    payment.payStatus = '1';
    // Read before the record is overwritten below, as the earlier entry needs the old values.
    const { payOrderNo, payStatus } = record;
    const earlier = order.own.earlierPayments.find(each => each.payOrderNo === payment.payOrderNo);
    if (earlier) Object.assign(earlier, { payOrderNo, payStatus });
    record.payOrderNo = payment.payOrderNo;
    issue(world, account, order, record, PAY_TYPES[payment.payChannel ?? '']);
    spendDeductions(account, record);
  }

  answerUser('POST /api/tkt/xbe/order/pay', ({ account, payload, c }): StartedPayment => {
    const handOver = HAND_OVER[payload.payChannel ?? ''];
    // Refused before `startPayment` touches the order. Amounts of zero have a request of their
    // own.
    if (!handOver || payload.cash <= 0) {
      throw new Refusal(
        '4206',
        '暂不支持该支付方式',
        'This payment method isn’t available. Please choose another one.',
      );
    }
    const order = findPurchased(world, account, payload.orderId);
    const record = startPayment(account, order, payload);
    const { payOrderNo } = open(order, record, payload.cash, payload.payChannel);
    return { payOrderNo, payData: handOver(payOrderNo, new URL(c.req.url).origin) };
  });

  answerUser('POST /api/tkt/xbe/pay/zeroPay', ({ account, payload }) => {
    const order = findPurchased(world, account, payload.orderId);
    // The zero comes after the spread, so it replaces any amount in the request.
    const record = startPayment(account, order, { ...payload, cash: 0 });
    const payment = open(order, record, 0, payload.payChannel);
    receive(account, order, record, payment);
    return payment.payOrderNo;
  });

  /** Finds a payment for the simulated payment apps and web cashiers. */
  function findPayment(payOrderNo: string) {
    const payment = world.payments.find(each => each.payOrderNo === payOrderNo);
    for (const account of world.accounts) {
      // These routes have no signed-in user, so all accounts are searched. `purchasesOf` also
      // closes late payments, so the caller sees the current state of the record.
      for (const order of payment ? purchasesOf(world, account) : []) {
        // Compares the part of the order and not the payment number, because the record may
        // already have the number of a later attempt.
        const record =
          order.orderNo === payment?.orderNo && order.orderPayInfos.find(each => isSamePart(each, payment));
        if (payment && record) return { payment, account, order, record };
      }
    }
    throw new Refusal('404', '支付单不存在', 'We couldn’t find this payment');
  }

  app.get('/stand-in/payments/:payOrderNo', c =>
    c.json({ success: true, data: findPayment(c.req.param('payOrderNo')).payment }),
  );
  /** Reports a payment as successful or failed. */
  app.post('/stand-in/payments/:payOrderNo', async c => {
    const { payment, account, order, record } = findPayment(c.req.param('payOrderNo'));
    const { payStatus } = await c.req.json();
    // A repeated report for a paid attempt changes nothing, so nothing is issued twice. A failed
    // attempt can still succeed while its record is unpaid.
    if (payment.payStatus !== '1') {
      if (payStatus === '1') {
        // Two phones can pay for the same order.
        if (!isUnpaid(record)) {
          throw new Refusal(
            '4207',
            '支付已关闭，未扣款',
            'This payment was closed. You haven’t been charged.',
          );
        }
        receive(account, order, record, payment);
      } else {
        payment.payStatus = '2';
        // A failure is noted where this number is kept. If P7 fails after P8 was opened, the
        // earlier entry is marked and P8 stays open.
        const failed = [record, ...order.own.earlierPayments].find(
          each => each.payOrderNo === payment.payOrderNo && isUnpaid(each),
        );
        if (failed) failed.payStatus = '2';
      }
    }
    return c.json({ success: true, data: payment });
  });
}
