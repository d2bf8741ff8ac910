import type { Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import type { Account, World } from './world';

/** An answer of the commerce services. Nothing found is 0, [] or {}: with `data` null the app gets the whole body. */
export const ok = (c: Context, data: unknown) => c.json({ success: true, data });

/** A refusal of the commerce services, with the text that the user reads. */
export const refuse = (c: Context, code: string, message: string) =>
  c.json({ success: false, code, message });

/** The account that is logged in, if any. */
export function accountOf(c: Context, world: World): Account | undefined {
  const userId = world.sessions.get(getCookie(c, 'tokenId') ?? '');
  return world.accounts.find(({ user }) => user.id === userId);
}

/** Logs the account in. Scripts in a browser can't read the cookie header, so it is repeated under another name. */
export function logIn(c: Context, world: World, { user }: Account) {
  const token = crypto.randomUUID().replaceAll('-', '');
  world.sessions.set(token, user.id);
  const month = 30 * 24 * 3600;
  setCookie(c, 'tokenId', token, { path: '/', maxAge: month });
  setCookie(c, 'korvana_identify_default', `kv-${user.id}`, { path: '/', maxAge: month });
  c.header('x-set-cookie', c.res.headers.getSetCookie().join(', '));
}
