/*
 * Tests `request` from the address it fetches to the value or error its caller gets. `answer`
 * replaces `fetch` with canned responses, while the tests for timeouts put in a `fetch` that
 * settles only on abort. Toasts and navigation are spies, so a test can tell whether an error was
 * shown, opened the login or stayed silent. A theme runs through the failures: an error must say
 * whether the back end refused or the outcome is unknown, because a booking sent twice does harm.
 */
import { HOST } from '@test/backend';
import { waitFor } from '@testing-library/react-native';
import { installRequests } from '@/app/start/request-config';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, type RouteName } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { getCookies } from '@/utils/cookies';
import { createFreshnessCheck } from './changes';
import { postApiDistributeWithdrawApply } from './distribution';
import { fetchRefundApply, orderPay, ticketBook } from './flight/flight';
import { type RequestOptions, request } from './request';
import { mayHaveSucceeded, type RequestError } from './request-error';
import { postApiTradeOrderCreate } from './trade';

/** Sets the next responses. */
function answer(
  body: unknown,
  { status = 200, headers = {}, url }: { status?: number; headers?: object; url?: string } = {},
) {
  // Returned before any request is made and filled by the fake `fetch`, so read it after awaiting
  // `request`.
  const calls: { url: string; init: RequestInit }[] = [];
  global.fetch = async (address, init = {}) => {
    calls.push({ url: String(address), init });
    // Each call builds a new response, because a body can be read only once and some tests send
    // two requests after one `answer`. A text goes out as it stands, which allows bodies that
    // aren't JSON.
    const response = new Response(typeof body === 'string' ? body : JSON.stringify(body), {
      status,
      headers: { ...headers },
    });
    // A constructed response has an empty `url`, and assigning to it wouldn't work. By default it
    // gets the address that was requested.
    Object.defineProperty(response, 'url', { value: url ?? String(address) });
    return response;
  };
  return calls;
}

let toast: jest.SpyInstance;
let current = 'Home';
beforeAll(installRequests);
// Puts the screen back to 'Home' before each test, as the fake navigation below changes `current`.
beforeEach(() => {
  current = 'Home';
  jest.spyOn(NavigationService, 'getCurrentNav').mockImplementation(() => ({ name: current as RouteName }));
  for (const move of ['navigate', 'replace'] as const) {
    jest.spyOn(NavigationService, move).mockImplementation((target: unknown, params?: object) => {
      // Joins the target and the values of its parameters, so a plain 'Login' also shows that no
      // parameters were passed.
      current = [target, ...Object.values(params ?? {})].join(' ');
    });
  }
  toast = jest.spyOn(Toast, 'info').mockImplementation(() => () => {});
});
// The next test then gets a new spy, so its count of toasts starts at zero.
afterEach(() => toast.mockRestore());

// The last column is the body, undefined where none may be sent. For the DELETE, `payload` without
// `payloadIn` shows up neither in the query nor in the body.
test.each<[string, string, RequestOptions, string, string | undefined]>([
  ['data of a GET', '/a', { data: { b: 1, c: ['x', 'y'] } }, '/a?b=1&c=x&c=y', undefined],
  ['data of a POST', '/a', { method: 'POST', data: { b: 1 } }, '/a', '{"b":1}'],
  [
    'a payload in the query',
    '/a?z=1',
    { method: 'POST', payload: { b: 1 }, payloadIn: 'query' },
    '/a?z=1&b=1',
    undefined,
  ],
  ['a URL in the query', '/a?url=https://b.test', {}, '/a?url=https://b.test', undefined],
  ['a payload for the path only', '/a/7', { method: 'DELETE', payload: { id: 7 } }, '/a/7', undefined],
  [
    'a payload split by field',
    '/a',
    { method: 'POST', payload: { b: 1, c: 2 }, payloadIn: { body: ['b'], query: ['c'] } },
    '/a?c=2',
    '{"b":1}',
  ],
])('sends %s in the right place', async (_, address, options, url, body) => {
  const calls = answer({ success: true, data: {} });
  await request(address, options);
  expect(calls[0]?.url).toBe(HOST + url);
  expect(calls[0]?.init.body).toBe(body);
  expect(calls[0]?.init.headers).toMatchObject({ 'Accept-Language': 'zh-CN', 'Sale-Channel': 'APP' });
});

