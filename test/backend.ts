import { createBackend } from '@backend/app';
import { createWorld, type World } from '@backend/world';
import { MINUTE } from '@/utils/constants/durations';

export const HOST = 'https://app.korvana.test';

const transform = (edit: (value: unknown) => unknown) => async (answer: Response) => {
  if (!answer.headers.get('content-type')?.includes('json')) return answer;
  return new Response(JSON.stringify(JSON.parse(await answer.text(), (_, value) => edit(value))), answer);
};

/** Variants of how the airline's back end may format values: `ANSWERS=texts npx jest`. */
const FORMS: Record<string, ((answer: Response) => Promise<Response>) | undefined> = {
  texts: transform(value => (typeof value === 'number' ? String(value) : value)),
  numbers: transform(value =>
    typeof value === 'string' && Number.isSafeInteger(Number(value)) && String(Number(value)) === value
      ? Number(value)
      : value,
  ),
};

/**
 * Replaces `fetch` with a new stand-in back end in this process, including cookies. Returns its world, to prepare and check
 * its data.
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

/** Sends a request. Resolves with the response's data, or with the error code. */
export async function ask(path: string, body: object = {}) {
  const answer = await fetch(`${HOST}${path}`, { method: 'POST', body: JSON.stringify(body) });
  const { success, code, data } = await answer.json();
  return success ? data : code;
}

/** Like `ask`, for the ticketing back end: `askTickets('/xbe/order/detail', { orderNo })`. */
export async function askTickets(path: string, reqData: object) {
  const answer = await fetch(`${HOST}/api/tkt${path}`, { method: 'POST', body: JSON.stringify({ reqData }) });
  const { resultCode, resultData } = await answer.json();
  return Number(resultCode) === 200 ? resultData : resultCode;
}

/** Reports a payment to the back end like a payment app does: as paid ("1") or failed ("2"). */
export const reportPayment = (payOrderNo?: string | null, payStatus = '1') =>
  ask(`/stand-in/payments/${payOrderNo}`, { payStatus });

const { now } = Date;

/** Moves the clock forward until the end of the test. */
export function advanceMinutes(minutes: number) {
  const ahead = Date.now() - now() + minutes * MINUTE;
  return jest.spyOn(Date, 'now').mockImplementation(() => now() + ahead);
}

/** Logs an account in before the app starts, by default the first one. */
export const logIn = (mobile?: string) => ask('/stand-in/login', { mobile });
