import { ENGLISH_SITE, webAddress } from '@/app/env/web-sites';
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { getCookies, LOGIN_TOKEN_COOKIE } from '@/utils/cookies';

/** The addresses of the back end that may log the user in: this run of the app got them from it, or made them. */
const known = new Set<string>();

/** Has the web view open an address that the back end has answered, whatever it is. */
export function trustAddress(address: string) {
  known.add(webAddress(address) ?? address);
  return address;
}

const handOver = (page: string, backend: string) =>
  `${backend}/api/member/web/chat/h5?url=${encodeURIComponent(page)}`;

/** The address at which the back end opens a web page with the user's login. */
export async function loggedInAddress(page: string, backend: string) {
  const { value = '' } = await getCookies(LOGIN_TOKEN_COOKIE);
  return trustAddress(`${handOver(page, backend)}&token=${encodeURIComponent(value)}`);
}

/** The same for pages that know the user by the cookies that they share with the app. */
export const sharedLoginAddress = (page: string, backend: string) => trustAddress(handOver(page, backend));

/** The path as servers read it: "/x/..%2F%61pi;a=1//b" is "/api/b". */
function servedPath(address: URL) {
  const decoded = address.pathname.replace(/%([0-9a-f]{2})/gi, (_, code) =>
    String.fromCharCode(Number.parseInt(code, 16)),
  );
  return new URL(decoded.replace(/;[^/]*/g, '').replace(/[\\/]+/g, '/'), address.origin).pathname;
}

const UPGRADE_PAGE = '/api/drovel/app/inject/upgradeKey';

/**
 * Whether a link could log the user in to the account of whoever sent it, where all that they enter would land. Links
 * never open the back end's own services.
 */
export function isForeignLogin(link: string, backend?: string): boolean {
  const whole = webAddress(link);
  if (!whole || known.has(whole)) return false;
  const address = new URL(whole);
  const path = servedPath(address);
  if (/\/web\/chat\/h5/i.test(path)) return true;
  const isBackend = address.hostname === new URL(webAddress(backend) ?? whole).hostname;
  return isBackend && /^\/api(\/|$)/i.test(path) && address.pathname !== UPGRADE_PAGE;
}

let wasEnglishSiteShown = false;

/** Shows the airline's English web site in place of the app, until the site itself leads back. */
export async function openEnglishSite(backend: string) {
  wasEnglishSiteShown = true;
  const url = await loggedInAddress(webAddress(ENGLISH_SITE, backend) ?? '', backend);
  NavigationService.resetAndNavigate('WebPage', { url, hideHeader: true }, 20);
  await appStorage.set('lang', 'en-US');
}

/**
 * Opens the English site with each start of the app, once it was chosen. After people have left it the app stays: the
 * site may be out of reach.
 */
export async function reopenEnglishSite(backend: string) {
  const isChosen = (await appStorage.get('lang')) === 'en-US';
  if (isChosen && !wasEnglishSiteShown) await openEnglishSite(backend);
}
