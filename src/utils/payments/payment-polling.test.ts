import { recordRequests } from '@test/record-requests';
import {
  fetchPaymentResultInterval,
  fetchTktPaymentResultInterval,
  stopIntervalRequest,
} from './payment-polling';

const { answers } = recordRequests();

/** Payment status per order. Undefined while the back end is unreachable. */
const payments: Record<string, string | undefined> = {};
const requests: string[] = [];
const sendRecorded = global.fetch;

beforeEach(() => {
  jest.useFakeTimers();
  requests.length = 0;
  global.fetch = async (input, init) => {
    const order = new URL(String(input)).searchParams.get('contractId') ?? '';
    requests.push(order);
    if (!payments[order]) throw new Error('offline');
    answers.push({ paymentRecord: { recordStatus: payments[order] } });
    return sendRecorded(input, init);
  };
});

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

/** Waits for an order's payment and collects the results. */
function wait(contractId: string) {
  const payment = fetchPaymentResultInterval({ contractId, payUniqueKey: 1 });
  const results: string[] = [];
  payment.then(({ result }) => results.push(result));
  return { payment, results };
}

test('polls every three seconds, also after a failure, until the payment is final', async () => {
  payments.A = 'PAY_PENDING';
  const { results } = wait('A');
  await pass(3000);
  payments.A = undefined;
  await pass(3000);
  expect([requests.length, results]).toEqual([3, []]);
  payments.A = 'PAY_SUCCESS';
  await pass(60_000);
  expect([requests.length, results]).toEqual([4, ['success']]);
});

test('stopping one poll keeps the others running', async () => {
  Object.assign(payments, { A: 'PAY_PENDING', B: 'PAY_PENDING', C: 'PAY_CLOSED' });
  const [a, b, c] = [wait('A'), wait('B'), wait('C')];
  await pass(0);
  expect([a.results, b.results, c.results]).toEqual([[], [], ['failed']]);

  // @ts-expect-error: only the original promise stops a poll
  stopIntervalRequest(b.payment.then(() => {}));
  stopIntervalRequest(a.payment);
  wait('D');
  // Its first request is still running.
  stopIntervalRequest(wait('A').payment);
  await pass(3000);
  Object.assign(payments, { A: 'PAY_SUCCESS', B: 'PAY_SUCCESS' });
  await pass(3000);
  expect([a.results, b.results]).toEqual([[], ['success']]);
  expect(requests.filter(order => order === 'A')).toHaveLength(2);

  stopIntervalRequest();
  requests.length = 0;
  await pass(60_000);
  expect(requests).toEqual([]);
});

test.each([
  ['1', 'success'],
  ['2', 'failed'],
  [undefined, 'failed'],
])('a ticket payment with the status %s has the result %s', async (payStatus, result) => {
  global.fetch = sendRecorded;
  const orderInfo = { orderNo: 'K1' };
  const other = { payOrderNo: 'other', payStatus: '1' };
  const payment = { payOrderNo: 'P1', payStatus };
  const reply = (status?: string) => ({
    resultData: { orderInfo, orderPayInfos: status ? [other, { ...payment, payStatus: status }] : [other] },
  });
  answers.push(reply('0'), reply(payStatus));
  const outcome = fetchTktPaymentResultInterval(orderInfo, 'P1');
  await pass(3000);
  expect(await outcome).toEqual({
    payStatus: result,
    data: { orderInfo, orderPayInfo: payStatus && payment },
  });
});
