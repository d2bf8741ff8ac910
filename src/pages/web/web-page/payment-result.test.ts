/*
 * Checks which addresses count as the result of a ticket payment, and which parameters are taken
 * from them.
 */
import { HOST } from '@test/backend';
import { paymentResultOf } from './payment-result';

// Values stay encoded, as `KV%2F1` shows, and names that aren't listed, such as `from`, are
// dropped.
it.each([
  [
    `${HOST}/h5/tkt-checkout?tradeId=KV%2F1&payOrderNo=9&state=2&from=status`,
    { tradeId: 'KV%2F1', payOrderNo: '9', state: '2' },
  ],
  [`${HOST}/tkt-checkout?status`, { status: '' }],
  [`${HOST}/tkt-checkout?tradeId=1&state=2#/`, { tradeId: '1', state: '2' }],
  [`${HOST}/h5/#/tkt-checkout?tradeId=1`, { tradeId: '1' }],
  [`${HOST}/pay?returnUrl=/tkt-checkout?tradeId=1`, undefined],
  [`${HOST}.evil.test/tkt-checkout?tradeId=1`, undefined],
  ['https://pay.test/tkt-checkout?tradeId=1', undefined],
])('%s', (address, result) => {
  expect(paymentResultOf(address)).toEqual(result);
});
