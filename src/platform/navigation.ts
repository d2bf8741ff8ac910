import {
  CommonActions,
  type NavigationContainerRef,
  NavigationContext,
  NavigationRouteContext,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type Route,
  StackActions,
  useFocusEffect,
} from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useSyncExternalStore } from 'react';
import { usePersistFn } from './use-persist-fn';

export type RouteParams = Record<string, unknown>;
export type Operation = 'navigate' | 'push' | 'replace';

/** Route parameters by screen name. The route table extends this interface. */
// biome-ignore lint/suspicious/noEmptyInterface: extended by the route table
export interface Routes {}
export type RouteName = keyof Routes;
/** Name of a screen without required parameters. */
export type PlainRouteName = {
  [Name in RouteName]: Record<never, never> extends Routes[Name] ? Name : never;
}[RouteName];

/** A route name, or a path that the path router resolves. */
export type Target = RouteName | { path: string };
type Arguments<To extends Target> = [To] extends [PlainRouteName]
  ? [params?: Routes[To]]
  : [To] extends [RouteName]
    ? [params: Routes[To]]
    : [params?: RouteParams];

type Intercept = (target: Target, params: RouteParams | undefined, operation: Operation) => boolean;

/** Returns the navigator (tabs or login) that contains a screen, or undefined for screens of the root stack. */
type ParentLookup = (routeName: string) => RouteName | undefined;

interface CurrentNav {
  name: RouteName;
  params?: RouteParams;
  /** Unique per visit. */
  key?: string;
}

type Container = NavigationContainerRef<ParamListBase>;
type RootRoute = { name: RouteName; params?: object };

/** From this depth on, `resetAndNavigate` removes the whole stack, including the main tabs. */
const WHOLE_STACK = 20;

/** Screens that the user reads in the middle of a task. They always open on top, even if one is already open below. */
const READING_SCREENS: readonly Target[] = ['Article', 'WebPage', 'MessageCenter'];

let container: Container | null = null;
let intercept: Intercept | undefined;
let parentOf: ParentLookup = () => undefined;

const rootState = () => (container?.isReady() ? container.getRootState() : undefined);

/** Returns the route in the root stack that opens a screen. Tabs and login screens open through their navigator. */
function rootRoute(name: RouteName, params?: RouteParams): RootRoute {
  const parent = parentOf(name);
  return parent ? { name: parent, params: { screen: name, params } } : { name, params };
}

/**
 * Returns the screen that a route shows. Before a nested navigator has rendered, its parameters contain the screen that it
 * will show.
 */
function innermost(route?: CurrentNav): CurrentNav | undefined {
  const nested = route?.params as { screen?: RouteName; params?: RouteParams } | undefined;
  // On other screens a link may have set a parameter of this name.
  const isNavigator = nested?.screen && parentOf(nested.screen) === route?.name;
  return isNavigator ? { name: nested.screen as RouteName, params: nested.params } : route;
}

