const build = globalThis as { __DEV__?: boolean };

afterEach(() => {
  build.__DEV__ = true;
});

it('pays nothing in a release that lacks the payment module', async () => {
  build.__DEV__ = false;
  const { PayChannel, PayMent } = require('./payment');
  await expect(PayMent.pay(PayChannel.AliPay, { sign: 'order' })).rejects.toThrow('RNPayBridgeModule');
});
