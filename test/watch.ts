import { act } from '@testing-library/react-native';

type Change = (answer: Response) => Response | Promise<Response>;

const readBody = (init?: RequestInit) => JSON.parse(typeof init?.body === 'string' ? init.body : 'null');

interface Options {
  lost?: boolean;
  change?: Change;
}

/**
 * Records the bodies of all requests to an address, each when its response arrives. `change` modifies the responses. With
 * `lost` the requests reach the back end, but their responses don't arrive. Call it after `renderApp`, which starts a new
 * back end.
 */
export function watch<Body = unknown>(
  address: string | RegExp,
  { lost = false, change = answer => answer }: Options = {},
  read: (init?: RequestInit) => Body = readBody,
) {
  const send = global.fetch;
  const sent: Body[] = [];
  global.fetch = async (input, init) => {
    const answer = await send(input, init);
    const url = String(input instanceof Request ? input.url : input);
    if (url.search(address) < 0) return answer;
    sent.push(read(init));
    if (lost) throw new TypeError('offline');
    return change(answer);
  };
  return sent;
}

/** Like `watch`, for requests to the ticketing back end. Records only their `reqData`. */
export const watchTickets = <Data = unknown>(address: string | RegExp, options?: Options) =>
  watch<Data>(address, options, init => readBody(init).reqData);

type Edit = (name: string, value: unknown) => unknown;

/**
 * Changes fields in the responses from an address: `{ total: 12 }` sets `total` wherever it occurs. A function works like
 * the reviver of `JSON.parse`.
 */
export function rewrite(address: string, edit: Edit | Record<string, unknown>) {
  const revive: Edit =
    typeof edit === 'function' ? edit : (name, value) => (Object.hasOwn(edit, name) ? edit[name] : value);
  return watch(address, {
    change: async answer => new Response(JSON.stringify(JSON.parse(await answer.text(), revive)), answer),
  });
}

/** Delays the responses from an address until the test calls the returned function. */
export function holdBack(address: string | RegExp) {
  let release = () => {};
  const isFree = new Promise<void>(resolve => {
    release = resolve;
  });
  watch(address, { change: answer => isFree.then(() => answer) });
  return () => act(async () => release());
}

/** Answers the requests to an address in place of the back end, until the test calls the returned function. */
function intercept(address: string | RegExp, respond: () => Response) {
  const send = global.fetch;
  let isActive = true;
  global.fetch = async (input, init) => {
    const url = String(input instanceof Request ? input.url : input);
    return isActive && url.search(address) >= 0 ? respond() : send(input, init);
  };
  return () => {
    isActive = false;
  };
}

/** Loses the requests to an address before they reach the back end, until the test calls the returned function. */
export const loseRequests = (address: string | RegExp = '') =>
  intercept(address, () => {
    throw new TypeError('offline');
  });

export const REFUSAL = '请求过于频繁';

/** Refuses the requests to an address, until the test calls the returned function. */
export const refuseRequests = (address: string | RegExp = '') =>
  intercept(address, () => Response.json({ success: false, message: REFUSAL }));

/** Answers the next request to an address in place of the back end. */
export function answerNext(address: string | RegExp, answer: object) {
  const stop = intercept(address, () => {
    stop();
    return Response.json(answer);
  });
}
