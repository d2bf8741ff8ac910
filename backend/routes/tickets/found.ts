import type { Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import type { World } from '../../world';
import type { IssuedTicket } from './issued';

const FINDER_COOKIE = 'ticketFinder';

/** Remembers which tickets this phone found by passenger name. Other requests for them are then allowed. */
export function rememberFound(c: Context, world: World, found: IssuedTicket[]) {
  const finder = getCookie(c, FINDER_COOKIE) ?? crypto.randomUUID();
  const earlier = world.foundTickets.get(finder) ?? [];
  world.foundTickets.set(finder, new Set([...earlier, ...found.map(({ ticketNo }) => ticketNo)]));
  setCookie(c, FINDER_COOKIE, finder, { path: '/', sameSite: 'Lax', httpOnly: true });
}

export const hasFound = (c: Context, world: World, { ticketNo }: IssuedTicket) =>
  !!world.foundTickets.get(getCookie(c, FINDER_COOKIE) ?? '')?.has(ticketNo);
