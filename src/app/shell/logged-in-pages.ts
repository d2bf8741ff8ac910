import { ENGLISH_SITE, webAddress } from '@/app/env/web-sites';
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { ENGLISH_SITE_KEY } from '@/utils/constants/storage-keys';
import { getCookies, LOGIN_TOKEN_COOKIE } from '@/utils/cookies';

/** The address at which the back end opens a web page with the user's login. */
export async function loggedInAddress(page: string, backend: string) {
  const { value = '' } = await getCookies(LOGIN_TOKEN_COOKIE);
  return `${backend}/api/member/web/chat/h5?url=${encodeURIComponent(page)}&token=${encodeURIComponent(value)}`;
}

/** Shows the airline's English web site in place of the app, until the site itself leads back. */
export async function openEnglishSite(backend: string) {
  const url = await loggedInAddress(webAddress(ENGLISH_SITE, backend) ?? '', backend);
  NavigationService.resetAndNavigate('WebPage', { url, hideHeader: true }, 20);
  await appStorage.set(ENGLISH_SITE_KEY, 'en-US');
}
