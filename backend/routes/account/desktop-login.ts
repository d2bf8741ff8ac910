import { getCookie, setCookie } from 'hono/cookie';
import { renderSVG } from 'uqr';
import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { logIn } from '../../sessions';

const VALID_FOR = 3 * 60_000;
const KEY_COOKIE = 'desktopKey';

/** Login on a desktop: the user scans the desktop's QR code with a logged-in phone. */
export function desktopLoginRoutes({ answer, answerUser, world }: Backend) {
  const find = (uid: string) => {
    const login = world.desktopLogins.get(uid);
    return login && login.validUntil > Date.now() ? login : undefined;
  };
  /** Returns a code that wasn't confirmed or cancelled yet. */
  const findOpen = (uid: string) => {
    const login = find(uid);
    if (login?.state === 'WAITING' || login?.state === 'SCANNED') return login;
    throw new Refusal(
      'user.qrcode.invalid',
      '二维码已失效，请在电脑上刷新后重新扫描',
      'This code has expired. Please refresh it on your computer and scan it again.',
    );
  };

  answer('GET /api/user/web/qrcode/get-qr-code', ({ c }) => {
    const uid = crypto.randomUUID();
    // All windows of a browser share one key.
    const key = getCookie(c, KEY_COOKIE) ?? crypto.randomUUID();
    world.desktopLogins.set(uid, { state: 'WAITING', key, validUntil: Date.now() + VALID_FOR });
    setCookie(c, KEY_COOKIE, key, { path: '/', sameSite: 'Strict', httpOnly: true });
    const url = `${new URL(c.req.url).origin}/authorized-qrcode?scenes=login&uid=${uid}`;
    return { uid, url, image: `data:image/svg+xml,${encodeURIComponent(renderSVG(url))}` };
  });
  // The desktop polls this. Once the login is confirmed, the response logs that browser in, but no other one that
  // knows the code.
  answer('GET /api/user/web/qrcode/quire-qr-code-state', ({ payload: { uid }, c }) => {
    const shown = find(uid);
    const login = shown?.key === getCookie(c, KEY_COOKIE) ? shown : undefined;
    const owner = world.accounts.find(({ user }) => user.id === login?.userId);
    if (owner) {
      logIn(c, world, owner);
      world.desktopLogins.delete(uid);
    }
    return { state: login?.state ?? 'EXPIRED' };
  });

  answerUser('GET /api/user/web/qrcode/resolve/:uid', ({ payload: { uid } }) => {
    findOpen(uid).state = 'SCANNED';
    return true;
  });
  answerUser('POST /api/user/web/qrcode/authorize', ({ payload: { uid }, account }) => {
    Object.assign(findOpen(uid), { state: 'CONFIRMED', userId: account.user.id });
    return true;
  });
  answerUser('POST /api/user/web/qrcode/cancel-authorize', ({ payload: { uid } }) => {
    findOpen(uid).state = 'CANCELLED';
    return true;
  });
}
