import type { NavigationContainerRef, NavigationState, ParamListBase } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { untilChange } from '@/services/changes';
import { type PluginRecord, plugin } from '../wendle';
import type { CommonData } from './items';
import {
  commonDataConfig,
  getAsyncInitialData,
  getConfig,
  getInitialData,
  handleConfigRequest,
  type ItemRecord,
  matchRouterName,
  type Name,
} from './requests';
import { type CommonDataState, Store } from './store';

type Value<N extends Name> = CommonData[N] | undefined;

interface Refresh {
  /** Sets the item, whatever the value. A function gets the current value and returns the new one. */
  <N extends Name>(name: N, value: Value<N> | ((current: Value<N>) => Value<N>)): Promise<void>;
  /**
   * Requests items anew. Those that are being requested already are left out, as is what the start has brought,
   * once, while nothing can have changed since.
   * One record for each request.
   */
  (names: Name | Name[]): Promise<ItemRecord[]>;
  /** Merges what a promise brings. */
  (pending: Promise<ItemRecord>): Promise<void>;
}

export const isPromise = (value: unknown): value is Promise<ItemRecord> =>
  typeof (value as Promise<ItemRecord> | undefined)?.then === 'function';

function keep(record: ItemRecord) {
  return Promise.all(
    (Object.keys(record) as Name[])
      .filter(name => getConfig(name)?.cache)
      .map(name => commonDataConfig.cacheItem(name, record[name])),
  );
}

/** The store's one write operation, and the promises of the requests that run. */
function createRefresh(store: Store, answered: Name[]) {
  // The first screen asks for it, too.
  const brought = new Set(answered);
  const isUnchanged = untilChange();
  const isNew = (name: Name) => brought.delete(name) && isUnchanged();
  const running = new Map<Name, Promise<ItemRecord>>();

  const flag = (names: Name[], isLoading: boolean) => ({
    ...store.getState().targetLoadings,
    ...Object.fromEntries(names.map(name => [name, isLoading])),
  });

  async function fetchItem(name: Name): Promise<ItemRecord> {
    const asked = store.versionOf(name);
    const answer = await handleConfigRequest(getConfig(name));
    // What was set in the meantime is newer: a late answer must not bring back who has logged out.
    const record = store.versionOf(name) === asked ? answer : {};
    keep(record);
    running.delete(name);
    store.setState({ ...record, targetLoadings: flag([name], false) });
    return answer;
  }

  async function fetchData(names: Name[]): Promise<ItemRecord[]> {
    const free = names.filter(name => !running.has(name));
    store.setState({ loading: true, targetLoadings: flag(free, true) });
    const requests = free.map(name => {
      const answer = fetchItem(name);
      running.set(name, answer);
      return answer;
    });
    try {
      return await Promise.all(requests);
    } finally {
      store.setState({ loading: running.size > 0 });
    }
  }

  const refresh = async (target: Name | Name[] | Promise<ItemRecord>, ...rest: [unknown?]) => {
    if (isPromise(target)) {
      const record = await target;
      await keep(record);
      store.setState({ ...record, loading: false });
    } else if (typeof target === 'string' && rest.length) {
      const [value] = rest;
      const next = typeof value === 'function' ? value(store.getState()[target]) : value;
      // What isn't kept on the phone changes at once, so that two changes in one step both count.
      if (getConfig(target as Name)?.cache) await keep({ [target]: next });
      store.setState({ [target]: next });
    } else if (target.length) {
      return fetchData(([target].flat() as Name[]).filter(name => !isNew(name)));
    }
  };

  /** Requests items once their running requests have ended, whose answers may be of before a login. */
  const refreshAnew = async (names: Name[]): Promise<ItemRecord> => {
    await Promise.all(names.map(name => running.get(name)));
    return Object.assign({}, ...(await fetchData(names)));
  };

  /**
   * What a press depends on: asks for the item when nobody knows it yet, or `anew`, while the page waits. Nothing
   * when it can't be had; then a toast has said so.
   */
  const learn = async <N extends Name>(name: N, { anew = false } = {}): Promise<Value<N>> => {
    const read = () => store.getState()[name] as Value<N>;
    if (!anew && read() !== undefined) return read();
    const close = Toast.loading(translate('common.list.loading', '正在加载...'), 0, undefined, true, {
      backgroundColor: 'transparent',
    });
    await (anew ? refreshAnew([name]) : (running.get(name) ?? fetchData([name])));
    close();
    if (read() === undefined) Toast.fail(translate('app.login.noAccount', '账号信息加载失败'));
    return read();
  };
  return { refresh: refresh as Refresh, refreshAnew, learn };
}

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
  /** What the back end has just told. */
  answered?: Name[];
  children?: ReactNode;
}

/** Creates the store once and offers it to everything inside. */
export function Container({ children, ...start }: ContainerProps) {
  const [value] = useState(() => createContextValue(start));
  return <commonDataContext.Provider value={value}>{children}</commonDataContext.Provider>;
}

type ReadersView = Readonly<CommonDataState> & ReturnType<typeof createRefresh>;

/** One component's view of the store: fields read the value of the moment, and it knows which it has read. */
function createReader({ store, refresh, refreshAnew, learn }: CommonDataContextValue) {
  const seen = new Map<keyof CommonDataState, unknown>();
  let changes = 0;
  const view = new Proxy({ refresh, refreshAnew, learn } as ReadersView, {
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
    /** Grows when an item that the component has read has changed since. */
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
 * The data that screens share: `const { user, refresh } = useCommonData()`. The component is drawn again only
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

/** Requests the items that a screen wants and that the store has never held, as after a slow start. */
function CommonDataCheck({ navigator }: { navigator?: Navigator }) {
  const { store, registeredkeys, refresh } = useContext(commonDataContext);
  useEffect(() => {
    function check(state?: AnyState) {
      const screen = focusedScreen(state);
      const missing = commonDataConfig.items.filter(
        item =>
          matchRouterName(item, screen) &&
          !registeredkeys.includes(item.name) &&
          !(item.name in store.getState()),
      );
      if (screen && missing.length) refresh(missing.map(item => item.name));
    }
    check(navigator?.getRootState());
    return navigator?.addListener('state', event => check(event.data.state as AnyState | undefined));
  }, [navigator, store, registeredkeys, refresh]);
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

/** Prepares the store: the tree shows once the user, the member and the distributor are known or given up. */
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
