import { findAttempt, findPayment, findPaymentOrDue, isDue } from './payment-rules';

const record = (payOrderNo: string, payStatus: string, part: object = { itemId: 7 }) => ({
  payOrderNo,
  payStatus,
  ...part,
});
const meal = { anclOrderId: 9 };

test.each([
  ['a failed attempt before a successful one', ['2', '1'], '1', false],
  ['a pending attempt after a successful one', ['1', '0'], '1', false],
  ['a failed attempt alone', ['2'], '2', true],
  ['a closed attempt alone', ['3'], '3', false],
])('finds the relevant payment for %s', (_, states, payStatus, due) => {
  const order = { orderPayInfos: states.map((status, index) => record(`P${index}`, status)) };
  const payment = findPayment(order, { itemId: '7' });
  expect([payment?.payStatus, isDue(payment)]).toEqual([payStatus, due]);
});

test('finds a due payment without its part, but not if another attempt succeeded', () => {
  const paid = [record('P1', '2'), record('P2', '1')];
  expect(findPaymentOrDue({ orderPayInfos: paid }, {})).toBeUndefined();
  const due = record('P3', '0', meal);
  expect(findPaymentOrDue({ orderPayInfos: [...paid, due] }, {})).toBe(due);
  const unnamed = [record('P1', '2', {}), record('P2', '1', {})];
  expect(isDue(findPaymentOrDue({ orderPayInfos: unnamed }, { itemId: 7 }))).toBe(false);
});

test.each([
  ['its own record', { payOrderNo: 'P3' }, 'P3'],
  ['the successful attempt for the same part', { payOrderNo: 'P1' }, 'P2'],
  ['nothing if another part was paid', { payOrderNo: 'P9', ...meal }, undefined],
  ['the successful attempt, if it has no number itself', { itemId: '7' }, 'P2'],
])('the result of an attempt is %s', (_, attempt, payOrderNo) => {
  const orderPayInfos = [record('P1', '2'), record('P2', '1'), record('P3', '0', meal)];
  expect(findAttempt({ orderPayInfos }, attempt)?.payOrderNo).toBe(payOrderNo);
});
