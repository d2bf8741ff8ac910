import type { ImageRequireSource } from 'react-native';
import type { IconName } from '@/components/icon/icon';
import type { MessageDescriptor } from '@/i18n/intl';
import { PayChannel, PayMent } from '@/platform/payment';
import UnionPay from '@/platform/union-pay';
import { convertYeepayUrl } from './convert-yeepay-url';

/** Where a payment goes on once the back end has started it: on a web page, or in an app that reports back. */
export type Handover = { url: string; title: MessageDescriptor } | { pay: () => Promise<unknown> };

interface PaymentChannel {
  name: MessageDescriptor;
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

const openPage = (title: MessageDescriptor, url: string): Handover => ({ url: readText(url), title });

/** The back end may send people to the web page of a payment app instead. */
const inApp =
  (title: MessageDescriptor, pay: (payData: unknown) => Handover) =>
  (payData: unknown): Handover =>
    typeof payData === 'string' && payData.startsWith('http') ? openPage(title, payData) : pay(payData);

const payWithAlipay = inApp({ id: 'trade.pay.Alipay', defaultMessage: '支付宝' }, payData => {
  const sign = readText(payData);
  return { pay: () => PayMent.pay(PayChannel.AliPay, { sign }) };
});

/** The channels that the cashier can handle. What else the back end offers isn't shown. */
export const PaymentConfig: Readonly<Record<string, PaymentChannel | undefined>> = {
  MOCK_PAY: {
    name: { id: 'payment.channel.MOCK_PAY', defaultMessage: '模拟支付' },
    paySuccess: () => ({ pay: async () => {} }),
  },
  ALI_APP: {
    name: { id: 'payment.channel.ALI_APP', defaultMessage: '支付宝' },
    logo: 'zhifubao',
    paySuccess: payWithAlipay,
  },
  ALI_HB_APP: {
    name: { id: 'payment.channel.ALI_HB_APP', defaultMessage: '花呗支付' },
    logo: 'huabei',
    paySuccess: payWithAlipay,
  },
  WX_APP: {
    name: { id: 'payment.channel.WX_APP', defaultMessage: '微信支付' },
    logo: 'wechatpay',
    paySuccess: inApp({ id: 'payment.channel.WX_APP', defaultMessage: '微信支付' }, payData => {
      const order = readRecord(payData);
      return { pay: () => PayMent.pay(PayChannel.WechatPay, order) };
    }),
  },
  YEE_EBANK: {
    name: { id: 'payment.channel.YEE_EBANK', defaultMessage: '易宝网银支付' },
    logo: 'yibao',
    paySuccess: payData =>
      openPage({ id: 'payment.yeepay', defaultMessage: '易宝支付' }, convertYeepayUrl(payData)),
  },
  BT_H5: {
    name: { id: 'payment.channel.BT_H5', defaultMessage: '翼支付' },
    picture: require('@/images/pay/btpay.png'),
    paySuccess: payData =>
      openPage({ id: 'payment.channel.BT_H5', defaultMessage: '翼支付' }, readText(payData)),
  },
  CHN_APPPAY: {
    name: { id: 'payment.channel.CHN_APPPAY', defaultMessage: '银联支付' },
    picture: require('@/images/pay/chnapppay.png'),
    paySuccess(payData) {
      const orderInfo = readRecord(payData);
      return { pay: () => UnionPay.pay({ mode: '00', orderInfo }) };
    },
  },
};
