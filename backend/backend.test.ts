/*
 * Tests the back end from the outside with `fetch`, and reads or changes its `world` where a
 * person would look at a phone or a picture. Each test starts with a new back end. The helpers
 * build on each other: `ask` sends a request, `slide` and `solveLetters` use it to pass a captcha,
 * and `logInBySms` chains captcha, text message and login. The login lasts between the requests of
 * a test, so the order of calls matters.
 */
import { HOST, logIn, startBackend } from '@test/backend';
import { digest } from './seed/account';
import { POINT_PASSWORD } from './seed/member';
import type { World } from './world';

/**
 * The helpers read this variable when they are called, so they see the back end of the current
 * test.
 */
let world: World;
beforeEach(() => {
  world = startBackend();
});

/**
 * Only for addresses that answer with JSON. `code` is undefined on success, which some tests use
 * as their check. Without `fields` no body is sent, and the back end reads that as an empty
 * object.
 */
async function ask(method: string, path: string, fields?: object) {
  const answer = await fetch(`${HOST}/api${path}`, { method, body: fields && JSON.stringify(fields) });
  const { success, code, data } = await answer.json();
  return { status: answer.status, success, code, data };
}

/** Solves the picture captcha. */
async function solveLetters() {
  const { token } = (await ask('GET', '/user/web/get-captcha')).data;
  // Both kinds of captcha are in the same map, so the solution's fields tell them apart. The
  // answer is sent in lower case, although the picture shows capitals: case must not matter.
  const solution = world.captchas.get(token);
  return { token, captcha: solution && 'text' in solution ? solution.text.toLowerCase() : '' };
}
/**
 * Takes the newest message, as a number can get several codes in one test. Without a message the
 * result is undefined, and JSON then leaves out the field.
 */
const codeFor = (mobile: string) => world.sms.findLast(message => message.mobile === mobile)?.code;

/**
 * Moves the piece to `by` points beside the gap. The tests rely on a tolerance: 3 points off is
 * accepted and returns a token, 20 points off returns an empty object. With a gap at 120, these
 * are the positions 123 and 140.
 */
async function slide(by: number) {
  const { token, locationY } = (await ask('POST', '/user/web/get-sliding-captcha', {})).data;
  const solution = world.captchas.get(token);
  const locationX = solution && 'locationX' in solution ? solution.locationX + by : 0;
  return (await ask('POST', '/user/web/check-sliding-captcha', { token, locationX, locationY })).data;
}

async function logInBySms(mobile: string) {
  // The token of the solved puzzle is what allows the text message to be sent.
  const { token } = await slide(3);
  await ask('POST', '/user/web/login/login-send-sms-code', { mobile, token, prefix: 86 });
  return ask('POST', '/user/web/login/login-by-sms-code', { mobile, smsCode: codeFor(mobile), prefix: 86 });
}

// The first group must not answer 401 even without a login, because screens request it unasked.
// The second group has nothing to show or change without an account.
test.each([
  [
    'data that screens load by themselves',
    200,
    [
      'GET /user/web/current-user',
      'POST /member/web/profile/get',
      'POST /member/web/profile/queryMemberIdentity',
      'GET /distribute/distributor/detail',
      'POST /trade/cart/count',
      'GET /basic/address/list',
      'GET /basic/notice/station-letter/count',
      'GET /item/content/up/list-is-op?targetId=30001&targetType=ITEM',
    ],
  ],
  [
    'data of an account',
    401,
    [
      'PUT /user/web/user-info',
      'GET /basic/invoice/list',
      'GET /basic/notice/station-letter/group',
      'GET /item/content/up/page-UP-item?opType=LOOK',
      'POST /member/web/profile/cancel/apply',
    ],
  ],
])('a visitor who requests %s gets %i', async (_, status, requests) => {
  for (const request of requests) {
    const [method = '', path = ''] = request.split(' ');
    // Compares pairs, so that a failure shows which request had the wrong status.
    expect([request, (await ask(method, path)).status]).toEqual([request, status]);
  }
});

