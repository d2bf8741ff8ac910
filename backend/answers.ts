import type { Context, Hono } from 'hono';
import type { Id, Paging } from '@/services/types/query';
import type { Address, AnswerTo, PayloadFor } from './addresses';
import { accountOf, userOf } from './sessions';
import { translated } from './translated';
import type { Announce } from './verification';
import type { Account, World } from './world';

interface Call<At extends Address, Caller> {
  payload: PayloadFor<At>;
  /** Who is logged in. */
  account: Caller;
  c: Context;
}

/**
 * Answers an address with what its request function in src/services hands over:
 *
 *     answer('POST /api/item/search/hot-word', () => ({ data: world.hotWords }));
 *
 * Nothing found is 0, [] or {}: without a payload the app gets the whole body. A failure is a thrown `Refusal`.
 */
type Answer<Caller> = <At extends Address>(
  address: At | At[],
  handle: (call: Call<At, Caller>) => AnswerTo<At> | Promise<AnswerTo<At>>,
) => void;

/** What the routes are written with. */
export interface Backend {
  /** For everybody. What screens load unasked belongs here, and finds nothing for a visitor. */
  answer: Answer<Account | undefined>;
  /** For who is logged in. A visitor is sent to the login. */
  answerUser: Answer<Account>;
  world: World;
  /** Where a person reads what would go to a phone. */
  announce: Announce;
  /** For what isn't data: pages, pictures, uploads. */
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
  /** The fields of query, path and body in one record. */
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
  /** Some questions name the page themselves. */
  pageQuery?: { pageNo?: number; pageSize?: number };
}

/** The ticketing back end wraps what it is asked and what it answers. Of rows it gives the page asked for. */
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

/** Some rows come under a name: { items: [] }. */
function rowsIn(resultData: unknown): [name?: string, rows?: unknown[]] {
  if (Array.isArray(resultData)) return [undefined, resultData];
  const [field, ...more] = Object.entries(resultData ?? {});
  return field && !more.length && Array.isArray(field[1]) ? [field[0], field[1]] : [];
}

/** The world knows its pictures by their path, the app needs their whole address. */
function send(c: Context, body: object) {
  const pictures = `"${new URL(c.req.url).origin}/pictures/`;
  const text = JSON.stringify(body, translated(c)).replaceAll('"/pictures/', pictures);
  return c.body(text, 200, { 'content-type': 'application/json' });
}

interface Page {
  no?: Id;
  size?: Id;
}

/** The page that the payload asks for, from 1. The services name it in four ways. */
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
