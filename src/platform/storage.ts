import AsyncStorage from '@react-native-async-storage/async-storage';

/**
 * Storage keys of the phone. Keys of a user are in `utils/user-storage.ts`. Don't rename keys: installed apps have
 * stored values under them.
 */
const PHONE_KEYS = [
  // Progress through the start: consent, guide, advertisement, update.
  'agreePrivacy',
  'finishGuide',
  'advertisement',
  'appUpdateCancelVersion',
  'previousRouteName',
  // `language` is the app's language. `lang` is "en-US" if the user chose the English web site. `countryCode` is the last
  // chosen dialling code.
  'language',
  'lang',
  'countryCode',
  // The session cookies, and the account names used for the last login.
  'native_cookies',
  'LOGIN_ACCOUNT',
  'LOGIN_MOBILE',
  // Without this the user could pay twice.
  'openPayments',
  'deviceId',
  // Only set while the camera app is open.
  'cameraOpened',
  'FILE_MANAGER_STORAGE_KEY',
  'FILE_MANAGER_REPLACED_FILES',
] as const;
export type PhoneKey = (typeof PHONE_KEYS)[number] | `version${string}isEnter`;

export const isPhoneKey = (key: string) =>
  PHONE_KEYS.some(phoneKey => phoneKey === key) || /^version.*isEnter$/.test(key);

/** Creates a typed key-value storage. Flags are stored as "1", records as JSON. Missing keys are null. */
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

/** Parses a stored record. Returns undefined if it is missing or invalid. */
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
