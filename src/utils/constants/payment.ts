import { type MessageDescriptor, translate } from '@/i18n/intl';
import { type CodeTable, codes } from './code-table';

export const PAY_CHANNEL_ENUM = {
  ...codes(
    'MOCKPAY',
    'ALIPAY_APP',
    'WECHATPAY_APP',
    'UNIONPAY_APP',
    'ALIPAY_WAP',
    'WECHATPAY_H5',
    'X_PAY_WECHATPAY_H5',
    'X_PAY_WECHATPAY_APP',
    'X_PAY_ALIPAY_APP',
    'X_PAY_ALIPAY_WAP',
    'X_PAY_ALIPAY_HB_APP',
    'X_PAY_ALIPAY_HB_WAP',
    'X_PAY_WECHATPAY_JSAPI',
    'X_PAY',
    'WECHATPAY_JSAPI',
    'UNIONPAY_WAP',
    'WX_LITE',
    'WX_H5',
    'WX_JSAPI',
    'ALI_APP',
    'WX_APP',
    'ALI_WAP',
    'ALI_HB_APP',
    'ALI_HB_WAP',
    'YEE_EBANK',
    'YEE_NCPAY',
    'CHN_NMPAY',
    'CHN_APPPAY',
    'BT_H5',
    'MOCK_PAY',
  ),
  WECHATPAY_WXAPP: 'X_PAY_WECHATPAY_WXAPP',
} as const;

const alipay = () => translate('trade.pay.Alipay', '支付宝');
const wechat = () => translate('trade.pay.wechatPay', '微信支付');
const unionPay = () => translate('trade.pay.unionPay', '银联支付');
const installments = () => translate('orders.channel.installments', '花呗支付');
const quickPass = () => translate('trade.pay.cloudQuickPass', '云闪付');
const mock = () => translate('trade.pay.simulatedPayment', '模拟支付');
const stripe = () => 'stripe';

/** Names of the channels at checkout. */
export const PAY_CHANNEL_NAME = {
  MOCKPAY: mock,
  MOCK_PAY: mock,
  ALIPAY_APP: alipay,
  ALIPAY_WAP: alipay,
  ALI_APP: alipay,
  ALI_WAP: alipay,
  X_PAY_ALIPAY_APP: alipay,
  X_PAY_ALIPAY_WAP: alipay,
  ALI_HB_APP: installments,
  ALI_HB_WAP: installments,
  X_PAY_ALIPAY_HB_APP: installments,
  X_PAY_ALIPAY_HB_WAP: installments,
  WECHATPAY_APP: wechat,
  WECHATPAY_H5: wechat,
  WECHATPAY_JSAPI: wechat,
  WX_APP: wechat,
  WX_H5: wechat,
  WX_JSAPI: wechat,
  WX_LITE: wechat,
  X_PAY_WECHATPAY_APP: wechat,
  X_PAY_WECHATPAY_H5: wechat,
  X_PAY_WECHATPAY_JSAPI: wechat,
  X_PAY_WECHATPAY_WXAPP: wechat,
  UNIONPAY_APP: quickPass,
  UNIONPAY_WAP: quickPass,
  CHN_NMPAY: unionPay,
  CHN_APPPAY: unionPay,
  YEE_EBANK: () => translate('payment.channel.YEE_EBANK', '易宝网银支付'),
  YEE_NCPAY: () => translate('payment.channel.YEE_NCPAY', '易宝无卡支付'),
  JD_CODE: () => translate('payment.channel.JD_CODE', '京东卡密支付'),
  BT_H5: () => translate('payment.channel.BT_H5', '翼支付'),
} as const;

/** Names of the channels with which an order was paid. */
export const PAY_CHANNEL: CodeTable<(() => string) | undefined> = {
  UNKNOWN: () => translate('trade.pay.unknown', '未知'),
  STRIPE: stripe,
  STRIPE_PAY_QUICK: stripe,
  STRIPE_PRE_AUTH_QUICK: stripe,
  STRIPE_PAY_APP: stripe,
  STRIPE_PRE_AUTH_APP: stripe,
  STRIPE_PAY_WAP: stripe,
  STRIPE_PRE_AUTH_WAP: stripe,
  STRIPE_PAY_PC: stripe,
  STRIPE_PRE_AUTH_PC: stripe,
  ALIPAY_PC: alipay,
  ALIPAY_APP: alipay,
  ALIPAY_WAP: alipay,
  ALIPAY_SCANNER: alipay,
  X_PAY_ALIPAY_APP: alipay,
  X_PAY_ALIPAY_WAP: alipay,
  X_PAY_ALIPAY_HB_APP: installments,
  X_PAY_ALIPAY_HB_WAP: installments,
  WECHATPAY_QR: wechat,
  WECHATPAY_APP: wechat,
  WECHATPAY_JSAPI: wechat,
  WECHATPAY_H5: wechat,
  WECHATPAY_SCANNER: wechat,
  X_PAY_WECHATPAY_H5: wechat,
  X_PAY_WECHATPAY_APP: wechat,
  X_PAY_WECHATPAY_JSAPI: wechat,
  X_PAY_WECHATPAY_WXAPP: wechat,
  UNIONPAY_PC: unionPay,
  UNIONPAY_NR: unionPay,
  UNIONPAY_B2B: unionPay,
  UNIONPAY_APP: unionPay,
  UNIONPAY_WAP: unionPay,
  UNIONPAY_BUSINESS: unionPay,
  MOCKPAY: mock,
  NONE: () => translate('orders.channel.free', '零元购'),
  VIRTUALPAY: () => translate('orders.channel.virtual', '虚拟币支付'),
  CASHPAY: () => translate('trade.pay.cashPay', '现金支付'),
};

export const TKT_PAY_CHANNEL_NAME: Readonly<Record<string, MessageDescriptor | undefined>> = {
  alipay: { id: 'trade.pay.Alipay', defaultMessage: '支付宝' },
};

/** Names of the amounts that make up the payment of a ticket or an extra service. */
export const PAY_DETAIL_TYPE: CodeTable = {
  coupon: '优惠券',
  alipay: '支付宝',
  point: '积分抵扣',
  wxpay: '微信',
};

/** Payment status on the back end. */
export const PAYMENT_STATUS = {
  UN_PAID: 'PAY_UNPAID',
  PENDING: 'PAY_PENDING',
  SUCCESS: 'PAY_SUCCESS',
  FAILED: 'PAY_FAILED',
  CLOSE: 'PAY_CLOSED',
  AUTH_SUCCESS: 'PRE_AUTH_SUCCESS',
} as const;

/** Route parameter of the payment result screen. */
export const PAYMENT_RESULT_STATUS = { FAILED: 'failed', SUCCESS: 'success', PENDING: 'pending' } as const;