test('the first login with a number requires captcha and code, and creates an account', async () => {
  const mobile = '13812345678';
  // A piece that is 20 points off gets no token, and the next request shows that an empty token
  // doesn't get a text message either.
  expect(await slide(20)).toEqual({});
  expect((await ask('POST', '/user/web/login/login-send-sms-code', { mobile, token: '' })).success).toBe(
    false,
  );

  expect((await logInBySms(mobile)).data).toMatchObject({ firstLogin: true });
  expect((await ask('GET', '/user/web/current-user')).data).toMatchObject({ mobile, prefix: '86' });

  // This code was already used by the login above, so it must be refused the second time.
  const again = { mobile, smsCode: codeFor(mobile), prefix: 86 };
  expect((await ask('POST', '/user/web/login/login-by-sms-code', again)).code).toBe('user.sms.code.invalid');
  expect((await logInBySms(mobile)).data).toMatchObject({ firstLogin: false });

  // Guessing is limited, even if new codes are requested.
  const answers: string[] = [];
  // Each round adds a valid code, but the first five guesses are wrong. The sixth is correct and
  // still refused, so neither the new codes nor the right answer lift the lock.
  for (const smsCode of ['1', '2', '3', '4', '5', '123456']) {
    world.sms.push({ mobile, code: '123456', validUntil: Date.now() + 60_000 });
    answers.push((await ask('POST', '/user/web/login/login-by-sms-code', { ...again, smsCode })).code);
  }
  expect(answers).toEqual([...Array(5).fill('user.sms.code.invalid'), 'user.guesses.locked']);
});

test('the same digits with another dialling code are another account', async () => {
  const mobile = '13900001001';
  const { token } = await slide(3);
  await ask('POST', '/user/web/login/login-send-sms-code', { mobile, token, prefix: 49 });
  // Reads the last message instead of calling `codeFor`, and sends the same code with both
  // prefixes. The refused attempt with 86 must leave the code usable for 49.
  const logInFrom = (prefix: number) =>
    ask('POST', '/user/web/login/login-by-sms-code', { mobile, smsCode: world.sms.at(-1)?.code, prefix });
  expect((await logInFrom(86)).success).toBe(false);
  expect((await logInFrom(49)).data).toMatchObject({ firstLogin: true });
});

test('a foreign number can log in with a password without its dialling code', async () => {
  const password = digest('Korvana2026');
  const [, chen] = world.accounts;
  // Turns the second account into a foreign one with a known password. If the account were
  // missing, the change would go to a throwaway object and the expectation below would fail.
  Object.assign(chen ?? {}, { password, user: { ...chen?.user, prefix: '49' } });
  const login = { identify: '13900001002', password };
  expect((await ask('POST', '/user/web/login/identify', login)).data).toBe(true);
});

/** Creates a desktop login code that the second account has confirmed. */
async function confirmDesktop(): Promise<string> {
  const { uid } = (await ask('GET', '/user/web/qrcode/get-qr-code')).data;
  // Takes the place of the phone, which would confirm the code. The desktop only learns of it when
  // it asks for the state.
  Object.assign(world.desktopLogins.get(uid) ?? {}, { state: 'CONFIRMED', userId: 1002 });
  return uid;
}

test('a QR code only logs in the browser that shows it', async () => {
  const enter = async (uid: string) =>
    (await ask('GET', `/user/web/qrcode/quire-qr-code-state?uid=${uid}`)).data;
  const seen = await confirmDesktop();
  // With another key the code belongs to a different browser. Although it is confirmed, this
  // browser must see it as expired and get no session.
  Object.assign(world.desktopLogins.get(seen) ?? {}, { key: 'another desktop’s' });
  const own = await confirmDesktop();
  // Each window has its own code.
  await confirmDesktop();
  expect(await enter(seen)).toEqual({ state: 'EXPIRED' });
  expect(world.sessions.size).toBe(0);
  expect(await enter(own)).toEqual({ state: 'CONFIRMED' });
  // Exactly one session exists, and it is that of the account which confirmed the code.
  expect([...world.sessions.values()]).toEqual([1002]);
});

