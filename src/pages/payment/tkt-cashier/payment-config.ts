import type { ImageRequireSource } from 'react-native';
import type { IconName } from '@/components/icon/icon';
import type { MessageId } from '@/i18n/intl';
import { PayChannel, PayMent } from '@/platform/payment';
import UnionPay from '@/platform/union-pay';
import { convertYeepayUrl } from './convert-yeepay-url';

/** Where a payment goes on once the back end has started it: on a web page, or in an app that reports back. */
export type Handover = { url: string; title: MessageId } | { pay: () => Promise<unknown> };

interface PaymentChannel {
  name: MessageId;
  logo?: IconName;
  picture?: ImageRequireSource;
  /** Reads the back end's order for the channel, and fails when there is no sense in it. */
  paySuccess(payData: unknown): Handover;
}

function readText(payData: unknown): string {
  if (typeof payData !== 'string' || !payData) throw new Error('The payment has no order');
  return payData;
}

function readRecord(payData: unknown): object {
  const order = JSON.parse(readText(payData));
  if (typeof order !== 'object' || !order) throw new Error('The payment has no order');
  return order;
}

const openPage = (title: MessageId, url: string): Handover => ({ url: readText(url), title });

/** The back end may send people to the web page of a payment app instead. */
const inApp =
  (title: MessageId, pay: (payData: unknown) => Handover) =>
  (payData: unknown): Handover =>
    typeof payData === 'string' && payData.startsWith('http') ? openPage(title, payData) : pay(payData);

const payWithAlipay = inApp('trade.pay.Alipay', payData => {
  const sign = readText(payData);
  return { pay: () => PayMent.pay(PayChannel.AliPay, { sign }) };
});

/** The channels that the cashier can handle. What else the back end offers isn't shown. */
export const PaymentConfig: Readonly<Record<string, PaymentChannel | undefined>> = {
  MOCK_PAY: { name: 'payment.channel.MOCK_PAY', paySuccess: () => ({ pay: async () => {} }) },
  ALI_APP: { name: 'payment.channel.ALI_APP', logo: 'zhifubao', paySuccess: payWithAlipay },
  ALI_HB_APP: { name: 'payment.channel.ALI_HB_APP', logo: 'huabei', paySuccess: payWithAlipay },
  WX_APP: {
    name: 'payment.channel.WX_APP',
    logo: 'wechatpay',
    paySuccess: inApp('payment.channel.WX_APP', payData => {
      const order = readRecord(payData);
      return { pay: () => PayMent.pay(PayChannel.WechatPay, order) };
    }),
  },
  YEE_EBANK: {
    name: 'payment.channel.YEE_EBANK',
    logo: 'yibao',
    paySuccess: payData => openPage('payment.yeepay', convertYeepayUrl(payData)),
  },
  BT_H5: {
    name: 'payment.channel.BT_H5',
    picture: require('@/images/pay/btpay.png'),
    paySuccess: payData => openPage('payment.channel.BT_H5', readText(payData)),
  },
  CHN_APPPAY: {
    name: 'payment.channel.CHN_APPPAY',
    picture: require('@/images/pay/chnapppay.png'),
    paySuccess(payData) {
      const orderInfo = readRecord(payData);
      return { pay: () => UnionPay.pay({ mode: '00', orderInfo }) };
    },
  },
};
