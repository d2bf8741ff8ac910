import { MISSING_MODULE, nativeModule, nativeModuleOrFailure } from './native-module';
import { payOnPhone } from './payment-stand-in';
import { openAddress } from './system';

/** Payment apps and wallets, with the codes of the native payment module. */
export const PayChannel = {
  AliPay: '1',
  WechatPay: '2',
  UnionPay: '3',
  HuaweiPay: '4',
  ApplePay: '5',
  SamsungPay: '6',
  XiaomiPay: '7',
  MeizuPay: '8',
  LePay: '9',
  OppoPay: '10',
  VivoPay: '11',
  SmartisanPay: '12',
  CCAvenuePay: '30',
  StripePay: '50',
  UnifyPay: '60',
  Paypal: '70',
} as const;
type Channel = (typeof PayChannel)[keyof typeof PayChannel];

/** Payment methods of `StripePay`. */
export const StripePayChannel = { AliPay: '501', WechatPay: '502', CardPay: '503' } as const;
/** Payment methods of `UnifyPay`. */
export const UnifyPayChannel = { AliPay: '601', WechatPay: '602', UnionPay: '603' } as const;

/** Result codes of payment apps. */
export const PayResultCode = {
  SUCCESS: '0',
  APP_NOT_INSTALL: '10001',
  NOT_SUPPORT: '10002',
  NOT_INIT: '10003',
  USER_CANCEL: '10004',
  FAILED: '10005',
  CHANNEL_NOT_FOUND: '10006',
  ARGUMENT_ERROR: '10007',
  OAUTH_ERROR: '10008',
  UNKNOWN_ERROR: '10000',
} as const;

const NEVER_STARTED: unknown[] = [
  MISSING_MODULE,
  PayResultCode.APP_NOT_INSTALL,
  PayResultCode.NOT_SUPPORT,
  PayResultCode.NOT_INIT,
  PayResultCode.CHANNEL_NOT_FOUND,
];

/** Checks whether a payment failed before a payment app opened, so that no money can have been paid. */
export const neverStarted = (failure: unknown) =>
  NEVER_STARTED.includes((failure as { code?: unknown } | undefined)?.code);

interface PaymentModule {
  Pay(channel: Channel, params: object): Promise<unknown>;
  checkSupport(channel: Channel): Promise<{ isInstall?: boolean }>;
  checkAllSupport(): Promise<unknown>;
  addCardWallet(...card: [unknown, unknown]): Promise<unknown>;
  getTiedCardStatus(): Promise<unknown>;
  openApplePaymentSetup(): void;
  envCheck(): void;
}

const createStandIn = (): Pick<PaymentModule, 'Pay'> => ({
  async Pay(_channel, params) {
    const result = await payOnPhone(params);
    if (result === 'paid') return;
    // Without a message: a real payment app's would be in its own language.
    const code = result === 'cancelled' ? PayResultCode.USER_CANCEL : PayResultCode.FAILED;
    throw Object.assign(new Error(), { code });
  },
});

const MODULE = 'RNPayBridgeModule';
const cashier = nativeModuleOrFailure(MODULE, createStandIn);
/** Some builds lack some of these functions. Missing ones resolve with undefined. */
const wallets = nativeModule<PaymentModule>(MODULE) ?? {};

export const PayMent = {
  /** Pays in a payment app. Rejects with a `code` and a `message` unless the app reports success. */
  pay: (channel: Channel, params: object): Promise<unknown> => cashier.Pay(channel, params),
  checkSupport: async (channel: Channel) => wallets.checkSupport?.(channel),
  getAvailablePayChannels: async () => wallets.checkAllSupport?.(),
  addCardWallet: async (...card: [unknown, unknown]) => wallets.addCardWallet?.(...card),
  isAppleWalletTiedCard: async () => wallets.getTiedCardStatus?.(),
  async openApplePaymentSetup() {
    if (wallets.openApplePaymentSetup) wallets.openApplePaymentSetup();
    else await openAddress('shoebox://');
  },
  async envCheck() {
    wallets.envCheck?.();
  },
};