test('links can’t log in, and a login address only works once and until the logout', async () => {
  await logIn();
  const userId = async () => (await ask('GET', '/user/web/current-user')).data?.id;
  // The header marks the request as a page that the browser opens, as after a click on a link.
  // Redirects aren't followed, because only the effect on the login matters.
  const follow = (path: string) =>
    fetch(`${HOST}/api${path}`, { headers: { 'sec-fetch-dest': 'document' }, redirect: 'manual' });
  // The code is confirmed for account 1002. If opening it as a link worked, the user would no
  // longer be 1001.
  await follow(`/user/web/qrcode/quire-qr-code-state?uid=${await confirmDesktop()}`);
  const [own = ''] = world.sessions.keys();
  const handOver = (token: string) => follow(`/member/web/chat/h5?url=${HOST}/pages/feedback&token=${token}`);
  // A session of another account, handed over in an address, must not replace the current login
  // either.
  world.sessions.set('his', 1002);
  await handOver('his');
  expect(await userId()).toBe(1001);

  // Removed so that the count at the end only covers sessions which the addresses might have
  // opened.
  world.sessions.delete('his');
  // The user's own token is handed over before and after the logout. The second time it must not
  // bring the session back.
  await handOver(own);
  await ask('POST', '/user/web/login/logout');
  await handOver(own);
  expect(await userId()).toBeUndefined();
  expect(world.sessions.size).toBe(0);
});

test('an address book has one default, and visitors can’t read it', async () => {
  await logIn();
  const draft = { type: 'bbc', receiverName: '周明', receiverPhone: '13712345678', detail: '南屏街 1 号' };
  const { data: id } = await ask('POST', '/basic/address/save', { ...draft, isDefault: false });
  // Sends only the changed field. The other fields must survive, and the previous default must
  // lose its mark, which is why the filtered list has a single entry.
  await ask('POST', '/basic/address/save', { id, isDefault: true });

  const list = async () =>
    (await ask('GET', '/basic/address/list?type=bbc')).data as { isDefault: boolean }[];
  expect((await list()).filter(({ isDefault }) => isDefault)).toEqual([
    expect.objectContaining({ id, ...draft }),
  ]);

  await ask('POST', '/user/web/login/logout');
  // With `type=bbc` a visitor is refused, while the same address without a type answers 200 in the
  // table of visitor requests above.
  expect((await ask('GET', '/basic/address/list?type=bbc')).status).toBe(401);
  expect((await ask('POST', '/basic/address/save', draft)).status).toBe(401);
});

test('editing an invoice title removes emptied fields and keeps the default', async () => {
  await logIn();
  const [person, company] = world.accounts[0]?.invoices ?? [];
  await ask('POST', '/basic/invoice/save', { ...company, isDefault: true });
  // The second save leaves out `isDefault` and most other fields. Unlike an address, an invoice
  // title is replaced as a whole, and only the default mark is carried over.
  await ask('POST', '/basic/invoice/save', { id: company?.id, titleType: 'COMPANY', company: '云栖文化' });
  expect((await ask('GET', '/basic/invoice/list')).data).toEqual([
    { ...person, isDefault: false },
    { id: company?.id, isDefault: true, titleType: 'COMPANY', company: '云栖文化' },
  ]);
});

test('a new phone number replaces the old one after verification', async () => {
  await logIn();
  const [old, taken, free] = ['13900001001', '13900001002', '13812345678'];
  // One solved captcha serves all the messages and the check in this test, so it must stay valid
  // after its first use.
  const captcha = await solveLetters();
  const send = (receiver: string) =>
    ask('POST', '/user/web/mobile/reset/send-sms', { receiver, ...captcha, noticeType: 'SMS' });

  await send(old);
  const check = { receiver: old, verifyCode: codeFor(old), ...captcha };
  // Proves that the user still has the old number. The token is then sent along with the code for
  // the new one.
  const { passed, verifyToken } = (await ask('POST', '/user/web/mobile/reset/check-sms-code', check)).data;
  expect(passed).toBe(true);

  expect((await send(taken)).code).toBe('user.mobile.taken');
  await send(free);
  const change = { receiver: free, verifyCode: codeFor(free), mobilePrefix: 86, verifyToken };
  expect((await ask('POST', '/user/web/mobile/reset', change)).data).toBe(true);

  // No first login means that the new number leads to the existing account. The member profile
  // must show the new number too.
  expect((await logInBySms(free)).data).toMatchObject({ firstLogin: false });
  expect((await ask('POST', '/member/web/profile/get')).data).toMatchObject({ memberMobile: free });
});

