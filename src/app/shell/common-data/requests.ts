import { readForm } from '@/services/read-form';
import { type RequestOptions, request } from '@/services/request';
import { isUnauthorized } from '@/services/request-error';
import type { CommonData, CommonDataItem } from './items';

export type Name = keyof CommonData;
export type ItemRecord = Partial<CommonData>;

type CacheMode = 'auto' | 'remote' | 'off';

interface CommonDataConfig {
  items: CommonDataItem[];
  cache?: CacheMode;
  /** Keeps a value of a cached item beyond the run. */
  cacheItem(name: Name, value: unknown): Promise<void>;
  getCacheItem(name: Name): Promise<unknown>;
}

export const commonDataConfig: CommonDataConfig = {
  items: [],
  cache: 'off',
  cacheItem: async () => {},
  getCacheItem: async () => undefined,
};

export function initCommonDataConfig({
  items,
  cache,
  cacheItem,
  getCacheItem,
}: Partial<Omit<CommonDataConfig, 'items'>> & { items: object[] }) {
  commonDataConfig.items = (items as CommonDataItem[]).map(item => ({
    ...item,
    cache: item.cache ?? (item.url ? cache === 'remote' : cache === 'auto'),
  }));
  commonDataConfig.cache = cache;
  if (cacheItem) commonDataConfig.cacheItem = cacheItem;
  if (getCacheItem) commonDataConfig.getCacheItem = getCacheItem;
}

export const getConfig = (name: Name) => commonDataConfig.items.find(item => item.name === name);

/** Whether the item is to be there on this screen; without a screen, whether it is to be there at start. */
export function matchRouterName({ excludeRoute, includeRoute }: CommonDataItem, screen?: string): boolean {
  if (excludeRoute) return !screen || !excludeRoute.includes(screen);
  return !!screen && !!includeRoute?.includes(screen);
}

/** Nothing, as a visitor gets. Nobody asked for these items, so they don't ask for a login. */
function visitorsAnswer(error: unknown) {
  if (!isUnauthorized(error)) throw error;
  return undefined;
}

/** Requests one item. A failure yields what the item makes of it, or an empty record. */
export async function handleConfigRequest(
  item?: CommonDataItem,
  options?: RequestOptions,
): Promise<ItemRecord> {
  if (!item?.url) return {};
  try {
    const all = { quiet: true, preventToLogin: true, ...item.options, ...options };
    const answer = readForm(
      `${all.method ?? 'GET'} ${item.url}`,
      await request(item.url, all).catch(visitorsAnswer),
    );
    return { [item.name]: item.handleData ? await item.handleData(answer) : answer };
  } catch (error) {
    return item.onError ? { [item.name]: item.onError(error) } : {};
  }
}

/** Requests items together and merges their records. */
export async function requestInitCommonData(
  names: Name | Name[],
  options?: RequestOptions,
): Promise<ItemRecord> {
  const records = await Promise.all(
    [names].flat().map(name => handleConfigRequest(getConfig(name), options)),
  );
  return Object.assign({}, ...records);
}

/** The items' values at start. A name whose value is empty is there without a value. */
export async function getInitialData(items = commonDataConfig.items): Promise<ItemRecord> {
  const entries = await Promise.all(
    items.map(async ({ name, cache, initialData }) => {
      const kept = cache ? await commonDataConfig.getCacheItem(name) : undefined;
      if (kept) return [name, kept];
      if (initialData === undefined) return undefined;
      return [name, typeof initialData === 'function' ? await initialData() : initialData || undefined];
    }),
  );
  return Object.fromEntries(entries.filter(entry => entry !== undefined));
}

/** What screens set, as it was at start: nothing of the last user is left in it. */
export const getFirstChoices = () => getInitialData(commonDataConfig.items.filter(item => !item.url));

/** The first screen waits for these, so they give up early. What they lack is asked for again behind it. */
const AT_START: RequestOptions = { timeout: 5_000 };

export function getAsyncInitialData(screen?: string): Promise<ItemRecord> {
  const wanted = commonDataConfig.items.filter(item => item.url && matchRouterName(item, screen));
  return requestInitCommonData(
    wanted.map(item => item.name),
    AT_START,
  );
}
