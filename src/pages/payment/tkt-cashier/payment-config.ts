import { translate } from '@/i18n/intl';
import { PayChannel, PayMent } from '@/platform/payment';
import UnionPay from '@/platform/union-pay';
import { PAY_CHANNEL_NAME } from '@/utils/constants/payment';
import { type Handover, openPage, type PaymentChannels, readRecord, readText } from '../channel';
import { convertYeepayUrl } from './convert-yeepay-url';

const readFields = (payData: unknown) => readRecord(JSON.parse(readText(payData)));

/** The back end may return a web page of the payment app instead. */
const inApp =
  (title: () => string, pay: (payData: unknown) => Handover) =>
  (payData: unknown): Handover =>
    typeof payData === 'string' && payData.startsWith('http') ? openPage(title(), payData) : pay(payData);

const payWithAlipay = inApp(PAY_CHANNEL_NAME.ALI_APP, payData => {
  const sign = readText(payData);
  return { pay: () => PayMent.pay(PayChannel.AliPay, { sign }) };
});

export const PaymentConfig: PaymentChannels<unknown> = {
  MOCK_PAY: {
    name: PAY_CHANNEL_NAME.MOCK_PAY,
    paySuccess: () => ({ pay: async () => {} }),
  },
  ALI_APP: {
    name: PAY_CHANNEL_NAME.ALI_APP,
    logo: 'zhifubao',
    paySuccess: payWithAlipay,
  },
  ALI_HB_APP: {
    name: PAY_CHANNEL_NAME.ALI_HB_APP,
    logo: 'huabei',
    paySuccess: payWithAlipay,
  },
  WX_APP: {
    name: PAY_CHANNEL_NAME.WX_APP,
    logo: 'wechatpay',
    paySuccess: inApp(PAY_CHANNEL_NAME.WX_APP, payData => {
      const order = readFields(payData);
      return { pay: () => PayMent.pay(PayChannel.WechatPay, order) };
    }),
  },
  YEE_EBANK: {
    name: PAY_CHANNEL_NAME.YEE_EBANK,
    logo: 'yibao',
    paySuccess: payData => openPage(translate('payment.yeepay', '易宝支付'), convertYeepayUrl(payData)),
  },
  BT_H5: {
    name: PAY_CHANNEL_NAME.BT_H5,
    picture: require('@/images/pay/btpay.png'),
    paySuccess: payData => openPage(PAY_CHANNEL_NAME.BT_H5(), payData),
  },
  CHN_APPPAY: {
    name: PAY_CHANNEL_NAME.CHN_APPPAY,
    picture: require('@/images/pay/chnapppay.png'),
    paySuccess(payData) {
      const orderInfo = readFields(payData);
      return { pay: () => UnionPay.pay({ mode: '00', orderInfo }) };
    },
  },
};