test('wrong passwords lock the account until it is reset by SMS', async () => {
  const mobile = '13900001001';
  // Returns only the error code, so undefined means that the login worked.
  const tryPassword = async (password: string, captcha = {}) =>
    (
      await ask('POST', '/user/web/login/identify', {
        identify: mobile,
        password: digest(password),
        ...captcha,
      })
    ).code;
  const challenge = async () =>
    (await ask('GET', `/user/web/login/login-captcha-challenge?identify=${mobile}`)).data;

  expect(await challenge()).toBe(false);
  expect(await tryPassword('wrong')).toBe('user.password.wrong');
  expect(await challenge()).toBe(true);
  // After one wrong password even the right one needs a captcha.
  expect(await tryPassword('Korvana2026')).toBe('user.captcha.invalid');
  const captcha = await solveLetters();
  // Together with the first wrong password these make five, so the right one is now refused in
  // spite of the captcha.
  for (let tries = 0; tries < 4; tries++) await tryPassword('wrong', captcha);
  expect(await tryPassword('Korvana2026', captcha)).toBe('user.guesses.locked');

  await ask('POST', '/user/web/password/send-sms', { mobile, ...captcha });
  const check = { mobile, smsCode: codeFor(mobile) };
  const verified = (await ask('POST', '/user/web/password/reset-sms-code-verify', check)).data as object;
  const password = digest('Fresh2026');
  const reset = { ...verified, password, confirm: password, receiver: mobile };
  // Stands for a login on another device. Resetting the password must end it.
  world.sessions.set('a stranger’s', 1001);
  expect((await ask('POST', '/user/web/password/reset-by-sms-verify-token', reset)).data).toBe(true);
  expect(world.sessions.size).toBe(0);
  // Works without a captcha, so the reset has lifted both the lock and the demand for a captcha.
  expect(await tryPassword('Fresh2026')).toBeUndefined();
});

test('limits the attempts for the points password', async () => {
  await logIn();
  const check = (password: string) =>
    ask('POST', '/member/web/point/pass/checkPaymentSecret', { secret: digest(password) });
  // A wrong password is a normal answer here, not a refusal. After five of them the right one is
  // refused as well.
  for (let tries = 0; tries < 5; tries++) expect((await check('000000')).data).toEqual({ res: false });
  expect((await check(POINT_PASSWORD)).code).toBe('user.guesses.locked');
});

test('a deleted account frees its number', async () => {
  const mobile = '13900001001';
  await logIn();
  await ask('POST', '/basic/user/send-destroy-sms', { mobile, ...(await solveLetters()) });
  const application = { reasonType: ['OTHER'], memberSignature: '签名' };
  const cancel = (smsCode?: string) =>
    ask('POST', '/member/web/profile/cancel/apply', { ...application, smsCode });
  // A wrong code must leave the account in place, as the next call still needs it. There the
  // answer 0 means success.
  expect((await cancel('0')).success).toBe(false);
  expect((await cancel(codeFor(mobile))).data).toBe(0);
  expect((await ask('GET', '/user/web/current-user')).data).toEqual({});
  // The number counts as new again, so the login creates another account instead of reviving the
  // deleted one.
  expect((await logInBySms(mobile)).data).toMatchObject({ firstLogin: true });
});

// The names run from the province down to the requested district itself. Beijing appears twice, as
// province and as city. An unknown number gives an empty list instead of an error.
test.each([
  ['a street', 11010500100, ['北京市', '北京市', '朝阳区', '建外街道']],
  ['a county', 530102, ['云南省', '昆明市', '五华区']],
  ['no district', 999999, []],
])('the parents of %s start with the province', async (_, id, names) => {
  const found = (await ask('GET', `/basic/district/find-with-parent?ids=${id}`)).data as { name: string }[];
  expect(found.map(({ name }) => name)).toEqual(names);
});

test('every level of districts has children up to the last', async () => {
  const below = async (query: string) =>
    (await ask('GET', `/basic/district/page?pageSize=999&${query}`)).data as {
      data: { id: number; level: number; alias: string }[];
    };
  // Walks down one branch: each round takes the last district of a level and asks for its
  // children. After level 4 the query asks for level 5, which must be empty.
  let query = 'level=1';
  for (const level of [1, 2, 3, 4]) {
    const { data } = await below(query);
    expect(data).not.toEqual([]);
    expect(data.every(district => district.level === level && /^[a-z]+$/.test(district.alias))).toBe(true);
    query = `level=${level + 1}&parentId=${data.at(-1)?.id}`;
  }
  expect((await below(query)).data).toEqual([]);
});

