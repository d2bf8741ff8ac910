import { act } from '@testing-library/react-native';

type Change = (answer: Response) => Response | Promise<Response>;

/**
 * Records the bodies of all requests to an address. `change` modifies their responses. With `lost` the requests reach the
 * back end, but their responses don't arrive. Call it after `renderApp`, which starts a new back end.
 */
export function watch<Body = unknown>(
  address: string | RegExp,
  { lost = false, change = answer => answer }: { lost?: boolean; change?: Change } = {},
) {
  const send = global.fetch;
  const sent: Body[] = [];
  global.fetch = async (input, init) => {
    const answer = await send(input, init);
    const url = String(input instanceof Request ? input.url : input);
    if (url.search(address) < 0) return answer;
    sent.push(JSON.parse(typeof init?.body === 'string' ? init.body : 'null'));
    if (lost) throw new TypeError('offline');
    return change(answer);
  };
  return sent;
}

/** Changes fields in the responses from an address, like the reviver of `JSON.parse`. */
export const rewrite = (address: string, edit: (name: string, value: unknown) => unknown) =>
  watch(address, {
    change: async answer => new Response(JSON.stringify(JSON.parse(await answer.text(), edit)), answer),
  });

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
