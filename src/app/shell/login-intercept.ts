import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { isWechat, isWxWebview } from '@/platform/flags';
import { NavigationService, type RouteName } from '@/platform/navigation';
import { toRecord } from '@/platform/storage';
import { markOfScreen, markScreen } from '@/platform/used-screens';
import { getMessage, type RequestOptions } from '@/services/request';
import { onLogout } from '@/utils/logout';
import { personStorage } from '@/utils/person-storage';

/** Where the user comes back to after the login. */
export interface ReturnRoute {
  routeName: RouteName;
  params?: Record<string, unknown>;
  /** The login lies over the screen, which is there again when the login closes. */
  isOpen?: boolean;
}
type ReturnKey = 'authorized_from' | 'certification_from';

/** The password for paying with points is never stored. */
const withoutSecrets = (name: string, value: unknown) => (name === 'pointPassword' ? undefined : value);

/** Those that were kept since the app was loaded. In a browser another tab may store its own over them. */
const ownRoutes = new Map<ReturnKey, string>();
onLogout(() => ownRoutes.clear());

/** A failure isn't thrown: the login opens on a full phone, too. */
export async function keepReturnRoute(route: ReturnRoute, key: ReturnKey = 'authorized_from') {
  try {
    const text = JSON.stringify(route, withoutSecrets);
    ownRoutes.set(key, text);
    await personStorage().set(key, text);
  } catch {
    console.warn('The way back could not be kept');
  }
}

/** The way back, which counts once. */
export async function takeReturnRoute(key: ReturnKey = 'authorized_from'): Promise<Partial<ReturnRoute>> {
  const mine = personStorage();
  const own = toRecord<ReturnRoute>(ownRoutes.get(key) ?? null);
  ownRoutes.delete(key);
  const route = own ?? (await mine.getRecord<ReturnRoute>(key));
  await mine.remove(key).catch(() => {});
  return route ?? {};
}

/**
 * When the login opens on a screen that visitors may see: once they ask for something that needs it, over the
 * screen, or never.
 */
export type LoginRule = 'when-asked' | 'never';

let rules: (routeName: string) => LoginRule | undefined = () => undefined;

/** Takes the rules from the route table. */
export function setLoginRules(next: typeof rules) {
  rules = next;
}
/** Undefined for a screen that visitors may not see. */
export const loginRuleOf = (routeName: string) => rules(routeName);

/**
 * Opens the login, which leads back to the screen in front. `force` says that people have pressed something that needs
 * a login: only then does it open over screens for visitors.
 *
 * It takes the place of a screen that has only just opened. Where people have typed or pressed something it opens above,
 * so that nothing is lost. If they close it without logging in, it waits for their next press.
 */
export async function loginIntercept(force?: boolean) {
  const { name, params } = NavigationService.getCurrentNav() ?? {};
  if (!name || name === 'Login' || (!force && markOfScreen() === 'asked')) return;
  const rule = loginRuleOf(name);
  if (rule === 'never' || (rule && !force)) await keepReturnRoute({ routeName: name, params });
  else await openLogin(rule || markOfScreen() === 'used' ? 'push' : 'replace');
}

/** Opens the login, by default over the screen in front, whichever it is. It leads back there. */
export async function openLogin(operation: 'push' | 'replace' = 'push') {
  const { name, params } = NavigationService.getCurrentNav() ?? {};
  if (!name || name === 'Login') return;
  // WeChat asks on a page of its own, after which the app starts anew.
  const isOpen = operation === 'push' && !isWechat;
  markScreen('asked');
  await keepReturnRoute({ routeName: name, params, isOpen });
  // People go on meanwhile, and of several requests that fail together one opens the login.
  if (NavigationService.getCurrentNav()?.name !== name) return;
  if (isWechat && !isWxWebview) wechatAuthorize(operation);
  else NavigationService[operation]('Login');
}

/**
 * What the request client does when the back end asks for a login. If it can't open after a press, a toast says why
 * nothing was done.
 */
export async function unauthorized(
  bodyOrFailure: unknown,
  _request: unknown,
  { preventToLogin, quiet }: RequestOptions,
) {
  if (preventToLogin) return;
  const isPressed = (!quiet || quiet === 'caller') && markOfScreen() === 'used';
  await loginIntercept(isPressed);
  const isOpen = NavigationService.getCurrentNav()?.name === 'Login';
  if (quiet === false || (isPressed && !isOpen))
    Toast.fail(getMessage(bodyOrFailure, translate('app.login.none', '未登录')));
}

/** In the WeChat browser WeChat itself says who the user is. "replace" leaves no way back to this page. */
export function wechatAuthorize(mode: string) {
  const address = '/api/user/web/third-part/authorization?targetUrl=&type=wechat_mp';
  if (window.history.length === 1) window.history.replaceState(null, '', '/index');
  if (mode === 'replace') window.location.replace(address);
  else window.location.assign(address);
}
