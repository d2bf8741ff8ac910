import { pickHarmless } from './harmless-params';

test.each([
  [{ path: '/promo?id=7&token=t1&idNo=110101199003070000#secret' }, { path: '/promo?id=7' }],
  [{ path: 'https://other.test/a?ticketNo=876-1' }, { path: 'https://other.test/a' }],
  [{ path: '/activity?path=%2Fa%3Ftoken%3Dt1%26tab%3D2' }, { path: '/activity?path=%2Fa%3Ftab%3D2' }],
  [{ orderNo: 'KV1', mobile: '13812345678', type: { name: 'Lin' } }, { orderNo: 'KV1' }],
])('removes private parameters from %j: %j', (params, harmless) => {
  expect(pickHarmless(params)).toEqual(harmless);
});
