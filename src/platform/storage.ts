import AsyncStorage from '@react-native-async-storage/async-storage';

/**
 * What the phone remembers, whoever uses it. What belongs to a person has its keys in `utils/person-storage.ts`.
 * Installed apps have stored all of them: none can be renamed.
 */
const PHONE_KEYS = [
  // How far people came through the start.
  'agreePrivacy',
  'finishGuide',
  'advertisement',
  'appUpdateCancelVersion',
  'previousRouteName',
  // The app's language, "en-US" for people who chose the English web site instead, and the dialling area chosen last.
  'language',
  'lang',
  'countryCode',
  // The login, which ends by itself or with a logout, and the names that were logged in with last.
  'native_cookies',
  'LOGIN_ACCOUNT',
  'LOGIN_MOBILE',
  // A phone that forgets a payment lets people pay twice.
  'openPayments',
  'deviceId',
  'FILE_MANAGER_STORAGE_KEY',
  'FILE_MANAGER_REPLACED_FILES',
] as const;
export type PhoneKey = (typeof PHONE_KEYS)[number] | `version${string}isEnter`;

export const isPhoneKey = (key: string) =>
  PHONE_KEYS.some(known => known === key) || /^version.*isEnter$/.test(key);

/** Texts under text keys. Flags are stored as "1", records as JSON. A key that was never written reads as null. */
export const storageOf = <Key extends string>() => ({
  get: (key: Key): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: Key, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  remove: (key: Key): Promise<void> => AsyncStorage.removeItem(key),
  clearStorage: (): Promise<void> => AsyncStorage.clear(),
  getKeys: (): Promise<readonly string[]> => AsyncStorage.getAllKeys(),
  getMultiple: (keys: Key[]): Promise<readonly (readonly [string, string | null])[]> =>
    AsyncStorage.multiGet(keys),
  setMultiple: (entries: [Key, string][]): Promise<void> => AsyncStorage.multiSet(entries),
  removeMultiple: (keys: readonly Key[]): Promise<void> => AsyncStorage.multiRemove(keys),
});

export const appStorage = storageOf<PhoneKey>();

/** A stored record, or nothing when there is none. */
export function toRecord<Stored extends object>(text: string | null): Partial<Stored> | undefined {
  try {
    const value: unknown = JSON.parse(text ?? 'null');
    return value && typeof value === 'object' ? value : undefined;
  } catch {
    return undefined;
  }
}

export const readRecord = async <Stored extends object>(key: PhoneKey) =>
  toRecord<Stored>(await appStorage.get(key).catch(() => null));
