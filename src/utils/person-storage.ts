import { storageOf, toRecord } from '@/platform/storage';
import { createUserCheck } from './logout';

/**
 * What the phone remembers of the person who uses it. What tells who they are is sealed: stored encrypted.
 * Installed apps have stored all of it: no key can be renamed.
 */
const PERSON_KEYS = {
  /** The user to whom all this belongs. A session may end without a logout, and somebody else log in. */
  lastUserId: 'open',
  /** The delivery region that they chose last. */
  addressObj: 'open',
  /** The home tab's page, as the back end designed it for them last. */
  DESIGNED_HOME: 'open',
  /** The routes and the flights whose status they looked for. */
  HOT_CITY_LIST: 'open',
  FLIGHT_NO_LIST: 'open',
  /** The words with which they searched the mall. */
  primary_search_history: 'open',
  /** Those with which they searched the articles. */
  'article-search-his': 'open',
  /** And the orders that came of their recommendations. */
  'distribution-order-search-his': 'open',
  /** The last tickets that they looked for to check in. */
  CHECK_SEAT_LIST: 'sealed',
  /** The link of a ticket that was opened last. */
  ticket_link: 'sealed',
  /** The ways back from the login and from the certification. */
  authorized_from: 'sealed',
  certification_from: 'sealed',
} as const;
export type PersonKey = keyof typeof PERSON_KEYS;

export const isPersonKey = (key: string) => Object.hasOwn(PERSON_KEYS, key);

/** The cipher is loaded when it is needed, not with the app's first screen. */
const loadCipher = () => import('@/platform/encrypted-text');

const storage = storageOf<PersonKey>();

/**
 * The storage of the current user. After their logout it reads as empty and keeps nothing, so take it before you ask
 * for what you store.
 *
 *     const mine = personStorage();
 *     const region = await askForRegion();
 *     await mine.set('addressObj', JSON.stringify(region));
 */
export function personStorage() {
  const isThere = createUserCheck();
  async function get(key: PersonKey) {
    const stored = await storage.get(key);
    if (!stored || !isThere()) return null;
    if (PERSON_KEYS[key] === 'open') return stored;
    const text = await (await loadCipher()).decryptText(stored);
    // Earlier versions stored some values unencrypted.
    if (text === stored) set(key, text).catch(() => {});
    return text;
  }
  async function set(key: PersonKey, value: string) {
    const text = PERSON_KEYS[key] === 'sealed' ? await (await loadCipher()).encryptText(value) : value;
    if (isThere()) await storage.set(key, text);
  }
  return {
    get,
    set,
    /** A stored record, or nothing when there is none. */
    getRecord: async <Stored extends object>(key: PersonKey) =>
      toRecord<Stored>(await get(key).catch(() => null)),
    async remove(key: PersonKey) {
      if (isThere()) await storage.remove(key);
    },
  };
}

/** For the logout, after which nobody can write into what was the person's. */
export const emptyPersonStorage = () => storage.removeMultiple(Object.keys(PERSON_KEYS) as PersonKey[]);
