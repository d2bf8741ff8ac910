import {
  CommonActions,
  type NavigationContainerRef,
  NavigationRouteContext,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type Route,
  StackActions,
  useFocusEffect,
} from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useSyncExternalStore } from 'react';

export type RouteParams = Record<string, unknown>;
export type Operation = 'navigate' | 'push' | 'replace';

/** What a move to each of the app's screens brings, by the screen's name. The route table fills it in. */
// biome-ignore lint/suspicious/noEmptyInterface: filled in elsewhere
export interface Routes {}
export type RouteName = keyof Routes;
/** A screen that opens without parameters. */
export type PlainRouteName = {
  [Name in RouteName]: Record<never, never> extends Routes[Name] ? Name : never;
}[RouteName];

/** A route name, or a path that the path router turns into a screen. */
export type Target = RouteName | { path: string };
type Arguments<To extends Target> = [To] extends [PlainRouteName]
  ? [params?: Routes[To]]
  : [To] extends [RouteName]
    ? [params: Routes[To]]
    : [params?: RouteParams];

type Intercept = (target: Target, params: RouteParams | undefined, operation: Operation) => boolean;

/** Tells which navigator (the tabs, the login) holds the screen of a name, if it isn't in the root stack. */
type ParentLookup = (routeName: string) => RouteName | undefined;

interface CurrentNav {
  name: RouteName;
  params?: RouteParams;
  /** Of this visit to the screen. */
  key?: string;
}

type Container = NavigationContainerRef<ParamListBase>;
type RootRoute = { name: RouteName; params?: object };

/** From this depth on, "drop the last screens" means the whole stack, main tabs included. */
const WHOLE_STACK = 20;

/** People read these in the middle of something else. They open above it, even if one of them is open further below. */
const READ: readonly Target[] = ['Article', 'WebPage', 'MessageCenter'];

let container: Container | null = null;
let intercept: Intercept | undefined;
let parentOf: ParentLookup = () => undefined;

const rootState = () => (container?.isReady() ? container.getRootState() : undefined);

/** A screen that lives in the tabs or the login stack is opened through that navigator. */
function rootRoute(name: RouteName, params?: RouteParams): RootRoute {
  const parent = parentOf(name);
  return parent ? { name: parent, params: { screen: name, params } } : { name, params };
}

function move(operation: Operation, target: Target, params?: RouteParams) {
  if (intercept?.(target, params, operation)) return;
  const state = rootState();
  if (!state || typeof target !== 'string') return;
  // A double tap opens one page: who confirmed on a second one below would take back what they chose on the first.
  if (operation === 'push' && NavigationService.shows(target, params)) return;
  const route = rootRoute(target, params);
  const action = {
    navigate: () => CommonActions.navigate(route.name, route.params, { pop: true }),
    push: () => StackActions.push(route.name, route.params),
    replace: () => ({
      ...StackActions.replace(route.name, route.params),
      source: state.routes[state.index]?.key,
    }),
  }[operation]();
  container?.dispatch({ ...action, target: state.key });
}

/** It stays the same stack: otherwise a browser's way back would lead into the screens that it drops. */
function reset(routes: (RootRoute | Route<string>)[]) {
  const state = rootState();
  if (!state) return;
  const action = CommonActions.reset({ ...state, index: routes.length - 1, routes });
  container?.dispatch({ ...action, target: state.key });
}

