import { storageOf, toRecord } from '@/platform/storage';
import { createUserCheck } from './logout';

/**
 * Keys of the user's data in the phone's storage. `sealed` values are personal and stored encrypted. Don't rename a
 * key: installed apps have stored data under it.
 */
const USER_KEYS = {
  /** Owner of the stored data. A session can expire without a logout before another user logs in. */
  lastUserId: 'open',
  /** Delivery region chosen last. */
  addressObj: 'open',
  /** Design of the home tab. */
  DESIGNED_HOME: 'open',
  /** Routes and flight numbers of recent flight status searches. */
  HOT_CITY_LIST: 'open',
  FLIGHT_NO_LIST: 'open',
  /** Recent searches in the mall. */
  primary_search_history: 'open',
  /** Recent searches for articles. */
  'article-search-his': 'open',
  /** Recent searches for distribution orders. */
  'distribution-order-search-his': 'open',
  /** Tickets looked up recently for check-in. */
  CHECK_SEAT_LIST: 'sealed',
  /** Link of the ticket opened last. */
  ticket_link: 'sealed',
  /** Where to return after a login or a certification. */
  authorized_from: 'sealed',
  certification_from: 'sealed',
} as const;
export type UserStorageKey = keyof typeof USER_KEYS;

export const isUserStorageKey = (key: string) => Object.hasOwn(USER_KEYS, key);

/** Loads the cipher on demand, to keep it out of the startup bundle. */
const loadCipher = () => import('@/platform/encrypted-text');

const storage = storageOf<UserStorageKey>();

/**
 * Returns the storage of the current user. After a logout it reads as empty and ignores writes, so get it before you
 * send the request whose response you store.
 *
 *     const mine = userStorage();
 *     const region = await askForRegion();
 *     await mine.set('addressObj', JSON.stringify(region));
 */
export function userStorage() {
  const isThere = createUserCheck();
  async function get(key: UserStorageKey) {
    const stored = await storage.get(key);
    if (!stored || !isThere()) return null;
    if (USER_KEYS[key] === 'open') return stored;
    const text = await (await loadCipher()).decryptText(stored);
    // Earlier versions stored some values unencrypted.
    if (text === stored) set(key, text).catch(() => {});
    return text;
  }
  async function set(key: UserStorageKey, value: string) {
    const text = USER_KEYS[key] === 'sealed' ? await (await loadCipher()).encryptText(value) : value;
    if (isThere()) await storage.set(key, text);
  }
  return {
    get,
    set,
    /** Returns a stored record, or undefined. */
    getRecord: async <Stored extends object>(key: UserStorageKey) =>
      toRecord<Stored>(await get(key).catch(() => null)),
    async remove(key: UserStorageKey) {
      if (isThere()) await storage.remove(key);
    },
  };
}

/** Clears the user's data at a logout. */
export const clearUserStorage = () => storage.removeMultiple(Object.keys(USER_KEYS) as UserStorageKey[]);
