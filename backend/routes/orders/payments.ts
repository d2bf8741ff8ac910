import type { FirstPayment } from '@/services/types/trade/payments';
import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { groupStatusOf, isFull } from '../../seed/mall/groups';
import type { Bill, Contract } from '../../seed/orders/records';
import { toTradeOrder } from '../../seed/orders/views';
import type { Payment } from '../../seed/tickets';
import { type Account, nextId } from '../../world';
import { contractsOf, findContract, settle } from './own-orders';

/** What a payment app gets: a signed string or an object. The others are web pages. */
const CHANNELS: Record<string, 'TEXT' | 'FIELDS' | 'PAGE'> = {
  ALIPAY_WAP: 'PAGE',
  ALIPAY_APP: 'TEXT',
  WECHATPAY_APP: 'FIELDS',
  UNIONPAY_APP: 'FIELDS',
  X_PAY_ALIPAY_HB_APP: 'TEXT',
};

/**
 * Keys are the payStatus values stored on payments. First-pay stores '0', the payment app moves it
 * to '1' or '2', and close-record sets '3'.
 */
const STATES: Record<string, string> = {
  '0': 'PAY_PENDING',
  '1': 'PAY_SUCCESS',
  '2': 'PAY_FAILED',
  '3': 'PAY_CLOSED',
};

/**
 * Drops the leading letter, so M57 becomes 57. Ticket payments share world.payments and have no M,
 * so a record id alone doesn't prove that a payment belongs to the mall.
 */
const recordIdOf = ({ payOrderNo }: Payment) => Number(payOrderNo.slice(1));

