import { nativeModuleOrFailure } from './native-module';
import { registerStandIn } from './stand-ins';

/** The payment apps, by the codes of the native payment bridge. */
export const PayChannel = { AliPay: '1', WechatPay: '2' } as const;
type Channel = (typeof PayChannel)[keyof typeof PayChannel];

interface PaymentModule {
  Pay(channel: Channel, params: object): Promise<unknown>;
}

/** A phone whose user pays whatever is asked. */
function createStandIn(): PaymentModule {
  const phone = { cancelling: false, paid: [] as object[] };
  registerStandIn('payment', phone);
  return {
    async Pay(channel, params) {
      if (phone.cancelling) throw Object.assign(new Error('cancelled'), { code: '10004' });
      phone.paid.push({ channel, ...params });
    },
  };
}

const bridge = nativeModuleOrFailure('RNPayBridgeModule', createStandIn);

/** The payment apps on the phone. */
export const PayMent = {
  /** Pays in another app. Rejects with a `code` and a `message` when that app reports no success. */
  pay: (channel: Channel, params: object): Promise<unknown> => bridge.Pay(channel, params),
};
