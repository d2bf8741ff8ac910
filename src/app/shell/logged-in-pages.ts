import { ENGLISH_SITE, webAddress } from '@/app/env/web-sites';
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { getCookies, LOGIN_TOKEN_COOKIE } from '@/utils/cookies';

/** The addresses that this run of the app made. */
const made = new Set<string>();

/** The address at which the back end opens a web page with the user's login. */
export async function loggedInAddress(page: string, backend: string) {
  const { value = '' } = await getCookies(LOGIN_TOKEN_COOKIE);
  const address = `${backend}/api/member/web/chat/h5?url=${encodeURIComponent(page)}&token=${encodeURIComponent(value)}`;
  made.add(webAddress(address) ?? address);
  return address;
}

const decodePath = (path: string) =>
  path.replace(/%([0-9a-f]{2})/gi, (_, code) => String.fromCharCode(Number.parseInt(code, 16)));

/**
 * Whether a web address would log the app in with somebody else's token: that of who sent the link, with whom
 * everything would land that the user enters from then on.
 */
export function isForeignLogin(link: string): boolean {
  const address = webAddress(link);
  if (!address || made.has(address)) return false;
  return /\/web\/+chat\/+h5/i.test(decodePath(new URL(address).pathname));
}

/** Shows the airline's English web site in place of the app, until the site itself leads back. */
export async function openEnglishSite(backend: string) {
  const url = await loggedInAddress(webAddress(ENGLISH_SITE, backend) ?? '', backend);
  NavigationService.resetAndNavigate('WebPage', { url, hideHeader: true }, 20);
  await appStorage.set('lang', 'en-US');
}
