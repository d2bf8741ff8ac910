/*
 * Runs the flight request functions against recorded requests and checks both directions: the
 * envelope that goes out and the result that the caller gets. A test queues responses in
 * `answers`, calls a function and then reads the request bodies from `sent`. The tests share
 * `sent`, which is emptied before each one, so index 0 is the first request of the running test.
 * The last test replaces `fetch` itself to return an empty body.
 */
import { recordRequests } from '@test/record-requests';
import * as flight from './flight';

const { sent, answers } = recordRequests();
beforeEach(() => {
  sent.length = 0;
});

test('every request has an envelope with its own trace id', async () => {
  answers.push({ resultCode: 200, msg: '无航班' });
  // The result also has a `resultData` key that is undefined. `toEqual` treats such a key as
  // absent.
  expect(await flight.getSaleRule('FLEX')).toEqual({ resultCode: 200, msg: '无航班' });
  await flight.getRefundDetail(9);

  const uuid = expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  // 'DARIV' is the channel when `isNative` is true. Otherwise the source would be 'VUZ5'.
  const envelope = { traceId: uuid, version: '10.10.10', source: 'DARIV' };
  expect(sent.map(({ body }) => body)).toEqual([
    { ...envelope, reqData: 'FLEX', pageQuery: { pageNo: 1, pageSize: 20 } },
    { ...envelope, reqData: { refundId: 9 } },
  ]);
  const [first, second] = sent.map(({ body }) => (body as { traceId: string }).traceId);
  expect(first).not.toBe(second);
});

test('a list returns its rows and their total', async () => {
  const trips = [{ ticketNo: '876-1' }];
  answers.push({ resultCode: 200, resultData: trips, pageInfo: { totalCount: 31 } });
  expect(await flight.getTripList({ pageNo: 2, pageSize: 10, reqData: { ticketNo: '876-1' } })).toEqual({
    data: trips,
    total: 31,
  });
  expect(sent[0]?.body).toMatchObject({
    reqData: { ticketNo: '876-1' },
    pageQuery: { pageNo: 2, pageSize: 10 },
  });

  answers.push({ resultCode: 200, resultData: null });
  expect(await flight.getTripListDiv()).toEqual({ data: [], total: 0 });
});

test('fields of the caller override the fixed fields of a log', async () => {
  await flight.recordLog({ code: 'OTHER', bizId: 'USERID:7' });
  expect(sent[0]?.body).toEqual({
    systemCode: 'ClientLog',
    systemName: 'C端日志',
    appCode: 'DARIV',
    appName: 'DARIV',
    code: 'OTHER',
    bizId: 'USERID:7',
  });
});

test('treats an empty body as an empty list', async () => {
  global.fetch = async () => new Response('');
  expect(await flight.getTripList()).toEqual({ data: [], total: 0 });
});
