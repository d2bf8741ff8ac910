import { nativeModule } from './native-module';

/** The payment apps, by the codes of the native payment bridge. */
export const PayChannel = { AliPay: '1', WechatPay: '2' } as const;

interface PaymentModule {
  Pay(channel: string, params: object): Promise<unknown>;
}

/** The payment apps on the phone. */
export const PayMent = {
  /** Pays in another app. Rejects with a `code` and a `message` when that app reports no success. */
  pay: async (channel: (typeof PayChannel)[keyof typeof PayChannel], params: object): Promise<unknown> =>
    nativeModule<PaymentModule>('RNPayBridgeModule')?.Pay?.(channel, params),
};
