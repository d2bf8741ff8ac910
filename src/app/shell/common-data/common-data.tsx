import type { NavigationContainerRef, NavigationState, ParamListBase } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { useLanguageChange } from '@/utils/hooks/use-language-change';
import { useScreenRefetch } from '@/utils/hooks/use-refetch';
import { type PluginRecord, plugin } from '../wendle';
import { createRefresh } from './refresh';
import {
  commonDataConfig,
  getAsyncInitialData,
  getInitialData,
  type ItemRecord,
  matchRouterName,
  type Name,
} from './requests';
import { type CommonDataState, Store } from './store';

interface CommonDataContextValue extends ReturnType<typeof createRefresh> {
  store: Store;
  registeredkeys: Name[];
}

export const commonDataContext = createContext<CommonDataContextValue>(
  createContextValue({ initialState: {} }),
);

function createContextValue({
  initialState,
  registeredkeys = [],
  answered = [],
}: ContainerProps): CommonDataContextValue {
  const names = Object.keys(initialState);
  const flags = names.length && {
    loading: false,
    targetLoadings: Object.fromEntries(names.map(name => [name, false])),
  };
  const store = new Store({ ...initialState, ...flags });
  return { store, registeredkeys, ...createRefresh(store, answered) };
}

interface ContainerProps {
  initialState: CommonDataState;
  registeredkeys?: Name[];
  /** Items that were fetched during the start. */
  answered?: Name[];
  children?: ReactNode;
}

/** Creates the store and provides it to its children. */
export function Container({ children, ...start }: ContainerProps) {
  const [value] = useState(() => createContextValue(start));
  return <commonDataContext.Provider value={value}>{children}</commonDataContext.Provider>;
}

type ReadersView = Readonly<CommonDataState> & ReturnType<typeof createRefresh>;

/** Creates one component's view of the store, which tracks the items that the component reads. */
function createReader({ store, refresh, forceRefresh, getOrFetch }: CommonDataContextValue) {
  const seen = new Map<keyof CommonDataState, unknown>();
  let changes = 0;
  const view = new Proxy({ refresh, forceRefresh, getOrFetch } as ReadersView, {
    get(operations, name: keyof ReadersView) {
      if (name in operations) return operations[name];
      const value = store.getState()[name as keyof CommonDataState];
      seen.set(name as keyof CommonDataState, value);
      return value;
    },
  });
  return {
    view,
    subscribe(listener: () => void) {
      store.subscribe('commonDataChange', listener);
      return () => {
        store.unSubscribe('commonDataChange', listener);
      };
    },
    /** Counts the changes of the items that the component has read. */
    getChanges() {
      for (const [name, value] of seen) {
        if (store.getState()[name] === value) continue;
        seen.set(name, store.getState()[name]);
        changes++;
      }
      return changes;
    },
  };
}

/**
 * Returns the data that screens share: `const { user, refresh } = useCommonData()`. The component only renders again
 * when an item that it has read changes.
 */
export function useCommonData(): ReadersView {
  const context = useContext(commonDataContext);
  const [reader] = useState(() => createReader(context));
  useSyncExternalStore(reader.subscribe, reader.getChanges, reader.getChanges);
  return reader.view;
}

type Navigator = Pick<NavigationContainerRef<ParamListBase>, 'addListener' | 'getRootState'>;
type AnyState = Pick<NavigationState, 'routes'> & { index?: number };

function focusedScreen(state?: AnyState): string | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  if (!route) return undefined;
  if ('state' in route && route.state) return focusedScreen(route.state as AnyState);
  return (route.params as { screen?: string } | undefined)?.screen ?? route.name;
}

/**
 * Requests items that the current screen needs and the store lacks, for example after a timeout at start: when a screen
 * opens, and when the user retries. After a change of the language, it refetches the items with texts.
 */
function CommonDataCheck({ navigator }: { navigator?: Navigator }) {
  const { store, registeredkeys, refresh, forceRefresh } = useContext(commonDataContext);
  const check = usePersistFn((state?: AnyState) => {
    const screen = focusedScreen(state);
    const missing = commonDataConfig.items.filter(
      item =>
        matchRouterName(item, screen) &&
        !registeredkeys.includes(item.name) &&
        !(item.name in store.getState()),
    );
    if (screen && missing.length) refresh(missing.map(item => item.name));
  });
  useEffect(() => {
    check(navigator?.getRootState());
    return navigator?.addListener('state', event => check(event.data.state as AnyState | undefined));
  }, [navigator]);
  useScreenRefetch(() => check(navigator?.getRootState()));
  useLanguageChange(() => forceRefresh(['memberInfo', 'distributorInfo', 'searchCommonWords']));
  return null;
}

interface CommonDataProps extends ContainerProps {
  navigator?: Navigator;
}

function CommonDataProvider({ navigator, children, ...props }: CommonDataProps) {
  return (
    <Container {...props}>
      <CommonDataCheck navigator={navigator} />
      {children}
    </Container>
  );
}

/** Fetches the initial data and creates the store's plug-in. The app renders after these requests have ended. */
export async function commonDataNativePlugin(
  extra: ItemRecord = {},
  followNavigation = true,
): Promise<PluginRecord> {
  const [initial, requested] = await Promise.all([getInitialData(), getAsyncInitialData()]);
  const all = { ...initial, ...extra, ...requested };
  const initialState = Object.fromEntries(Object.entries(all).filter(([, value]) => value !== undefined));
  if (!followNavigation) return plugin(Container, { initialState });
  return plugin(
    CommonDataProvider,
    {
      initialState,
      registeredkeys: Object.keys(all) as Name[],
      answered: Object.keys(requested) as Name[],
    },
    { useNavigator: (navigator: Navigator) => ({ navigator }) },
  );
}
