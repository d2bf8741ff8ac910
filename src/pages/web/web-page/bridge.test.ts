import { type MethodArgs, receiveMessage } from './bridge';

const SITE = 'https://www.korvana.test';

/** Simulates the current page: runs the app's scripts and records its replies. */
function createPage(origin = SITE) {
  const replies: unknown[][] = [];
  const page = { ULVO_SDK: { cbHandler: { emit: (...reply: unknown[]) => replies.push(reply) } } };
  const run = (script: string) => new Function('window', 'location', script)(page, { origin });
  return { replies, run };
}

async function post(
  message: unknown,
  { sender = SITE, receiver = sender }: Partial<Record<string, string>> = {},
) {
  const calls: unknown[] = [];
  const methods = {
    greet: (args: MethodArgs) => {
      calls.push(args.name);
      return `hello ${args.name}`;
    },
    fail: () => Promise.reject(new Error('no camera')),
    listen: ({ appendHandler }: MethodArgs) => {
      appendHandler?.();
      appendHandler?.(null);
    },
  };
  const { replies, run } = createPage(receiver);
  const text = typeof message === 'string' ? message : JSON.stringify(message);
  await receiveMessage({ text, sender, shown: `${sender}/trip?id=1` }, { methods, hostList: [SITE], run });
  return { replies, calls };
}

it.each([
  ['a result', { func: 'greet', data: { name: 'Li' } }, { errorCode: 0, errorMsg: 'ok', result: 'hello Li' }],
  ['no result', { func: 'listen' }, { errorCode: 0, errorMsg: 'ok' }],
  ['an error', { func: 'fail' }, { errorCode: 3, errorMsg: 'no camera' }],
  ['an unknown method', { func: 'getLocation' }, { errorCode: 2, errorMsg: 'method getLocation not found' }],
  [
    'a method that every object has',
    { func: 'toString' },
    { errorCode: 2, errorMsg: 'method toString not found' },
  ],
])('replies after %s', async (_, message, reply) => {
  expect((await post({ ...message, callback: 'c1' })).replies).toEqual([['c1', reply]]);
});

it('sends each later event to a page that listens', async () => {
  const event = { errorCode: 0, errorMsg: '' };
  expect(
    (await post({ func: 'listen', actionHandler: 'tap', data: { appendHandler: 'x' } })).replies,
  ).toEqual([
    ['tap', { ...event, result: {} }],
    ['tap', { ...event, result: null }],
  ]);
});

it.each(['null', 'plain words', '[1'])('ignores %p', async message => {
  expect(await post(message)).toEqual({ replies: [], calls: [] });
});

it.each(['https://www.korvana.test.evil.test', 'http://www.korvana.test'])(
  'denies access to a page at %s',
  async sender => {
    const { replies, calls } = await post({ func: 'greet', callback: 'c1' }, { sender });
    expect({ replies, calls }).toEqual({ replies: [['c1', { errorCode: 1 }]], calls: [] });
  },
);

it('doesn’t reply to another page that has opened since', async () => {
  const { replies, calls } = await post({ func: 'greet', callback: 'c1' }, { receiver: 'https://evil.test' });
  expect([replies, calls.length]).toEqual([[], 1]);
});

it('escapes the id of a callback', async () => {
  const callback = '", 0), window.ULVO_SDK = null, ("';
  expect((await post({ func: 'listen', callback })).replies).toEqual([[callback, expect.anything()]]);
});
