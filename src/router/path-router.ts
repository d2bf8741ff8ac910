/*
 * Translates between paths and navigation states, and redirects navigation by name or path to the
 * right navigator. Loading the module also tells the navigation service which navigator holds a
 * screen, and the login which rule a screen has. A path is parsed to a state, then to an action,
 * whose route is finally pushed or replaced. In the other direction, private parameters are
 * removed before the address is built.
 */
import {
  getActionFromState,
  getPathFromState as getPathFromStateDefault,
  type NavigationState,
  type PartialState,
  getStateFromPath as parsePath,
} from '@react-navigation/native';
import { loginRuleOf, setLoginRules, wechatAuthorize } from '@/app/shell/login-intercept';
import { isWeb, isWechat } from '@/platform/flags';
import { NavigationService, type RouteName, type RouteParams } from '@/platform/navigation';
import { pickHarmless } from '@/utils/harmless-params';
import { formatUrl } from '@/utils/url';
import { authLinkConfig, linkConfig, mainLinkConfig, routeRecords } from './route-table';

type State = PartialState<NavigationState>;
type ScreenConfig = { path?: string; screens?: Record<string, ScreenConfig> };

/**
 * Tells whether a parsed state leads to a screen with a path of its own. For nested routes the
 * innermost level decides, so a navigator that matched without a usable screen inside doesn't
 * count.
 */
function isAvailable(state: State, screens: Record<string, ScreenConfig>): boolean {
  return state.routes.some(route => {
    const config = screens[route.name];
    if (!config) return false;
    const nested = route.state as State | undefined;
    return nested?.routes.length ? !!config.screens && isAvailable(nested, config.screens) : !!config.path;
  });
}

/** Returns the screen for a path with a query. Unknown paths open in the "Activity" screen. */
export function getStateFromPath(path: string): State {
  // Gives undefined if no pattern matches. The whole path, with its query, then becomes the
  // parameter of "Activity".
  const state = parsePath(path, linkConfig);
  return state && isAvailable(state, linkConfig.screens)
    ? state
    : { routes: [{ name: 'Activity', params: { path } }] };
}

/** Like `getStateFromPath`, for external links: these may lack the leading "/", and an empty path is the home tab. */
export function getStateFromLink(link: string): State {
  // Only the path and query are kept: "login#top" becomes "/login". An empty link becomes "/" and
  // then "/index".
  const { pathname, search } = formatUrl(link.startsWith('/') ? link : `/${link}`);
  return getStateFromPath((pathname === '/' ? '/index' : pathname) + search);
}

/**
 * Copies the state and filters the parameters on every level, since a tab or login screen has its
 * own inside the navigator's nested state.
 */
function withHarmlessParams(state: State): State {
  return {
    ...state,
    routes: state.routes.map(route => ({
      ...route,
      params: pickHarmless(route.params),
      state: route.state && withHarmlessParams(route.state as State),
    })),
  } as State;
}

/** Returns the browser's address of a screen, without private parameters. */
export const getPathFromState: typeof getPathFromStateDefault = state =>
  getPathFromStateDefault(withHarmlessParams(state as State), linkConfig);

NavigationService.setParentLookup(name =>
  (Object.keys(linkConfig.screens) as RouteName[]).find(
    parent => name in (linkConfig.screens[parent]?.screens ?? {}),
  ),
);

setLoginRules(name => routeRecords.find(({ routeName }) => routeName === name)?.login);

/**
 * Intercepts all navigation: opens tabs and login screens in their navigator, resolves paths to screens, and opens unknown
 * paths and other sites in "Activity".
 */
export function supportPathRouter(host: string, userId?: number) {
  // Returning true means that the move has been dealt with here. False leaves it to the navigation
  // service.
  NavigationService.setNavIntercept((target, params, operation) => {
    const name = typeof target === 'string' ? target : undefined;
    if (name && name in mainLinkConfig) {
      // Ignores the requested operation: on phones even a "replace" navigates to the tabs, so it
      // can't put a second tab navigator in place of the current screen.
      NavigationService[isWeb ? 'push' : 'navigate']('Main', { screen: name, params });
      return true;
    }
    if (name && name in authLinkConfig) {
      NavigationService[operation]('Auth', { screen: name, params });
      return true;
    }
    // Other screen names need no translation, and a target without a path has nothing to resolve.
    if (typeof target === 'string' || !target.path) return false;

    const { path } = target;
    const { hostname, pathname, search } = formatUrl(path);
    const openActivity = () => {
      // `path` comes last, so that it wins over a parameter of the same name.
      NavigationService.push('Activity', { ...params, path });
      return true;
    };
    // A plain path has no host and counts as the app's own.
    if (hostname && hostname !== host) return openActivity();

    // Tabs and login screens come out as their navigator, with the inner screen in the parameters.
    const action = getActionFromState(getStateFromPath(pathname + search), linkConfig);
    const { name: route, params: routeParams } = action?.type === 'NAVIGATE' ? action.payload : {};
    if (!route) return openActivity();
    // Inside WeChat, a visitor without a user id is sent to authorize instead of to the screen.
    // Login screens are exempt, as are screens with a login rule of their own.
    if (isWechat && !userId && route !== 'Auth' && !loginRuleOf(route)) {
      wechatAuthorize('push');
      return true;
    }
    // The parser has already chosen "Activity" for an unknown path. Opening it here instead adds
    // the caller's parameters and the unshortened address, and always pushes.
    if (route === 'Activity') return openActivity();
    // A "navigate" is turned into a push, so a path to another order opens above the current one.
    NavigationService[operation === 'replace' ? 'replace' : 'push'](
      route as RouteName,
      routeParams as RouteParams,
    );
    return true;
  });
}
