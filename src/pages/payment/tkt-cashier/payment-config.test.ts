import { PayMent } from '@/platform/payment';
import UnionPay from '@/platform/union-pay';
import { convertYeepayUrl } from './convert-yeepay-url';
import { PaymentConfig } from './payment-config';

const YEEPAY = 'https://cash.yeepay.test/bc-cashier';

test.each<[unknown, string]>([
  [
    `${YEEPAY}/bccashier/main/10012/AB_7?from=app#a`,
    `${YEEPAY}/bcnewwap/request?customerNo=10012&customerRequestNo=AB_7`,
  ],
  [`${YEEPAY}/bccashier/main/10012/7-1`, `${YEEPAY}/bcnewwap/request?customerNo=10012&customerRequestNo=7`],
  [`${YEEPAY}/main/10012/7`, `${YEEPAY}/main/10012/7`],
  [undefined, ''],
])('converts the address %s to Yeepay’s mobile page', (address, page) => {
  expect(convertYeepayUrl(address)).toBe(page);
});

test('hands each app the order in its own form', async () => {
  const pay = jest.spyOn(PayMent, 'pay').mockResolvedValue(undefined);
  const union = jest.spyOn(UnionPay, 'pay').mockResolvedValue(undefined);
  for (const [channel, payData] of [
    ['ALI_APP', 'a=1&sign=x'],
    ['WX_APP', '{"prepayid":"wx1"}'],
    ['CHN_APPPAY', '{"tn":"7"}'],
  ] as const) {
    const handover = PaymentConfig[channel]?.paySuccess(payData);
    if (handover && 'pay' in handover) await handover.pay();
  }
  expect(pay.mock.calls).toEqual([
    ['1', { sign: 'a=1&sign=x' }],
    ['2', { prepayid: 'wx1' }],
  ]);
  expect(union.mock.calls).toEqual([[{ mode: '00', orderInfo: { tn: '7' } }]]);
});

test.each([
  ['ALI_APP', undefined],
  ['WX_APP', { prepayid: 'wx1' }],
  ['CHN_APPPAY', 'tn=7'],
  ['YEE_EBANK', undefined],
])('rejects an invalid order for %s', (channel, payData) => {
  expect(() => PaymentConfig[channel]?.paySuccess(payData)).toThrow();
});