test('only unread messages are counted', async () => {
  await logIn();
  const unread = async () => (await ask('GET', '/basic/notice/station-letter/count')).data;
  const groups = (await ask('GET', '/basic/notice/station-letter/group')).data as {
    latest: { id: number };
  }[];
  const { unReadCount } = await unread();
  await ask('PUT', `/basic/notice/station-letter/read/${groups[0]?.latest.id}`);
  // Reading one message lowers the count by exactly one, which requires that the newest message of
  // the first group starts out unread.
  expect(await unread()).toEqual({ unReadCount: unReadCount - 1 });
  await ask('PUT', '/basic/notice/station-letter/read-all');
  expect(await unread()).toEqual({ unReadCount: 0 });
});

test('viewing an item again moves it to the top of the history', async () => {
  await logIn();
  const look = { targetType: 'ITEM', opType: 'LOOK' };
  const history = async () =>
    (await ask('GET', `/item/content/up/page-UP-item?${new URLSearchParams(look)}`)).data as {
      data: { id: number; shopItemId: number }[];
      total: number;
    };
  const before = await history();
  // Views the oldest listed item again. An unchanged total shows that its entry has moved and
  // wasn't added a second time.
  const last = before.data.at(-1)?.shopItemId;
  await ask('POST', '/item/content/up/create', { ...look, targetId: last });
  const after = await history();
  expect(after.total).toBe(before.total);
  expect(after.data[0]?.shopItemId).toBe(last);

  // Entries are removed by their own `id`, not by the `shopItemId` that was used to create them.
  await ask('POST', '/item/content/up/batch-cancel', { ...look, id: [after.data[0]?.id] });
  expect(await history()).toEqual({
    data: expect.not.arrayContaining([after.data[0]]),
    total: before.total - 1,
  });
});

test('serves uploaded pictures, and refuses files that a browser could run as a page', async () => {
  const upload = (name: string, type: string) => {
    // Sent as a form, so `ask` with its JSON body doesn't fit. `fetch` sets the content type with
    // the boundary by itself.
    const body = new FormData();
    body.append('file', new File(['pixels'], name, { type }));
    return fetch(`${HOST}/api/basic/oss/image/upload-public`, { method: 'POST', body });
  };
  const [address] = Object.values(await (await upload('me.png', 'image/png')).json());
  expect(await (await fetch(String(address))).text()).toBe('pixels');
  // An SVG can contain scripts. The second type starts like a permitted one, so a check of the
  // beginning alone would let it through.
  for (const type of ['image/svg+xml', 'image/png, text/html']) {
    expect([type, (await upload('me.png', type)).status]).toEqual([type, 400]);
  }
});

test('only the owner can open a private picture', async () => {
  const post = async (path: string, field: string, value: string | File): Promise<Record<string, string>> => {
    const body = new FormData();
    body.append(field, value);
    return (await fetch(`${HOST}/api/basic/oss/image/${path}`, { method: 'POST', body })).json();
  };
  await logIn();
  const picture = new File(['signature'], 'me.png', { type: 'image/png' });
  // A private upload returns a name instead of an address. Only the second request turns it into
  // an address that can be opened.
  const [name = ''] = Object.values(await post('upload-private', 'file', picture));
  const [address = ''] = Object.values(await post('file-url-private', 'fileName', name));
  expect(await (await fetch(address)).text()).toBe('signature');
  // The name must not work under the public path, or knowing it would be enough to see the
  // picture.
  expect((await fetch(`${HOST}/pictures/uploads/${name}`)).status).toBe(404);

  await logInBySms('13900001111');
  expect(await post('file-url-private', 'fileName', name)).toMatchObject({ success: false });
});

test('a video can be loaded in parts, as Safari requires', async () => {
  // Both ends of a range are included, so 10-19 means ten bytes, and status 206 marks a partial
  // answer.
  const headers = { range: 'bytes=10-19' };
  const part = await fetch(`${HOST}/pictures/videos/wing-morning.mp4`, { headers });
  expect([part.status, (await part.arrayBuffer()).byteLength]).toEqual([206, 10]);
});
