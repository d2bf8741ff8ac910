import { nativeModuleOrFailure } from './native-module';
import { PayResultCode } from './payment';
import { payOnPhone } from './payment-stand-in';

interface UnionPayOrder {
  /** "00" is the production mode. */
  mode: string;
  orderInfo: object;
}

interface UnionPayModule {
  pay(order: UnionPayOrder): Promise<{ code: string; msg?: string }>;
  checkInstall(): unknown;
}

const PAID = '0000';
const CANCELLED = '9802';

const createStandIn = (): UnionPayModule => ({
  async pay({ orderInfo }) {
    const result = await payOnPhone(orderInfo);
    if (result === 'paid') return { code: PAID };
    return { code: result === 'cancelled' ? CANCELLED : '9999' };
  },
  checkInstall: () => true,
});

const unionPay = nativeModuleOrFailure('RNCPPayModule', createStandIn);

/** Pays in the UnionPay app. Rejects with the same codes as the other payment apps. */
export async function pay(order: UnionPayOrder): Promise<void> {
  const { code, msg = '' } = await unionPay.pay(order);
  if (code === PAID) return;
  throw Object.assign(new Error(msg), { code: code === CANCELLED ? PayResultCode.USER_CANCEL : code });
}

export const checkInstall = () => unionPay.checkInstall();

export default { pay, checkInstall };
