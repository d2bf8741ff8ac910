import { findAttempt, findPayment, findPaymentOrDue, isDue } from './payment-rules';

const record = (payOrderNo: string, payStatus: string, part: object = { itemId: 7 }) => ({
  payOrderNo,
  payStatus,
  ...part,
});
const meal = { anclOrderId: 9 };

test.each([
  ['a try that failed before one that was paid', ['2', '1'], '1', false],
  ['a try that is still open after one that was paid', ['1', '0'], '1', false],
  ['a failure alone', ['2'], '2', true],
  ['nothing but a closed order', ['3'], '3', false],
])('counts %s', (_, states, payStatus, due) => {
  const order = { orderPayInfos: states.map((status, index) => record(`P${index}`, status)) };
  const payment = findPayment(order, { itemId: '7' });
  expect([payment?.payStatus, isDue(payment)]).toEqual([payStatus, due]);
});

test('what is due is found without its name, but not when it was paid at another try', () => {
  const paid = [record('P1', '2'), record('P2', '1')];
  expect(findPaymentOrDue({ orderPayInfos: paid }, {})).toBeUndefined();
  const due = record('P3', '0', meal);
  expect(findPaymentOrDue({ orderPayInfos: [...paid, due] }, {})).toBe(due);
  const unnamed = [record('P1', '2', {}), record('P2', '1', {})];
  expect(isDue(findPaymentOrDue({ orderPayInfos: unnamed }, { itemId: 7 }))).toBe(false);
});

test.each([
  ['its own record', { payOrderNo: 'P3' }, 'P3'],
  ['the one that was paid for the same', { payOrderNo: 'P1' }, 'P2'],
  ['nothing that was paid for something else', { payOrderNo: 'P9', ...meal }, undefined],
  ['what was paid, when it has no number', { itemId: '7' }, 'P2'],
])('an attempt ends as %s', (_, attempt, payOrderNo) => {
  const orderPayInfos = [record('P1', '2'), record('P2', '1'), record('P3', '0', meal)];
  expect(findAttempt({ orderPayInfos }, attempt)?.payOrderNo).toBe(payOrderNo);
});
