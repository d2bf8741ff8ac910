import { type MethodArgs, receiveMessage } from './bridge';

const SITE = 'https://www.korvana.test';

/** The page that shows: it runs what the app hands it and keeps what reached its callbacks. */
function showPage(origin = SITE) {
  const replies: unknown[][] = [];
  const page = { ULVO_SDK: { cbHandler: { emit: (...reply: unknown[]) => replies.push(reply) } } };
  const run = (script: string) => new Function('window', 'location', script)(page, { origin });
  return { replies, run };
}

async function post(
  message: unknown,
  { sender = SITE, answered = sender }: Partial<Record<string, string>> = {},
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
  const { replies, run } = showPage(answered);
  const text = typeof message === 'string' ? message : JSON.stringify(message);
  await receiveMessage({ text, sender, shown: `${sender}/trip?id=1` }, { methods, hostList: [SITE], run });
  return { replies, calls };
}

it.each([
  ['a result', { func: 'greet', data: { name: 'Li' } }, { errorCode: 0, errorMsg: 'ok', result: 'hello Li' }],
  ['nothing', { func: 'listen' }, { errorCode: 0, errorMsg: 'ok' }],
  ['a failure', { func: 'fail' }, { errorCode: 3, errorMsg: 'no camera' }],
  ['an unknown name', { func: 'getLocation' }, { errorCode: 2, errorMsg: 'method getLocation not found' }],
  [
    'a name that every record has',
    { func: 'toString' },
    { errorCode: 2, errorMsg: 'method toString not found' },
  ],
])('answers %s', async (_, message, reply) => {
  expect((await post({ ...message, callback: 'c1' })).replies).toEqual([['c1', reply]]);
});

it('tells a page that listens what happens later, each time', async () => {
  const event = { errorCode: 0, errorMsg: '' };
  expect(
    (await post({ func: 'listen', actionHandler: 'tap', data: { appendHandler: 'x' } })).replies,
  ).toEqual([
    ['tap', { ...event, result: {} }],
    ['tap', { ...event, result: null }],
  ]);
});

it.each(['null', 'plain words', '[1'])('drops %p', async message => {
  expect(await post(message)).toEqual({ replies: [], calls: [] });
});

it.each(['https://www.korvana.test.evil.test', 'http://www.korvana.test'])(
  'runs nothing for a page at %s',
  async sender => {
    const { replies, calls } = await post({ func: 'greet', callback: 'c1' }, { sender });
    expect({ replies, calls }).toEqual({ replies: [['c1', { errorCode: 1 }]], calls: [] });
  },
);

it('keeps a reply from a page that has come in between', async () => {
  const { replies, calls } = await post({ func: 'greet', callback: 'c1' }, { answered: 'https://evil.test' });
  expect([replies, calls.length]).toEqual([[], 1]);
});

it('takes an id for nothing but a text', async () => {
  const callback = '", 0), window.ULVO_SDK = null, ("';
  expect((await post({ func: 'listen', callback })).replies).toEqual([[callback, expect.anything()]]);
});
