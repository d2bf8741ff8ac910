import { isPhoneKey, storageOf } from '@/platform/storage';
import { isUserStorageKey } from '@/utils/user-storage';

const storage = storageOf<string>();

/** Rejects the keys of the app's own data. */
function checkKey(key: string) {
  if (isPhoneKey(key) || isUserStorageKey(key)) throw new Error(`The app keeps ${key} to itself`);
  return key;
}

/** Stores data for a page as JSON. The page chooses the key. */
export async function storeData(key: string, value: unknown) {
  await storage.set(checkKey(key), JSON.stringify(value ?? null));
  return true;
}

/** Returns null if nothing is stored. */
export const getData = async (key: string): Promise<unknown> =>
  JSON.parse((await storage.get(checkKey(key))) ?? 'null');
