import { ENGLISH_SITE, webAddress } from '@/app/env/web-sites';
import { isWeb } from '@/platform/flags';
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { getCookieForUrl, LOGIN_TOKEN_COOKIE } from '@/utils/cookies';

/** Login addresses that the app created or received from the back end since it started. */
const trusted = new Set<string>();

/** Allows the web view to open an address from the back end. */
export function trustAddress(address: string) {
  trusted.add(webAddress(address) ?? address);
  return address;
}

const loginAddress = (page: string, backend: string) =>
  `${backend}/api/member/web/chat/h5?url=${encodeURIComponent(page)}`;

/** Returns the back end's address that opens a web page with the user logged in. */
export async function loggedInAddress(page: string, backend: string) {
  const token = await getCookieForUrl(LOGIN_TOKEN_COOKIE);
  return trustAddress(`${loginAddress(page, backend)}&token=${token}`);
}

/** Like `loggedInAddress`, for pages that share the app's cookies. */
export const sharedLoginAddress = (page: string, backend: string) =>
  trustAddress(loginAddress(page, backend));

/** Normalizes a path like a server does: "/x/..%2F%61pi;a=1//b" becomes "/api/b". */
function normalizePath(address: URL) {
  const decoded = address.pathname.replace(/%([0-9a-f]{2})/gi, (_, code) =>
    String.fromCharCode(Number.parseInt(code, 16)),
  );
  return new URL(decoded.replace(/;[^/]*/g, '').replace(/[\\/]+/g, '/'), address.origin).pathname;
}

const UPGRADE_PAGE = '/api/drovel/app/inject/upgradeKey';

/**
 * Checks whether a link could log the user in to somebody else's account, which would then receive everything the user
 * enters. Links to the back end's API are blocked too.
 */
export function isForeignLogin(link: string, backend?: string): boolean {
  const whole = webAddress(link);
  if (!whole || trusted.has(whole)) return false;
  const address = new URL(whole);
  const path = normalizePath(address);
  if (/\/web\/chat\/h5/i.test(path)) return true;
  const isBackend = address.hostname === new URL(webAddress(backend) ?? whole).hostname;
  return isBackend && /^\/api(\/|$)/i.test(path) && address.pathname !== UPGRADE_PAGE;
}

let wasEnglishSiteShown = false;

/** Replaces the app with the airline's English web site, which has a link back to the app. */
export async function openEnglishSite(backend: string) {
  const site = webAddress(ENGLISH_SITE, backend) ?? '';
  if (isWeb) return window.location.assign(site);
  wasEnglishSiteShown = true;
  const url = await loggedInAddress(site, backend);
  NavigationService.resetAndNavigate('WebPage', { url, hideHeader: true }, 20);
  await appStorage.set('lang', 'en-US');
}

/**
 * Opens the English site at each start of the app if the user chose it. It only opens once per start, so that the app
 * stays usable if the site is unreachable.
 */
export async function reopenEnglishSite(backend: string) {
  const isChosen = (await appStorage.get('lang')) === 'en-US';
  if (isChosen && !wasEnglishSiteShown) await openEnglishSite(backend);
}