// Null counts as missing: `data: null` gives way to `result`, and `[null, { size: null }, 0]`
// becomes `[{}, 0]`. In `rights` an empty text keeps the place, while false and 0 are values and
// stay. The number 0 as `code` means success even beside `success: false`.
test.each([
  [{ success: true, data: null, result: 5 }, 5],
  [{ success: true, data: false }, false],
  [{ success: true, data: { name: null, rows: [null, { size: null }, 0] } }, { rows: [{}, 0] }],
  [{ success: true, data: { rights: ['背包', null, '20公斤'] } }, { rights: ['背包', '', '20公斤'] }],
  [
    { resultCode: 200, resultData: [1] },
    { resultCode: 200, resultData: [1] },
  ],
  [{ resultCode: '200' }, { resultCode: '200' }],
  [{ success: false, code: 0, res: 'x' }, 'x'],
])('converts the response %j to %j', async (body, expected) => {
  answer(body);
  // The strict comparison also fails on a field that is present but undefined, so null fields have
  // to be gone.
  expect(await request('/a')).toStrictEqual(expected);
});

test.each([
  ['a refusal', { success: false, code: 'a.b', message: '余额不足' }, {}, { code: 'a.b' }, '余额不足'],
  [
    'a text as code',
    { success: false, code: '0' },
    {},
    { code: '0', errorCode: 'request.failed' },
    '响应异常',
  ],
  ['a status', { code: 'a.b' }, { status: 500 }, { code: 'a.b' }, '请求响应异常'],
  ['too many requests', {}, { status: 405 }, {}, '当前网络访问频率较高，建议稍等片刻或切换网络后重试'],
  ['a page of the gateway', '<html>', {}, { code: 'request.failed' }, '服务暂时不可用，请稍后重试'],
])('%s rejects with a toast', async (_, body, response, error, message) => {
  answer(body, response);
  await expect(request('/a')).rejects.toMatchObject(error);
  expect(toast).toHaveBeenLastCalledWith(message);
  await expect(request('/a', { quiet: true })).rejects.toMatchObject(error);
  // Still one toast after two failures: the quiet request rejected with the same error but showed
  // nothing.
  expect(toast).toHaveBeenCalledTimes(1);
});

// Without a `refusal` the outcome is open, except for an expired session, which `mayHaveSucceeded`
// rules out separately. The HTTP status alone doesn't decide: `resultCode` 500 with status 200 is
// a final refusal, whereas status 504 leaves the result in doubt even when its body is readable
// JSON.
test.each<[string, unknown, number, RequestError['refusal'], boolean]>([
  ['a refusal by a commerce service', { success: false, message: '库存不足' }, 200, 'final', false],
  ['a refusal by the ticketing system', { resultCode: 500, msg: '座位已售完' }, 200, 'final', false],
  ['a busy back end', { success: false, message: '系统繁忙' }, 500, 'busy', false],
  ['an expired session', { resultCode: '401' }, 200, undefined, false],
  ['a gateway that blocks the request', '<html>', 405, 'busy', false],
  ['a gateway timeout', '<html>', 504, undefined, true],
  ['a gateway timeout as JSON', { status: 504, error: 'Gateway Timeout' }, 504, undefined, true],
  ['an unreadable page', '<html>', 200, undefined, true],
  ['a response that was cut off', '', 200, undefined, true],
])('after %s it is clear whether a booking may have succeeded', async (_, body, status, refusal, inDoubt) => {
  answer(body, { status });
  // The address and method matter here: no word of `bookApp` asks for something, so this is a POST
  // that mustn't simply be repeated. `catch` turns the rejection into a value to inspect.
  const error: RequestError = await request<never>('/api/tkt/xbe/bookApp', { method: 'POST' }).catch(
    error => error,
  );
  expect([error.refusal, mayHaveSucceeded(error)]).toEqual([refusal, inDoubt]);
  if (inDoubt) expect(error.message).toBe('暂未收到结果，可能已提交成功，请先核实，不要重复提交');
});

test('a missing network and a timeout have their own messages', async () => {
  global.fetch = async () => Promise.reject(new TypeError('Failed to fetch'));
  await expect(request('/a')).rejects.toMatchObject({ message: '网络连接失败，请检查网络后重试' });
  global.fetch = (_, init) =>
    new Promise((_resolve, reject) => {
      // Nothing but the abort settles this `fetch`, so the error below can come only from the
      // timeout.
      init?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
    });
  await expect(request('/a', { timeout: 10 })).rejects.toMatchObject({ code: 'request.timeout' });
});

