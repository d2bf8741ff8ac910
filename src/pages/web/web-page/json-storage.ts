import { appStorage } from '@/platform/storage';

/** What pages keep in the app's storage, as JSON under keys of their own choice. */
export async function storeData(key: string, value: unknown) {
  await appStorage.set(key, JSON.stringify(value ?? null));
  return true;
}

/** Null when nothing is stored. */
export const getData = async (key: string): Promise<unknown> =>
  JSON.parse((await appStorage.get(key)) ?? 'null');
