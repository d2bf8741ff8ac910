import type { Context } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import { Refusal } from './refusal';
import type { Account, World } from './world';

/** The account that is logged in, if any. */
export function accountOf(c: Context, world: World): Account | undefined {
  const userId = world.sessions.get(getCookie(c, 'tokenId') ?? '');
  return world.accounts.find(({ user }) => user.id === userId);
}

/** The account that is logged in. A visitor is sent to the login. */
export function userOf(c: Context, world: World): Account {
  const account = accountOf(c, world);
  if (!account) throw new Refusal('user.not.login', '请先登录', 'Please log in first', 401);
  return account;
}

/**
 * Logs the account in. A page, a frame, a picture or another site that leads to the address is refused: its maker would
 * choose the account. Browsers say what they load, and for whom; phones don't.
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
  // Forms of other sites don't act as the user, and no script reads the login.
  const options = { path: '/', maxAge: month, sameSite: 'Lax', httpOnly: true } as const;
  setCookie(c, 'tokenId', token, options);
  setCookie(c, 'korvana_identify_default', `kv-${user.id}`, options);
}

/** Ends all sessions of the account: strangers may have some. */
export function logOutEverywhere(world: World, { user }: Account) {
  for (const [token, userId] of world.sessions) if (userId === user.id) world.sessions.delete(token);
}

/** Nothing that the user was known by is left to the next one. */
export function logOut(c: Context, world: World) {
  const cookies = getCookie(c);
  world.sessions.delete(cookies.tokenId ?? '');
  for (const name of Object.keys(cookies)) deleteCookie(c, name, { path: '/' });
}
