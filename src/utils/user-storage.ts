import { storageOf, toRecord } from '@/platform/storage';
import { createUserCheck } from './logout';

/**
 * Keys of the user's data in the phone's storage. Personal values are encrypted. Don't rename a
 * key: installed apps have stored data under it.
 */
const USER_KEYS = {
  /** Owner of the stored data. A session can expire without a logout before another user logs in. */
  lastUserId: 'plain',
  /** Delivery region chosen last. */
  addressObj: 'plain',
  /** Design of the home tab. */
  DESIGNED_HOME: 'plain',
  /** Routes and flight numbers of recent flight status searches. */
  HOT_CITY_LIST: 'plain',
  FLIGHT_NO_LIST: 'plain',
  /** Recent searches in the mall. */
  primary_search_history: 'plain',
  /** Recent searches for articles. */
  'article-search-his': 'plain',
  /** Recent searches for distribution orders. */
  'distribution-order-search-his': 'plain',
  /** Tickets looked up recently for check-in. */
  CHECK_SEAT_LIST: 'encrypted',
  /** Link of the ticket opened last. */
  ticket_link: 'encrypted',
  /** Where to return after a login or a certification. */
  authorized_from: 'encrypted',
  certification_from: 'encrypted',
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
 *     const storage = userStorage();
 *     const region = await askForRegion();
 *     await storage.set('addressObj', JSON.stringify(region));
 */
export function userStorage() {
  const isSameUser = createUserCheck();
  async function get(key: UserStorageKey) {
    const stored = await storage.get(key);
    if (!stored || !isSameUser()) return null;
    if (USER_KEYS[key] === 'plain') return stored;
    const text = await (await loadCipher()).decryptText(stored);
    // Earlier versions stored some values unencrypted.
    if (text === stored) set(key, text).catch(() => {});
    return text;
  }
  async function set(key: UserStorageKey, value: string) {
    const text = USER_KEYS[key] === 'encrypted' ? await (await loadCipher()).encryptText(value) : value;
    if (isSameUser()) await storage.set(key, text);
  }
  return {
    get,
    set,
    /** Returns a stored record, or undefined. */
    getRecord: async <Stored extends object>(key: UserStorageKey) =>
      toRecord<Stored>(await get(key).catch(() => null)),
    async remove(key: UserStorageKey) {
      if (isSameUser()) await storage.remove(key);
    },
  };
}

/** Clears the user's data at a logout. */
export const clearUserStorage = () => storage.removeMultiple(Object.keys(USER_KEYS) as UserStorageKey[]);
