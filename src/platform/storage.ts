import AsyncStorage from '@react-native-async-storage/async-storage';

/**
 * What the app remembers between runs: texts under text keys. Flags are stored as "1", records as JSON.
 * A key that was never written reads as null.
 */
export const appStorage = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  clearStorage: (): Promise<void> => AsyncStorage.clear(),
  getKeys: (): Promise<readonly string[]> => AsyncStorage.getAllKeys(),
  getMultiple: (keys: string[]): Promise<readonly (readonly [string, string | null])[]> =>
    AsyncStorage.multiGet(keys),
  setMultiple: (entries: [string, string][]): Promise<void> => AsyncStorage.multiSet(entries),
  removeMultiple: (keys: string[]): Promise<void> => AsyncStorage.multiRemove(keys),
};

/** A stored record, or nothing when the key is unset or holds no JSON record. */
export async function readRecord<Stored extends object>(key: string): Promise<Partial<Stored> | undefined> {
  try {
    const value: unknown = JSON.parse((await appStorage.get(key)) ?? 'null');
    return value && typeof value === 'object' ? value : undefined;
  } catch {
    return undefined;
  }
}