/** Moves between screens from any code, over the app's one navigation container. */
export const NavigationService = {
  setTopLevelNavigator(next: Container | null) {
    container = next;
  },
  /** Installs the one function that may make a move itself (and then returns true). */
  setNavIntercept(next: Intercept) {
    intercept = next;
  },
  setParentLookup(next: ParentLookup) {
    parentOf = next;
  },

  /**
   * Opens the route, or returns to it with these parameters when it is already open. What people only read opens above
   * all others, but not twice.
   */
  navigate<To extends Target>(target: To, ...[params]: Arguments<To>) {
    // Who asks for a choice has to be there for the answer.
    const isAbove = READ.includes(target) || !!(params as RouteParams | undefined)?.choice;
    move(isAbove ? 'push' : 'navigate', target, params as RouteParams);
  },
  /** Opens a new screen, also above another one of its kind, unless people see just that already. */
  push: <To extends Target>(target: To, ...[params]: Arguments<To>) =>
    move('push', target, params as RouteParams),
  /** Puts the route in place of the current screen. */
  replace: <To extends Target>(target: To, ...[params]: Arguments<To>) =>
    move('replace', target, params as RouteParams),

  /** Goes back to the screen when it is open, else puts it in the place of the current one. */
  returnTo<To extends RouteName>(name: To, ...[params]: Arguments<To>) {
    const route = rootRoute(name, params);
    const isOpen = rootState()?.routes.some(open => open.name === route.name);
    move(isOpen ? 'navigate' : 'replace', route.name, route.params as RouteParams);
  },

  /** Whether another screen lies below the one in front. */
  canGoBack: () => !!container?.canGoBack(),
  /** Closes the last screens. The only screen of a stack, which a link opened, gives way to the main tabs. */
  pop(count = 1) {
    if (this.canGoBack()) container?.dispatch(StackActions.pop(count));
    else this.resetHome('Home', {});
  },
  goBack() {
    this.pop();
  },

  /** Leaves nothing but the main tabs, open on this one. */
  resetHome(tab: RouteName, params?: RouteParams) {
    reset([rootRoute(tab, params)]);
  },
  /** Opens the route in place of the last `depth` screens. The main tabs stay unless the whole stack goes. */
  resetAndNavigate<To extends RouteName>(name: To, params: Routes[To], depth = 1) {
    const state = rootState();
    if (!state) return;
    const kept: (RootRoute | Route<string>)[] = state.routes.slice(
      0,
      Math.max(0, state.routes.length - depth),
    );
    if (!kept.length && depth < WHOLE_STACK) {
      kept.push(state.routes.find(route => route.name === 'Main') ?? { name: 'Main' });
    }
    reset([...kept, rootRoute(name, params)]);
  },

  /** Opens the route in place of a finished flow: of the lowest open screen of those named, and all above it. */
  replaceFlow<To extends RouteName>(screens: readonly RouteName[], name: To, params: Routes[To]) {
    const routes = rootState()?.routes ?? [];
    const start = routes.findIndex(open => screens.includes(open.name as RouteName));
    this.resetAndNavigate(name, params, start < 0 ? 0 : routes.length - start);
  },

  /** Takes finished screens from below the one in front, which stays as it is, so that no way back leads to them. */
  dropFromStack(screens: readonly RouteName[]) {
    const routes = rootState()?.routes ?? [];
    const kept = routes.filter(open => open === routes.at(-1) || !screens.includes(open.name as RouteName));
    if (kept.length < routes.length) reset(kept);
  },

  /** The innermost screen in front, or nothing before the container exists. */
  getCurrentNav(): CurrentNav | undefined {
    const route = container?.isReady() ? (container.getCurrentRoute() as CurrentNav | undefined) : undefined;
    // A navigator that was opened on a screen but hasn't drawn yet names that screen in its parameters.
    const nested = route?.params as { screen?: RouteName; params?: RouteParams } | undefined;
    // On any other screen a link may have brought that parameter.
    const isNavigator = nested?.screen && parentOf(nested.screen) === route?.name;
    return isNavigator ? { name: nested.screen as RouteName, params: nested.params } : route;
  },
  getParams(): RouteParams {
    return this.getCurrentNav()?.params ?? {};
  },
  /** Whether this is what people see already. */
  shows(target: unknown, params?: unknown) {
    const front = NavigationService.getCurrentNav();
    return front?.name === target && JSON.stringify(front?.params) === JSON.stringify(params);
  },
};

type AnyState = NavigationState | PartialState<NavigationState>;

const isOpen = (key: string, state?: AnyState): boolean =>
  !!state?.routes.some(route => route.key === key || isOpen(key, route.state));

function isInFront(key: string, state?: AnyState): boolean {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return !!route && (route.key === key || isInFront(key, route.state));
}

const onMove = (listener: () => void) => container?.addListener('state', listener) ?? (() => {});

/** Tells later whether the screen that is in front now still is. */
export function createScreenCheck() {
  const key = NavigationService.getCurrentNav()?.key;
  // A screen that hasn't been drawn yet has no key.
  return () => !key || NavigationService.getCurrentNav()?.key === key;
}

/** Tells at any time whether the screen around is the one in front. What belongs to no screen always is. */
export function useFrontCheck() {
  const key = useContext(NavigationRouteContext)?.key;
  return useCallback(() => {
    const state = key ? rootState() : undefined;
    return !key || !state || isInFront(key, state);
  }, [key]);
}

/** The same, drawn anew when it changes. */
export function useIsInFront(): boolean {
  const look = useFrontCheck();
  return useSyncExternalStore(onMove, look, look);
}

/** The screen in front, for what belongs to it without being drawn by it. `onGone` runs once it has closed. */
export function attachToScreen(onGone: () => void) {
  const route = container?.isReady() ? container.getCurrentRoute() : undefined;
  const leave = onMove(() => {
    if (!route || isOpen(route.key, rootState())) return;
    leave();
    onGone();
  });
  return { route, leave };
}

/** Runs the callback each time the screen gains focus; what it returns runs when the focus is lost. */
export function useFocus(callback: () => unknown) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  useFocusEffect(
    useCallback(() => {
      const onBlur = latest.current();
      return typeof onBlur === 'function' ? () => onBlur() : undefined;
    }, []),
  );
}

/** Runs the callback each time the screen comes back to the front, as after a visit to another one. */
export function useReturn(callback: () => void) {
  const wasShown = useRef(false);
  useFocus(() => {
    if (wasShown.current) callback();
    wasShown.current = true;
  });
}

/**
 * Leaves this screen, but only while it is the one in front: answers arrive after people have gone back.
 * By default it closes; any other move can be given.
 */
export function useLeave() {
  const isInFront = useFrontCheck();
  return useCallback(
    (leave: () => void = () => NavigationService.pop()) => {
      if (isInFront()) leave();
    },
    [isInFront],
  );
}