test('a timeout while the response arrives is no success', async () => {
  global.fetch = async (_, init) => {
    // Status 200 with an empty text after the abort: nothing rejects on its own, so the timeout
    // itself has to be noticed.
    const response = new Response();
    // On Android this resolves with the part that has arrived.
    response.text = () => new Promise(resolve => init?.signal?.addEventListener('abort', () => resolve('')));
    return response;
  };
  await expect(request('/a', { timeout: 10 })).rejects.toMatchObject({ code: 'request.timeout' });
});

test('a response that arrives just after the timeout doesn’t keep its screen waiting', async () => {
  const response = new Response();
  // On Android it never resolves then.
  response.text = () => new Promise(() => {});
  // The headers arrive at the moment of the abort and the text never does. A request that went on
  // waiting for the text would hang until the test runner gave up.
  global.fetch = (_, init) =>
    new Promise(resolve => init?.signal?.addEventListener('abort', () => resolve(response)));
  await expect(request('/a', { timeout: 10 })).rejects.toMatchObject({ code: 'request.timeout' });
});

test.each<[string, () => Promise<unknown>]>([
  ['booking a flight', () => ticketBook({} as never)],
  ['paying for tickets', () => orderPay({} as never)],
  ['requesting a refund', () => fetchRefundApply({} as never)],
  ['ordering goods', () => postApiTradeOrderCreate({} as never)],
  ['withdrawing earnings', () => postApiDistributeWithdrawApply({} as never)],
])('%s has a long timeout, and its error doesn’t suggest a retry', async (_, send) => {
  // Has to come before `send`, or the request would start its timeout on the real clock.
  jest.useFakeTimers();
  // Taken before sending, so that a change noted during the request shows at the end.
  const isFresh = createFreshnessCheck();
  global.fetch = (_, init) =>
    new Promise((_resolve, reject) => {
      init?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
    });
  const failed = jest.fn();
  // Not awaited, because the promise stays pending until the clock is moved on below.
  send().catch(failed);
  // Still pending after 59 seconds and failed after 60, so the timeout lies in that last second.
  await jest.advanceTimersByTimeAsync(59_000);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1_000);
  jest.useRealTimers();
  expect(failed).toHaveBeenCalledWith(expect.objectContaining({ code: 'request.timeout' }));
  expect(toast).toHaveBeenCalledWith('暂未收到结果，可能已提交成功，请先核实，不要重复提交');
  // The screens refetch, because it may have succeeded.
  expect(isFresh()).toBe(false);
});

// A missing login comes either as HTTP status 401 or as `resultCode` 401 in a response with status
// 200. Both have to end in the same error code.
test.each([
  ['a status 401', { message: '请登录' }, { status: 401 }],
  ['a ticketing answer 401', { resultCode: 401, msg: '请登录' }, {}],
])('%s opens the login without a toast', async (_, body, response) => {
  // Starts on another screen, so the last check passes only if something navigated to the login.
  current = 'OrderDetail';
  answer(body, response);
  await expect(request('/a')).rejects.toMatchObject({ errorCode: 'request.unauthorized' });
  expect(toast).not.toHaveBeenCalled();
  expect(current).toBe('Login');
});

test('maintenance of the back end opens a notice with its message', async () => {
  answer({ success: false, code: 'system.upgrading', message: '预计 6:00 恢复' });
  await expect(request('/a')).rejects.toBeTruthy();
  expect(NavigationService.navigate).toHaveBeenLastCalledWith('Upgrade', {
    tips: { text: '预计 6:00 恢复' },
  });
});

test('only the app’s own host can set the login cookie', async () => {
  const headers = { 'set-cookie': 'tokenId=good; Path=/' };
  // Counts the writes, since the final value can't tell whether the first response was stored and
  // then overwritten.
  const stored = jest.spyOn(appStorage, 'set');
  answer({ success: true }, { headers: { 'set-cookie': 'tokenId=evil' } });
  await request('https://evil.test/login');
  answer({ success: true }, { headers });
  await request('/login');
  await waitFor(async () => expect((await getCookies('tokenId')).value).toBe('good'));
  // One write for two responses: the cookie from the other host never reached the storage.
  expect(stored).toHaveBeenCalledTimes(1);
});
