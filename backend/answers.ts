import type { Context } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import { createMiddleware } from 'hono/factory';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Account, World } from './world';

/**
 * An answer of the commerce services. Nothing found is 0, [] or {}: with `data` null the app gets the whole body.
 * The world knows its pictures by their path, the app needs their whole address.
 */
export function ok(c: Context, data: unknown) {
  const pictures = `"${new URL(c.req.url).origin}/pictures/`;
  const text = JSON.stringify({ success: true, data }).replaceAll('"/pictures/', pictures);
  return c.body(text, 200, { 'content-type': 'application/json' });
}

export const speaksEnglish = (c: Context) => !!c.req.header('accept-language')?.startsWith('en');

/** A refusal of the commerce services, with the text that the user reads. */
export const refuse = (
  c: Context,
  code: string,
  chinese: string,
  english: string,
  status: ContentfulStatusCode = 200,
) => c.json({ success: false, code, message: speaksEnglish(c) ? english : chinese }, status);

/** One page of the rows, from 1. */
export function okPage(c: Context, rows: unknown[], no: unknown, size: unknown) {
  const pageSize = Number(size) || 10;
  const start = ((Number(no) || 1) - 1) * pageSize;
  return ok(c, { data: rows.slice(start, start + pageSize), total: rows.length });
}

/** The account that is logged in, if any. */
export function accountOf(c: Context, world: World): Account | undefined {
  const userId = world.sessions.get(getCookie(c, 'tokenId') ?? '');
  return world.accounts.find(({ user }) => user.id === userId);
}

/** Sends a visitor to the login. */
export const askForLogin = (c: Context) =>
  refuse(c, 'user.not.login', '请先登录', 'Please log in first', 401);

/**
 * Sends a visitor to the login and hands the account to the addresses behind it. Only for what somebody asks for:
 * what screens load unasked answers a visitor with nothing.
 */
export const loginOnly = (world: World) =>
  createMiddleware<{ Variables: { account: Account } }>(async (c, next) => {
    const account = accountOf(c, world);
    if (!account) return askForLogin(c);
    c.set('account', account);
    return next();
  });

/** Logs the account in. Scripts in a browser can't read the cookie header, so it is repeated under another name. */
export function logIn(c: Context, world: World, { user }: Account) {
  const token = crypto.randomUUID().replaceAll('-', '');
  world.sessions.set(token, user.id);
  const month = 30 * 24 * 3600;
  setCookie(c, 'tokenId', token, { path: '/', maxAge: month });
  setCookie(c, 'korvana_identify_default', `kv-${user.id}`, { path: '/', maxAge: month });
  c.header('x-set-cookie', c.res.headers.getSetCookie().join(', '));
}

export function logOut(c: Context, world: World) {
  world.sessions.delete(getCookie(c, 'tokenId') ?? '');
  for (const name of ['tokenId', 'korvana_identify_default']) deleteCookie(c, name, { path: '/' });
}
