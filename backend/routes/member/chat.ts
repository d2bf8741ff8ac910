import type { Backend } from '../../answers';
import { accountOf, setLogin } from '../../sessions';

/** Customer service, a page of the airline's site. */
export function chatRoutes({ answer, app, world }: Backend) {
  answer('GET /api/member/web/chat/join/customer/service/url', ({ payload }) => payload.url);
  // Opens a page of the airline's site, logged in by the token. If the token was already used or the request comes
  // from another site, the page opens without a login.
  const used = new Set<string>();
  app.get('/api/member/web/chat/h5', c => {
    const { url = '', token = '' } = c.req.query();
    const { origin } = new URL(c.req.url);
    if (!URL.canParse(url) || new URL(url).origin !== origin) return c.notFound();
    const account = world.accounts.find(({ user }) => user.id === world.sessions.get(token));
    // Never replaces another user's login.
    const isFree = (accountOf(c, world) ?? account) === account;
    if (account && isFree && !used.has(token) && c.req.header('sec-fetch-site') !== 'cross-site') {
      used.add(token);
      // Uses the same session, so that logging out also invalidates this address.
      setLogin(c, token, account);
    }
    return c.redirect(url);
  });
}
