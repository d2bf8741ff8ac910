import type { Backend } from '../../answers';
import { accountOf, setLogin } from '../../sessions';

/** The way to the customer service, which is a page of the airline's own site. */
export function chatRoutes({ answer, app, world }: Backend) {
  answer('GET /api/member/web/chat/join/customer/service/url', ({ payload }) => payload.url);
  // Opens a page of the airline's own site with the login that the token stands for. A used address, or one that
  // another site has led to, opens the page without it.
  const used = new Set<string>();
  app.get('/api/member/web/chat/h5', c => {
    const { url = '', token = '' } = c.req.query();
    const { origin } = new URL(c.req.url);
    if (!URL.canParse(url) || new URL(url).origin !== origin) return c.notFound();
    const account = world.accounts.find(({ user }) => user.id === world.sessions.get(token));
    // Nobody is turned into somebody else.
    const isFree = (accountOf(c, world) ?? account) === account;
    if (account && isFree && !used.has(token) && c.req.header('sec-fetch-site') !== 'cross-site') {
      used.add(token);
      // The same session goes on: its logout ends this address, too.
      setLogin(c, token, account);
    }
    return c.redirect(url);
  });
}
