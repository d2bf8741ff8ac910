/*
 * Maps the back end's channel codes to a name, a logo and a function that turns a payment into a
 * handover. The cashier uses the two tables to decide what to list, and `handOver` uses them again
 * once the payment has been created.
 */
import { translate } from '@/i18n/intl';
import { PayChannel, PayMent } from '@/platform/payment';
import type { FirstPayment } from '@/services/types/trade/payments';
import { PAY_CHANNEL_NAME } from '@/utils/constants/payment';
import {
  type Handover,
  openPage,
  type PaymentChannels,
  readHandover,
  readRecord,
  readText,
} from '../channel';

function payWithAlipay({ redirectInfo }: FirstPayment): Handover {
  // Read before `pay` is returned, so a missing order string fails inside `readHandover`, which
  // yields undefined, and no app is opened.
  const sign = readText(redirectInfo?.orderStr);
  return { pay: () => PayMent.pay(PayChannel.AliPay, { sign }) };
}

/** These apps receive all fields unchanged. */
const payWith =
  (channel: typeof PayChannel.WechatPay | typeof PayChannel.UnionPay) =>
  ({ redirectInfo }: FirstPayment): Handover => {
    const order = readRecord(redirectInfo);
    return { pay: () => PayMent.pay(channel, order) };
  };

const alipay = { name: PAY_CHANNEL_NAME.ALIPAY_APP, logo: 'alipay', paySuccess: payWithAlipay } as const;
const wechat = {
  name: PAY_CHANNEL_NAME.WECHATPAY_APP,
  logo: 'wechatpay',
  paySuccess: payWith(PayChannel.WechatPay),
} as const;

export const PaymentConfig: PaymentChannels<FirstPayment> = {
  MOCKPAY: { name: PAY_CHANNEL_NAME.MOCKPAY, paySuccess: () => ({ pay: async () => {} }) },
  ALIPAY_APP: alipay,
  X_PAY_ALIPAY_APP: alipay,
  X_PAY_ALIPAY_HB_APP: {
    name: PAY_CHANNEL_NAME.X_PAY_ALIPAY_HB_APP,
    logo: 'huabei',
    paySuccess: payWithAlipay,
  },
  WECHATPAY_APP: wechat,
  X_PAY_WECHATPAY_APP: wechat,
  UNIONPAY_APP: {
    name: PAY_CHANNEL_NAME.UNIONPAY_APP,
    logo: 'unionpay',
    paySuccess: payWith(PayChannel.UnionPay),
  },
};

/** Alipay's web page, for users without its app. The cashier lists it only if there is no other channel. */
export const WebPayment: PaymentChannels<FirstPayment> = {
  ALIPAY_WAP: {
    name: PAY_CHANNEL_NAME.ALIPAY_WAP,
    logo: 'alipay',
    paySuccess: ({ redirectUrl }) => openPage(translate('trade.pay.AlipayPay', '支付宝支付'), redirectUrl),
  },
};

/**
 * A web channel named in the payment wins over the requested code. `ALIPAY_WAP` isn't in
 * `PaymentConfig`, so for that code the payment must name the channel itself; otherwise the result
 * is undefined and the payment counts as not started.
 */
export const handOver = (code: string, payment: FirstPayment) =>
  readHandover(WebPayment[payment.channel ?? ''] ?? PaymentConfig[code], payment);