/** Payments of the mall. */
export function mallPaymentRoutes({ answerUser, app, world }: Backend) {
  // Searches the contracts of this account, so the bill of another user ends in the same refusal
  // as an unknown key. A missing key becomes NaN, which equals no payUniqueKey.
  function findBill(account: Account, key?: number | string): { contract: Contract; bill: Bill } {
    for (const contract of contractsOf(account)) {
      const bill = contract.bills.find(({ payUniqueKey }) => payUniqueKey === Number(key));
      if (bill) return { contract, bill };
    }
    throw new Refusal('pay.missing', '支付单不存在', 'We couldn’t find this payment');
  }

  /** Returns the latest pending payment of a bill, or else the latest payment. */
  function findPayment({ payUniqueKey }: Bill) {
    // Relies on first-pay appending to world.payments, so later attempts come last. With the
    // states '0' then '2', the first one is returned because it is still pending. A bill without
    // attempts gives undefined.
    const own = world.payments.filter(each => each.payUniqueKey === payUniqueKey);
    return own.findLast(({ payStatus }) => payStatus === '0') ?? own.at(-1);
  }

  answerUser('POST /api/trade/pay/cashier', ({ account, payload }) => {
    const { contract, bill } = findBill(account, payload.tradeId);
    // Tests the bill and not its payments, because a bill of zero cents is settled when the order
    // is placed and has no payment.
    if (bill.paidAt)
      throw new Refusal('pay.paid', '订单已支付，请勿重复支付', 'This order has already been paid');
    // Time left is in whole seconds and never negative: 90,500 ms gives 90, and a closed contract
    // gives 0 even if its bill would run longer. Amounts leave here in yuan, so 1250 cents become
    // 12.5.
    return {
      paymentOrderId: bill.paymentOrderId,
      expireDuration: contract.closedAt ? 0 : Math.max(0, Math.floor((bill.until - Date.now()) / 1000)),
      cashierChannelTOList: Object.keys(CHANNELS).map(payProductCode => ({
        payProductCode,
        payAmount: bill.cents / 100,
      })),
    };
  });

  const groupOf = ({ groupId }: Contract) => world.groups.find(({ id }) => id === groupId);

  answerUser('POST /api/trade/order/pay/first-pay', ({ account, payload, c }): FirstPayment => {
    const contract = findContract(account, payload.contractId);
    const bill = contract.bills.find(
      ({ paymentOrderId }) => paymentOrderId === Number(payload.paymentOrderId),
    );
    // The kind shows that the channel is offered and later selects the form of redirectInfo.
    const kind = CHANNELS[payload.payChannel];
    if (!bill || !kind) {
      throw new Refusal(
        'pay.channel',
        '暂不支持该支付方式',
        'This payment method isn’t available. Please choose another one.',
      );
    }
    if (bill.paidAt)
      throw new Refusal('pay.paid', '订单已支付，请勿重复支付', 'This order has already been paid');
    if (contract.closedAt || !bill.isStarted) {
      throw new Refusal(
        'pay.closed',
        '订单已关闭，请重新下单',
        'This order is closed. Please place a new one.',
      );
    }
    // A full or finished group is reported as a normal answer with an error field, not as a
    // refusal, and before a payment is created. Contracts without a group skip this.
    const group = groupOf(contract);
    if (group && (isFull(group) || groupStatusOf(group) !== 'PROCESS')) return { error: 'GROUP_FULL' };

    const payOrderNo = `M${nextId(world)}`;
    const { payUniqueKey, cents } = bill;
    // The bill stays untouched here. It becomes paid when the payment app reports success for this
    // number.
    const payment: Payment = {
      payOrderNo,
      payUniqueKey,
      orderNo: contract.code,
      cash: cents / 100,
      payChannel: payload.payChannel,
      payStatus: '0',
    };
    world.payments.push(payment);
    // A PAGE channel gets an absolute redirectUrl on the host of the request and no redirectInfo.
    // The other kinds get redirectInfo and no redirectUrl.
    return {
      channel: payload.payChannel,
      paymentRecordId: recordIdOf(payment),
      redirectUrl:
        kind === 'PAGE' ? `${new URL(c.req.url).origin}/pages/pay?payOrderNo=${payOrderNo}` : undefined,
      redirectInfo: {
        TEXT: { orderStr: `payOrderNo=${payOrderNo}&sign=${crypto.randomUUID()}` },
        FIELDS: { payOrderNo, nonceStr: crypto.randomUUID() },
        PAGE: undefined,
      }[kind],
    };
  });

  // A closed payment can no longer be paid.
  answerUser('POST /api/trade/order/pay/close-record', ({ account, payload }) => {
    const { bills } = findContract(account, payload.tradeContractId);
    // The record id must match and the payment must belong to a bill of this contract, which keeps
    // users from closing payments of others.
    const payment = world.payments.find(
      each =>
        recordIdOf(each) === Number(payload.paymentRecordId) &&
        bills.some(({ payUniqueKey }) => payUniqueKey === each.payUniqueKey),
    );
    if (payment?.payStatus === '1') {
      throw new Refusal('pay.paid', '订单已支付，请勿重复支付', 'This order has already been paid');
    }
    // An unknown payment is ignored and still answered with true, so closing twice does no harm. A
    // failed payment becomes closed as well.
    if (payment) payment.payStatus = '3';
    return true;
  });

  answerUser('POST /api/trade/order/pay/secondary-pay', ({ account, payload }) => {
    const { bill } = findBill(account, payload.payUniqueKey);
    const payment = findPayment(bill);
    // A paid bill wins over the state of its attempts, since an older attempt may still be pending
    // after another one succeeded.
    if (bill.paidAt) return { paymentRecordStatus: 'PAY_SUCCESS' };
    return payment
      ? { paymentRecordStatus: STATES[payment.payStatus], paymentRecordId: recordIdOf(payment) }
      : {};
  });

  answerUser('POST /api/trade/order/pay-result/query', ({ account, payload }) => {
    const { contract, bill } = findBill(account, payload.payUniqueKey);
    const payment = findPayment(bill);
    // Closing a contract doesn't update its payments, so a pending one is reported as closed here
    // while its stored state stays '0'.
    const state = contract.closedAt && payment?.payStatus === '0' ? '3' : (payment?.payStatus ?? '');
    return {
      paymentRecord: {
        recordStatus: bill.paidAt ? 'PAY_SUCCESS' : STATES[state],
        updatedAt: bill.paidAt ?? contract.closedAt,
        tradeAmt: bill.cents / 100,
        payChannel: bill.channel ?? payment?.payChannel,
      },
      tradeContract: {
        contractCode: contract.code,
        tradeOrderList: contract.orders.map(order => toTradeOrder(order, world)),
      },
    };
  });

  /** Finds a payment for the simulated payment app. */
  function openPayment(payOrderNo: string) {
    // These addresses have no signed-in user, so the owner is found by searching the accounts for
    // the bill of the payment. The result joins payment, account, contract and bill for both
    // handlers.
    const payment = world.payments.find(each => each.payOrderNo === payOrderNo);
    const account = world.accounts.find(each =>
      contractsOf(each).some(({ bills }) =>
        bills.some(({ payUniqueKey }) => payUniqueKey === payment?.payUniqueKey),
      ),
    );
    if (!payment || !account) throw new Refusal('404', '支付单不存在', 'We couldn’t find this payment');
    return { payment, account, ...findBill(account, payment.payUniqueKey) };
  }

  // Payment numbers of the mall start with M, those of tickets don't.
  const address = '/stand-in/payments/:payOrderNo{M\\d+}';
  app.get(address, c => c.json({ success: true, data: openPayment(c.req.param('payOrderNo')).payment }));
  app.post(address, async c => {
    const { payment, account, contract, bill } = openPayment(c.req.param('payOrderNo'));
    const { payStatus } = await c.req.json();
    // A repeated success report must end here. Settling again would issue the reward coupons and
    // codes a second time.
    if (payment.payStatus === '1') return c.json({ success: true, data: payment });
    if (payStatus === '1') {
      const group = groupOf(contract);
      // Conditions may have changed since first-pay: another attempt paid the bill, the contract
      // closed or the group filled up. Refusing before payStatus changes leaves the payment as it
      // was. A failed payment isn't refused here, so it can still succeed on a second try.
      if (bill.paidAt || payment.payStatus === '3' || contract.closedAt || (group && isFull(group))) {
        throw new Refusal(
          'pay.closed',
          '支付已关闭，未扣款',
          'This payment was closed. You haven’t been charged.',
        );
      }
      payment.payStatus = '1';
      settle(world, account, contract, bill, payment.payChannel);
    } else if (payment.payStatus === '0') payment.payStatus = '2';
    return c.json({ success: true, data: payment });
  });
}
