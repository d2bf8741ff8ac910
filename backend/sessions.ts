import type { Context } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import { Refusal } from './refusal';
import type { Account, World } from './world';

/** Returns the logged-in account, if any. */
export function accountOf(c: Context, world: World): Account | undefined {
  const userId = world.sessions.get(getCookie(c, 'tokenId') ?? '');
  return world.accounts.find(({ user }) => user.id === userId);
}

/** Returns the logged-in account. Throws for visitors, who then get the login screen. */
export function userOf(c: Context, world: World): Account {
  const account = accountOf(c, world);
  if (!account) throw new Refusal('user.not.login', '请先登录', 'Please log in first', 401);
  return account;
}

/**
 * Logs the account in. Refuses requests from links, frames, pictures and other sites: they could log the user into
 * someone else's account. Browsers send these headers, phones don't.
 */
export function logIn(c: Context, world: World, account: Account) {
  const isOpened = (c.req.header('sec-fetch-dest') ?? 'empty') !== 'empty';
  if (isOpened || c.req.header('sec-fetch-site') === 'cross-site') {
    throw new Refusal('user.login.page', '请在登录页面登录', 'Please log in on the login page', 403);
  }
  const token = crypto.randomUUID().replaceAll('-', '');
  world.sessions.set(token, account.user.id);
  setLogin(c, token, account);
}

export function setLogin(c: Context, token: string, { user }: Account) {
  const month = 30 * 24 * 3600;
  // Other sites can't send requests as the user, and scripts can't read the cookie.
  const options = { path: '/', maxAge: month, sameSite: 'Lax', httpOnly: true } as const;
  setCookie(c, 'tokenId', token, options);
  setCookie(c, 'korvana_identify_default', `kv-${user.id}`, options);
}

/** Ends all sessions of the account, which could belong to strangers. */
export function logOutEverywhere(world: World, { user }: Account) {
  for (const [token, userId] of world.sessions) if (userId === user.id) world.sessions.delete(token);
}

/** Deletes all cookies, so that nothing is left for the next user. */
export function logOut(c: Context, world: World) {
  const cookies = getCookie(c);
  world.sessions.delete(cookies.tokenId ?? '');
  for (const name of Object.keys(cookies)) deleteCookie(c, name, { path: '/' });
}
