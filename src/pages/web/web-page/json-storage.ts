import { isPhoneKey, storageOf } from '@/platform/storage';
import { isUserStorageKey } from '@/utils/user-storage';

const storage = storageOf<string>();

/** The app keeps what it stores for itself. */
function checked(key: string) {
  if (isPhoneKey(key) || isUserStorageKey(key)) throw new Error(`The app keeps ${key} to itself`);
  return key;
}

/** What pages keep in the app's storage, as JSON under keys of their own choice. */
export async function storeData(key: string, value: unknown) {
  await storage.set(checked(key), JSON.stringify(value ?? null));
  return true;
}

/** Null when nothing is stored. */
export const getData = async (key: string): Promise<unknown> =>
  JSON.parse((await storage.get(checked(key))) ?? 'null');
