import { Toast } from '@/kit/toast/toast';
import { isWechat, isWxWebview } from '@/platform/flags';
import { NavigationService, type RouteName } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { getMessage, type RequestOptions } from '@/services/request';

/** Where the user comes back to after the login. */
export interface ReturnRoute {
  routeName: RouteName;
  params?: Record<string, unknown>;
}
export const RETURN_ROUTE_KEY = 'authorized_from';

/** The password for paying with points is never stored. */
const withoutSecrets = (name: string, value: unknown) => (name === 'pointPassword' ? undefined : value);

/** A phone that can store no more still goes on to the login, or to what else leads back to the route. */
export const keepReturnRoute = (route: ReturnRoute, key = RETURN_ROUTE_KEY) =>
  appStorage.set(key, JSON.stringify(route, withoutSecrets)).catch(() => {});

/** Screens that never give way to the login. */
export const WITHOUT_LOGIN_ROUTES = [
  'Search',
  'SearchPop',
  'WebPage',
  'ShopSearch',
  'ShopCategory',
  'ShopHome',
  'Auth',
  'ApplyCoupon',
  'BindAccount',
];

/** Screens over which the login is laid, and only when the user asked for something that needs it. */
export const WITHOUT_REPLACE_ROUTES = [
  'ItemDetail',
  'RandomItemDetail',
  'Search',
  'Home',
  'Trip',
  'MemberCenter',
  'Market',
  'Category',
  'Activity',
  'UserCenter',
];

/**
 * Opens the login and remembers the screen to come back to. `force`: the user tapped something that needs a
 * login; without it, screens that can be seen without one stay.
 */
export async function loginIntercept(force?: boolean) {
  const { name, params } = NavigationService.getCurrentNav() ?? {};
  if (!name || name === 'Login') return;
  await keepReturnRoute({ routeName: name, params });

  const laidOver = WITHOUT_REPLACE_ROUTES.includes(name);
  if (WITHOUT_LOGIN_ROUTES.includes(name) || (laidOver && !force)) return;
  const operation = laidOver ? 'navigate' : 'replace';
  if (isWechat && !isWxWebview) wechatAuthorize(operation);
  else NavigationService[operation]('Auth', { screen: 'Login' });
}

/** What the request client does when the back end asks for a login. */
export async function unauthorized(bodyOrFailure: unknown, _request: unknown, options: RequestOptions) {
  if (options.preventToLogin) return;
  await loginIntercept();
  if (options.quiet === false) Toast.fail(getMessage(bodyOrFailure, '未登录'));
}

/** In the WeChat browser WeChat itself says who the user is. "replace" leaves no way back to this page. */
export function wechatAuthorize(mode: string) {
  const address = '/api/user/web/third-part/authorization?targetUrl=&type=wechat_mp';
  if (window.history.length === 1) window.history.replaceState(null, '', '/index');
  if (mode === 'replace') window.location.replace(address);
  else window.location.assign(address);
}
