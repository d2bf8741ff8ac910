import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { createScreenCheck } from '@/platform/navigation';
import { createFreshnessCheck } from '@/services/changes';
import { holdPage } from '@/utils/dialogs';
import type { CommonData } from './items';
import { commonDataConfig, getConfig, handleConfigRequest, type ItemRecord, type Name } from './requests';
import type { Store } from './store';

type Value<N extends Name> = CommonData[N] | undefined;

interface Refresh {
  /** Sets the item, whatever the value. A function gets the current value and returns the new one. */
  <N extends Name>(name: N, value: Value<N> | ((current: Value<N>) => Value<N>)): Promise<void>;
  /**
   * Requests items anew, but not those that are being requested already or have only just come. Resolves with one
   * record for each request.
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
export function createRefresh(store: Store, answered: Name[]) {
  const fromStart = new Set(answered);
  const isUnchanged = createFreshnessCheck();
  /** The first screen asks for what the start has just brought, too. Once this is left out, unless it may have changed. */
  const withoutFresh = (names: Name[]) => names.filter(name => !(fromStart.delete(name) && isUnchanged()));
  const running = new Map<Name, Promise<ItemRecord>>();

  const flag = (names: Name[], isLoading: boolean) => ({
    ...store.getState().targetLoadings,
    ...Object.fromEntries(names.map(name => [name, isLoading])),
  });

  async function fetchItem(name: Name): Promise<ItemRecord> {
    const asked = store.versionOf(name);
    const answer = await handleConfigRequest(getConfig(name));
    // What was set meanwhile is newer, such as a logout.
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
      return fetchData(withoutFresh([target].flat() as Name[]));
    }
  };

  /** Requests items after their running requests have ended: those may answer for the time before a login. */
  const forceRefresh = async (names: Name[]): Promise<ItemRecord> => {
    await Promise.all(names.map(name => running.get(name)));
    return Object.assign({}, ...(await fetchData(names)));
  };

  /**
   * The value of an item that a press depends on. If it isn't known yet, or with `force`, the page waits for the back
   * end. Nothing after a failure, which a toast tells, or when people have left the page.
   */
  const getOrFetch = async <N extends Name>(name: N, { force = false } = {}): Promise<Value<N>> => {
    const read = () => store.getState()[name] as Value<N>;
    if (!force && read() !== undefined) return read();
    const isHere = createScreenCheck();
    const goOn = holdPage({ backgroundColor: 'transparent' });
    await (force ? forceRefresh([name]) : (running.get(name) ?? fetchData([name])));
    goOn();
    if (!isHere()) return undefined;
    if (read() === undefined) Toast.fail(translate('app.login.noAccount', '账号信息加载失败'));
    return read();
  };
  return { refresh: refresh as Refresh, forceRefresh, getOrFetch };
}
