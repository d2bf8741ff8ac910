import { NativeModules } from 'react-native';

const build = globalThis as { __DEV__?: boolean };

beforeEach(jest.resetModules);
afterEach(() => {
  build.__DEV__ = true;
});

it('rejects payments in a release build without the payment module', async () => {
  build.__DEV__ = false;
  const { neverStarted, PayChannel, PayMent } = require('./payment');
  const failure = await PayMent.pay(PayChannel.AliPay, { sign: 'order' }).catch((error: Error) => error);
  expect(failure.message).toContain('RNPayBridgeModule');
  expect(neverStarted(failure)).toBe(true);
  expect(await PayMent.checkSupport(PayChannel.WechatPay)).toBeUndefined();
});

it.each([
  ['9802', '10004'],
  ['5001', '5001'],
])('maps UnionPay’s code %s to %s', async (code, told) => {
  NativeModules.RNCPPayModule = { pay: async () => ({ code, msg: '未支付' }) };
  const { pay } = require('./union-pay');
  await expect(pay({ mode: '00', orderInfo: {} })).rejects.toMatchObject({ code: told, message: '未支付' });
});
