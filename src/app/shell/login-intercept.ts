import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { isWechat, isWxWebview } from '@/platform/flags';
import { NavigationService, type RouteName } from '@/platform/navigation';
import { toRecord } from '@/platform/storage';
import { markOfScreen, markScreen } from '@/platform/used-screens';
import { getMessage, type RequestOptions } from '@/services/request';
import { onLogout } from '@/utils/logout';
import { userStorage } from '@/utils/user-storage';

/** The screen to return to after the login. */
export interface ReturnRoute {
  routeName: RouteName;
  params?: Record<string, unknown>;
  /** The login covers the screen, which is still open below. */
  isOpen?: boolean;
}
type ReturnKey = 'authorized_from' | 'certification_from';

/** A JSON replacer that leaves out the password for paying with points, which must never be stored. */
const withoutSecrets = (name: string, value: unknown) => (name === 'pointPassword' ? undefined : value);

/** Routes that this run of the app stored. Another browser tab may overwrite the stored ones. */
const ownRoutes = new Map<ReturnKey, string>();
onLogout(() => ownRoutes.clear());

/** Stores the route to return to. It never throws, so that the login also opens when the storage is full. */
export async function keepReturnRoute(route: ReturnRoute, key: ReturnKey = 'authorized_from') {
  try {
    const text = JSON.stringify(route, withoutSecrets);
    ownRoutes.set(key, text);
    await userStorage().set(key, text);
  } catch {
    console.warn('The way back could not be kept');
  }
}

/** Reads and removes the route to return to. */
export async function takeReturnRoute(key: ReturnKey = 'authorized_from'): Promise<Partial<ReturnRoute>> {
  const storage = userStorage();
  const own = toRecord<ReturnRoute>(ownRoutes.get(key) ?? null);
  ownRoutes.delete(key);
  const route = own ?? (await storage.getRecord<ReturnRoute>(key));
  await storage.remove(key).catch(() => {});
  return route ?? {};
}

/**
 * When the login opens on a screen that visitors may see: over the screen once a press needs it, or never.
 */
export type LoginRule = 'when-asked' | 'never';

let rules: (routeName: string) => LoginRule | undefined = () => undefined;

/** Called by the router with the rules of the route table. */
export function setLoginRules(next: typeof rules) {
  rules = next;
}
/** Returns undefined for screens that need a login. */
export const loginRuleOf = (routeName: string) => rules(routeName);

/**
 * Opens the login, which returns to the current screen. Screens for visitors only open it with `force`, which means that
 * the user pressed something that needs a login.
 *
 * The login replaces a screen that has just opened. If the user has already typed or pressed something there, it opens
 * above the screen instead, so that no input is lost. If they close it without logging in, the next press opens it again.
 */
export async function loginIntercept(force?: boolean) {
  const { name, params } = NavigationService.getCurrentNav() ?? {};
  if (!name || name === 'Login' || (!force && markOfScreen() === 'asked')) return;
  const rule = loginRuleOf(name);
  if (rule === 'never' || (rule && !force)) await keepReturnRoute({ routeName: name, params });
  else await openLogin(rule || markOfScreen() === 'used' ? 'push' : 'replace');
}

/** Opens the login from any screen, by default above it. The login returns to that screen. */
export async function openLogin(operation: 'push' | 'replace' = 'push') {
  const { name, params } = NavigationService.getCurrentNav() ?? {};
  if (!name) return;
  if (name === 'Login') {
    // The user has pressed something in its header, such as the chat.
    Toast.info(translate('app.login.none', '未登录'));
    return;
  }
  // WeChat's own login page reloads the app.
  const isOpen = operation === 'push' && !isWechat;
  markScreen('asked');
  await keepReturnRoute({ routeName: name, params, isOpen });
  // The user may have left the screen, or another failed request may have opened the login.
  if (NavigationService.getCurrentNav()?.name !== name) return;
  if (isWechat && !isWxWebview) wechatAuthorize(operation);
  else NavigationService[operation]('Login');
}

/**
 * Handles a 401 response: opens the login. If it can't open after a press, a toast explains the failure.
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

/** Logs in through WeChat's own page, in the WeChat browser. "replace" removes this page from the history. */
export function wechatAuthorize(mode: string) {
  const address = '/api/user/web/third-part/authorization?targetUrl=&type=wechat_mp';
  if (window.history.length === 1) window.history.replaceState(null, '', '/index');
  if (mode === 'replace') window.location.replace(address);
  else window.location.assign(address);
}