function move(operation: Operation, target: Target, params?: RouteParams) {
  if (intercept?.(target, params, operation)) return;
  const state = rootState();
  if (!state || typeof target !== 'string') return;
  // A double tap must open only one screen. Otherwise the user could confirm twice, with different choices.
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

/** Replaces the stack's routes. It keeps the stack's key, so that the browser's Back can't reopen removed screens. */
function reset(routes: (RootRoute | Route<string>)[]) {
  const state = rootState();
  if (!state) return;
  const action = CommonActions.reset({ ...state, index: routes.length - 1, routes });
  container?.dispatch({ ...action, target: state.key });
}

/** Navigates from any code, also outside components. */
export const NavigationService = {
  setTopLevelNavigator(next: Container | null) {
    container = next;
  },
  /** Sets a function that can handle a navigation itself. It then returns true. */
  setNavIntercept(next: Intercept) {
    intercept = next;
  },
  setParentLookup(next: ParentLookup) {
    parentOf = next;
  },

  /**
   * Opens a screen, or returns to it with the new parameters if it is already open. `READING_SCREENS` always open on top.
   */
  navigate<To extends Target>(target: To, ...[params]: Arguments<To>) {
    // The screen that asks for a choice must stay open to receive it.
    const opensOnTop = READING_SCREENS.includes(target) || !!(params as RouteParams | undefined)?.choice;
    move(opensOnTop ? 'push' : 'navigate', target, params as RouteParams);
  },
  /** Opens a new screen on top, unless the same screen with the same parameters is in front. */
  push: <To extends Target>(target: To, ...[params]: Arguments<To>) =>
    move('push', target, params as RouteParams),
  /** Replaces the current screen. */
  replace: <To extends Target>(target: To, ...[params]: Arguments<To>) =>
    move('replace', target, params as RouteParams),

  /** Goes back to the screen if it is open, else replaces the current one. */
  returnTo<To extends RouteName>(name: To, ...[params]: Arguments<To>) {
    const route = rootRoute(name, params);
    const isOpen = rootState()?.routes.some(open => open.name === route.name);
    move(isOpen ? 'navigate' : 'replace', route.name, route.params as RouteParams);
  },

  canGoBack: () => !!container?.canGoBack(),
  /** Closes the last screens. If there is no previous screen, for example after a link, it opens the home tab. */
  pop(count = 1) {
    if (this.canGoBack()) container?.dispatch(StackActions.pop(count));
    else this.resetHome('Home', {});
  },
  goBack() {
    this.pop();
  },
  /** Closes the last open screen with this name and everything above it. */
  popFrom(name: RouteName) {
    const routes = rootState()?.routes ?? [];
    const start = routes.findLastIndex(open => open.name === name);
    this.pop(start < 0 ? 1 : routes.length - start);
  },

  /** Closes all screens and opens a main tab. */
  resetHome(tab: RouteName, params?: RouteParams) {
    reset([rootRoute(tab, params)]);
  },
  /** Replaces the last `depth` screens. The main tabs stay, unless `depth` reaches `WHOLE_STACK`. */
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

  /** Replaces a finished flow: the first open screen of `screens` and everything above it. */
  replaceFlow<To extends RouteName>(screens: readonly RouteName[], name: To, params: Routes[To]) {
    const routes = rootState()?.routes ?? [];
    const start = routes.findIndex(open => screens.includes(open.name as RouteName));
    this.resetAndNavigate(name, params, start < 0 ? 0 : routes.length - start);
  },

  /** Removes finished screens below the current one, so that the user can't go back to them. */
  dropFromStack(screens: readonly RouteName[]) {
    const routes = rootState()?.routes ?? [];
    const kept = routes.filter(open => open === routes.at(-1) || !screens.includes(open.name as RouteName));
    if (kept.length < routes.length) reset(kept);
  },

  /** Returns the current screen, or undefined before the navigation container is ready. */
  getCurrentNav(): CurrentNav | undefined {
    return container?.isReady()
      ? innermost(container.getCurrentRoute() as CurrentNav | undefined)
      : undefined;
  },
  getParams(): RouteParams {
    return this.getCurrentNav()?.params ?? {};
  },
  /** Checks whether this screen with these parameters is in front. */
  shows(target: unknown, params?: unknown) {
    const front = NavigationService.getCurrentNav();
    const wanted = innermost({ name: target, params } as CurrentNav);
    return front?.name === wanted?.name && JSON.stringify(front?.params) === JSON.stringify(wanted?.params);
  },
};

type AnyState = NavigationState | PartialState<NavigationState>;

/** Whether a screen is still open with the same parameters. */
const isOpen = (screen: Route<string>, state?: AnyState): boolean =>
  !!state?.routes.some(
    route => (route.key === screen.key && route.params === screen.params) || isOpen(screen, route.state),
  );

function isInFront(key: string, state?: AnyState): boolean {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return !!route && (route.key === key || isInFront(key, route.state));
}

const onMove = (listener: () => void) => container?.addListener('state', listener) ?? (() => {});

/** Returns a function that checks whether the current screen is still in front. */
export function createScreenCheck() {
  const key = NavigationService.getCurrentNav()?.key;
  // A screen that hasn't rendered yet has no key.
  return () => !key || NavigationService.getCurrentNav()?.key === key;
}

/** Returns a function that checks whether the surrounding screen is in front. Always true outside a screen. */
export function useFrontCheck() {
  const key = useContext(NavigationRouteContext)?.key;
  return useCallback(() => {
    const state = key ? rootState() : undefined;
    return !key || !state || isInFront(key, state);
  }, [key]);
}

/** Whether the surrounding screen is in front. Renders again when this changes. */
export function useIsInFront(): boolean {
  const check = useFrontCheck();
  return useSyncExternalStore(onMove, check, check);
}

/**
 * Binds something outside the component tree, such as a dialog, to the current screen. `onClosed` runs when the screen
 * closes or gets other parameters, for example those of another order.
 */
export function attachToScreen(onClosed: () => void) {
  const route = container?.isReady() ? container.getCurrentRoute() : undefined;
  const leave = onMove(() => {
    if (!route || isOpen(route, rootState())) return;
    leave();
    onClosed();
  });
  return { route, leave };
}

/** Runs the callback whenever the screen gains focus. The callback can return a clean-up function for the blur. */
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

/** Runs the callback whenever the user returns to the screen, but not when it first opens. */
export function useReturn(callback: () => void) {
  const wasShown = useRef(false);
  useFocus(() => {
    if (wasShown.current) callback();
    wasShown.current = true;
  });
}

/**
 * Calls `ask` before `navigate` closes the surrounding screen, for example by a home button. Screens above it close first,
 * so that the user sees what the question is about.
 */
export function useLeaveQuestion(isAsked: boolean, ask: (leave: () => void) => void) {
  const navigation = useContext(NavigationContext);
  const key = useContext(NavigationRouteContext)?.key;
  const latest = usePersistFn(ask);
  useEffect(() => {
    if (!isAsked) return;
    return navigation?.addListener('beforeRemove', event => {
      const { action } = event.data;
      // A logout resets the stack. It must not wait for an answer.
      if (action.type !== 'NAVIGATE') return;
      event.preventDefault();
      const routes = rootState()?.routes ?? [];
      reset(routes.slice(0, routes.findIndex(route => route.key === key) + 1));
      latest(() => navigation.dispatch(action));
    });
  }, [isAsked, navigation, key]);
}

/**
 * Returns a function that leaves the screen, by default by closing it. It does nothing if the screen is no longer in
 * front, for example because the user went back before a response arrived.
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
