import { createBackend } from '@backend/app';
import { createWorld, type World } from '@backend/world';
import { MINUTE } from '@/utils/constants/durations';

export const HOST = 'https://app.korvana.test';

const rewritten = (edit: (value: unknown) => unknown) => async (answer: Response) => {
  if (!answer.headers.get('content-type')?.includes('json')) return answer;
  return new Response(JSON.stringify(JSON.parse(await answer.text(), (_, value) => edit(value))), answer);
};

/** Other forms in which the airline's back end may write the same: `ANSWERS=texts npx jest`. */
const FORMS: Record<string, ((answer: Response) => Promise<Response>) | undefined> = {
  texts: rewritten(value => (typeof value === 'number' ? String(value) : value)),
  numbers: rewritten(value =>
    typeof value === 'string' && Number.isSafeInteger(Number(value)) && String(Number(value)) === value
      ? Number(value)
      : value,
  ),
};

/**
 * Answers the app's requests from a fresh stand-in back end in this process, with a cookie jar as the phone
 * has one. Gives back its world, to prepare it and to look at what the app did.
 */
export function startBackend(): World {
  const world = createWorld();
  const backend = createBackend(world);
  const jar = new Map<string, string>();
  global.fetch = async (input, init) => {
    const request = new Request(input, init);
    if (jar.size)
      request.headers.set('cookie', [...jar].map(([name, value]) => `${name}=${value}`).join('; '));
    const answer = await backend.fetch(request);
    for (const cookie of answer.headers.getSetCookie()) {
      const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(cookie) ?? [];
      jar.set(name, value);
    }
    return FORMS[process.env.ANSWERS ?? '']?.(answer) ?? answer;
  };
  return world;
}

/** What the back end answers, or the code of its refusal. */
export async function ask(path: string, body: object = {}) {
  const answer = await fetch(`${HOST}${path}`, { method: 'POST', body: JSON.stringify(body) });
  const { success, code, data } = await answer.json();
  return success ? data : code;
}

/** The same for the ticketing back end: `askTickets('/xbe/order/detail', { orderNo })`. */
export async function askTickets(path: string, reqData: object) {
  const answer = await fetch(`${HOST}/api/tkt${path}`, { method: 'POST', body: JSON.stringify({ reqData }) });
  const { resultCode, resultData } = await answer.json();
  return resultCode === 200 ? resultData : resultCode;
}

/** The payment app tells the back end that the money has left, or that the payment failed ("2"). */
export const tellPaid = (payOrderNo?: string | null, payStatus = '1') =>
  ask(`/stand-in/payments/${payOrderNo}`, { payStatus });

/** Has the clock go on, until the test restores it. */
export const passMinutes = (minutes: number) =>
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * MINUTE);

/** Logs the world's first account in, or another one, as a login before the app's start did. */
export const logIn = (mobile?: string) => ask('/stand-in/login', { mobile });
