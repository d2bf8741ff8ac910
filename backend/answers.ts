import type { Context, Hono } from 'hono';
import type { Id, Paging } from '@/services/types/query';
import type { Address, AnswerTo, PayloadFor } from './addresses';
import { createTranslator } from './create-translator';
import { accountOf, userOf } from './sessions';
import type { Announce } from './verification';
import type { Account, World } from './world';

interface Call<At extends Address, Caller> {
  payload: PayloadFor<At>;
  /** The user's account. */
  account: Caller;
  c: Context;
}

/**
 * Handles a request. The handler returns what the request function in src/services resolves with:
 *
 *     answer('POST /api/item/search/hot-word', () => ({ data: world.hotWords }));
 *
 * Return 0, [] or {} if nothing was found: without a payload the app gets the whole response body. To report a
 * failure, throw a `Refusal`.
 */
type Answer<Caller> = <At extends Address>(
  address: At | At[],
  handle: (call: Call<At, Caller>) => AnswerTo<At> | Promise<AnswerTo<At>>,
) => void;

export interface Backend {
  /**
   * Also for visitors. Use it for requests that screens send by themselves, and return an empty result for visitors.
   */
  answer: Answer<Account | undefined>;
  /** For logged-in users. Visitors get the login screen. */
  answerUser: Answer<Account>;
  world: World;
  /** Prints text messages, as there is no phone. */
  announce: Announce;
  /** For pages, pictures and uploads. */
  app: Hono;
}

export function createAnswers(app: Hono, world: World): Pick<Backend, 'answer' | 'answerUser'> {
  const answering =
    <Caller>(identify: (c: Context, world: World) => Caller): Answer<Caller> =>
    (addresses, handle) => {
      for (const address of [addresses].flat()) {
        const [method = '', path = ''] = address.split(' ');
        const { read, reply } = path.startsWith('/api/tkt/') ? ticketing : commerce;
        app.on(method, path, async c => {
          const account = identify(c, world);
          const body = JSON.parse((await c.req.text()) || '{}');
          const answer = await handle({ payload: read(body, c) as never, account, c });
          return send(c, reply(answer, body));
        });
      }
    };
  return { answer: answering(accountOf), answerUser: answering(userOf) };
}

const commerce = {
  /** Merges the fields of query, path and body. */
  read(body: object, c: Context): object {
    if (Array.isArray(body)) return body;
    const query = Object.entries(c.req.queries()).map(([name, values]) => [
      name,
      values.length > 1 ? values : values[0],
    ]);
    return { ...Object.fromEntries(query), ...c.req.param(), ...body };
  },
  reply: (data: unknown) => ({ success: true, data }),
};

interface Envelope {
  reqData?: { pageNo?: number; pageSize?: number };
  /** Some requests have their own page fields. */
  pageQuery?: { pageNo?: number; pageSize?: number };
}

/** The ticketing back end wraps requests and responses. It paginates arrays. */
const ticketing = {
  read: ({ reqData = {} }: Envelope) => reqData,
  reply(resultData: unknown, { reqData, pageQuery = reqData }: Envelope) {
    const [name, rows] = rowsIn(resultData);
    if (!rows) return { resultCode: 200, resultData };
    const { pageNo, pageSize = rows.length } = pageQuery ?? {};
    const { data, total } = pageOf(rows, { pageNo, pageSize });
    return { resultCode: 200, resultData: name ? { [name]: data } : data, pageInfo: { totalCount: total } };
  },
};

/** Some arrays are in a field: { items: [] }. */
function rowsIn(resultData: unknown): [name?: string, rows?: unknown[]] {
  if (Array.isArray(resultData)) return [undefined, resultData];
  const [field, ...more] = Object.entries(resultData ?? {});
  return field && !more.length && Array.isArray(field[1]) ? [field[0], field[1]] : [];
}

/** The data contains relative picture paths. The app needs absolute addresses. */
function send(c: Context, body: object) {
  const pictures = `"${new URL(c.req.url).origin}/pictures/`;
  const text = JSON.stringify(body, createTranslator(c)).replaceAll('"/pictures/', pictures);
  return c.body(text, 200, { 'content-type': 'application/json' });
}

interface Page {
  no?: Id;
  size?: Id;
}

/** Returns the requested page, counted from 1. The services name the page fields in four ways. */
export function pageOf<Row>(
  rows: Row[],
  payload: Page & { pageNo?: Id; pageSize?: Id; page?: Page; queryParams?: { page?: Page } },
): Required<Paging<Row>> {
  const { no = payload.pageNo, size = payload.pageSize } =
    payload.queryParams?.page ?? payload.page ?? payload;
  const pageSize = Math.max(0, Number(size)) || 10;
  const start = ((Number(no) || 1) - 1) * pageSize;
  return { data: rows.slice(start, start + pageSize), total: rows.length };
}
