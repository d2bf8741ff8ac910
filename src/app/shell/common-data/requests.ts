import { convertResponse } from '@/services/convert-response';
import { type RequestOptions, request } from '@/services/request';
import { isUnauthorized } from '@/services/request-error';
import type { CommonData, CommonDataItem } from './items';

export type Name = keyof CommonData;
export type ItemRecord = Partial<CommonData>;

type CacheMode = 'auto' | 'remote' | 'off';

interface CommonDataConfig {
  items: CommonDataItem[];
  cache?: CacheMode;
  /** Stores the value of a cached item on the device. */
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

/** Checks whether the item is needed on the screen, or at start if there is no screen. */
export function matchRouterName({ excludeRoute, includeRoute }: CommonDataItem, screen?: string): boolean {
  if (excludeRoute) return !screen || !excludeRoute.includes(screen);
  return !!screen && !!includeRoute?.includes(screen);
}

/** Treats a 401 response as empty: these background requests must not open the login. */
function ignoreUnauthorized(error: unknown) {
  if (!isUnauthorized(error)) throw error;
  return undefined;
}

/** Requests one item. After a failure the record has the value of the item's `onError`, or is empty. */
export async function handleConfigRequest(
  item?: CommonDataItem,
  options?: RequestOptions,
): Promise<ItemRecord> {
  if (!item?.url) return {};
  try {
    const all = { quiet: true, preventToLogin: true, ...item.options, ...options };
    const answer = convertResponse(
      `${all.method ?? 'GET'} ${item.url}`,
      await request(item.url, all).catch(ignoreUnauthorized),
    );
    return { [item.name]: item.handleData ? await item.handleData(answer) : answer };
  } catch (error) {
    return item.onError ? { [item.name]: item.onError(error) } : {};
  }
}

/** Requests several items and merges their records. */
export async function requestInitCommonData(
  names: Name | Name[],
  options?: RequestOptions,
): Promise<ItemRecord> {
  const records = await Promise.all(
    [names].flat().map(name => handleConfigRequest(getConfig(name), options)),
  );
  return Object.assign({}, ...records);
}

/** Returns the items' cached or initial values. Items with an empty initial value are set to undefined. */
export async function getInitialData(items = commonDataConfig.items): Promise<ItemRecord> {
  const entries = await Promise.all(
    items.map(async ({ name, cache, initialData }) => {
      const cached = cache ? await commonDataConfig.getCacheItem(name) : undefined;
      if (cached) return [name, cached];
      if (initialData === undefined) return undefined;
      return [name, typeof initialData === 'function' ? await initialData() : initialData || undefined];
    }),
  );
  return Object.fromEntries(entries.filter(entry => entry !== undefined));
}

/** Returns the initial values of the items that screens set, to clear the last user's choices. */
export const getFirstChoices = () => getInitialData(commonDataConfig.items.filter(item => !item.url));

/** The first screen waits for these requests, so they have a short timeout. Missing items are requested again later. */
const AT_START: RequestOptions = { timeout: 5_000 };

export function getAsyncInitialData(screen?: string): Promise<ItemRecord> {
  const wanted = commonDataConfig.items.filter(item => item.url && matchRouterName(item, screen));
  return requestInitCommonData(
    wanted.map(item => item.name),
    AT_START,
  );
}
