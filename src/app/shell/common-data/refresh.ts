import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { createScreenCheck } from '@/platform/navigation';
import { createFreshnessCheck } from '@/services/changes';
import { blockPage } from '@/utils/dialogs';
import type { CommonData } from './items';
import { commonDataConfig, getConfig, handleConfigRequest, type ItemRecord, type Name } from './requests';
import type { Store } from './store';

type Value<N extends Name> = CommonData[N] | undefined;

interface Refresh {
  /** Sets the item. A function gets the current value and returns the new one. */
  <N extends Name>(name: N, value: Value<N> | ((current: Value<N>) => Value<N>)): Promise<void>;
  /**
   * Refetches items, except those that are already being requested or were fetched during the start. Resolves with one
   * record per request.
   */
  (names: Name | Name[]): Promise<ItemRecord[]>;
  /** Merges the record that a promise resolves with. */
  (pending: Promise<ItemRecord>): Promise<void>;
}

export const isPromise = (value: unknown): value is Promise<ItemRecord> =>
  typeof (value as Promise<ItemRecord> | undefined)?.then === 'function';

function cacheItems(record: ItemRecord) {
  return Promise.all(
    (Object.keys(record) as Name[])
      .filter(name => getConfig(name)?.cache)
      .map(name => commonDataConfig.cacheItem(name, record[name])),
  );
}

/** Creates the functions that fetch and change the store's items. */
export function createRefresh(store: Store, answered: Name[]) {
  const fromStart = new Set(answered);
  const isUnchanged = createFreshnessCheck();
  /** Skips the first refetch of items that were fetched during the start, unless data may have changed since. */
  const withoutFresh = (names: Name[]) =>
    names.filter(name => {
      const isFirstRefetch = fromStart.delete(name);
      return !isFirstRefetch || !isUnchanged();
    });
  const running = new Map<Name, Promise<ItemRecord>>();

  const flag = (names: Name[], isLoading: boolean) => ({
    ...store.getState().targetLoadings,
    ...Object.fromEntries(names.map(name => [name, isLoading])),
  });

  async function fetchItem(name: Name): Promise<ItemRecord> {
    const version = store.versionOf(name);
    const answer = await handleConfigRequest(getConfig(name));
    // A value that was set in the meantime is newer, for example after a logout.
    const record = store.versionOf(name) === version ? answer : {};
    cacheItems(record);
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
      await cacheItems(record);
      store.setState({ ...record, loading: false });
    } else if (typeof target === 'string' && rest.length) {
      const [value] = rest;
      const next = typeof value === 'function' ? value(store.getState()[target]) : value;
      // Uncached items change synchronously, so that two updates in one batch are both applied.
      if (getConfig(target as Name)?.cache) await cacheItems({ [target]: next });
      store.setState({ [target]: next });
    } else if (target.length) {
      return fetchData(withoutFresh([target].flat() as Name[]));
    }
  };

  /** Refetches items after their running requests have ended, which may be from before a login. */
  const forceRefresh = async (names: Name[]): Promise<ItemRecord> => {
    await Promise.all(names.map(name => running.get(name)));
    return Object.assign({}, ...(await fetchData(names)));
  };

  /**
   * Returns an item that a press handler needs. If the item is missing, or with `force`, it blocks the page and fetches
   * the item. Resolves with undefined after a failure, which a toast reports, or if the user has left the page.
   */
  const getOrFetch = async <N extends Name>(name: N, { force = false } = {}): Promise<Value<N>> => {
    const read = () => store.getState()[name] as Value<N>;
    if (!force && read() !== undefined) return read();
    const isHere = createScreenCheck();
    const goOn = blockPage({ backgroundColor: 'transparent' });
    await (force ? forceRefresh([name]) : (running.get(name) ?? fetchData([name])));
    goOn();
    if (!isHere()) return undefined;
    if (read() === undefined) Toast.fail(translate('app.login.noAccount', '账号信息加载失败'));
    return read();
  };
  return { refresh: refresh as Refresh, forceRefresh, getOrFetch };
}
